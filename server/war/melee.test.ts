import { expect, test, vi } from 'vitest';
import { rules } from '../../data/rules';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal';
import { moveSoldiers, troopsIn } from '../lords/camps';
import { timesOf } from '../lords/deeds';
import { enrich, spend, stockOf } from '../lords/economy';
import { bag, effectsOf, generalsOf } from '../lords/estate';
import { purseOf } from '../lords/purse';
import { armsOf } from '../lords/strength';
import { found, join, lordOf } from '../lords/unions';
import { arena as competitions } from '../modules/compete';
import battlefield from '../modules/field';
import beasts from '../modules/freefight';
import answers from '../modules/general';
import orders from '../modules/order';
import userinfo from '../modules/userinfo';
import allServers from '../modules/worldcompete';
import { newLord } from '../testing/lords';
import { citiesOf } from '../world/cities';
import { now, passTime, until } from '../world/clock';
import type { Player } from '../world/player';
import { legions } from './legions';
import { Melee, onField, soldiers } from './melee.ts';
import { ordersOf, tellOrders } from './orders.ts';
import { reportsOf } from './reports';
import { tournaments } from './tournament';

/** A rich lord, and what he is told. */
function lord(nickname: string): { player: Player; told: [name: string, reply: any][]; away: () => number; ids: number[]; city: number } {
  const player = newLord(nickname);
  const told: [string, unknown][] = [];
  player.push = (name, reply) => void told.push([name, reply]);
  enrich(player);
  const [{ id: city }] = citiesOf(player);
  const able = generalsOf(player).filter((general) => general.nCity === city && general.nPos >= 0 && !general.nState && general.nArmsNum);
  return { player, told, city, ids: able.map(({ nId }) => nId), away: () => generalsOf(player).filter(({ nState }) => nState === 2).length };
}

test('a battle of the legions, from the gate to the ranks, and the next one begins clean', () => {
  const { player, told, away, ids, city } = lord('刘玄德');
  const { player: guest, told: seen } = lord('孟公威');
  const join = () => battlefield.NET_COMM_FIELD_JOIN(player, { city, gens: ids, inspire: 0, secondCityId: 0 });
  passTime(until(12) - 60);
  expect(join().nResult).toBe(-9);
  for (const hour of [12, 15]) {
    passTime(until(hour) + 30);
    const points = purseOf(player).points;
    const entered = join();
    expect([entered.nResult, join().nResult, away()]).toEqual([1, -5, ids.length]);
    expect([0, 4, 5, 3].map((inspire) => userinfo.NET_COMM_USERINSPIRE(player, { war: 2, inspire }).nResult)).toEqual([-86, 1, -86, -88]);
    // What is paid in a room is for those who are there.
    expect(userinfo.NET_COMM_USERINSPIRE(player, { war: 8, inspire: 4 }).nResult).toBe(-1);
    expect(battlefield.NET_COMM_FIELD_SEE(guest)).toMatchObject({ nResult: 1 });
    told.length = seen.length = 0;
    passTime(580);
    const team = told.find(([name]) => name === 'NET_COMM_FIELD_TEAM')![1].arr;
    const came = told.filter(([name]) => name === 'NET_COMM_FIELD_OTHERNEW');
    expect(team).toHaveLength(('arrField' in entered ? entered.arrField.length : 0) + came.length);
    const { nSide } = team.find(({ strName }: { strName: string }) => strName === player.nickname);
    const enemies = team.filter((other: { nSide: number }) => other.nSide !== nSide);
    expect(battlefield.NET_COMM_FIELD_ATTACK(player, { name: enemies.at(-1).strName })).toBe(1);
    expect(battlefield.NET_COMM_FIELD_ATTACK(player, { name: enemies[0].strName })).toBeLessThan(0);
    passTime(1200);
    expect(told.filter(([name]) => name === 'NET_COMM_FIELD_RANKING')).toHaveLength(1);
    expect(told).toContainEqual(seen.at(-1));
    expect([away(), purseOf(player).points > points]).toEqual([0, true]);
    for (const general of generalsOf(player)) if (ids.includes(general.nId)) Object.assign(general, { nArmType: 2, nArmsNum: 900 });
  }
});

