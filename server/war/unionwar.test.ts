import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { rules } from '../../data/rules';
import type { Heard } from '../../src/net/messages';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal';
import type { Answer } from '../answers';
import { troopsIn } from '../lords/camps';
import { timesOf } from '../lords/deeds';
import { enrich, stockOf } from '../lords/economy';
import { bag, find, generalsOf, nameOf } from '../lords/estate';
import { allianceOf, found, join, lordOf, memberOf, part } from '../lords/unions';
import war from '../modules/unionwar';
import { accounts, newLord } from '../testing/lords';
import { citiesOf } from '../world/cities';
import { passTime } from '../world/clock';
import type { Player } from '../world/player';
import { arrive, depart, type March } from './marches';
import { ordersOf } from './orders.ts';
import { refuse } from './refusals';
import { reportsOf } from './reports';
import { quitRooms, soldiersOf, stayOf } from './rooms';

let pushed: [player: string, command: string, reply: any][] = [];
let [leader, friend]: Player[] = [];

const ask = <N extends keyof typeof war>(name: N, player: Player, request = {} as Heard<N>): any => (war[name] as Answer)(player, request, accounts);
const away = (player: Player): number => generalsOf(player).filter(({ nState }) => nState === 2).length;
const enter = (player: Player, level = 1): any => {
  const city = citiesOf(player)[0].id;
  const ids = generalsOf(player).filter(({ nCity, nPos, nState, nArmsNum }) => nCity === city && nPos >= 0 && !nState && nArmsNum).map(({ nId }) => nId);
  return ask('NET_COMM_PVE_JOINROOM', player, { city, nLevel: level, image: 11, gens: ids, inspire: 0 });
};
const heard = (player: Player, command: string): any[] => pushed.filter(([name, each]) => name === player.nickname && each === command).map(([, , reply]) => reply);

beforeEach(() => {
  vi.useFakeTimers();
  [leader, friend] = [newLord(), newLord()].map((player) => {
    player.push = (command, reply) => void pushed.push([player.nickname, command, reply]);
    enrich(player);
    return player;
  });
  join(found(leader, leader.nickname), lordOf(friend));
  pushed = [];
});
afterEach(() => vi.useRealTimers());

test('a room of allies beats a stage, which opens the next, and can go on', () => {
  expect(enter(leader, 2).nResult).toBe(-1);
  expect(enter(leader)).toMatchObject({ nResult: 1, strName: leader.nickname });
  expect(ask('NET_COMM_PVE_BEGIN', leader).result).toBe(-10);
  vi.advanceTimersByTime(2000);
  const [ally] = heard(leader, 'NET_COMM_PVE_OTHERNEW');
  expect(enter(friend).arrField.map(({ strName }: { strName: string }) => strName)).toEqual([leader.nickname, ally.strName, friend.nickname]);
  vi.advanceTimersByTime(20_000);
  expect(heard(leader, 'NET_COMM_PVE_OTHERNEW')[1].strName).toBe(friend.nickname);
  expect(ask('NET_COMM_PVE_BEGIN', friend).result).toBe(-1);
  const { result, arr } = ask('NET_COMM_PVE_BEGIN', leader);
  expect([result, heard(friend, 'NET_COMM_PVE_BEGIN')[0].arr, enter(friend).nResult]).toEqual([1, arr, -9]);

  const orders = ordersOf(leader).left;
  expect([1, 1, 99].map((enemy) => ask('NET_COMM_PVE_ATTACK', leader, { nId: enemy }))).toEqual([1, -1, 0]);
  expect(ask('NET_COMM_PVE_ATTACK', friend, { nId: 1 })).toBe(-18);
  // His page counts the fight itself, so it must not have heard of the order before.
  expect(ordersOf(leader).left).toBe(orders);
  vi.advanceTimersByTime(1);
  expect([heard(friend, 'NET_COMM_PVE_SOLDIERCHANGE')[0].strName, ordersOf(leader).left]).toEqual([leader.nickname, orders - 1]);
  passTime(600);
  expect(heard(friend, 'NET_COMM_PVE_RANKING')).toHaveLength(1);
  expect([timesOf(friend, 'ally battle 1401'), ask('NET_COMM_PVE_MAP', friend, { nStory: 1 }).arr.filter(({ nOpen }: { nOpen: number }) => nOpen).length]).toEqual([1, 1]);
  vi.advanceTimersByTime(2000);
  pushed = [];
  expect([ask('NET_COMM_PVE_JUMP', leader, { nLevel: 3 }).nResult, ask('NET_COMM_PVE_JUMP', leader, { nLevel: 2 }).nResult]).toEqual([-1, 1]);
  // The allies gather more men for it.
  expect(heard(friend, 'NET_COMM_PVE_OTHERSUPPLY')).toContainEqual({ strName: ally.strName, nArms: expect.toSatisfy((more: number) => more > 100) });
  expect([ask('NET_COMM_PVE_LEAVE', leader).nResult, away(leader)]).toEqual([1, 0]);
  vi.advanceTimersByTime(1);
  expect(heard(friend, 'NET_COMM_PVE_CAPTAINCHANGE')).toEqual([friend.nickname]);
});

