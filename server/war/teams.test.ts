import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { rules } from '../../data/rules';
import { OrderDefine } from '../../src/modules/order/OrderDefine';
import type { Heard } from '../../src/net/messages';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal';
import type { Answers, Answer } from '../answers';
import { enrich } from '../lords/economy';
import { bag, find, generalsOf } from '../lords/estate';
import { lettersOf } from '../lords/letters';
import { purseOf } from '../lords/purse';
import { offersOf } from '../lords/tavern';
import { alliances, found, join, lordOf, part } from '../lords/unions';
import battle from '../modules/battle';
import order from '../modules/order';
import pvp from '../modules/pvp';
import union from '../modules/union';
import zhengba from '../modules/zhengba';
import { accounts, grow, newLord } from '../testing/lords';
import { citiesOf } from '../world/cities';
import { passTime, until } from '../world/clock';
import { ears } from '../world/company';
import type { Player } from '../world/player';
import { reportsOf } from './reports';

// Two lords in one team, and what each of them hears.
let [leader, friend]: Player[] = [];
const heard: [player: Player, command: string, reply: any][] = [];
const answers = { ...battle, ...order, ...zhengba, ...pvp, ...union } as Answers;
const ask = <N extends keyof Answers>(name: N, player: Player, request: Partial<Heard<N>> = {}): any => (answers[name] as Answer)(player, { city: citiesOf(player)[0].id, image: 11, ...request }, accounts);
const prizes = (player: Player): number => heard.filter(([who, command]) => who === player && command === 'NET_COMM_GETPROP').length;

beforeEach(() => {
  vi.useFakeTimers();
  [leader, friend] = [newLord(), newLord()].map((player) => {
    player.push = (command, reply) => void heard.push([player, command, reply]);
    enrich(player);
    for (const general of generalsOf(player)) Object.assign(general, { nArmsNum: 90_000, nForce: 9000, nCommand: 9000 });
    return player;
  });
  join(found(leader, leader.nickname), lordOf(friend));
  heard.length = 0;
});
afterEach(() => vi.useRealTimers());

test('a level can be won three times a day, by whoever leads; where the captain leads on, all follow', () => {
  const [{ nLevel: first, nCount }, { nLevel: next }] = rules.battle_task.filter(({ nLevel }) => nLevel > 0);
  const open = (): number => ask('NET_COMM_BATTLEROOMCREATFAST', leader, { level: first, alliance: 0 }).nResult;
  const roomIn = ({ arr }: any): number | undefined => arr.find(({ strName }: { strName: string }) => strName === leader.nickname)?.nId;
  const lobby = (player: Player): unknown => ask('NET_COMM_BATTLELOBBYINFO', player, { level: first, page: 1 });
  const follow = (player: Player, index = roomIn(lobby(player))): number => ask('NET_COMM_BATTLEROOMJOINFAST', player, { index }).nResult;
  const win = (): unknown => {
    vi.advanceTimersByTime(10_000);
    expect(ask('NET_COMM_BATTLEROOMBEGIN', leader).nResult).toBe(1);
    return [leader, friend].flatMap((player) => [ask('NET_COMM_BATTLEMAPINFO', player).arr[0].num2, prizes(player)]);
  };
  expect([open(), follow(friend), win()]).toEqual([1, 1, [nCount - 1, 1, nCount - 1, 1]]);
  // Somebody else still reads about the first level when the team goes on.
  const reader = newLord();
  reader.push = (command, reply) => void heard.push([reader, command, reply]);
  vi.advanceTimersByTime(1);
  const read = roomIn(lobby(reader));
  const allies = (): number => heard.findLast(([player, command]) => player === leader && command === 'NET_COMM_BATTLEROOMINFO')![2].arr.slice(2).reduce((sum: number, { nArmNum }: { nArmNum: number }) => sum + nArmNum, 0);
  vi.advanceTimersByTime(2000);
  const before = allies();
  // Every client asks for the next level.
  expect([friend, leader, leader, friend].map((player) => ask('NET_COMM_BATTLE_JUMP', player, { level: next }).nResult)).toEqual([1, 1, 1, 1]);
  expect(heard.filter(([, command]) => command === 'NET_COMM_BATTLE_OTHER_JUMP').map(([player]) => player)).toEqual([leader, friend]);
  expect(follow(reader, read)).toBe(-8);
  vi.advanceTimersByTime(1);
  expect(heard.filter(([player]) => player === reader).map(([, , reply]) => roomIn(reply))).toEqual([undefined]);
  expect(allies()).toBeGreaterThan(before);
  // He sees it on a level that is still closed to him.
  const ahead = roomIn(ask('NET_COMM_BATTLELOBBYINFO', reader, { level: next, page: 1 }));
  expect([typeof ahead, follow(reader, ahead)]).toEqual(['number', -1]);

  ask('NET_COMM_BATTLEROOMDESTROY', leader);
  expect([open(), follow(friend)]).toEqual([1, 1]);
  for (let won = 2; won <= nCount; won++) expect(win()).toEqual([nCount - won, won, nCount - won, won]);
  const repute = (): number[] => [leader, friend].map((player) => purseOf(player).repute);
  const earned = repute();
  expect([win(), repute()]).toEqual([[0, nCount, 0, nCount], earned]);
  ask('NET_COMM_BATTLEROOMLEAVE', friend);
  expect([open(), follow(friend)]).toEqual([-21, -21]);
});

