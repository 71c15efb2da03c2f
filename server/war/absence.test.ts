import { beforeEach, expect, test, vi } from 'vitest';
import { rules } from '../../data/rules';
import { OrderDefine } from '../../src/modules/order/OrderDefine';
import { cellAt, cellId } from '../../src/rules/cells';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal';
import { freeSoldiers } from '../lords/camps';
import { timesOf } from '../lords/deeds';
import { earn, enrich, stockOf } from '../lords/economy';
import { bag, generalsOf, type General } from '../lords/estate';
import { alliances, found, join, lordOf } from '../lords/unions';
import battle from '../modules/battle';
import compete from '../modules/compete';
import field from '../modules/field';
import freefight from '../modules/freefight';
import login from '../modules/login';
import orders from '../modules/order';
import worldcompete from '../modules/worldcompete';
import '../modules/zhengba';
import { newLord } from '../testing/lords';
import { cities, citiesOf } from '../world/cities';
import { passTime, until } from '../world/clock';
import type { Player } from '../world/player';
import { garrisonsOf } from './garrisons';
import { hold, isFree, lands } from './lands';
import { arrive, depart, marchesOf, type March } from './marches';
import { onField } from './melee';
import { refuse } from './refusals';
import { reportsOf } from './reports';
import { quitRooms, soldiersOf, stayOf } from './rooms';

// What a lord is in the middle of goes on when he closes the page, and he finds it done when he comes back.
vi.useFakeTimers({ toFake: ['Date'] });

let lord: Player;
let home: number;
let heard: string[] = [];

const comeBack = (): void => void login.NET_COMM_USERINFO(lord);
const away = (): number => generalsOf(lord).filter(({ nState }) => nState === C.GEN_STATE_CAMPAIGN).length;
const ready = (player = lord): General[] => generalsOf(player).filter(({ nCity, nPos, nState, nArmsNum }) => nCity === citiesOf(player)[0].id && nPos >= 0 && !nState && nArmsNum > 0);

beforeEach(() => {
  lord = newLord();
  home = citiesOf(lord)[0].id;
  heard = [];
  lord.push = (command) => void heard.push(command);
});

const { JUNTUAN_KIND, BIWU_KIND, ZHANYI_KIND, ZHENGBA_KIND, ZHANSHEN_KIND, LINGSHOU_KIND } = OrderDefine.orderkind;
type Enter = (ids: number[]) => { nResult?: number };
const second = (): number => citiesOf(lord)[1].id;
/** What he chooses for those whom he sends. */
const troop = () => ({ city: home, inspire: C.INSPIRE_POW, secondCityId: second() });
const contests: { name: string; kind: number; hour: number; ranks: string; enter: Enter; deed?: string }[] = [
  { name: 'the legions', kind: JUNTUAN_KIND, hour: 12, ranks: 'NET_COMM_FIELD_RANKING', deed: 'field battle', enter: (ids) => field.NET_COMM_FIELD_JOIN(lord, { ...troop(), gens: ids }) },
  { name: 'the arena', kind: BIWU_KIND, hour: 20, ranks: 'NET_COMM_COMPETE_RANKING', deed: 'tournament', enter: (ids) => compete.NET_COMM_COMPETE_JOIN(lord, { ...troop(), gens: ids }) },
  {
    name: 'the contest of all servers', kind: ZHANSHEN_KIND, hour: rules.cross_server_battlerace_name[0].nBegin, ranks: 'NET_COMM_WORLD_COMPETE_RANKING',
    enter: (ids) => worldcompete.NET_COMM_WORLD_COMPETE_JOIN(lord, { ...troop(), gens: ids, prop: 0 }),
  },
  { name: 'the tournament', kind: LINGSHOU_KIND, hour: 16, ranks: 'NET_COMM_TOURNAMENT_RANKING', enter: (ids) => freefight.NET_COMM_FREEFIGHT_JOIN(lord, { ...troop(), nIsWarch: 0, gens: ids }) },
];

test.each(contests.flatMap((contest) => [{ ...contest, reserved: false }, { ...contest, reserved: true }]))('$name (reserved: $reserved): his army fights on, and is ranked', ({ kind, hour, ranks, enter, deed, reserved }) => {
  enrich(lord);
  bag(lord).set(C.PROP_CHUANYINFU, 1);
  earn(lord, { repute: 1e8 });
  for (const general of ready()) general.nArmsNum = 30_000;
  const ids = ready().map(({ nId }) => nId);
  passTime(until(hour) + (reserved ? -30 : 30));
  expect(reserved ? orders.NET_COMM_ORDER_USER_JOIN(lord, { ...troop(), kind, level: 0, gens: ids }).nResult : enter(ids).nResult).toBe(1);
  for (const seconds of [20, 100, 600]) {
    passTime(seconds);
    comeBack();
    expect(away()).toBe(ids.length);
  }
  if (deed) expect(timesOf(lord, deed)).toBe(1);
  // The picker of the contest of all servers inspires nobody.
  expect(onField(lord)).toMatchObject({ second: second(), inspiration: reserved || kind !== ZHANSHEN_KIND ? C.INSPIRE_POW : 0 });
  passTime(1800);
  expect([heard.filter((command) => command === ranks).length, away(), reportsOf(lord)[0].subject]).toEqual([1, 0, expect.stringMatching(/：第\d+名$/)]);
});

