import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { UserInfoModel } from '../../src/models/UserInfoModel';
import { FightDataCache } from '../../src/modules/fight/FightDataCache';
import { FightingJson2Xml } from '../../src/modules/fight/FightingJson2Xml';
import { outcomeOf, type Outcome } from '../../src/modules/fight/outcome';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal';
import type { Answer } from '../answers';
import { bag, effectsOf, generalsOf, nameOf } from '../lords/estate';
import { purseOf } from '../lords/purse';
import battle from '../modules/battle';
import domin from '../modules/domin';
import escort from '../modules/escort';
import jeweltower from '../modules/jeweltower';
import pvp from '../modules/pvp';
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

/** What his last battle has come to for a lord, as his page says. */
function outcome(player: Player): Outcome {
  UserInfoModel.strNickName = player.nickname;
  const fights = FightingJson2Xml.GetXMLFormat(reportsOf(player)[0].battle.replaceAll("'", '"'));
  return outcomeOf(fights, FightDataCache.instance.currentType);
}
const read = (player: Player): Outcome['credit'] => outcome(player).credit;

/** A room for a battle, into which both have come. */
function gather(): void {
  ask(battle, 'NET_COMM_BATTLEROOMCREATFAST', strong, { level, alliance: 0 });
  const { nId: index } = ask(battle, 'NET_COMM_BATTLELOBBYINFO', weak, { level, page: 1 }).arr.find(({ strName }: { strName: string }) => strName === strong.nickname);
  expect(ask(battle, 'NET_COMM_BATTLEROOMJOINFAST', weak, { index }).nResult).toBe(1);
  vi.advanceTimersByTime(10_000);
}

/** A fight of lords, with `weak` on one of the sides. */
function duel(count: number, team: number): void {
  ask(pvp, 'NET_COMM_PVPROOMCREATFAST', strong, { count });
  const { nId: index } = ask(pvp, 'NET_COMM_PVPLOBBYINFO', weak, { page: 1 }).arr.find(({ strName }: { strName: string }) => strName === strong.nickname);
  expect(ask(pvp, 'NET_COMM_PVPROOMJOIN', weak, { index, team, gens: idsOf(weak) }).nResult).toBe(1);
  vi.advanceTimersByTime(60_000);
  ask(pvp, 'NET_COMM_PVPROOMBEGIN', strong, {});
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
    gather();
    ask(battle, 'NET_COMM_BATTLEROOMBEGIN', strong, {});
  }],
  ['a duel of lords', 5000, () => duel(2, 2)],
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

test.each<[what: string, lords: number, deed: () => void]>([
  ['a battle', 2, () => {
    gather();
    ask(battle, 'NET_COMM_BATTLEROOMBEGIN', strong, {});
  }],
  ['a fight of lords, two against two', 2, () => duel(4, 1)],
  ['the tenth floor of the tower', 1, () => {
    for (let floor = 1; floor <= 10; floor++) ask(jeweltower, 'NET_COMM_TOWER_NPC_ATTACK', strong, { gens: idsOf(strong) });
  }],
])('what a victory has put into his bag stands in his own report, also where his comrade has won alone: %s', (_, count, deed) => {
  const lords = [strong, weak].slice(0, count);
  const before = lords.map((player) => new Map(bag(player)));
  deed();
  const gained = lords.map((player, i) => [...bag(player)].flatMap(([type, number]) => (number > (before[i].get(type) ?? 0) ? [{ kind: 'goods', name: nameOf(type), lord: player.nickname }] : [])));
  expect(gained[0]).toHaveLength(1);
  expect(lords.map((player) => outcome(player).prizes.filter(({ kind }) => kind === 'goods'))).toEqual(gained);
});