test('a victory does not eat the army of the captain, who fights first: four of five of the fallen are with him again, and he reads who is not', () => {
  const [{ nLevel: level }] = rules.battle_task.filter(({ nLevel }) => nLevel > 0);
  const captain = grow(newLord(), 'evening');
  captain.push = (command, reply) => void heard.push([captain, command, reply]);
  generalsOf(captain).splice(1);
  const [general] = generalsOf(captain);
  const { nArmType, nArmsNum: before } = Object.assign(general, { nArmsNum: 100, nQuick: 0, nForce: 0, nPower: 0 });
  ask('NET_COMM_BATTLEROOMCREATFAST', captain, { level, alliance: 0 });
  vi.advanceTimersByTime(10_000);
  ask('NET_COMM_BATTLEROOMBEGIN', captain);
  const [{ result, text }] = reportsOf(captain);
  const missing = Math.ceil(before / 5);
  expect([result, general.nArmType, general.nArmsNum, text]).toEqual([1, nArmType, before - missing, expect.stringMatching(new RegExp(`未归：\\D+${missing}。`))]);
  expect(heard).toContainEqual([captain, 'NET_COMM_WARROBRESULT', expect.objectContaining({ arrayGeneral: [expect.objectContaining({ nArmsNum: before - missing })] })]);
});

test('midnight stops nobody: what a team has won opens the next level, and a place reserved in the last minute is fought for', () => {
  const [first, second, third] = rules.battle_task.filter(({ nLevel }) => nLevel > 0);
  const create = (player: Player): number => ask('NET_COMM_BATTLEROOMCREATFAST', player, { level: first.nLevel, alliance: 0 }).nResult;
  const win = (player: Player): void => {
    vi.advanceTimersByTime(10_000);
    expect(ask('NET_COMM_BATTLEROOMBEGIN', player).nResult).toBe(1);
  };
  const jump = ({ nLevel: level }: { nLevel: number }): number => ask('NET_COMM_BATTLE_JUMP', leader, { level }).nResult;
  passTime(until(0) - 90);
  for (const player of [leader, friend]) {
    expect(create(player)).toBe(1);
    win(player);
  }
  const { arrGen: gens } = ask('NET_COMM_BATTLEROOMDESTROY', friend);
  passTime(until(0) - 30);
  expect(ask('NET_COMM_ORDER_USER_JOIN', friend, { kind: OrderDefine.orderkind.ZHANYI_KIND, level: second.nLevel, gens, inspire: 0, secondCityId: 0 }).nResult).toBe(1);
  passTime(60);
  expect([reportsOf(friend)[0].subject, jump(second)]).toEqual([expect.stringContaining(second.strName), 1]);
  win(leader);
  expect([jump(third), ask('NET_COMM_BATTLEROOMLEAVE', leader).nResult]).toEqual([1, 1]);
  passTime(until(9));
});

