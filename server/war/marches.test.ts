import { beforeEach, expect, test, vi } from 'vitest';
import { rules } from '../../data/rules';
import { treasures } from '../../data/treasures';
import { CityArrModel } from '../../src/models/CityArrModel';
import { UserInfoModel } from '../../src/models/UserInfoModel';
import { stepsOf } from '../../src/modules/fight/steps';
import { FightingJson2Xml } from '../../src/modules/fight/FightingJson2Xml';
import { headlinesOf } from '../../src/modules/report/headlines';
import { raidsIn, tellRaids } from '../../src/modules/welcome/raids';
import { storage } from '../../src/platform/storage';
import { cellAt, cellId } from '../../src/rules/cells';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal';
import { freeSoldiers } from '../lords/camps';
import { circleOf } from '../lords/circle';
import { earn, stockOf } from '../lords/economy';
import { pieceOf } from '../lords/equipment';
import { bag, effectsOf, find, generalsOf, give, left, newGeneral, type General } from '../lords/estate';
import { horsesOf, steedOf } from '../lords/horses';
import { lettersOf } from '../lords/letters';
import { purseOf } from '../lords/purse';
import { talentsIn } from '../lords/talents';
import { holderOf, treasuresOf } from '../lords/treasures';
import { allianceNamed, allianceOf, allianceWith, answerFriend, found, join, lordOf, part, relate } from '../lords/unions';
import { buildingsOf, sciencesOf } from '../lords/works';
import soldiers from '../modules/army';
import court from '../modules/earlymorning';
import equip from '../modules/equip';
import escort from '../modules/escort';
import generals from '../modules/general';
import horse from '../modules/horse';
import kingcity from '../modules/kingcity';
import reports from '../modules/report';
import tuntian from '../modules/tuntian';
import userinfo from '../modules/userinfo';
import worldmap from '../modules/worldmap';
import { accounts, grow, newLord } from '../testing/lords';
import { cities, citiesOf, moveCity } from '../world/cities';
import { now, passTime, until } from '../world/clock';
import { allPlaces, placeAt } from '../world/map';
import type { Player } from '../world/player';
import { rivals } from '../world/rivals';
import { challenge, fightOf } from './autoFight';
import { catchHorse } from './captives';
import { sideOf } from './fighters';
import { termsOf } from './garrisons';
import { hasRoom, hold, isFree, lands, release } from './lands';
import { arrive, attack, depart, marchesOf, recallAll, turnBack, type March } from './marches';
import { inspirationPrice } from './morale';
import { ordersOf } from './orders';
import * as realm from './realm';
import { refuse } from './refusals.ts';
import { battleReport, fileReport, newsOf, reportsOf } from './reports';
import { guardsOf, wealthOf, wildArmy } from './wild';

// Nothing grows while a test reckons.
vi.useFakeTimers({ toFake: ['Date'] });
let [robber, victim]: Player[] = [];
let [home, target]: number[] = [];
const pushed: unknown[] = [];

beforeEach(() => {
  [robber, victim] = [newLord(), newLord()];
  [home, target] = [robber, victim].map((player) => citiesOf(player)[0].id);
  victim.push = (command) => void pushed.push(command);
  pushed.length = 0;
});

const army = (player: Player): General[] => generalsOf(player).filter(({ nCity, nPos, nState }) => nCity === home && nPos >= 0 && !nState);
const total = (player: Player, city: number): number => Math.round(Object.values(stockOf(player, city)).reduce((sum, amount) => sum + amount, 0));
const rob = (at: number): March => depart(robber, C.CAMPAIGN_TYPE_ROB, home, at, army(robber).map(({ nId }) => nId)) as March;

test('what a robber brings home is what his victim has lost', () => {
  for (const general of generalsOf(victim)) general.nArmsNum = 0;
  const march = rob(target);
  expect(pushed).toEqual(['NET_COMM_WARWARNINGINFO']);
  expect(arrive(robber, march.id, 0)).toBeGreaterThan(0);
  passTime(march.leg);
  const before = total(victim, target);
  expect(arrive(robber, march.id, 0)).toBe(0);
  const loot = Object.values(march.goods).reduce((sum, amount) => sum + amount, 0);
  expect([loot > 0, before - total(victim, target), lands.get(target)?.lord]).toEqual([true, loot, robber]);
  expect(reportsOf(victim)[0].text).toMatch(new RegExp(`^.*夺走了黄金 ${march.goods.gold}、.+\\n.*${robber.nickname}的俘虏`));
  // When he comes back he hears it once.
  expect([newsOf(victim), newsOf(victim)]).toEqual([expect.stringMatching(/夺走了黄金 .*的俘虏/), '']);
  // The victim's client asks as well; nobody fights twice.
  expect([arrive(victim, march.id, 0), total(victim, target)]).toEqual([0, before - loot]);

  passTime(march.leg);
  const own = total(robber, home);
  arrive(robber, march.id, 1);
  expect([total(robber, home) - own, marchesOf(robber).size, army(robber).length > 0]).toEqual([loot, 0, true]);
});

test('the greeting names each place that he has lost while he was away, but no captivity that has ended', () => {
  const greeting = (): string => {
    Object.assign(UserInfoModel, { nId: victim.id, strNickName: victim.nickname });
    CityArrModel.updateCitys(userinfo.NET_COMM_CITYINFO(victim).arrayCity as never);
    storage.remove(`raided${victim.id}`);
    const raids = raidsIn(reports.NET_COMM_REPORT_UNREAD(victim, { page: 1, pageNum: 50 }).arr as never);
    return tellRaids(raids.map((raid) => ({ ...raid, losses: headlinesOf(reports.NET_COMM_REPORTDETAIL2(victim, { id: raid.nId }).strContent!) })));
  };
  reportsOf(victim).length = 0;
  // What he has held himself is no loss.
  fileReport(victim, battleReport(wildArmy('张燕', 1), sideOf(victim, generalsOf(victim).slice(0, 5)), { from: '张燕', source: target, target }));
  for (const general of generalsOf(victim)) general.nArmsNum = 0;
  const march = rob(target);
  passTime(march.leg);
  arrive(robber, march.id, 0);
  const town = realm.seats[39];
  realm.hand(town, victim, target);
  realm.challenge(town, realm.warlords[0]);
  expect(greeting()).toMatch(new RegExp(`攻破了天下城${town.rule.strName}。.*${robber.nickname}攻破了${victim.nickname}。.*成了${robber.nickname}的俘虏`));
  expect(greeting()).not.toContain('张燕');
  release(target);
  expect(greeting()).not.toContain('的俘虏');
});

