import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { rules } from '../../data/rules';
import { OrderDefine } from '../../src/modules/order/OrderDefine';
import { cellAt, cellId } from '../../src/rules/cells';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal';
import { FIRST_GOD } from '../../src/rules/limits';
import { troopsIn } from '../lords/camps';
import { earn, stockOf } from '../lords/economy';
import { bag, generalsOf } from '../lords/estate';
import { found, join, lordOf } from '../lords/unions';
import { Buyer } from '../testing/buyer';
import { newLord } from '../testing/lords';
import { now, onSecond, passTime, until } from '../world/clock';
import { allPlaces } from '../world/map';
import { company, soldiersOf, strengthOf, underWay } from './contests';
import { legions } from './legions';
import { marchesOf } from './marches';
import { ordersOf } from './orders';
import { seats } from './realm';
import { reportsOf } from './reports';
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
/** Once the gates are open he attacks somebody himself. */
const charge = (arena: typeof legions | typeof tournaments) => ({ lord }: Buyer): void => {
  passTime(1000);
  const field = arena.present!;
  const { team } = field.armyOf(lord)!;
  field.attack(lord, [...field.armies.values()].find((other) => other.team !== team)!.name);
  passTime(2000);
};
const { JUNTUAN_KIND, ZHANYI_KIND, ZHANSHEN_KIND } = OrderDefine.orderkind;
const ways: Readonly<Record<string, Way>> = {
  demon: { send: (lord, gens) => lord.ask('NET_COMM_VEIN_WAR', { ...army(gens), id: gens[0], vein: 1 }) },
  god: { send: (lord, gens) => lord.ask('NET_COMM_GOD_EVIL_NPC_WAR', { ...army(gens), level: FIRST_GOD }) },
  tower: { send: (lord, gens) => lord.ask('NET_COMM_TOWER_NPC_ATTACK', army(gens)) },
  cart: {
    send: (lord, ids) => {
      const { nTransportID: escortId } = lord.ask('NET_COMM_TRANSPORT_GOOD_LIST_INFO').arr1.find(({ nIsSelf, nRobedByUser }: Record<string, number>) => !nIsSelf && !nRobedByUser);
      return lord.ask('NET_COMM_TRANSPORT_GOOD_ROB', { escortId, ids });
    },
  },
  realm: { send: (lord, gens) => lord.ask('NET_COMM_DOMIN_ATTACK', { ...army(gens), level: seats.find((seat) => !seat.lord)!.rule.nLevel }) },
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
    wait: () => passTime(40_000),
  },
  stage: {
    send: (lord, gens) => lord.ask('NET_COMM_PUSHMAP_BEGIN', { ...army(gens), difficul: 1, level: 1 }),
    leave: (lord) => lord.ask('NET_COMM_PUSHMAP_LEAVE'),
    wait: (lord) => {
      for (let enemy = 1; enemy < 9; enemy++) lord.ask('NET_COMM_PUSHMAP_ATTACK', { enemy });
    },
  },
  team: {
    send: (lord, gens) => lord.ask('NET_COMM_BATTLEROOMCREAT', { ...army(gens), level: 100, alliance: 0, count: 8 }),
    leave: (lord) => lord.ask('NET_COMM_BATTLEROOMLEAVE'),
    wait: (lord) => [gather(), lord.ask('NET_COMM_BATTLEROOMBEGIN'), lord.ask('NET_COMM_BATTLEROOMLEAVE')],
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

/** What comes of it. Most of the beaten are home again, but for a war, and his page and his report tell how many; whoever goes before the battle has back what he has paid. A new way to fight has an answer in every cell. */
const expected = `
             beaten     leaves
demon        home       .
god          home       .
tower        home       .
cart         home       .
realm        home       .
war          lost       paid back
stage        home       paid back
team         home       paid back
reserved     –          paid back
arena        home       paid back
allies       home       paid back
famous city  home       paid back
legions      home       paid back
knockout     home       paid back
all servers  home       paid back
tournament   home       paid back`;

test('what holds for every way to fight', () => {
  const lines = Object.entries(ways).map(([name, { hour = 10, men = 5, send, leave, wait }]) => {
    const buyer = new Buyer(0);
    const { lord, city } = buyer;
    earn(lord, { repute: 1e8 });
    const shown = new Map<string, any>();
    lord.push = (command, reply) => void shown.set(command, reply);
    const general = generalsOf(lord).find(({ nCity, nPos, nState, nArmsNum }) => nCity === city && nPos >= 0 && !nState && nArmsNum)!;
    const soldiers = (): number => troopsIn(lord, city).reduce((sum, { nNumber }) => sum + nNumber, 0);
    // His granary is full: no rice comes by itself.
    const owned = (): number[] => [stockOf(lord, city).nRice, bag(lord).get(C.PROP_CHUANYINFU)!, ordersOf(lord).left];
    const go = (soldiers: number): number[] => {
      const before = owned();
      general.nArmsNum = soldiers;
      expect(send(buyer, [general.nId]).nResult).toBeGreaterThanOrEqual(0);
      return owned().map((has, i) => before[i] - has);
    };

    passTime(until(hour));
    let leaves = '.';
    if (leave) {
      const before = owned();
      const paid = go(100_000);
      leave(buyer);
      vi.advanceTimersByTime(1);
      // What is eaten on the way is little.
      const isBack = paid[0] > 0 && owned().every((has, i) => before[i] - has <= paid[i] / 50);
      leaves = !isBack ? 'lost' : shown.get('NET_COMM_SOURCEINFO')?.nRice === owned()[0] ? 'paid back' : 'untold';
    }

    Object.assign(general, { nForce: 0, nPower: 0, nQuick: 0 });
    const [all, [rice]] = [soldiers() + men - general.nArmsNum, owned()];
    const [price] = go(men);
    wait?.(buyer);
    const fallen = all - soldiers();
    expect(rice - owned()[0]).toBeGreaterThanOrEqual(price);
    const isTold = shown.get('NET_COMM_WARROBRESULT')?.arrayGeneral[0].nArmsNum === general.nArmsNum && reportsOf(lord)[0].text.includes('未归');
    const beaten = !fallen ? '–' : fallen > Math.ceil(men / 5) ? 'lost' : isTold ? 'home' : 'untold';
    return [name.padEnd(13), beaten.padEnd(11), leaves].join('');
  });
  expect(`\n${['             beaten     leaves', ...lines].join('\n')}`).toBe(expected);
});