/** An army that comes against his city in so many seconds, and how it fares. */
const enemy = (seconds: number): { owner: Player; meet(): string } => {
  const owner = newLord();
  const [{ id: from }] = citiesOf(owner);
  earn(owner, { nRice: 1e7 }, from);
  const march = depart(owner, C.CAMPAIGN_TYPE_ROB, from, home, ready(owner).map(({ nId }) => nId), { leg: seconds }) as March;
  return { owner, meet: () => {
    arrive(owner, march.id, 0);
    return reportsOf(owner)[0].subject;
  } };
};
const men = (): number => soldiersOf({ generals: generalsOf(lord).filter(({ nCity }) => nCity === home) });

test.each(contests.flatMap((contest) => [{ ...contest, reserved: false }, { ...contest, reserved: true }]))('$name (reserved: $reserved): until its fights begin his army defends his city, and what it loses is missing there; then he is left alone', ({ kind, hour, enter, reserved }) => {
  enrich(lord);
  earn(lord, { repute: 1e8 });
  for (const general of ready()) general.nArmsNum = 30_000;
  const [weak, ...others] = ready();
  const ids = ready().map(({ nId }) => nId);
  passTime(until(hour) + (reserved ? -300 : 30));
  expect(reserved ? orders.NET_COMM_ORDER_USER_JOIN(lord, { ...troop(), kind, level: 0, gens: ids }).nResult : enter(ids).nResult).toBe(1);
  const { owner, meet } = enemy(120);
  const robbers = Array.from({ length: 4 }, () => enemy(reserved ? 1000 : 700));
  passTime(120);
  const before = men();
  expect([meet(), lands.has(home), men() < before]).toEqual([expect.stringContaining('攻打'), false, true]);
  const army = onField(lord);
  if (army) expect([army.strength, heard.some((command) => /(OTHER_?NEW|OTHER_JOIN)$/.test(command))]).toEqual([soldiersOf(army), true]);
  // Whoever has lost all his men before the contest begins stays at home; the others go.
  if (reserved) weak.nArmsNum = 0;
  const war = () => refuse(owner, citiesOf(owner)[0].id, home, []);
  expect(war()).toBe(0);
  passTime(reserved ? 880 : 580);
  expect([war(), onField(lord)!.generals.length, robbers.filter((robber) => robber.meet().endsWith('无功而返')).length, lands.has(home)]).toEqual([-30, others.length + Number(!reserved), 4, false]);
  passTime(2400);
  expect([war(), away()]).toEqual([0, 0]);
});

test('whoever enters a tournament that is on whenever an army comes is spared three times a day', () => {
  enrich(lord);
  passTime(until(14) + 700);
  const ids = ready().map(({ nId }) => nId);
  expect(Array.from({ length: 4 }, () => {
    const { meet } = enemy(60);
    passTime(60);
    expect(freefight.NET_COMM_FREEFIGHT_JOIN(lord, { ...troop(), nIsWarch: 0, gens: ids }).nResult).toBe(1);
    const subject = meet();
    freefight.NET_COMM_FREEFIGHT_LEAVE(lord);
    return subject.endsWith('无功而返');
  })).toEqual([true, true, true, false]);
});

test('who waits in a team\'s room defends his city, and the others see how many men he has left', async () => {
  const rooms: unknown[] = [];
  lord.push = (command, reply) => void (command === 'NET_COMM_BATTLEROOMINFO' && rooms.push((reply as { arr: { nArmNum: number }[] }).arr[0].nArmNum));
  for (const general of ready()) general.nArmsNum = 30_000;
  expect(battle.NET_COMM_BATTLEROOMCREATFAST(lord, { city: home, level: 100, image: 11, count: 8, alliance: 0 }).nResult).toBe(1);
  const { guest } = stayOf(lord)!;
  const { meet } = enemy(120);
  passTime(120);
  const before = soldiersOf(guest);
  meet();
  await new Promise(setImmediate);
  expect([lands.has(home), soldiersOf(guest) < before, rooms.at(-1)]).toEqual([false, true, soldiersOf(guest)]);
  quitRooms(lord);
});