test('who robs fields is seen to come, as in a war, until he turns back or has fought; where nothing has grown, both read so', () => {
  const robbery = (collected: number): March => {
    const field = farmed();
    hold(victim, field, { kind: 2, collected });
    pushed.length = 0;
    return depart(robber, C.CAMPAIGN_TYPE_TUNTIAN_ROB, home, field, [army(robber)[0].nId]) as March;
  };
  const seen = () => worldmap.NET_COMM_EVENTINFO(victim).arr.map(({ nDBId, nType, nSide }) => [nDBId, nType, nSide]);
  const first = robbery(now());
  expect([pushed, seen()]).toEqual([['NET_COMM_WARWARNINGINFO'], [[first.id, C.CAMPAIGN_TYPE_ROB, 1]]]);
  turnBack(first);
  expect([pushed.at(-1), seen()]).toEqual(['NET_COMM_EVENTWITHDRAW', []]);

  for (const collected of [now(), 0]) {
    const { id, leg } = robbery(collected);
    passTime(leg);
    // The warned page asks as well, and may come first.
    arrive(victim, id, 0);
    const reports = [robber, victim].map((reader) => reportsOf(reader)[0].text);
    expect([seen(), reports.map((text) => [text.includes('尚无收成'), text.includes('夺走了')])]).toEqual([[], Array(2).fill([collected > 0, collected === 0])]);
  }
});

test('whoever sees an army come hears that it is hurried', () => {
  give(robber, C.PROP_CHUANYINFU, 99);
  const { id } = rob(target);
  expect(worldmap.NET_COMM_WAR_ARRIVENOW(robber, { id }).nResult).toBe(1);
  expect(pushed).toEqual(['NET_COMM_WARWARNINGINFO', 'NET_COMM_WAR_ARRIVENOW']);
});

test('both hear of an army that turns back, whoever has seen to it; its lord hears what it has brought', async () => {
  const heard: unknown[] = [];
  for (const player of [robber, victim]) player.push = (command, reply) => void (command === 'NET_COMM_EVENTWITHDRAW' && heard.push([player, reply]));
  const away = rob(target);
  passTime(5);
  give(victim, C.PROP_BAGUAZHEN, 99);
  while (worldmap.NET_COMM_PROPUSE_WITHDRAW(victim, { id: away.id }).nResult !== 1);
  expect(heard).toEqual([[victim, { nDBId: away.id, nDelay: 0, nResult: 1 }], [robber, { nDBId: away.id, nDelay: 5, nResult: 1 }]]);
  expect(reportsOf(robber)[0]).toMatchObject({ kind: C.CAMPAIGN_TYPE_ROB, text: expect.stringContaining('八卦阵') });
  passTime(5);
  arrive(robber, away.id, 1);

  for (const recall of [worldmap.NET_COMM_EVENTWITHDRAW, recallAll]) {
    const march = rob(target);
    heard.length = 0;
    recall(robber, { id: march.id });
    expect(heard[0]).toEqual([victim, { nDBId: march.id, nDelay: 0, nResult: 1 }]);
    passTime(2);
    arrive(robber, march.id, 1);
  }

  for (const general of generalsOf(victim)) general.nArmsNum = 0;
  const march = rob(target);
  passTime(march.leg);
  arrive(robber, march.id, 0);
  passTime(march.leg);
  const stocks = new Promise((told) => (robber.push = (command, reply) => void (command === 'NET_COMM_SOURCEINFO' && told([reply, army(robber).length > 0]))));
  arrive(robber, march.id, 1);
  expect(await stocks).toEqual([expect.objectContaining({ cityId: home, nWood: stockOf(robber, home).nWood }), true]);
  const enemy = () => circleOf(victim).enemies[0];
  expect(enemy()).toMatchObject({ strName: robber.nickname, pos: home });
  moveCity(cities.get(home)!, 78);
  expect(enemy().pos).toBe(78);
});

test('a declared war follows its city, and goes on from the main city where that is given up', () => {
  const [{ id: main }, second] = citiesOf(robber);
  court.NET_COMM_EARLYMORNING_EVENT_WAR_SETUP(robber, { city: second.id, level: 3 });
  const goes = () => court.NET_COMM_MORNING_EVENT_INFO(robber).nWarCity;
  moveCity(second, 77);
  expect(goes()).toBe(77);
  citiesOf(robber).pop();
  cities.delete(77);
  expect([goes(), court.NET_COMM_EARLYMORNING_EVENT_WAR_START(robber).nCity]).toEqual([main, main]);
});

test('a declared war sends an enemy at its own pace, however often its lord comes anew', () => {
  const declare = () => court.NET_COMM_EARLYMORNING_EVENT_WAR_SETUP(robber, { city: home, level: 3 }).nResult;
  const start = () => court.NET_COMM_EARLYMORNING_EVENT_WAR_START(robber).nResult;
  expect(declare()).toBe(1);
  const starts = Array.from({ length: 100 }, () => {
    passTime(180);
    return start();
  });
  // Every 29 minutes, and one that came early.
  expect(starts.filter((result) => result > 0)).toHaveLength(12);
  // A new war is paid for, and begins at once.
  passTime(180);
  expect([start(), declare(), start()]).toEqual([-1, 1, 1]);
  // Nobody comes to an empty city, and once its men are nearly home the enemy arrives after them.
  passTime(180);
  declare();
  const march = rob(target);
  const isEmpty = start();
  passTime(31);
  turnBack(march);
  passTime(1);
  expect([isEmpty, start(), start()]).toEqual([-1, 1, -1]);
  expect([...marchesOf(robber).values()].filter(({ army: men, end }) => men && end <= march.end)).toEqual([]);
});

