import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { rules } from '../../data/rules';
import { OrderDefine } from '../../src/modules/order/OrderDefine';
import { cellAt, cellId } from '../../src/rules/cells';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal';
import { FIRST_GOD } from '../../src/rules/limits';
import { troopsIn } from '../lords/camps';
import { earn, stockOf } from '../lords/economy';
import { bag, generalsOf, nameOf, type General } from '../lords/estate';
import { purseOf } from '../lords/purse';
import { found, join, lordOf } from '../lords/unions';
import { Buyer } from '../testing/buyer';
import { newLord } from '../testing/lords';
import { now, onSecond, passTime, until } from '../world/clock';
import { allPlaces } from '../world/map';
import { company, soldiersOf, strengthOf, underWay } from './contests';
import { legions } from './legions';
import { marchesOf } from './marches';
import { ordersOf } from './orders';
import { hand, seats, seatsOf } from './realm';
import { reportsOf } from './reports';
import { stayOf } from './rooms';
import { tournaments } from './tournament';
import { wildArmy } from './wild';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test('a contest is on from its hour to its end, and whoever lets time pass misses no second of it', () => {
  const schedule = [{ nOpen: 0, nBegin: 19, nDelay: 7200 }, { nOpen: 1, nBegin: 19.5, nDelay: 1200 }, { nOpen: 1, nBegin: 22, nDelay: 60 }];
  passTime(until(19.5) - 1);
  expect(underWay(schedule)).toBeUndefined();
  const heard: number[] = [];
  const stop = onSecond((moment) => heard.push(moment));
  const start = now();
  passTime(4);
  stop();
  passTime(10);
  expect(heard).toEqual([1, 2, 3, 4].map((i) => start + i));
  expect(underWay(schedule)).toEqual({ contest: schedule[1], passed: 13 });
  passTime(1200);
  expect(underWay(schedule)).toBeUndefined();
});

test('the lords who come are a match for whoever asked, the first more than the last', () => {
  const lords = company(20, strengthOf(wildArmy('黄巾军', 24)));
  const armies = lords.map(({ side }) => soldiersOf(side));
  expect(armies[0] / soldiersOf(wildArmy('黄巾军', 24))).toBeCloseTo(1, 0);
  expect(armies.at(-1)).toBeLessThan(armies[0] / 2);
  expect(new Set(lords.flatMap(({ side }) => side.generals.map(({ nId }) => nId))).size).toBe(lords.reduce((sum, { side }) => sum + side.generals.length, 0));
});