test('allies who meet in a battle of the legions stand on one side, and both sides stay as strong', () => {
  const allies = ['许文休', '麋子方', '孙公佑', '简公和'].map(lord);
  const alliance = found(allies[0].player, '同袍');
  for (const { player } of allies.slice(1)) join(alliance, lordOf(player));
  passTime(until(12) + 30);
  for (const { player, city, ids } of allies) expect(battlefield.NET_COMM_FIELD_JOIN(player, { city, gens: ids, inspire: 0, secondCityId: 0 }).nResult).toBe(1);
  passTime(580);
  const armies = [...legions.present!.armies.values()];
  const [one, two] = [1, 2].map((team) => armies.filter((army) => army.team === team));
  const strength = (side: typeof armies): number => side.reduce((sum, army) => sum + soldiers(army), 0);
  expect([new Set(allies.map(({ player }) => legions.present!.armyOf(player)!.team)).size, one.length - two.length]).toEqual([1, 0]);
  expect(strength(one) / strength(two)).toBeCloseTo(1, 0);
  for (const { player } of allies) legions.leave(player);
});

/** A field with nothing of its own. */
class Yard extends Melee {
  constructor() {
    super(0, 60, []);
  }
  protected tick(): void {}
  protected came(): void {}
  protected gone(): void {}
}

test('whoever beats another army gets the points', () => {
  const { player, ids } = lord('文仲孙');
  const yard = new Yard();
  yard.enter(player, { ids, inspiration: 0, second: 0 });
  const strong = onField(player)!;
  const weak = { ...strong, name: '残兵', player: undefined, generals: [{ ...strong.generals[0], nId: -1, nArmsNum: 50 }] };
  yard.clash(strong, weak);
  expect(strong.points).toBeGreaterThan(weak.points);
  yard.end();
});

test('four of five who have fallen are home with their army, also when nobody was left and others have joined it; nobody gains men by that', () => {
  const { player, told, ids: [id], city } = lord('董休昭');
  const general = generalsOf(player).find(({ nId }) => nId === id)!;
  const most = armsOf(player, general);
  Object.assign(general, { nArmType: 5, lastArm: 5, nArmsNum: most });
  moveSoldiers(player, city, 5, most);
  const soldiersOf = (): number => troopsIn(player, city).find(({ nType }) => nType === 5)!.nNumber;
  const before = soldiersOf();
  const yard = new Yard();
  yard.enter(player, { ids: [id], inspiration: 0, second: 0 });
  const own = onField(player)!;
  const giant = { ...own, name: '敌军', player: undefined, generals: [{ ...general, nId: -1, nPower: 1e9, nQuick: 1e9, nArmsNum: 1e9 }] };
  const fall = (): void => {
    while (soldiers(own)) yard.clash(giant, own);
  };
  fall();
  // He loads the page anew meanwhile.
  answers.NET_COMM_GENERALINFO(player);
  expect(yard.supply(own)).toEqual([{ nGenID: id, nArmNum: most }]);
  fall();
  const fallen = before - soldiersOf();
  yard.leave(player);
  expect([general.nArmType, general.nArmsNum, before - soldiersOf()]).toEqual([5, most, Math.ceil(fallen / 5)]);
  expect(told.find(([name]) => name === 'NET_COMM_ARMYINFO')![1].arr).toEqual(troopsIn(player, city));
});

test('fresh soldiers take the places of those who have fallen in a contest, and no more: his rivals are as strong as he came', () => {
  const { player, ids: [id], city } = lord('董幼宰');
  const general = generalsOf(player).find(({ nId }) => nId === id)!;
  Object.assign(general, { nArmType: 5, lastArm: 5, nArmsNum: 200 });
  moveSoldiers(player, city, 5, 5000);
  const yard = new Yard();
  yard.enter(player, { ids: [id], inspiration: 0, second: 0 });
  const own = onField(player)!;
  const supply = (): number => yard.supply(own)![0].nArmNum;
  expect(supply()).toBe(0);
  const giant = { ...own, name: '敌军', player: undefined, generals: [{ ...general, nId: -1, nPower: 1e9, nQuick: 1e9, nArmsNum: 1e9 }] };
  yard.clash(giant, own);
  const fallen = 200 - soldiers(own);
  expect([fallen > 0, supply(), soldiers(own)]).toEqual([true, fallen, 200]);
  yard.end();
});