test('a cart is seen by whoever stands at the road, and guarded by the power that it shows, however many are at home in its city', () => {
  escort.NET_COMM_TRANSPORT_GOOD_LIST_INFO(robber);
  const seen = vi.spyOn(robber, 'push');
  escort.NET_COMM_TRANSPORT_GOOD_LIST_INFO(victim);
  expect(seen).toHaveBeenCalledWith('NET_COMM_TRANSPORT_GOOD_NOTIFY', expect.objectContaining({ strNickName: victim.nickname }));
  passTime(60);
  const { nTransportID: last } = escort.NET_COMM_TRANSPORT_GOOD_SELF_INFO(victim)!;
  escort.NET_COMM_TRANSPORT_GOOD_ENCOURAGE(victim, { escortId: last });
  const { nTransportID: escortId = 0 } = escort.NET_COMM_TRANSPORT_GOOD(victim, { city: target, myPic: 1, ids: [generalsOf(victim)[0].nId] });
  for (const general of generalsOf(victim)) Object.assign(general, { nArmsNum: 90_000, nForce: 9000, nCommand: 9000 });
  expect(escort.NET_COMM_TRANSPORT_GOOD_ROB(robber, { escortId, city: home, ids: army(robber).map(({ nId }) => nId) }).nResult).toBe(1);
});

test('friends leave each other\'s carts alone, and whoever tries has lost none of his robberies', () => {
  const ids = army(robber).map(({ nId }) => nId);
  escort.NET_COMM_TRANSPORT_GOOD_LIST_INFO(victim);
  const { nTransportID: escortId } = escort.NET_COMM_TRANSPORT_GOOD_SELF_INFO(victim)!;
  const steal = () => [escort.NET_COMM_TRANSPORT_GOOD_ROB(robber, { escortId, city: home, ids }).nResult >= 0, escort.NET_COMM_TRANSPORT_GOOD_LIST_INFO(robber).nTransportGoodRobNum];
  befriend();
  expect(steal()).toEqual([false, 0]);
  parted();
  expect(steal()).toEqual([true, 1]);
  // Nor does the first of the computer's lords rob an ally.
  const ally = newLord();
  join(allianceWith(rivals[0].name)!, lordOf(ally));
  vi.spyOn(Math, 'random').mockReturnValue(0);
  escort.NET_COMM_TRANSPORT_GOOD_LIST_INFO(ally);
  vi.restoreAllMocks();
  expect(escort.NET_COMM_TRANSPORT_GOOD_SELF_INFO(ally)!.arr.map(({ nNickName }) => nNickName)).not.toEqual([rivals[0].name]);
});

test('whoever has stood by the road for two hours still finds carts to rob, however many wait for their lords', () => {
  const free = (): number => escort.NET_COMM_TRANSPORT_GOOD_LIST_INFO(robber).arr1
    .filter(({ nIsSelf, nRobedNum, nEndTime }) => !nIsSelf && nRobedNum < C.ESCORT_BE_ROB_MAX_TIMES && nEndTime > now()).length;
  // He has nobody to lead a cart of his own.
  generalsOf(robber).length = 0;
  free();
  for (let i = 0; i < 12; i++) escort.NET_COMM_TRANSPORT_GOOD_LIST_INFO(newLord());
  passTime(7200);
  expect(free()).toBeGreaterThan(3);
});

test('whatever goes wrong where they arrive, they come home', () => {
  const march = rob(target);
  march.done = () => { throw new Error('lost'); };
  expect(() => passTime(march.leg + 60)).toThrow('lost');
  passTime(2 * march.leg);
  expect([marchesOf(robber).size, army(robber).length > 0]).toEqual([0, true]);
});

test('who takes a wild place is its lord, and its hoard is gone', () => {
  const [x, y] = cellAt(home);
  const near = Array.from({ length: 400 }, (_, i) => cellId(x - 10 + (i % 20), y - 10 + Math.floor(i / 20)));
  const camp = near.find((id) => (placeAt(...cellAt(id))?.npc || 99) <= 4)!;
  const hoard = wealthOf(camp).nRice;
  const march = rob(camp);
  passTime(march.leg);
  arrive(robber, march.id, 0);
  expect([lands.get(camp)?.lord, march.goods.rice, wealthOf(camp).nRice]).toEqual([robber, Math.floor(hoard), hoard - Math.floor(hoard)]);
  // It can't be carried away from under an army that comes.
  const [[nXpos, nYpos], [nXposNew, nYposNew]] = [camp, near.find(isFree)!].map(cellAt);
  const move = () => kingcity.NET_COMM_LORDS_CITY_MOVE(robber, { nXpos, nYpos, nXposNew, nYposNew }, accounts).nResult;
  give(robber, C.PROP_FEIXINGQI);
  const next = depart(victim, C.CAMPAIGN_TYPE_ROB, target, camp, generalsOf(victim).filter(({ nCity, nState, nArmsNum }) => nCity === target && !nState && nArmsNum).map(({ nId }) => nId)) as March;
  const isFixed = move();
  turnBack(next);
  expect([isFixed, move()]).toEqual([-4, 1]);
});

test('whoever holds as many wild places as he can comes home with the goods alone', () => {
  const camp = allPlaces().filter(({ npc }) => npc > 0 && npc < 4).map(({ x, y }) => cellId(x, y)).find((id) => !lands.has(id))!;
  for (let i = 0; i < 100; i++) hold(robber, cellId(1000 + i, 1000));
  storm(camp);
  expect([lands.get(camp), Math.floor(wealthOf(camp).nRice)]).toEqual([undefined, 0]);
  release(cellId(1000, 1000));
  storm(camp);
  expect(lands.get(camp)?.lord).toBe(robber);
});

test('a battle wears the gear of who fought; a hammer mends it a little worse, the golden one as good as new', () => {
  for (const general of generalsOf(victim)) general.nArmsNum = 0;
  const cuts: unknown[] = [];
  robber.push = (command, reply) => void (command === 'NET_COMM_EQUIPMENTDURCUT' && cuts.push(reply));
  const march = rob(target);
  passTime(march.leg);
  arrive(robber, march.id, 0);
  const [{ arr: [{ nEquipId, nEnduring }] }] = cuts as [{ arr: { nEquipId: number; nEnduring: number }[] }];
  const piece = pieceOf(robber, nEquipId)!;
  expect(nEnduring).toBe(piece.nDurMax - 1);
  give(robber, C.PROP_XIULICHUI);
  give(robber, C.PROP_HUANGJINCHUI);
  const mended = [C.PROP_XIULICHUI, C.PROP_HUANGJINCHUI].map((hammer) => equip.NET_COMM_EQUIPMENTREPAIR(robber, { city: home, equipId: nEquipId, propType: hammer }).nEnduring);
  expect(mended).toEqual([nEnduring, nEnduring + 1]);
});