test('a leader of the beaten is caught with some luck: each lord hears where his captive waits, and reads of none but his own', () => {
  const [{ nLevel: level }] = rules.battle_task.filter(({ nLevel }) => nLevel > 0);
  ask('NET_COMM_BATTLEROOMCREATFAST', leader, { level, alliance: 0 });
  const { nId: index } = ask('NET_COMM_BATTLELOBBYINFO', friend, { level, page: 1 }).arr.find(({ strName }: { strName: string }) => strName === leader.nickname);
  ask('NET_COMM_BATTLEROOMJOINFAST', friend, { index });
  vi.advanceTimersByTime(10_000);
  vi.spyOn(Math, 'random').mockReturnValue(0.05);
  expect(ask('NET_COMM_BATTLEROOMBEGIN', leader).nResult).toBe(1);
  vi.restoreAllMocks();
  for (const player of [leader, friend]) {
    const captives = offersOf(player).list.filter(({ won }) => won).map(({ nType }) => find(rules.general_condition, 'nID', nType)!.strName);
    expect([captives, lettersOf(player)[0].title]).toEqual([['张梁'], '俘虏张梁']);
  }
  // His friend had nobody left to beat.
  for (const player of [leader, friend]) expect(reportsOf(player)[0].text.match(/.*俘虏.*/g)).toEqual([`\t${player.nickname}俘虏武将张梁`]);
});

test('whoever stays where the computer leads fights as long as he can win, and not all night', () => {
  const [{ nLevel: level, nCount }] = rules.battle_task.filter(({ nLevel }) => nLevel > 0);
  const [{ nId: index }] = ask('NET_COMM_BATTLELOBBYINFO', friend, { level, page: 1 }).arr;
  const before = reportsOf(friend).length;
  expect(ask('NET_COMM_BATTLEROOMJOINFAST', friend, { index }).nResult).toBe(1);
  vi.advanceTimersByTime(8 * 3600_000);
  expect([reportsOf(friend).length - before, prizes(friend)]).toEqual([nCount, nCount]);
  ask('NET_COMM_BATTLEROOMLEAVE', friend);
});

test('who has gathered by day still wins a great city from its master; his alliance holds it under any name, and its war is no plunder', () => {
  const alliance = alliances.at(-1)!;
  for (const lord of [newLord(), newLord()]) join(alliance, lordOf(lord));
  const { nID: level } = rules.alliance_war_task.find(({ nProp }) => nProp._ === 8907)!;
  passTime(until(21) - 10);
  const holder = (): string | undefined => ask('NET_COMM_FORCEMAPINFO', leader).arr.find(({ nLv }: { nLv: number }) => nLv === level).strUnion;
  // His friend has the lobby open.
  ask('NET_COMM_FORCELOBBYINFO', friend, { level, page: 1 });
  const listed = (): string[] => heard.findLast(([who, command]) => who === friend && command === 'NET_COMM_FORCELOBBYINFO')![2].arr.map(({ strTeamName }: { strTeamName: string }) => strTeamName);
  expect(ask('NET_COMM_FORCEROOMCREATFAST', leader, { level }).nResult).toBe(1);
  const said = vi.fn();
  ears.set(friend, said);
  ask('NET_COMM_ALLIANCE_WAR_INVITE', leader);
  expect(said.mock.calls).toEqual([[leader.nickname, expect.stringContaining('速来相助'), 'UNION']]);
  vi.advanceTimersByTime(20_000);
  expect(listed()).toEqual([leader.nickname]);
  expect([ask('NET_COMM_FORCER_NPC', leader).nResult, holder()]).toEqual([1, leader.nickname]);
  vi.advanceTimersByTime(1);
  expect(listed()).toEqual([]);
  expect(ask('NET_COMM_UNIONREPORTLIST', leader, { type: 1 }).arr.filter(({ nId }: { nId: number }) => nId === reportsOf(leader)[0].id)).toEqual([]);
  alliance.name = '新盟';
  expect([holder(), ask('NET_COMM_FORCEENCOURAGE', friend, { level }).nArg1]).toEqual(['新盟', 1]);
  for (const member of alliance.members) part(alliance, member, '');
  expect(holder()).toBe('魏武');
});