test.each([
  ['have men', () => {
    for (const general of [leader, friend].flatMap(generalsOf)) general.nArmsNum = 0;
  }],
  ['have attacked of late', () => {
    // Nobody else feels like it, either.
    const chance = vi.spyOn(Math, 'random').mockReturnValue(0.99);
    passTime(75);
    chance.mockRestore();
  }],
])('half of the enemies wait for the players as long as these %s', (_, change) => {
  enter(leader);
  enter(friend);
  vi.advanceTimersByTime(20_000);
  const { arr } = ask('NET_COMM_PVE_BEGIN', leader);
  const fights = (): any[] => heard(friend, 'NET_COMM_PVE_SOLDIERCHANGE');
  const fightsIn = (seconds: number): number => {
    const before = fights().length;
    passTime(seconds);
    return fights().length - before;
  };
  expect(fightsIn(18)).toBeGreaterThan(0);
  expect(fights().filter(({ nArms2 }) => !nArms2).length).toBeLessThanOrEqual(arr.length / 2);
  change();
  expect(fightsIn(19)).toBeGreaterThan(1);
});

test('the enemies come for players who only wait, and all allies hear how it ended', () => {
  enter(leader);
  enter(friend);
  vi.advanceTimersByTime(20_000);
  ask('NET_COMM_PVE_BEGIN', leader);
  const fights = (): number => heard(leader, 'NET_COMM_PVE_SOLDIERCHANGE').length;
  passTime(35);
  const before = fights();
  passTime(40);
  // Nobody looks at a still field for long.
  expect(fights()).toBeGreaterThan(before);
  passTime(900);
  expect(heard(leader, 'NET_COMM_PVE_RANKING')).toHaveLength(1);
  expect(reportsOf(leader)[0]).toMatchObject({ kind: 8, text: expect.stringContaining(friend.nickname) });
  expect(ask('NET_COMM_PVE_MAP', friend, { nStory: 1 })).toEqual(ask('NET_COMM_PVE_MAP', leader, { nStory: 1 }));
});

test('what somebody has won is his once the battle is over, though he has lost his connection meanwhile, and dismissed his general', () => {
  enter(leader);
  enter(friend);
  vi.advanceTimersByTime(4000);
  ask('NET_COMM_PVE_BEGIN', leader);
  // His stores are full: nothing but gold grows by itself.
  const GOLD = 21;
  const loot = (player: Player): number => {
    const { nRice, nWood, nIron } = stockOf(player, citiesOf(player)[0].id);
    return nRice + nWood + nIron + heard(player, 'NET_COMM_GETPROP').length;
  };
  while (!heard(leader, 'NET_COMM_PVE_SOLDIERCHANGE').some(({ strName, nDropType, nResourceNum }) => strName === friend.nickname && nResourceNum > 1 && nDropType !== GOLD)) {
    for (const general of generalsOf(friend)) general.nArmsNum = 50_000;
    ordersOf(friend).left = 10;
    // They leave rice, wood and iron.
    for (const enemy of [2, 4, 5]) ask('NET_COMM_PVE_ATTACK', friend, { nId: enemy });
    vi.advanceTimersByTime(1);
    passTime(11);
  }
  const before = loot(friend);
  quitRooms(friend);
  expect([away(friend), loot(friend) - before]).toEqual([0, 0]);
  generalsOf(friend).length = 0;
  passTime(900);
  expect(loot(friend)).toBeGreaterThan(before);
  expect(reportsOf(friend)[0].text).toMatch(/^缴获：.*(粮食|木材|铁锭)\d+/);
});

test('who gathers with allies defends his city, and they see what it costs him; while they fight he is left alone', () => {
  const [robber, [{ id: home }]] = [newLord(), citiesOf(friend)];
  const [{ id: from }] = citiesOf(robber);
  const war = (): number => refuse(robber, from, home, []);
  enter(leader);
  enter(friend);
  vi.advanceTimersByTime(4000);
  const men = (): number => soldiersOf(stayOf(friend)!.guest);
  const before = men();
  // He can hurt, and not win.
  for (const general of generalsOf(robber)) general.nArmsNum = Math.ceil(general.nArmsNum / 3);
  const { id, leg } = depart(robber, C.CAMPAIGN_TYPE_ROB, from, home, generalsOf(robber).slice(0, 5).map(({ nId }) => nId)) as March;
  passTime(leg);
  arrive(robber, id, 0);
  expect([war(), heard(leader, 'NET_COMM_PVE_OTHERSUPPLY').at(-1)]).toEqual([0, { strName: friend.nickname, nArms: men() - before }]);
  expect(men()).toBeLessThan(before);
  expect([ask('NET_COMM_PVE_BEGIN', leader).result, war()]).toEqual([1, -30]);
  passTime(900);
  expect(war()).toBe(0);
});