test('a report is kept for three days', () => {
  const [{ id }] = reportsOf(robber);
  const isThere = (): boolean => reportsOf(robber).some((report) => report.id === id);
  passTime(2 * 86400);
  expect(isThere()).toBe(true);
  passTime(86400);
  expect(isThere()).toBe(false);
});

const second = (): number => citiesOf(robber)[1].id;
const givenUp = (city: number): void => void (cities.get(city)!.owner = victim);
const crowded = (city: number): void => void generalsOf(robber).push(...Array.from({ length: C.CITY_GEN_NUM }, () => newGeneral(city, 1, 0)));
const meadow = (): number => {
  const [x, y] = cellAt(home);
  return Array.from({ length: 900 }, (_, i) => cellId(x + 12 + (i % 30), y + 12 + Math.floor(i / 30))).find((id) => isFree(id) && hasRoom(...cellAt(id)))!;
};
const settled = (id: number): void => void cities.set(id, { id, name: '新城', owner: victim, loyal: 80 });
const farmed = (): number => {
  const id = meadow();
  hold(victim, id, { kind: 2 });
  return id;
};
const allied = (): number => {
  join(found(robber, `友${robber.id}`), lordOf(victim));
  return citiesOf(victim)[1].id;
};
/** Their alliances are friends from now on. */
function befriend(): void {
  const [one, other] = [robber, victim].map((player) => found(player, `盟${player.id}`));
  relate(one, other, C.UNION_RELATION_FRIEND);
  answerFriend(other, one, true);
}
const protect = (player: Player, item: number): void => void effectsOf(player).set(item, now() + 1e6);
const parted = (): void => part(allianceOf(victim)!, lordOf(victim), '');
const vain: { who: string; type: number; kind: number; to: () => number; change: (at: number) => void; load?: Partial<March>; stays?: boolean }[] = [
  { who: 'a scout', type: C.CAMPAIGN_TYPE_SPY, kind: 0, to: () => target, change: (at) => cities.delete(at) },
  { who: 'an army', type: C.CAMPAIGN_TYPE_ROB, kind: 1, to: () => target, change: (at) => cities.delete(at) },
  { who: 'an army whose goal has made room for another city', type: C.CAMPAIGN_TYPE_ROB, kind: 1, to: () => target, change: settled },
  { who: 'an army that comes to a truce', type: C.CAMPAIGN_TYPE_ROB, kind: 1, to: () => target, change: () => protect(victim, C.PROP_MIANZHANPAI) },
  { who: 'an army that comes to an ally', type: C.CAMPAIGN_TYPE_ROB, kind: 1, to: () => target, change: () => void allied() },
  { who: 'who robs a farm of a friend', type: C.CAMPAIGN_TYPE_TUNTIAN_ROB, kind: 1, to: farmed, change: () => befriend() },
  { who: 'who robs a farm whose lord has a truce by then', type: C.CAMPAIGN_TYPE_TUNTIAN_ROB, kind: 1, to: farmed, change: () => protect(victim, C.PROP_SHANGFANGBAOJIAN) },
  { who: 'who robs a farm', type: C.CAMPAIGN_TYPE_TUNTIAN_ROB, kind: 1, to: farmed, change: release },
  { who: 'a transport', type: C.CAMPAIGN_TYPE_TRANSPORT, kind: 2, to: second, change: givenUp, load: { goods: { gold: 0, rice: 500, wood: 0, iron: 0 } } },
  { who: 'who brings recruits', type: C.CAMPAIGN_TYPE_SOLDIER, kind: 3, to: second, change: givenUp, load: { soldierType: 5, soldiers: 77 } },
  { who: 'who moves', type: C.CAMPAIGN_TYPE_DISPATCH, kind: 3, to: second, change: givenUp, stays: true },
  { who: 'who moves to a full city', type: C.CAMPAIGN_TYPE_DISPATCH, kind: 3, to: second, change: crowded, stays: true },
  { who: 'a garrison', type: C.CAMPAIGN_TYPE_GARRISON, kind: 3, to: allied, change: parted, stays: true },
  { who: 'a farmer', type: C.CAMPAIGN_TYPE_TUNTIAN, kind: 3, to: meadow, change: settled, stays: true },
  { who: 'a founder', type: C.CAMPAIGN_TYPE_CREATCITY, kind: 5, to: meadow, change: settled, stays: true },
  { who: 'who wants to build a king city', type: C.CAMPAIGN_TYPE_CREAT_KINGCITY, kind: 5, to: meadow, change: (at) => settled(at + 1), stays: true },
];

test.each(vain)('$who finds the place changed, says so, and brings everything home', ({ type, kind, to, change, load = {}, stays = false }) => {
  const [general] = army(robber);
  const at = to();
  const owned = () => [general.nCity, general.nState, freeSoldiers(robber, home, 5)];
  const [before, goods] = [owned(), total(robber, home)];
  const march = depart(robber, type, home, at, [general.nId], load) as March;
  change(at);
  passTime(march.leg);
  // Whoever came to stay hears that he cannot.
  expect(worldmap.NET_COMM_WARCAMPAIGNARRIVE(robber, { nDBId: march.id, nStatus: 0 })).toMatchObject({ nResult: 1, nExecResult: stays ? -1 : 0 });
  expect(reportsOf(robber)[0]).toMatchObject({ kind, source: home, target: at, battle: '', subject: expect.stringMatching(/：无功而返$/) });
  // And whoever is not there cannot go.
  expect(depart(robber, C.CAMPAIGN_TYPE_SPY, home, target, [general.nId])).toBe(-1);
  passTime(march.leg);
  arrive(robber, march.id, 1);
  expect(owned()).toEqual(before);
  // Only those who have carried something are paid.
  expect(total(robber, home)).toBeGreaterThanOrEqual(goods - march.rice - (type === C.CAMPAIGN_TYPE_TRANSPORT ? march.fee : 0));
});

