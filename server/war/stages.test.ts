import { beforeEach, expect, test, vi } from 'vitest';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal';
import { stockOf } from '../lords/economy';
import { bag, generalOf, generalsOf } from '../lords/estate';
import { lettersOf } from '../lords/letters';
import { purseOf } from '../lords/purse';
import { offersOf } from '../lords/tavern';
import kingcity from '../modules/kingcity';
import pushmap from '../modules/pushmap';
import { newLord } from '../testing/lords';
import { citiesOf } from '../world/cities';
import { passTime } from '../world/clock';
import type { Player } from '../world/player';
import { hold } from './lands';
import { arrive, depart, type March } from './marches';
import { ordersOf } from './orders';
import { garrisonOf, hand, seats } from './realm';
import { reportsOf } from './reports';

vi.useFakeTimers();

let lord: Player;
let city: number;
/** What his page knows without having asked. */
let page: { wood: number; items: number[]; result?: number };

beforeEach(() => {
  lord = newLord();
  city = citiesOf(lord)[0].id;
  page = { wood: 0, items: [] };
  lord.push = (command, reply) => {
    if (command === 'NET_COMM_SOURCEINFO') page.wood = (reply as { nWood: number }).nWood;
    if (command === 'NET_COMM_PUSHMAP_RESULT') page.result = reply as number;
    if (command === 'NET_COMM_GETPROP') page.items.push((reply as { nType: number }).nType);
  };
});

const begin = (level: number, gens: number[]) => pushmap.NET_COMM_PUSHMAP_BEGIN(lord, { city, difficul: 1, level, gens, inspire: 0 });

/** Beats all enemies of a stage, and gives those who were there. */
function win(level: number): number[] {
  const ids = generalsOf(lord).filter(({ nCity, nState, nPos }) => nCity === city && !nState && nPos >= 0).map(({ nId }) => nId);
  const { arrField = [] } = begin(level, ids);
  for (const { nNPC } of arrField) {
    for (const id of ids) Object.assign(generalOf(lord, id)!, { nArmType: 5, nArmsNum: 50_000 });
    pushmap.NET_COMM_PUSHMAP_ATTACK(lord, { enemy: nNPC });
  }
  return ids;
}

test('what a stage brings is on the page at once, and whoever has lost all his men stays at home the next time', () => {
  const ids = win(1);
  vi.advanceTimersByTime(1);
  expect([page.wood, page.items.map((item) => bag(lord).has(item))]).toEqual([stockOf(lord, city).nWood, [true]]);

  const [fallen, ...others] = ids;
  Object.assign(generalOf(lord, fallen)!, { nArmType: 0, nArmsNum: 0 });
  expect(begin(2, ids)).toMatchObject({ nResult: 1, arrGen: others });
  expect(generalOf(lord, fallen)!.nState).toBe(C.GEN_STATE_NOR);
});

test('whoever is beaten on a stage has most of his men back, and all of his repute', () => {
  const [general] = generalsOf(lord).filter(({ nCity, nState, nPos }) => nCity === city && !nState && nPos >= 0);
  Object.assign(general, { nArmType: 5, nArmsNum: 50, nQuick: 0, nForce: 0, nPower: 0 });
  const { repute } = purseOf(lord);
  const { arrField = [] } = begin(1, [general.nId]);
  for (const { nNPC } of arrField.reverse()) pushmap.NET_COMM_PUSHMAP_ATTACK(lord, { enemy: nNPC });
  expect([general.nState, general.nArmType, general.nArmsNum >= 40 && general.nArmsNum < 50, purseOf(lord).repute >= repute]).toEqual([C.GEN_STATE_NOR, 5, true, true]);
});

test('an army on a stage defends his town and his city of the world; the stage is lost with the last who falls there, and those who had fallen on it come home', () => {
  const [general] = generalsOf(lord).filter(({ nCity, nState, nPos }) => nCity === city && !nState && nPos >= 0);
  for (const other of generalsOf(lord)) if (other !== general) other.nArmsNum = 0;
  Object.assign(general, { nArmType: 5, lastArm: 5, nArmsNum: 300, nCommand: 0, nPower: 0, nQuick: 0 });
  const seat = seats.find((each) => !each.lord)!;
  hand(seat, lord, city);
  const { arrField = [] } = begin(1, [general.nId]);
  for (const { nNPC } of arrField.slice(1)) pushmap.NET_COMM_PUSHMAP_ATTACK(lord, { enemy: nNPC });
  const back = Math.floor((4 * (300 - general.nArmsNum)) / 5);
  expect([garrisonOf(seat).at(-1)!.generals.map(({ nId }) => nId), back > 0]).toEqual([[general.nId], true]);
  const robber = newLord();
  for (const other of generalsOf(robber)) other.nForce = 1e9;
  const [{ id: from }] = citiesOf(robber);
  const { id } = depart(robber, C.CAMPAIGN_TYPE_ROB, from, city, generalsOf(robber).slice(0, 5).map(({ nId }) => nId), { leg: 60 }) as March;
  passTime(60);
  arrive(robber, id, 0);
  expect([reportsOf(robber)[0].text, general.nState, general.nArmType, general.nArmsNum, page.result]).toEqual([expect.stringContaining(`[${lord.nickname}][防]`), C.GEN_STATE_NOR, 5, back, 0]);
  hand(seat, undefined);
});

test('the demon is caught in his stage sooner or later, and a letter tells where he is', () => {
  ordersOf(lord).left = 999;
  for (let level = 1; level < 11; level++) win(level);
  const isCaught = (): boolean => offersOf(lord).present.some(({ nType, nStatus }) => nType === 233 && nStatus === 2);
  for (let tries = 0; tries < 300 && !isCaught(); tries++) win(11);
  expect([isCaught(), lettersOf(lord)[0].title]).toEqual([true, '俘虏魔·吕布']);
});

test('the tribute of his lands is on the page, too', () => {
  hold(lord, 5, { collected: 0 });
  expect(kingcity.NET_COMM_LORDS_CITY_COLLECT(lord, { city }).nResult).toBe(1);
  vi.advanceTimersByTime(1);
  expect(page.wood).toBe(stockOf(lord, city).nWood);
});