test('a second army shoots along', () => {
  const { player, ids } = lord('文子俊');
  effectsOf(player).set(C.PROP_JINYUEKA, now() + 99);
  const [captain] = generalsOf(player).filter(({ nId }) => nId === ids[0]);
  Object.assign(captain, { nArmsNum: 1, nQuick: 1e6 });
  const yard = new Yard();
  yard.enter(player, { ids: [captain.nId], inspiration: 0, second: citiesOf(player)[1].id });
  const own = onField(player)!;
  const enemy = { ...own, name: '敌军', player: undefined, generals: [{ ...captain, nId: -1, nArmsNum: 200, nQuick: 0 }] };
  yard.clash(own, enemy);
  expect(soldiers(enemy)).toBe(0);
  yard.end();
});

test('whoever was away hears first what he has missed, however he comes back', () => {
  const { player, told, ids } = lord('陈元方');
  const yard = new Yard();
  yard.enter(player, { ids, inspiration: 0, second: 0 });
  player.isAway = () => true;
  yard.tell('NET_COMM_FIELD_TEAM', {});
  player.isAway = () => false;
  yard.tell('NET_COMM_FIELD_RANKING', {});
  expect(told.map(([name]) => name)).toEqual(['NET_COMM_FIELD_TEAM', 'NET_COMM_FIELD_RANKING']);
  yard.end();
});

test('who only watches, or leaves, risks nothing but talismans and points', () => {
  const { player, away, ids, city } = lord('马季常');
  passTime(until(12));
  const talismans = bag(player).get(43)!;
  const reserve = (): number => orders.NET_COMM_ORDER_USER_JOIN(player, { city, kind: 1, level: 0, gens: ids.slice(1), inspire: 0, secondCityId: 0 }).nResult;
  expect(battlefield.NET_COMM_FIELD_SEE(player)).toMatchObject({ nResult: 1 });
  expect([battlefield.NET_COMM_FIELD_JOIN(player, { city, gens: ids.slice(0, 1), inspire: 0, secondCityId: 0 }).nResult, reserve()]).toEqual([-6, -6]);
  battlefield.NET_COMM_FIELD_SEELEAVE(player);
  expect([battlefield.NET_COMM_FIELD_JOIN(player, { city, gens: ids.slice(0, 1), inspire: 0, secondCityId: 0 }).nResult, reserve()]).toEqual([1, -4]);
  expect(battlefield.NET_COMM_FIELD_LEAVE(player)).toEqual({ result: 1, reason: 0 });
  expect(battlefield.NET_COMM_FIELD_LEAVE(player).result).toBe(0);
  expect([away(), bag(player).get(43)]).toEqual([0, talismans - 3]);
});

test('a tournament: latecomers fight, sides change, soldiers come, and the best hold the titles', () => {
  const { player, told, away, ids, city } = lord('关定国');
  const join = (watches: number) => beasts.NET_COMM_FREEFIGHT_JOIN(player, { city, nIsWarch: watches, gens: ids, inspire: 0, secondCityId: 0 }).nResult;
  /** Whoever is in the arena may call others, as long as a tournament is held. */
  const call = (): number => {
    const talismans = bag(player).get(43)!;
    beasts.NET_COMM_FREEFIGHT_INVITE_SYS(player);
    return talismans - bag(player).get(43)!;
  };
  passTime(until(13));
  expect([join(0), call()]).toEqual([-9, 0]);
  for (const hour of [14, 15]) {
    passTime(until(hour) + 300);
    expect(call()).toBe(1);
    expect([join(1), away(), join(0), join(0), away()]).toEqual([0, 0, 1, -4, ids.length]);
    const fighters = beasts.NET_COMM_FREEFIGHT_INFO(player).arrField;
    const { nSide } = fighters.find(({ strName }) => strName === player.nickname)!;
    const [friend] = fighters.filter((other) => other.nSide === nSide && other.strName !== player.nickname);
    expect(beasts.NET_COMM_FREEFIGHT_CHANGESIDE(player)).toEqual({ nResult: 1 });
    expect(beasts.NET_COMM_FREEFIGHT_ATTACK(player, { name: friend.strName }).nResult).toBe(-1);
    passTime(300);
    // All have come: a call costs nothing any more.
    expect(call()).toBe(0);
    const attack = (): number => beasts.NET_COMM_FREEFIGHT_ATTACK(player, { name: friend.strName }).nResult;
    expect([attack(), attack() > 0]).toEqual([1, false]);
    const supply = (): boolean => {
      for (const general of generalsOf(player)) {
        moveSoldiers(player, city, general.lastArm, 1000);
        if (!ids.includes(general.nId)) continue;
        onField(player)!.fallen.set(general, 100);
        general.nArmsNum = Math.min(general.nArmsNum, 50);
      }
      return !!beasts.NET_COMM_TOURNAMENT_OWNERSUPPLY(player).arr?.some(({ nArmNum }) => nArmNum > 0);
    };
    expect([supply(), supply()]).toEqual([true, false]);
    told.length = 0;
    passTime(1300);
    const [, { arr }] = told.find(([name]) => name === 'NET_COMM_TOURNAMENT_RANKING')!;
    expect([away(), join(0), call(), reportsOf(player)[0].text]).toEqual([0, -9, 0, '灵兽大战已经结束，传音符未消耗。']);
    expect(beasts.NET_COMM_TOURNAMENT_RANK(player).arr.map(({ strName }) => strName)).toEqual(arr.slice(0, 12).map(({ strName }: { strName: string }) => strName));
    for (const general of generalsOf(player)) if (ids.includes(general.nId)) Object.assign(general, { nArmType: 2, nArmsNum: 900 });
  }
});