test('a second army joins in as often as the card allows, and whoever has shown his skill rests', () => {
  const [home2] = citiesOf(robber).slice(1);
  const fight = (card: number): number => {
    // Nobody falls before all have struck.
    for (const general of [...generalsOf(robber), ...generalsOf(victim)]) Object.assign(general, { nArmsNum: 9000, nPower: 1e6 });
    effectsOf(robber).set(card, now() + 1e6);
    const march = depart(robber, C.CAMPAIGN_TYPE_ROB, home, target, army(robber).map(({ nId }) => nId), { second: home2.id }) as March;
    passTime(march.leg);
    arrive(robber, march.id, 0);
    passTime(march.leg);
    arrive(robber, march.id, 1);
    const [report] = FightingJson2Xml.GetXMLFormat(reportsOf(robber)[0].battle.replaceAll("'", '"'));
    return stepsOf(report).filter(({ record }) => record.hejiType === 6).length;
  };
  const rested = (): number => talentsIn(robber, 'skill', home).filter((skill) => !left(skill.rested)).length;
  const before = rested();
  expect([fight(0), rested() < before, fight(C.PROP_JINNIANKA)]).toEqual([0, true, 2]);
});

test('whoever has no men to fight with stays at home, and it costs him nothing', () => {
  const { x, y } = allPlaces().find(({ npc }) => npc)!;
  const arrGens = army(robber).map(({ nId }) => nId);
  for (const general of army(robber)) general.nArmsNum = 0;
  const before = [total(robber, home), ordersOf(robber).left];
  const results = [
    worldmap.NET_COMM_WARROBCAMPAIGN(robber, { city: home, nTarCityId: cellId(x, y), arrGens, arrSchemes: [], nInspire: C.INSPIRE_ALL, nSecondCity: 0 }),
    tuntian.NET_COMM_TUNTIAN_START(robber, { city: home, nTarCityId: farmed(), arrGens }),
  ].map(({ nResult }) => nResult);
  expect([results, [total(robber, home), ordersOf(robber).left]]).toEqual([[-31, -31], before]);
});

test('a speech is paid before the army leaves, and given back if it stays', () => {
  const [general] = army(robber);
  find(buildingsOf(robber, home), 'type', C.BUILDING_CAPTAIN)!.type = C.BUILDING_INSPIRE;
  const speech = inspirationPrice(robber, home, [general.nId], C.INSPIRE_POW).nRice!;
  const rice = stockOf(robber, home);
  const go = (): number => worldmap.NET_COMM_WARROBCAMPAIGN(robber, { city: home, nTarCityId: target, arrGens: [general.nId], arrSchemes: [], nInspire: C.INSPIRE_POW, nSecondCity: 0 }).nResult;
  // It covers the way or the speech, not both.
  const left = [speech - 1, speech].map((nRice) => {
    rice.nRice = nRice;
    return [go(), rice.nRice];
  });
  expect([speech > 0, left]).toEqual([true, [[-84, speech - 1], [-29, speech]]]);
  rice.nRice = 1e6;
  expect([go(), rice.nRice < 1e6 - speech]).toEqual([1, true]);
});

test('an army that turns back brings home what it would have used in battle; after the battle it is gone', () => {
  const scheme = C.PROP_LIEHUOJIAN;
  bag(robber).set(scheme, 2);
  const go = (): March => {
    worldmap.NET_COMM_WARROBCAMPAIGN(robber, { city: home, nTarCityId: target, arrGens: [army(robber)[0].nId], arrSchemes: [scheme], nInspire: 0, nSecondCity: 0 });
    return [...marchesOf(robber).values()].at(-1)!;
  };
  const left = [false, true].map((fights) => {
    const march = go();
    if (fights) passTime(march.leg);
    else turnBack(march);
    arrive(robber, march.id, 0);
    const onTheWay = bag(robber).get(scheme);
    passTime(march.leg);
    arrive(robber, march.id, 1);
    return [onTheWay, bag(robber).get(scheme)];
  });
  expect(left).toEqual([[1, 2], [1, 1]]);
});

test('only allies take in a garrison', () => {
  const ask = (at: number) => worldmap.NET_COMM_WARGARRISONCAMPAIGN(robber, { city: home, nTarCityId: at, arrGens: [army(robber)[0].nId] }).nResult;
  const placeOf = (fits: (place: ReturnType<typeof allPlaces>[number]) => boolean) => allPlaces().filter(fits).map(({ x, y }) => cellId(x, y))[0];
  const [camp, town] = [placeOf(({ npc }) => npc > 0), placeOf(({ lord, size }) => size > 1 && lord?.name === '曹孟德')];
  const alliance = found(robber, `盟${robber.id}`);
  expect([ask(home), ask(camp), ask(town), ask(target)]).toEqual([-17, -17, -21, -21]);
  join(alliance, lordOf(victim));
  // Only the old town has a post house.
  const [, { id: old }] = citiesOf(victim);
  termsOf(old).permit = 0;
  expect([ask(target), ask(old)]).toEqual([-18, -17]);
  termsOf(old).permit = 1;
  // Those who are still on their way take a place, too.
  expect(Array.from({ length: 6 }, () => ask(old))).toEqual([1, 1, 1, 1, 1, -18]);
  protect(robber, C.PROP_MIANZHANPAI);
  expect(ask(old)).toBe(-2);
});

test('from two to eight lords leave each other alone, and what others hold; wild folk have no such rest', () => {
  const placeOf = (fits: (place: ReturnType<typeof allPlaces>[number]) => boolean) => allPlaces().filter(fits).map(({ x, y }) => cellId(x, y))[0];
  const camps = allPlaces().filter(({ npc }) => npc > 0 && npc < 4).map(({ x, y }) => cellId(x, y)).filter((id) => !lands.has(id));
  const [own, others] = camps;
  hold(robber, own);
  hold(victim, others);
  const targets = [target, placeOf(({ lord, size }) => !!lord && size > 1), others, own, camps[2], home];
  const refusals = (hour: number): number[] => {
    passTime(until(hour));
    return targets.map((at) => refuse(robber, home, at, []));
  };
  const [day, night] = [[0, 0, 0, 0, 0, -1], [-19, -19, -19, 0, 0, -1]];
  expect([1.999, 2, 7.999, 8].map(refusals)).toEqual([day, night, night, day]);
  // Whoever has left before comes in vain, also if he has taken a truce meanwhile.
  passTime(until(1.999));
  for (const [at, lord] of [[others, victim], [camps[2], robber]] as const) {
    const { id, leg } = depart(robber, C.CAMPAIGN_TYPE_ROB, home, at, army(robber).slice(0, 4).map(({ nId }) => nId), { leg: 60 }) as March;
    protect(robber, C.PROP_MIANZHANPAI);
    passTime(leg);
    arrive(robber, id, 0);
    expect(lands.get(at)?.lord).toBe(lord);
  }
  expect(find(reportsOf(robber), 'target', others)!.text).toContain('休战期');
  passTime(until(9));
});