/** How a lord sends his men to fight, how he goes home with them before anybody has fought, and how he waits for the battle; where it comes at once there is nothing to wait for. */
interface Way {
  hour?: number;
  /** As many men as it takes at least. */
  men?: number;
  send(lord: Buyer, gens: number[]): any;
  leave?(lord: Buyer): unknown;
  wait?(lord: Buyer): unknown;
}
const army = (gens: number[]) => ({ gens, inspire: C.INSPIRE_POW, image: 11, secondCityId: 0 });
const gather = (): void => void vi.advanceTimersByTime(40_000);
const allied = ({ lord }: Buyer): void => {
  const alliance = found(lord, lord.nickname);
  for (const ally of [newLord(), newLord(), newLord()]) join(alliance, lordOf(ally));
};
const reserve = (kind: number, hour: number, level = 0): Way => ({
  hour: hour - 0.1,
  send: (lord, gens) => lord.ask('NET_COMM_ORDER_USER_JOIN', { ...army(gens), kind, level }),
  leave: (lord) => lord.ask('NET_COMM_ORDER_USER_RECALL', { kind, level }),
  wait: () => passTime(2700),
});
/** As soon as the gates are open he attacks somebody himself. */
const charge = (arena: typeof legions | typeof tournaments) => ({ lord }: Buyer): void => {
  const attack = (): number | undefined => {
    const [field, team] = [arena.present, arena.present?.armyOf(lord)?.team];
    return field?.attack(lord, [...field.armies.values()].find((other) => other.team !== team)?.name ?? '');
  };
  for (let seconds = 0; seconds < 1200 && attack() !== 1; seconds += 5) passTime(5);
  passTime(2400);
};
const { JUNTUAN_KIND, ZHANYI_KIND, ZHANSHEN_KIND } = OrderDefine.orderkind;
const ways: Readonly<Record<string, Way>> = {
  demon: { send: (lord, gens) => lord.ask('NET_COMM_VEIN_WAR', { ...army(gens), id: gens[0], vein: 1 }) },
  god: { send: (lord, gens) => lord.ask('NET_COMM_GOD_EVIL_NPC_WAR', { ...army(gens), level: FIRST_GOD }) },
  tower: { send: (lord, gens) => lord.ask('NET_COMM_TOWER_NPC_ATTACK', army(gens)) },
  cart: {
    send: (lord, ids) => {
      const { nTransportID: escortId } = lord.ask('NET_COMM_TRANSPORT_GOOD_LIST_INFO').arr1.find(({ nIsSelf, nRobedByUser }: Record<string, number>) => !nIsSelf && !nRobedByUser) ?? {};
      return lord.ask('NET_COMM_TRANSPORT_GOOD_ROB', { escortId, ids });
    },
  },
  realm: {
    send: (lord, gens) => lord.ask('NET_COMM_DOMIN_ATTACK', { ...army(gens), level: seats.find((seat) => !seat.lord)!.rule.nLevel }),
    // He gives it up again, so that he can take another.
    wait: ({ lord }) => seatsOf(lord).forEach((seat) => hand(seat, undefined)),
  },
  war: {
    send: (lord, arrGens) => {
      const [x0, y0] = cellAt(lord.city);
      const [{ x, y }] = allPlaces().filter(({ npc }) => npc > 4 && npc < 9).sort((a, b) => Math.hypot(a.x - x0, a.y - y0) - Math.hypot(b.x - x0, b.y - y0));
      return lord.ask('NET_COMM_WARROBCAMPAIGN', { arrGens, arrSchemes: [], nTarCityId: cellId(x, y), nInspire: C.INSPIRE_POW, nSecondCity: 0 });
    },
    leave: (lord) => {
      for (const id of marchesOf(lord.lord).keys()) lord.ask('NET_COMM_EVENTWITHDRAW', { id });
      passTime(90);
    },
    wait: ({ lord }) => passTime(2 * Math.max(...[...marchesOf(lord).values()].map(({ leg }) => leg)) + 150),
  },
  stage: {
    send: (lord, gens) => lord.ask('NET_COMM_PUSHMAP_BEGIN', { ...army(gens), difficul: 1, level: 1 }),
    leave: (lord) => lord.ask('NET_COMM_PUSHMAP_LEAVE'),
    wait: (lord) => {
      for (let enemy = 1; enemy < 9; enemy++) lord.ask('NET_COMM_PUSHMAP_ATTACK', { enemy });
    },
  },
  team: {
    // The same team can fight again.
    send: (lord, gens) => (stayOf(lord.lord) ? { nResult: 1 } : lord.ask('NET_COMM_BATTLEROOMCREAT', { ...army(gens), level: 100, alliance: 0, count: 8 })),
    leave: (lord) => lord.ask('NET_COMM_BATTLEROOMLEAVE'),
    wait: (lord) => [gather(), lord.ask('NET_COMM_BATTLEROOMBEGIN')],
  },
  reserved: reserve(ZHANYI_KIND, 9, 100),
  arena: {
    send: (lord, gens) => lord.ask('NET_COMM_PVPROOMCREAT', { ...army(gens), count: 2 }),
    leave: (lord) => lord.ask('NET_COMM_PVPROOMDESTROY'),
    wait: (lord) => [gather(), lord.ask('NET_COMM_PVPROOMBEGIN')],
  },
  allies: {
    send: (lord, gens) => [allied(lord), lord.ask('NET_COMM_PVE_JOINROOM', { ...army(gens), nLevel: 1 })][1],
    leave: (lord) => lord.ask('NET_COMM_PVE_LEAVE'),
    wait: (lord) => [gather(), lord.ask('NET_COMM_PVE_BEGIN'), lord.ask('NET_COMM_PVE_ATTACK', { nId: 1 }), gather(), passTime(900), lord.ask('NET_COMM_PVE_LEAVE')],
  },
  'famous city': {
    hour: 10,
    send: (lord, gens) => [allied(lord), lord.ask('NET_COMM_FORCEROOMCREAT', { ...army(gens), level: 11 })][1],
    leave: (lord) => lord.ask('NET_COMM_FORCEROOMDESTROY'),
    wait: (lord) => [gather(), lord.ask('NET_COMM_FORCER_NPC')],
  },
  legions: { ...reserve(JUNTUAN_KIND, 12), men: 500, wait: charge(legions) },
  knockout: {
    hour: 20, men: 5000,
    send: (lord, gens) => lord.ask('NET_COMM_COMPETE_JOIN', army(gens)),
    leave: (lord) => lord.ask('NET_COMM_COMPETE_LEAVE'),
    wait: () => passTime(1700),
  },
  'all servers': { ...reserve(ZHANSHEN_KIND, rules.cross_server_battlerace_name[0].nBegin), men: 100_000 },
  tournament: {
    hour: 14,
    send: (lord, gens) => lord.ask('NET_COMM_FREEFIGHT_JOIN', { ...army(gens), nIsWarch: 0 }),
    leave: (lord) => lord.ask('NET_COMM_FREEFIGHT_LEAVE'),
    wait: charge(tournaments),
  },
};