test.each([
  { name: '吴子远', arena: competitions, hour: 20, deed: 'tournament' }, { name: '孙公祐', arena: legions, hour: 18, deed: 'field battle' }, { name: '陈叔至', arena: tournaments, hour: 16, deed: 'orders' },
])('whoever leaves while lords still gather has back what he paid, and has not taken part; in the fight it is too late ($deed)', ({ name, arena, hour, deed }) => {
  // Nothing grows while it is counted.
  vi.useFakeTimers({ toFake: ['Date'] });
  const { player, ids, city } = lord(name);
  const purse = (): number[] => {
    tellOrders(player);
    return [stockOf(player, city).nGold, ordersOf(player).left, timesOf(player, deed)];
  };
  const enter = (inspiration: number) => expect(arena.join(player, city, { ids, inspiration, second: 0 })).toBeTypeOf('object');
  passTime(until(hour));
  const before = purse();
  // He inspires his men at home, or when they are there.
  for (const inspired of [C.INSPIRE_ALL, 0]) {
    enter(inspired);
    if (!inspired) expect(userinfo.NET_COMM_USERINSPIRE(player, { war: C.INSPIRE_FIELD, inspire: C.INSPIRE_ALL }).nResult).toBe(1);
    expect(purse()).not.toEqual(before);
    arena.leave(player);
    expect(purse()).toEqual(before);
  }
  enter(0);
  passTime(600);
  const spent = purse();
  arena.leave(player);
  expect(purse()).toEqual(spent);
  vi.useRealTimers();
});

test('the contest of all servers gives back the talisman of whoever leaves it before it begins', () => {
  const { player, ids, city } = lord('马幼常');
  purseOf(player).repute = 1e8;
  for (const general of generalsOf(player)) general.nArmsNum = 1e5;
  passTime(until(rules.cross_server_battlerace_name[0].nBegin));
  const talismans = () => bag(player).get(C.PROP_CHUANYINFU);
  const before = talismans();
  expect(allServers.NET_COMM_WORLD_COMPETE_JOIN(player, { city, gens: ids, secondCityId: 0, prop: 0 }).nResult).toBe(1);
  expect([talismans(), allServers.NET_COMM_WORLD_COMPETE_LEAVE(player), talismans()]).toEqual([before! - 1, { result: 1 }, before]);
});

test.each([
  { name: '廖元俭', left: 1, gold: 0, fights: true }, { name: '徐公明', left: 0, gold: 1e6, fights: true }, { name: '张儁乂', left: 0, gold: 1e6, fights: false },
])('a reserved place in the tournament takes an order or a million in gold, like any other ($left orders, enough gold: $fights)', ({ name, left, gold, fights }) => {
  const { player, told, away, ids, city } = lord(name);
  passTime(until(16) - 60);
  ordersOf(player).left = left;
  if (!fights) spend(player, { nGold: stockOf(player, city).nGold }, city);
  expect(orders.NET_COMM_ORDER_USER_JOIN(player, { city, kind: 6, level: 0, gens: ids, inspire: 0, secondCityId: 0 }).nResult).toBe(1);
  const before = stockOf(player, city).nGold;
  passTime(62);
  expect([away() > 0, ordersOf(player).left]).toEqual([fights, 0]);
  if (fights) expect(before - stockOf(player, city).nGold).toBeCloseTo(gold, -5);
  // The client hears that they are at home, and what is left of the gold.
  expect(told.map(([command]) => command)).toContain(fights ? 'NET_COMM_SOURCEINFO' : 'NET_COMM_FREEFIGHT_LEAVE');
  expect(reportsOf(player)[0].text === '黄金不够！').toBe(!fights);
  tournaments.leave(player);
});