test('what the store shows as safe is there after a robbery: a fifth of what it can hold', () => {
  for (const general of generalsOf(victim)) general.nArmsNum = 0;
  for (const science of sciencesOf(victim)) science.nLevel = 0;
  const march = rob(target);
  passTime(march.leg);
  const stock = Object.assign(stockOf(victim, target), { nRice: 15000, nWood: 20000, nIron: 20700, nGold: 0 });
  arrive(robber, march.id, 0);
  expect([stock, march.goods]).toEqual([{ nRice: 15000, nWood: 20000, nIron: 20000, nGold: 0 }, { rice: 0, wood: 0, iron: 700, gold: 0 }]);
});

/** He wins, is home again, and reads what he has brought along, and whom. */
function storm(at: number): string[] {
  for (const general of generalsOf(robber)) Object.assign(general, { nArmType: 5, nArmsNum: 9000, nForce: 3000, nCommand: 3000 });
  earn(robber, { nRice: 1e7 }, home);
  const march = rob(at);
  passTime(march.leg);
  arrive(robber, march.id, 0);
  passTime(march.leg);
  arrive(robber, march.id, 1);
  return [/缴获了.+/, /俘虏武将.+/, /俘虏一匹.+/].map((words) => words.exec(find(reportsOf(robber), 'target', at)!.text)?.[0] ?? '');
}

test('whoever beats a lord of the map reads of a captive and a treasure, one of his a day; to the beaten nobody names a captive', () => {
  const town = allPlaces().find(({ lord, army: fields, miracle, size }) => lord && !fields && !miracle && size < 60)!;
  earn(robber, { repute: 1e6 });
  const before = treasuresOf(robber).length;
  const first = storm(cellId(town.x, town.y));
  // He comes to pay it back with half of his men.
  const men = (all: readonly { nArmsNum: number }[]): number => all.reduce((sum, { nArmsNum }) => sum + nArmsNum, 0);
  const [{ army: avenger }] = marchesOf(robber).values();
  expect(men(avenger!.generals) / men(guardsOf(town).generals)).toBeCloseTo(0.5, 1);
  const won = treasuresOf(robber).slice(before).map(({ nType }) => [holderOf(nType), `缴获了${find(treasures, 'type', nType)!.name}`]);
  expect([won, first[1]]).toEqual([[[town.lord!.name, first[0]]], '俘虏武将张宝']);
  expect(storm(cellId(town.x, town.y))[0]).toBe('');
  for (const general of generalsOf(victim)) general.nArmsNum = 0;
  expect([storm(target)[1], reportsOf(victim)[0].text]).toEqual([expect.stringContaining('俘虏武将'), expect.not.stringContaining('俘虏武将')]);
});

test('some victories over wild forces lead horses to the market that their lord lacks, noble ones only from the kings on', () => {
  const { x, y } = allPlaces().find(({ npc }) => npc === 3)!;
  let read = '';
  while (!read) [, , read] = storm(cellId(x, y));
  const [{ nType }] = horse.NET_COMM_HORSEMARKET_LIST(robber, { city: home }).arr;
  const named = (name: string) => find(rules.horse_condition, 'strName', name)!;
  const caught = read.replace('俘虏一匹', '');
  expect([named(caught).nID, lettersOf(robber).some(({ title }) => title === `俘获${caught}`)]).toEqual([nType, true]);

  const [plain, noble] = [16, 17].map((level) => Array.from({ length: 2000 }, () => catchHorse(robber, level)).flatMap((name) => (name ? named(name) : [])));
  expect([plain.filter(({ nBind }) => nBind), noble.filter(({ nBind }) => !nBind), noble.length > 0]).toEqual([[], [], true]);
  expect([...plain, ...noble].filter(({ nID }) => find(horsesOf(robber), 'nType', nID))).toEqual([]);
});

test('a lord loses a treasure with his main city, but a trap keeps it once', () => {
  // The horse may have been long in coming, and at night lords leave each other alone.
  passTime(until(9));
  for (const general of generalsOf(victim)) general.nArmsNum = 0;
  treasuresOf(robber).length = 0;
  treasuresOf(victim).splice(0, Infinity, { nType: 8003, nNum: 1, bLock: 1 });
  const seen = () => [storm(target)[0], treasuresOf(victim).length, treasuresOf(robber).length, pushed.splice(0).filter((command) => String(command).includes('TREASURE'))];
  expect(seen()).toEqual(['', 1, 0, ['NET_COMM_TREASURE_LOCKOFF']]);
  // Nobody attacks his own captive.
  release(target);
  passTime(86400);
  expect(seen()).toEqual(['缴获了琥珀', 0, 1, ['NET_COMM_TREASURE_LOST']]);
  expect(reportsOf(victim)[0].text).toContain(`${robber.nickname}缴获了琥珀`);
});

test.each<[item: number, robbers: number, victims: number]>([
  [C.PROP_MIANZHANPAI, -2, -3], [C.PROP_SHANGFANGBAOJIAN, -2, -3], [C.PROP_FENCHENGMIANZHAN, 1, 1], [C.PROP_FENCHENGWUDI, 1, 1],
])('under %i a lord robs no fields, and nobody robs his, unless it is for his branch cities alone', (item, robbers, victims) => {
  const rob = (truce: Player): number => {
    effectsOf(truce).set(item, now() + 99);
    const { nResult } = tuntian.NET_COMM_TUNTIAN_START(robber, { city: home, nTarCityId: farmed(), arrGens: [army(robber)[0].nId] });
    effectsOf(truce).clear();
    return nResult;
  };
  expect([rob(robber), rob(victim)]).toEqual([robbers, victims]);
});