/** A lord of whom only one general goes, however strong. */
function newcomer(hour = until(20) > 10 * 3600 ? 10 : 0): { buyer: Buyer; general: General; pushed: unknown[] } {
  const buyer = new Buyer(0);
  const { lord, city } = buyer;
  earn(lord, { repute: 1e8 });
  const pushed: unknown[] = [];
  lord.push = (command, reply) => void pushed.push([command, reply]);
  // Most ways are open all day.
  if (hour) passTime(until(hour));
  return { buyer, pushed, general: generalsOf(lord).find(({ nCity, nPos, nState, nArmsNum }) => nCity === city && nPos >= 0 && !nState && nArmsNum)! };
}

/** Whether he has back what he has paid, and his page shows it. */
function leaving({ hour, send, leave }: Way): string {
  if (!leave) return '.';
  const { buyer, general, pushed } = newcomer(hour);
  const { lord, city } = buyer;
  // His granary is full: no rice comes by itself.
  const owned = (): number[] => [stockOf(lord, city).nRice, bag(lord).get(C.PROP_CHUANYINFU)!, ordersOf(lord).left];
  const before = owned();
  general.nArmsNum = 100_000;
  expect(send(buyer, [general.nId]).nResult).toBe(1);
  const paid = owned().map((has, i) => before[i] - has);
  leave(buyer);
  vi.advanceTimersByTime(1);
  // What is eaten on the way is little.
  const isBack = paid[0] > 0 && owned().every((has, i) => before[i] - has <= paid[i] / 50);
  return isBack && JSON.stringify(pushed).includes(`"nRice":${owned()[0]},`) ? 'paid back' : 'lost';
}

/** Whether most of the beaten are home again, and his page and his report tell how many. What he has paid is spent. */
function losing({ hour, men = 5, send, wait }: Way): string {
  const { buyer, general, pushed } = newcomer(hour);
  const { lord, city } = buyer;
  Object.assign(general, { nArmsNum: men, nForce: 0, nPower: 0, nQuick: 0 });
  const soldiers = (): number => troopsIn(lord, city).reduce((sum, { nNumber }) => sum + nNumber, 0);
  const rice = (): number => stockOf(lord, city).nRice;
  const [all, before] = [soldiers(), rice()];
  send(buyer, [general.nId]);
  const price = before - rice();
  wait?.(buyer);
  expect(before - rice()).toBeGreaterThanOrEqual(price);
  const fallen = all - soldiers();
  const isTold = JSON.stringify(pushed).includes(`"nArmsNum":${general.nArmsNum}}`) && reportsOf(lord)[0].text.includes('未归');
  return !fallen ? '–' : fallen > Math.ceil(men / 5) ? 'lost' : isTold ? 'home' : 'untold';
}

/** More than anybody can gain in one way on a day: the tower has a hundred floors. */
const MANY = 120;