test('who has reserved a place fights though he does not look, and sees his men at any time, for nothing', async () => {
  const { player, told, away, ids, city } = lord('张翼德');
  const rice = (): number => stockOf(player, city).nRice;
  const [first, talismans] = [rice(), bag(player).get(43)!];
  expect(orders.NET_COMM_ORDER_USER_JOIN(player, { city, kind: 1, level: 0, gens: ids, inspire: C.INSPIRE_POW, secondCityId: 0 }).nResult).toBe(1);
  expect([rice() < first, bag(player).get(43)]).toEqual([true, talismans - 1]);
  passTime(until(18) - 1);
  // His men's spirit is paid for.
  const before = rice();
  passTime(61);
  expect(rice()).toBeGreaterThanOrEqual(before);
  expect(reportsOf(player)[0].subject).toBe('军团争霸：军队已入场');
  bag(player).delete(C.PROP_CHUANYINFU);
  const look = async (): Promise<void> => {
    told.length = 0;
    expect(orders.NET_COMM_ORDER_USER_INFO(player, { city, kind: 1, level: 0 })).toEqual({ nResult: -4 });
    expect(battlefield.NET_COMM_FIELD_SEE(player)).toMatchObject({ nResult: 1, arrField: expect.arrayContaining([expect.objectContaining({ strName: player.nickname })]) });
    await new Promise(setImmediate);
  };
  await look();
  battlefield.NET_COMM_FIELD_SEELEAVE(player);
  passTime(555);
  expect([told.filter(([name]) => name === 'NET_COMM_FIELD_TEAM').length, away()]).toEqual([1, ids.length]);
  // He comes in the middle, and hears how it stands.
  const [, { arr }] = told.find(([name]) => name === 'NET_COMM_FIELD_TEAM')!;
  const { nSide } = arr.find(({ strName }: { strName: string }) => strName === player.nickname);
  const foes: { strName: string }[] = arr.filter((other: { nSide: number }) => other.nSide !== nSide);
  // He or they may still be fighting.
  while (!foes.some(({ strName: name }) => battlefield.NET_COMM_FIELD_ATTACK(player, { name }) === 1)) passTime(1);
  await look();
  expect([...new Set(told.map(([name]) => name))]).toEqual(['NET_COMM_FIELD_TEAM', 'NET_COMM_FIELD_SOLDIERCHANGE', 'NET_COMM_FIELD_ATTACK']);
  passTime(1200);
  expect([told.filter(([name]) => name === 'NET_COMM_FIELD_RANKING').length, away()]).toEqual([1, 0]);
});

test('whoever has armies in two contests inspires the one at which he looks', () => {
  const { player, ids, city } = lord('法孝直');
  passTime(until(12) - 5);
  [1, 2, 6].forEach((kind, i) => expect(orders.NET_COMM_ORDER_USER_JOIN(player, { city, kind, level: 0, gens: [ids[i]], inspire: 0, secondCityId: 0 }).nResult).toBe(1));
  passTime(10);
  const spirits = (): (number | undefined)[] => [legions, competitions, tournaments].map((arena) => arena.present?.armyOf(player)?.inspiration);
  const inspire = (): number => userinfo.NET_COMM_USERINSPIRE(player, { war: C.INSPIRE_FIELD, inspire: C.INSPIRE_ALL }).nResult;
  expect(battlefield.NET_COMM_FIELD_SEE(player)).toMatchObject({ nResult: 1 });
  expect([inspire(), spirits()]).toEqual([1, [C.INSPIRE_ALL, 0, 0]]);
  expect(beasts.NET_COMM_FREEFIGHT_JOIN(player, { city, nIsWarch: 1, gens: [], inspire: 0, secondCityId: 0 })).toEqual({ nResult: -4 });
  expect([inspire(), spirits()]).toEqual([1, [C.INSPIRE_ALL, 0, C.INSPIRE_ALL]]);
  for (const arena of [legions, competitions, tournaments]) arena.leave(player);
});