test.each<[who: string, days: [older: number, younger: number], prefecture: number, refusals: [older: number, younger: number]]>([
  ['friends who began together', [0.9, 0], 1, [0, 0]],
  ['a newcomer and who was here before him', [1.1, 0], 14, [-5, -4]],
  ['the same on his last day', [30, 9.9], 14, [-5, -4]],
  ['the same after ten days', [30, 10], 1, [0, 0]],
  ['a newcomer with a great prefecture', [30, 1], 15, [0, 0]],
])('%s: who may attack whom', (_, days, level, refusals) => {
  const [older, younger] = days.map((ago) => Object.assign(grow(newLord(), 'evening'), { created: now() - 86400 * ago }));
  const [{ id }] = citiesOf(younger);
  find(buildingsOf(younger, id), 'type', C.BUILDING_CAPTAIN)!.level = level;
  const fight = (player: Player, enemy: Player): number => refuse(player, citiesOf(player)[0].id, citiesOf(enemy)[0].id, []);
  expect([fight(older, younger), fight(younger, older)]).toEqual(refusals);
});

/** What he hears when he goes to war on a city or town, or on fields; 1 if he goes. */
const war = (nTarCityId: number, second = 0) => worldmap.NET_COMM_WARROBCAMPAIGN(robber, { city: home, nTarCityId, arrGens: [army(robber)[0].nId], arrSchemes: [], nInspire: 0, nSecondCity: second }).nResult;
const plunder = (nTarCityId: number) => tuntian.NET_COMM_TUNTIAN_START(robber, { city: home, nTarCityId, arrGens: [army(robber)[0].nId] }).nResult;

test('friends spare each other until they part, and so do the lords of the map; a camp that a friend holds stays his, and its hoard goes to the victor', () => {
  const cao = allPlaces().find(({ lord, army: fields, size }) => !fields && size > 1 && lord?.name === '曹孟德')!;
  const camp = allPlaces().find(({ x, y, npc }) => npc > 0 && npc < 4 && !lands.has(cellId(x, y)))!;
  const [town, wild, farm] = [cellId(cao.x, cao.y), cellId(camp.x, camp.y), farmed()];
  hold(victim, wild);
  befriend();
  expect([war(target), plunder(farm), war(town)]).toEqual([-20, -20, 1]);
  storm(wild);
  expect([lands.get(wild)?.lord, Math.floor(wealthOf(wild).nRice)]).toEqual([victim, 0]);
  parted();
  expect([war(target), plunder(farm)]).toEqual([1, 1]);
  part(allianceOf(robber)!, lordOf(robber), '');
  join(allianceNamed('魏武')!, lordOf(robber));
  storm(wild);
  expect([war(town), lands.get(wild)?.lord]).toEqual([-20, robber]);
  // Nor does he take revenge for what was before.
  const [last] = reportsOf(robber);
  const { id } = attack(robber, C.CAMPAIGN_TYPE_ROB, wildArmy('曹孟德', 3), town, home, 5);
  passTime(5);
  arrive(robber, id, 0);
  expect([marchesOf(robber).has(id), reportsOf(robber)[0]]).toEqual([false, last]);
});

test('whoever sees an army come can\'t send it home by declaring himself neutral; the next one stays away', () => {
  const [own, other] = [robber, victim].map((player) => found(player, `盟${player.id}`));
  relate(own, other, C.UNION_RELATION_HOSTILE);
  const march = rob(target);
  relate(other, own, C.UNION_RELATION_NEUTRAL);
  // Once he has won it, the town is his captive.
  const next = refuse(robber, home, target, []);
  passTime(march.leg);
  arrive(robber, march.id, 0);
  expect([reportsOf(robber)[0].battle === '', next]).toEqual([false, -20]);
});

test('a lord goes to war on the same player three times a day, with the armies that are on their way; those that come back without a fight don\'t count', () => {
  const farm = farmed();
  const fight = () => {
    for (const { id, leg } of marchesOf(robber).values()) {
      passTime(leg);
      arrive(robber, id, 0);
    }
  };
  expect([war(target), plunder(farm), war(target), war(target), plunder(farm)]).toEqual([1, 1, 1, -6, -60]);
  turnBack([...marchesOf(robber).values()][0]);
  expect([war(citiesOf(victim)[1].id), war(target), war(citiesOf(newLord())[0].id)]).toEqual([1, -6, 1]);
  fight();
  expect(war(target)).toBe(-6);
  passTime(until(0));
  passTime(until(9));
  expect(war(target)).toBe(1);
});

test.each<[own: number, others: number, refusals: [own: number, others: number]]>([
  [100_000, 1000, [1, 1]], [100_001, 1000, [-18, 1]], [100_000, 0, [1, 1]], [900, 1, [1, 1]], [3e6, 3e4, [1, 1]], [3e6, 29_999, [-18, 1]],
])('who has a repute of %i against %i: the mighty leave the weak alone', (own, others, refusals) => {
  purseOf(robber).repute = own;
  purseOf(victim).repute = others;
  const back = () => refuse(victim, target, home, []) || 1;
  expect([war(target), back()]).toEqual(refusals);
});

test('the mighty strike back at whoever attacked them within a day, or holds a city of theirs', () => {
  const [, branch] = citiesOf(robber);
  purseOf(robber).repute = 1e8;
  const refusal = () => refuse(robber, home, target, []);
  expect(refusal()).toBe(-18);
  const raid = depart(victim, C.CAMPAIGN_TYPE_ROB, target, home, [generalsOf(victim)[0].nId]) as March;
  expect(refusal()).toBe(-18);
  passTime(raid.leg);
  arrive(victim, raid.id, 0);
  expect([refusal(), refuse(robber, home, citiesOf(newLord())[0].id, [])]).toEqual([0, -18]);
  passTime(86400);
  expect(refusal()).toBe(-18);
  hold(victim, branch.id, { kind: 1 });
  expect(refusal()).toBe(0);
});