test('a famous city that was won by a reserved place belongs to the alliance until the next morning, and can be won again', () => {
  for (const lord of [newLord(), newLord()]) join(alliances.at(-1)!, lordOf(lord));
  const [{ nID: level, nProp }] = rules.alliance_war_task.filter((city) => city.nProp._ === 8901).slice(-1);
  const { nID: great } = rules.alliance_war_task.find((city) => city.nProp._ === 8907)!;
  const gens = generalsOf(leader).filter(({ nCity, nPos, nState }) => nCity === citiesOf(leader)[0].id && nPos >= 0 && !nState).map(({ nId }) => nId);
  const reserve = (goal = level, ids = gens): number => ask('NET_COMM_ORDER_USER_JOIN', leader, { kind: OrderDefine.orderkind.ZHENGBA_KIND, level: goal, gens: ids, inspire: 0, secondCityId: 0 }).nResult;
  const holder = (city = level): string | undefined => ask('NET_COMM_FORCEMAPINFO', leader).arr.find(({ nLv }: { nLv: number }) => nLv === city).strUnion;
  const lobby = (): number => ask('NET_COMM_FORCELOBBYINFO', leader, { level: great, page: 1 }).result ?? 0;
  const told = (name: string) => heard.filter(([player, command]) => player === leader && command === name).map(([, , reply]) => reply);
  // The greatest are their masters' for the night alone.
  passTime(until(5));
  expect([holder(great), reserve(great, gens.slice(1)), reserve(level, gens.slice(0, 1)), ask('NET_COMM_ORDER_USER_RECALL', leader, { kind: OrderDefine.orderkind.ZHENGBA_KIND, level: great }).nResult]).toEqual(['魏武', 1, -21, 1]);
  passTime(until(20));
  expect([holder(great), lobby()]).toEqual([undefined, 0]);
  for (const day of [1, 2]) {
    expect([holder(), reserve()]).toEqual([undefined, 1]);
    passTime(60);
    vi.advanceTimersByTime(2000);
    expect([holder(), reserve(), told('NET_COMM_ADD_GOLDTICKET').length]).toEqual([leader.nickname, -20, day]);
    expect(reportsOf(leader)[0].text).toMatch(/<b>获得20积分。<\/b>[^]*缴获了藏宝图1/);
    expect([reserve(great), lobby()]).toEqual([-21, -2]);
    expect([told('NET_COMM_ADD_GOLDTICKET')[0].nPropType, told('NET_COMM_FORCE_RESULT').at(-1)]).toEqual([nProp._, { nResult: 1, nLevel: level }]);
    passTime(until(9));
  }
});