test('whoever leads his men into battle whenever an army comes is spared three times a day, and then robbed', () => {
  enter(leader);
  enter(friend);
  const spared = Array.from({ length: 4 }, () => {
    vi.advanceTimersByTime(9000);
    const robber = newLord();
    const { id } = depart(robber, C.CAMPAIGN_TYPE_ROB, citiesOf(robber)[0].id, citiesOf(friend)[0].id, [generalsOf(robber)[0].nId], { leg: 60 }) as March;
    passTime(60);
    expect(ask('NET_COMM_PVE_BEGIN', leader).result).toBe(1);
    arrive(robber, id, 0);
    passTime(300);
    return reportsOf(robber)[0].subject.endsWith('：无功而返');
  });
  expect(spared).toEqual([true, true, true, false]);
});

test.each([
  ['when the battle ends', () => passTime(900)],
  ['when he leaves', () => ask('NET_COMM_PVE_LEAVE', friend)],
  ['when he logs in anew', () => quitRooms(friend)],
])('four of five of the fallen are with their general again %s, and his lord reads who is not', (_, end) => {
  generalsOf(friend).splice(1);
  const [general] = generalsOf(friend);
  Object.assign(general, { nArmType: 5, lastArm: 5, nArmsNum: 500, nQuick: 0, nForce: 0, nPower: 0 });
  const men = (): number => troopsIn(friend, general.nCity).find(({ nType }) => nType === 5)!.nNumber;
  enter(leader);
  enter(friend);
  vi.advanceTimersByTime(4000);
  const before = men();
  ask('NET_COMM_PVE_BEGIN', leader);
  while (before === men()) {
    ask('NET_COMM_PVE_ATTACK', friend, { nId: 1 });
    vi.advanceTimersByTime(1);
    if (before === men()) passTime(1);
  }
  const fallen = before - men();
  // Fresh men take their places meanwhile.
  ask('NET_COMM_PVE_OWNERSUPPLY', friend);
  // While the computer's lords stand no enemy comes for him again.
  for (const { player, generals } of stayOf(friend)!.room.guests) if (!player) for (const ally of generals) ally.nArmsNum = 1e6;
  end();
  expect([fallen > 5, general.nArmType, before - men()]).toEqual([true, 5, Math.ceil(fallen / 5)]);
  expect(reportsOf(friend).some(({ text }) => text.includes(`未归：${find(rules.arms, 'nType', 5)!.strName}${Math.ceil(fallen / 5)}。`))).toBe(true);
});

test('whoever is put out of the alliance is put out of its war, and his generals are at home', () => {
  enter(leader);
  enter(friend);
  vi.advanceTimersByTime(1);
  const alliance = allianceOf(leader)!;
  part(alliance, memberOf(alliance, friend.id)!, '');
  vi.advanceTimersByTime(1);
  expect([away(friend), away(leader) > 0, heard(friend, 'NET_COMM_PVE_OTHERLEAVE')]).toEqual([0, true, [{ isSkip: 0, info: [friend.nickname] }]]);
  expect([enter(friend).nResult, heard(leader, 'NET_COMM_PVE_OTHERLEAVE')]).toEqual([-1, [{ info: [friend.nickname] }]]);
});

test.each([['equipment', 0, 5], ['a skill', 0.5, 3], ['a beast', 0.99, 16]])('a rope catches %s, once', (_, luck, kind) => {
  enter(leader);
  enter(friend);
  vi.advanceTimersByTime(4000);
  const ropes = bag(leader).get(C.PROP_KUNXIANSHENG)!;
  expect(ask('NET_COMM_PVE_OWNERPETCATCHER', leader).nResult).toBe(1);
  ask('NET_COMM_PVE_BEGIN', leader);
  ask('NET_COMM_PVE_ATTACK', leader, { nId: 1 });
  const chance = vi.spyOn(Math, 'random').mockReturnValue(luck);
  vi.advanceTimersByTime(1);
  chance.mockRestore();
  const [{ nDropType }] = heard(friend, 'NET_COMM_PVE_SOLDIERCHANGE');
  expect([bag(leader).get(C.PROP_KUNXIANSHENG), rules.prop.find(({ nType }) => nType === nDropType)!.nSubKind]).toEqual([ropes - 1, kind]);
  passTime(900);
  expect(reportsOf(leader)[0].text).toMatch(new RegExp(`\n缴获：.*${nameOf(nDropType)}`));
});
