import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { UserInfoModel } from '../../src/models/UserInfoModel';
import { FightDataCache } from '../../src/modules/fight/FightDataCache';
import { FightingJson2Xml } from '../../src/modules/fight/FightingJson2Xml';
import { outcomeOf } from '../../src/modules/fight/outcome';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal';
import type { Answer } from '../answers';
import { effectsOf, generalsOf } from '../lords/estate';
import { purseOf } from '../lords/purse';
import battle from '../modules/battle';
import domin from '../modules/domin';
import escort from '../modules/escort';
import { accounts, newLord } from '../testing/lords';
import { citiesOf } from '../world/cities';
import { now, passTime } from '../world/clock';
import type { Player } from '../world/player';
import { arrive, depart, type March } from './marches';
import { hand, seats } from './realm';
import { reportsOf } from './reports';

let [strong, weak]: Player[] = [];
const idsOf = (player: Player): number[] => generalsOf(player).filter(({ nCity, nPos, nState, nArmsNum }) => nCity === citiesOf(player)[0].id && nPos >= 0 && !nState && nArmsNum).map(({ nId }) => nId);
const ask = (answers: object, name: string, player: Player, request: object): any => (answers as Record<string, Answer>)[name](player, { city: citiesOf(player)[0].id, image: 11, inspire: 0, secondCityId: 0, ...request } as never, accounts);

/** The repute that his last battle has brought a lord, and his enemy, as his page says. */
function read(player: Player): readonly [own: number, enemy: number] {
  UserInfoModel.strNickName = player.nickname;
  const fights = FightingJson2Xml.GetXMLFormat(reportsOf(player)[0].battle.replaceAll("'", '"'));
  return outcomeOf(fights, FightDataCache.instance.currentType).credit;
}

beforeEach(() => {
  vi.useFakeTimers();
  [strong, weak] = [newLord(), newLord()];
  for (const general of generalsOf(strong)) Object.assign(general, { nArmType: 5, nArmsNum: 50_000, nForce: 9000, nCommand: 9000, nQuick: 9000 });
  for (const general of generalsOf(weak)) general.nArmsNum = Math.min(general.nArmsNum, 500);
});
afterEach(() => vi.useRealTimers());

const level = 100;
test.each<[what: string, repute: number, deed: () => void]>([
  ['a town that is stormed', 5, () => {
    const march = depart(strong, C.CAMPAIGN_TYPE_ROB, citiesOf(strong)[0].id, citiesOf(weak)[0].id, idsOf(strong)) as March;
    passTime(march.leg);
    arrive(strong, march.id, 0);
  }],
  ['a victory with twice the repute', 5000, () => {
    effectsOf(strong).set(C.PROP_SHUANGBEISHENGWANG, now() + 9e5);
    const march = depart(strong, C.CAMPAIGN_TYPE_ROB, citiesOf(strong)[0].id, citiesOf(weak)[0].id, idsOf(strong)) as March;
    passTime(march.leg);
    arrive(strong, march.id, 0);
  }],
  ['a battle that his captain has won alone', 5000, () => {
    ask(battle, 'NET_COMM_BATTLEROOMCREATFAST', strong, { level, alliance: 0 });
    const { nId: index } = ask(battle, 'NET_COMM_BATTLELOBBYINFO', weak, { level, page: 1 }).arr.find(({ strName }: { strName: string }) => strName === strong.nickname);
    expect(ask(battle, 'NET_COMM_BATTLEROOMJOINFAST', weak, { index }).nResult).toBe(1);
    vi.advanceTimersByTime(10_000);
    ask(battle, 'NET_COMM_BATTLEROOMBEGIN', strong, {});
  }],
  ['a city of the realm, for which a copy of his army has fought', 5000, () => {
    const seat = seats.find(({ lord }) => !lord)!;
    hand(seat, weak, citiesOf(weak)[0].id);
    passTime(3600);
    expect(ask(domin, 'NET_COMM_DOMIN_ATTACK', strong, { level: seat.rule.nLevel, gens: idsOf(strong) }).nResult).toBe(1);
    expect(reportsOf(weak)[0].text).toContain('我军将士战后悉数归队');
    hand(seat, undefined);
  }],
])('the repute that a report names is what its reader has won or lost: %s', (_, repute, deed) => {
  purseOf(weak).repute = repute;
  const before = [strong, weak].map((player) => purseOf(player).repute);
  deed();
  expect([strong, weak].map((player) => read(player)[0])).toEqual([strong, weak].map((player, i) => purseOf(player).repute - before[i]));
  expect(read(strong)[0]).toBeGreaterThan(0);
});

test('a robber reads of no repute that the lord of a cart has lost', () => {
  ask(escort, 'NET_COMM_TRANSPORT_GOOD_LIST_INFO', weak, {});
  const { nTransportID: escortId } = ask(escort, 'NET_COMM_TRANSPORT_GOOD_SELF_INFO', weak, {});
  expect(ask(escort, 'NET_COMM_TRANSPORT_GOOD_ROB', strong, { escortId, ids: idsOf(strong) }).nResult).toBe(1);
  expect(read(strong)[1]).toBe(0);
});