/** How often a day he gains something by it, and where he first reads of his prizes. */
function winning({ hour, send, wait }: Way): [gains: string, told: string] {
  const { buyer, general, pushed } = newcomer(hour);
  const { lord } = buyer;
  Object.assign(general, { nForce: 1e6, nPower: 1e6, nQuick: 1e6, nCommand: 1e6 });
  ordersOf(lord).left = 6;
  const owned = () => new Map<string | number, number>([...Object.entries(purseOf(lord)), ...bag(lord)]);
  let [gains, told] = [0, ''];
  for (let idle = 0; idle < 5 && gains < MANY; idle++) {
    const [before, letters] = [owned(), reportsOf(lord).length];
    general.nArmsNum = 100_000;
    pushed.length = 0;
    const reply = send(buyer, [general.nId]);
    if (reply.nResult < 0) break;
    // The next contest has another hour.
    if (hour && gains) passTime(60);
    else wait?.(buyer);
    const more = [...owned()].flatMap(([what, has]) => (has > (before.get(what) ?? 0) ? [[what, has - (before.get(what) ?? 0)] as const] : []));
    if (!more.length) continue;
    gains++;
    idle = -1;
    const prizes = more.filter(([what]) => what === 'points' || typeof what === 'number');
    const report = reportsOf(lord).slice(0, reportsOf(lord).length - letters).map(({ text }) => text).join();
    const page = JSON.stringify([reply, pushed]);
    const isIn = {
      report: prizes.every(([what, num]) => report.includes(typeof what === 'number' ? nameOf(what) : `${num}积分`)),
      page: prizes.every(([what, num]) => new RegExp(`:${typeof what === 'number' ? what : num}\\b`).test(page)),
    };
    if (prizes.length) told ||= isIn.report ? 'report' : isIn.page ? 'page' : 'nowhere';
  }
  return [gains < MANY ? 'ends' : 'endless', told || '.'];
}

/** What comes of every way to fight: for whoever goes home before the battle, for the beaten, and for the winner. A new one has an answer in every cell. */
const expected = `
             leaves     beaten     gains      reads
demon        .          home       ends       .
god          .          home       ends       .
tower        .          home       ends       page
cart         .          home       ends       page
realm        .          home       ends       .
war          paid back  lost       ends       .
stage        paid back  home       ends       page
team         paid back  home       ends       report
reserved     paid back  –          ends       report
arena        paid back  home       ends       report
allies       paid back  home       ends       report
famous city  paid back  home       ends       report
legions      paid back  home       ends       report
knockout     paid back  home       ends       report
all servers  paid back  home       ends       report
tournament   paid back  home       ends       report`;

test('what holds for every way to fight', () => {
  const rows = Object.entries(ways).map(([name, way]) => [name, leaving(way), losing(way), ...winning(way)]);
  const lines = [['', 'leaves', 'beaten', 'gains', 'reads'], ...rows].map((line) => line.map((cell, i) => cell.padEnd(i ? 11 : 13)).join('').trimEnd());
  expect(`\n${lines.join('\n')}`).toBe(expected);
});

test.each([
  { kind: JUNTUAN_KIND, hour: 18, repute: 50_000, men: 10_000, gold: 50_500 },
  { kind: ZHANSHEN_KIND, hour: rules.cross_server_battlerace_name[0].nBegin, repute: 1e8, men: 100_000, gold: 1e6 },
])('the door of a contest ($kind) asks for repute, men and gold', ({ kind, hour, repute, men, gold }) => {
  const { buyer, general } = newcomer(hour - 0.01);
  const { lord, city } = buyer;
  const enter = (own: number, soldiers: number): number => {
    purseOf(lord).repute = own;
    general.nArmsNum = soldiers;
    return reserve(kind, hour).send(buyer, [general.nId]).nResult;
  };
  expect([enter(repute - 1, men), enter(repute, men - 1), enter(repute, men)]).toEqual([-12, -11, 1]);
  const before = stockOf(lord, city).nGold;
  passTime(40);
  expect(before - stockOf(lord, city).nGold).toBeCloseTo(gold, -4);
});