test('all hear who wants company in a battle of lords, his ally though he waits elsewhere; there is one prize, however many fight', () => {
  const said: unknown[] = [];
  const stranger = newLord();
  for (const player of [leader, friend, stranger]) ears.set(player, (...words) => void said.push([player.nickname, ...words]));
  for (const player of [friend, leader]) expect(ask('NET_COMM_PVPROOMCREATFAST', player, { count: 6 }).nResult).toBe(1);
  ask('NET_COMM_BATTLEROOMINVITE', leader);
  expect(said).toEqual([[friend, 'UNION'], [stranger, 'WORLD'], [leader, 'WORLD']].map(([player, way]) => [(player as Player).nickname, leader.nickname, '【战神争霸】尚缺人手，速来相助！', way]));
  // One side must win.
  for (const general of generalsOf(leader)) general.nForce = 1e6;
  vi.advanceTimersByTime(20_000);
  // Whichever of his pages he has asked on.
  expect(ask('NET_COMM_PVPROOMBEGIN', leader)).toEqual({ nResult: 1 });
  expect(reportsOf(leader)[0].battle.match(/红礼盒/g)).toHaveLength(1);
});

test('a call that nobody can follow costs nothing, and its lord hears why', () => {
  const [{ nLevel: level }] = rules.battle_task.filter(({ nLevel }) => nLevel > 0);
  const said = vi.fn();
  ears.set(leader, said);
  friend.isAway = () => false;
  const talismans = (): number => bag(leader).get(C.PROP_CHUANYINFU)!;
  const before = talismans();
  ask('NET_COMM_BATTLEROOMCREATFAST', leader, { level, alliance: 1 });
  ask('NET_COMM_BATTLEROOMINVITE', leader);
  expect([talismans(), said.mock.lastCall![1]]).toEqual([before - 1, expect.stringContaining('速来相助')]);
  const { nId: index } = ask('NET_COMM_BATTLELOBBYINFO', friend, { level, page: 1 }).arr.find(({ strName }: { strName: string }) => strName === leader.nickname);
  expect(ask('NET_COMM_BATTLEROOMJOINFAST', friend, { index }).nResult).toBe(1);
  ask('NET_COMM_BATTLEROOMINVITE', leader);
  expect([talismans(), said.mock.lastCall]).toEqual([before - 1, ['传令兵', '盟友均已到场，无人可召，传音符未消耗。', 'PERSON']]);
  // His page, which has taken one already, looks into his bag.
  expect(heard).toContainEqual([leader, 'NET_COMM_MONEYINFO', expect.anything()]);
});

test('three victories a day are paid for in the arena, over whomever, and the fourth promises nothing', () => {
  const won = (): unknown => {
    const repute = purseOf(leader).repute;
    ask('NET_COMM_PVPROOMCREATFAST', leader, { count: 2 });
    const index = ask('NET_COMM_PVPLOBBYINFO', friend, { page: 1 }).arr.find(({ strName }: { strName: string }) => strName === leader.nickname).nId;
    for (const general of generalsOf(friend)) Object.assign(general, { nArmType: 1, nArmsNum: Number(general.nPos === 0) });
    const gens = generalsOf(friend).filter(({ nArmsNum }) => nArmsNum).slice(0, 1).map(({ nId }) => nId);
    expect(ask('NET_COMM_PVPROOMJOIN', friend, { index, team: 2, gens, inspire: 0 }).nResult).toBe(1);
    expect(ask('NET_COMM_PVPROOMBEGIN', leader).nResult).toBe(1);
    return [Math.min(purseOf(leader).repute - repute, 1000), reportsOf(leader)[0].battle.includes('红礼盒'), prizes(leader)];
  };
  expect([won(), won(), won(), won()]).toEqual([[1000, true, 1], [1000, true, 2], [1000, true, 3], [0, false, 3]]);
});

test('whoever waits in the arena and has lost all his men at home reads that nobody went out for him', () => {
  ask('NET_COMM_PVPROOMCREATFAST', leader, { count: 2 });
  vi.advanceTimersByTime(60_000);
  for (const general of generalsOf(leader)) general.nArmsNum = 0;
  expect([ask('NET_COMM_PVPROOMBEGIN', leader).nResult, reportsOf(leader)[0].text]).toEqual([1, expect.stringContaining('攻方无人出战')]);
});
