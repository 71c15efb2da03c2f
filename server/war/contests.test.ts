import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { generalsOf } from '../lords/estate';
import domin from '../modules/domin';
import escort from '../modules/escort';
import jeweltower from '../modules/jeweltower';
import town from '../modules/town';
import vein from '../modules/vein';
import { grow, newLord } from '../testing/lords';
import { citiesOf } from '../world/cities';
import { now, onSecond, passTime, until } from '../world/clock';
import type { Player } from '../world/player';
import { company, soldiersOf, strengthOf, underWay } from './contests';
import { seats } from './realm';
import { reportsOf } from './reports';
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

interface Troop {
  city: number;
  gens: number[];
  inspire: number;
}
test.each<[string, (lord: Player, troop: Troop) => { nResult?: number }]>([
  ['a demon of the heart', (lord, troop) => vein.NET_COMM_VEIN_WAR(lord, { ...troop, id: troop.gens[0], vein: 1 })],
  ['a god', (lord, troop) => town.NET_COMM_GOD_EVIL_NPC_WAR(lord, { ...troop, level: 1500 })],
  ['the tower', (lord, troop) => jeweltower.NET_COMM_TOWER_NPC_ATTACK(lord, troop)],
  ['a cart', (lord, troop) => {
    const [{ nTransportID: escortId }] = escort.NET_COMM_TRANSPORT_GOOD_LIST_INFO(lord).arr1.filter(({ nIsSelf }) => !nIsSelf);
    return escort.NET_COMM_TRANSPORT_GOOD_ROB(lord, { ...troop, escortId, ids: troop.gens });
  }],
  ['a city of the world', (lord, troop) => domin.NET_COMM_DOMIN_ATTACK(lord, { ...troop, level: seats.find((seat) => !seat.lord)!.rule.nLevel, image: 7 })],
])('whoever is beaten by %s has four of five of his men back, also on his page, and reads who is missing', (_, attack) => {
  const lord = grow(newLord(), 'evening');
  const told = vi.spyOn(lord, 'push');
  const [general] = generalsOf(lord);
  Object.assign(general, { nArmsNum: 10, nQuick: 0, nForce: 0, nPower: 0 });
  attack(lord, { city: citiesOf(lord)[0].id, gens: [general.nId], inspire: 0 });
  expect([general.nArmsNum, reportsOf(lord)[0].text]).toEqual([8, expect.stringMatching(/未归：\D+2。/)]);
  expect(told).toHaveBeenCalledWith('NET_COMM_WARROBRESULT', expect.objectContaining({ arrayGeneral: [expect.objectContaining({ nArmsNum: 8 })] }));
});