test.each([
  { name: 'a level', kind: ZHANYI_KIND, level: 100, minutes: 1 },
  { name: 'a famous city, in the night', kind: ZHENGBA_KIND, level: rules.alliance_war_task.find(({ nProp }) => nProp._ === 8901)!.nID, minutes: 15 },
])('whoever has reserved a place at $name is taken along, and is at home with a report', ({ kind, level, minutes }) => {
  join(alliances[0], lordOf(lord));
  enrich(lord);
  passTime(until(9) - 60 * minutes + 50);
  const [ids, before] = [ready().map(({ nId }) => nId), reportsOf(lord).length];
  expect(orders.NET_COMM_ORDER_USER_JOIN(lord, { city: home, kind, level, gens: ids, inspire: 0, secondCityId: 0 }).nResult).toBe(1);
  passTime(60 * minutes - 55);
  expect([away(), reportsOf(lord).length - before]).toEqual([ids.length, 0]);
  passTime(10);
  expect([away(), reportsOf(lord).length - before, heard.at(-1)]).toEqual([0, 1, 'NET_COMM_ORDER_USER_RECALL']);
});

test('who only watches is told that he does so no more, and may fight', () => {
  enrich(lord);
  passTime(until(20) + 30);
  expect(compete.NET_COMM_COMPETE_SEE(lord).nResult).toBe(1);
  comeBack();
  expect(heard).toContain('NET_COMM_COMPETE_LEAVE');
  expect(contests[1].enter(ready().map(({ nId }) => nId)).nResult).toBe(1);
  compete.NET_COMM_COMPETE_LEAVE(lord);
});

const free = (): number => {
  const [x, y] = cellAt(home);
  return Array.from({ length: 900 }, (_, i) => cellId(x - 15 + (i % 30), y + 20 + Math.floor(i / 30))).find(isFree)!;
};
/** A land that another lord farms, with a full store. */
const farm = (): number => {
  const [owner, land] = [newLord(), free()];
  hold(owner, land, { kind: 2, collected: 0 });
  return land;
};
/** An ally with a post house. */
const ally = (): number => {
  const friend = newLord();
  join(found(lord, lord.nickname), lordOf(friend));
  return citiesOf(friend)[1].id;
};
const marches: { name: string; type: number; to: () => number; load?: Partial<March>; done: (target: number, general: General) => boolean; stays?: boolean }[] = [
  { name: 'a scout', type: C.CAMPAIGN_TYPE_SPY, to: () => citiesOf(newLord())[0].id, done: () => reportsOf(lord)[0].subject.startsWith('侦察') },
  { name: 'an army', type: C.CAMPAIGN_TYPE_ROB, to: () => citiesOf(newLord())[0].id, done: () => reportsOf(lord)[0].subject.startsWith(lord.nickname) },
  { name: 'who robs a farm', type: C.CAMPAIGN_TYPE_TUNTIAN_ROB, to: farm, done: () => stockOf(lord, home).nWood > 100_000 },
  { name: 'a transport', type: C.CAMPAIGN_TYPE_TRANSPORT, to: second, load: { goods: { gold: 0, rice: 0, wood: 50_000, iron: 0 } }, done: (target) => stockOf(lord, target).nWood >= 150_000 },
  { name: 'recruits', type: C.CAMPAIGN_TYPE_SOLDIER, to: second, load: { soldierType: 5, soldiers: 77 }, done: (target) => freeSoldiers(lord, target, 5) === 77 },
  { name: 'who moves', type: C.CAMPAIGN_TYPE_DISPATCH, to: second, done: (target, { nCity }) => nCity === target },
  { name: 'a founder', type: C.CAMPAIGN_TYPE_CREATCITY, to: free, load: { cityName: '新城' }, done: (target, { nCity }) => cities.get(target)?.owner === lord && nCity === target },
  { name: 'a garrison', type: C.CAMPAIGN_TYPE_GARRISON, to: ally, done: (at) => garrisonsOf(lord)[0].target === at, stays: true },
  { name: 'a farmer', type: C.CAMPAIGN_TYPE_TUNTIAN, to: free, done: (target) => lands.get(target)?.lord === lord, stays: true },
];

test.each(marches)('$name arrives and comes home though nobody looks', ({ type, to, load, done, stays = false }) => {
  const [general] = ready();
  const target = to();
  const march = depart(lord, type, home, target, [general.nId], load) as March;
  passTime(2 * march.leg + 150);
  comeBack();
  expect([done(target, general), marchesOf(lord).size, away()]).toEqual([true, 0, Number(stays)]);
});