test('for two hours after its move no army leaves a city for those of others, nor does it join one', () => {
  moveCity(citiesOf(robber)[1], meadow());
  const both = () => [war(target, second()), refuse(robber, second(), target, [])];
  passTime(7199);
  expect([both(), war(target)]).toEqual([[-16, -16], 1]);
  passTime(1);
  expect(both()).toEqual([1, 0]);
});

test('whoever comes to a city finds a place of his own there, and in the rest house once the formation is full', () => {
  const inCity = () => generalsOf(robber).filter(({ nCity }) => nCity === second()).map(({ nPos }) => nPos);
  generalsOf(robber).push(...Array.from({ length: 11 }, (_, pos) => newGeneral(home, 1, pos)));
  const ids = generalsOf(robber).filter(({ nCity, nState }) => nCity === home && !nState).map(({ nId }) => nId);
  const march = depart(robber, C.CAMPAIGN_TYPE_DISPATCH, home, second(), ids) as March;
  passTime(march.leg);
  arrive(robber, march.id, 0);
  expect(inCity().sort((a, b) => b - a)).toEqual([11, 10, 9, 8, 7, 6, 5, 4, 3, 2, 1, 0, ...inCity().slice(12).map((_, i) => -1 - i)]);
});

test('whoever is on his way keeps his men, his horse and his place, whatever an old page asks', () => {
  const [general] = army(robber);
  const steed = steedOf(robber, general.nId)!;
  const resting = (city: number): number => generalsOf(robber).find(({ nCity, nPos, nState }) => nCity === city && nPos < 0 && !nState)!.nId;
  const order = { city: home, id: general.nId, genId: general.nId };
  const replace = (city: number): { nResult?: number } => generals.NET_COMM_GENERAL_STANDBY_EXCHANGE(robber, { ...order, standbyGenId: resting(city) });
  // Nor does somebody of another city take his place, though he is at home.
  expect(replace(second()).nResult).toBe(-1);
  rob(target);
  const before = structuredClone([general, steed]);
  const replies = [soldiers.NET_COMM_SOLDIERDISSOLVE(robber, order), generals.NET_COMM_GENERAL_STANDBY(robber, { ...order, pos: -9 }), replace(home), horse.NET_COMM_HORSE_TIEOFF(robber, { ...order, id: steed.nId })];
  expect([replies.map(({ nResult }) => nResult), general, steed]).toEqual([[-1, -1, -1, -1], ...before]);
});

test('soldiers and generals are at once in another city while their lord has seen to it', () => {
  const [, { id: second }] = citiesOf(robber);
  effectsOf(robber).set(C.PROP_DIAOBINGQIANJIANG, now() + 60);
  const [one, two] = army(robber);
  const legs = [C.CAMPAIGN_TYPE_DISPATCH, C.CAMPAIGN_TYPE_TRANSPORT].map((type, i) => (depart(robber, type, home, second, [[one, two][i].nId]) as March).leg);
  expect([legs[0], legs[1] > 1]).toEqual([1, true]);
});

test.each([{ rung: 9, most: 1 / 8 }, { rung: 10, most: 1 }])('an army of rung $rung that a lord calls to his walls takes no more than $most of his repute and open goods', ({ rung, most }) => {
  for (const general of army(robber)) general.nArmsNum = 0;
  Object.assign(army(robber)[0], { nArmType: 1, nArmsNum: 8000, nForce: 1, nPower: 1, nCommand: 1 });
  const purse = Object.assign(purseOf(robber), { repute: 800 });
  // A fifth of it is hidden.
  Object.assign(stockOf(robber, home), { nRice: 0, nWood: 0, nIron: 0, nGold: 1000 });
  challenge(robber, home, Number(rules.npc_task[rung - 1].strLevel));
  const [[first, { leg }]] = marchesOf(robber);
  passTime(leg);
  arrive(robber, first, 0);
  expect([purse.repute, Math.ceil(1000 - stockOf(robber, home).nGold)]).toEqual([800 * (1 - most), 800 * most]);
});

test('the wild forces can be called ten times a day', () => {
  const calls = () => Array.from({ length: 11 }, () => {
    fightOf(robber).waiting = 0;
    return challenge(robber, home, 3);
  });
  const day = [...Array(10).fill(1), -199];
  expect(calls()).toEqual(day);
  passTime(86400);
  const garrison = generalsOf(robber).filter(({ nCity }) => nCity === home);
  for (const general of garrison) general.nArmsNum = 0;
  // Whoever is away or rests won't stand on the walls; for those who are nearly home the enemies wait.
  const [one] = garrison;
  for (const state of [{ nArmsNum: 0 }, { nArmsNum: 100, nState: C.GEN_STATE_CAMPAIGN }, { nState: 0, nPos: -1 }]) {
    Object.assign(one, state);
    expect(calls()).toEqual(Array(11).fill(-31));
  }
  Object.assign(one, { nPos: 0, nArmsNum: 100 });
  const march = depart(robber, C.CAMPAIGN_TYPE_SPY, home, target, [one.nId], { leg: 60 }) as March;
  passTime(31);
  turnBack(march);
  expect(challenge(robber, home, 3)).toBe(-31);
  passTime(1);
  expect(calls()).toEqual(day);
  expect([...marchesOf(robber).values()].filter(({ army, end }) => army && end <= march.end)).toEqual([]);
});

test('who knows all of scouting is scouted by nobody who knows nothing of it', () => {
  const spy = (): string => {
    const march = depart(robber, C.CAMPAIGN_TYPE_SPY, home, target, [army(robber)[0].nId]) as March;
    passTime(march.leg);
    arrive(robber, march.id, 0);
    return reportsOf(robber)[0].text;
  };
  const skill = (player: Player, nLevel: number) => Object.assign(sciencesOf(player).find(({ nType }) => nType === C.SCIENCE_SPY)!, { nLevel });
  skill(robber, 0);
  skill(victim, 20);
  expect(spy()).toContain('被擒');
  skill(robber, 20);
  expect(spy()).toContain('守军');
});

test('whoever is called back needs as long as he has gone', () => {
  const march = depart(robber, C.CAMPAIGN_TYPE_SPY, home, target, [army(robber)[0].nId], { leg: 60 }) as March;
  passTime(10);
  expect([turnBack(march), left(march.end)]).toEqual([10, 10]);
});
