/*
 * Checks the balance of the game by playing it: lords at several ages fight armies of the
 * computer's, rob a cart, meet a god and climb the tower, and their gains are set against their
 * costs. The lords come from newLord and grow, and meet turns a series of battles into a share of
 * victories and a share of losses. The last two tests play nothing and only compare rows of the
 * rules. A change to the rules or to the way battles are reckoned can therefore fail here without
 * any error in the code.
 */
import { expect, test } from 'vitest';
import { rules } from '../../data/rules';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal';
import { FIRST_GOD } from '../../src/rules/limits';
import type { Costs } from '../../src/rules/records';
import road from '../modules/escort';
import tower from '../modules/jeweltower';
import town from '../modules/town';
import { grow, newLord } from '../testing/lords';
import { fight } from '../war/battle';
import { sideOf } from '../war/fighters';
import { reportsOf } from '../war/reports';
import { wildArmy } from '../war/wild';
import { citiesOf } from '../world/cities';
import { now, passTime } from '../world/clock';
import type { Player } from '../world/player';
import { goodsAt, mightOf } from './balance';
import { GOODS, outputOf } from './economy';
import { armsMax, find, generalsOf, newGeneral } from './estate';
import { buildingsOf } from './works';

const FIGHTS = 30;

/** How often a lord beats a wild army of a strength, and what part of his men each battle costs him. */
function meet(player: Player, strength: number): { won: number; lost: number } {
  // The same side enters every battle and its men are counted only afterwards, so the result holds
  // only as long as fight leaves nArmsNum alone.
  const own = sideOf(player, generalsOf(player));
  const battles = Array.from({ length: FIGHTS }, () => fight(own, wildArmy('', Math.round(strength))));
  const men = sum(own.generals.map(({ nArmsNum }) => nArmsNum));
  const left = sum(battles.flatMap((battle) => own.generals.map(({ nId }) => battle.left.get(nId)!)));
  // With 1000 men and 27000 left over all 30 battles, 27000 / 1000 / 30 is 0.9, so each battle
  // costs 0.1 of the men. A lord without men would give NaN.
  return { won: battles.filter(({ winner }) => winner === 1).length / FIGHTS, lost: 1 - left / men / FIGHTS };
}

const sum = (all: readonly number[]): number => all.reduce((total, each) => total + each, 0);
/**
 * One sum for each good, in the order of GOODS, so that two such lists can be compared by index. A
 * good that an entry lacks counts as 0.
 */
const total = (all: readonly Partial<Costs>[]): number[] => GOODS.map((good) => sum(all.map((each) => each[good] ?? 0)));

test('whoever has just begun beats the first wild forces, but not yet all that are near', () => {
  const player = Object.assign(newLord(), { logins: 1 });
  // Exact shares: all 30 battles won against strengths 1 and 2, and none against 6.
  expect([1, 2, 6].map((strength) => meet(player, strength).won)).toEqual([1, 1, 0]);
});

test.each(['evening', 'month', 'grown'] as const)('a lord beats his match more often than not, weaker ones always and the mighty hardly ever, and a day pays for itself: %s', (age) => {
  const player = grow(newLord(), age);
  const might = mightOf(player);
  const prey = meet(player, 0.75 * might);
  // In battles out of 30: all against the weaker army, at least 16 against his match, at most 5
  // against the mighty one.
  expect([prey.won, meet(player, might).won > 0.5, meet(player, 1.4 * might).won < 0.2]).toEqual([1, true, true]);

  const [{ id }] = citiesOf(player);
  const { nRice, nWood, nIron, nGold } = outputOf(player, id);
  const day = { nRice: 24 * nRice.total, nWood: 24 * nWood.total, nIron: 24 * nIron.total, nGold: 24 * nGold.total };
  // A day is 24 hours of the first city's output and the spoils of ten victories over the same
  // prey that was measured above.
  const income = total([day, ...Array<Costs>(10).fill(goodsAt('victory', Math.round(0.75 * might)))]);

  // He fills up his ranks after ten battles, trains everybody, and raises a dozen buildings.
  const soldiers = generalsOf(player).map(({ nArmType, nArmsNum }) => {
    // If each battle costs a tenth of 500 men, ten battles cost 10 * 0.1 * 500, the price of 500
    // new ones.
    const arm = find(rules.arms, 'nType', nArmType)!;
    return Object.fromEntries(GOODS.map((good) => [good, 10 * prey.lost * nArmsNum * arm[good]]));
  });
  const training = generalsOf(player).map(({ nType, nLevel }) => ({ nGold: find(rules.general_exp_condition, 'nLevel', nLevel + 1)!.nGold * find(rules.general_condition, 'nID', nType)!.nUpgrade }));
  // A building whose level has no row in arrRule costs nothing here.
  const works = buildingsOf(player, id).slice(0, 12).map(({ type, level }) => find(rules.building_condition, 'nType', type)!.arrRule[level] ?? {});
  const costs = total([...soldiers, ...training, ...works]);
  // For costs of 1000 the income has to lie between 1000 and 11000, both excluded. A good that
  // costs nothing fails the upper bound, so each must be needed somewhere.
  expect(income.map((amount, i) => amount > costs[i] && amount < 11 * costs[i])).toEqual(GOODS.map(() => true));
});

test('in his first evening a lord finds a cart that he can rob, and keeps his army', () => {
  const player = grow(newLord(), 'evening');
  const men = (): number => sum(generalsOf(player).map(({ nArmsNum }) => nArmsNum));
  const before = men();
  // A function and not a value, because the list changes as time passes. It leaves out his own
  // carts, those that have arrived and those already robbed.
  const weakest = (): { nTransportID: number; nTotalAttr: number } => road.NET_COMM_TRANSPORT_GOOD_LIST_INFO(player).arr1.filter(({ nIsSelf, nEndTime, nRobedNum }) => !nIsSelf && nEndTime > now() && !nRobedNum).sort((a, b) => a.nTotalAttr - b.nTotalAttr)[0];
  // Waits up to an hour, minute by minute, for a cart of 1500 or less; after that he robs the
  // weakest there is.
  for (let minutes = 0; minutes < 60 && weakest().nTotalAttr > 1500; minutes++) passTime(60);
  expect(road.NET_COMM_TRANSPORT_GOOD_ROB(player, { escortId: weakest().nTransportID, city: citiesOf(player)[0].id, ids: generalsOf(player).map(({ nId }) => nId) }).nResult).toBe(1);
  expect(men()).toBeGreaterThan(before / 2);
});

test('in the middle of his first evening a lord beats the first god', () => {
  const player = Object.assign(newLord(), { logins: 1 });
  const [{ id: city }] = citiesOf(player);
  const generals = [7, 5].map((level, pos) => newGeneral(city, 11 + pos, pos, level));
  for (const general of generals) Object.assign(general, { nArmType: 1, nArmsNum: armsMax(general) });
  // Changes the player's own list in place: the first general makes way for the two new ones.
  generalsOf(player).splice(0, 1, ...generals);
  expect(town.NET_COMM_GOD_EVIL_NPC_WAR(player, { city, gens: generals.map(({ nId }) => nId), level: FIRST_GOD, inspire: 0 }).nResult).toBe(1);
});

test.each(['evening', 'month', 'grown'] as const)('whoever climbs the tower until he is beaten goes home with more than a third of his men, and reads who is missing: %s', (age) => {
  const player = grow(newLord(), age);
  const [{ id: city }] = citiesOf(player);
  const men = (): number => sum(generalsOf(player).map(({ nArmsNum }) => nArmsNum));
  const before = men();
  // last holds the men he had before the coming battle; it is brought up to date after the check
  // in the body. Any result but 1, or none, ends the climb.
  for (let last = before, won = 1; won === 1; last = men()) {
    won = tower.NET_COMM_TOWER_NPC_ATTACK(player, { city, gens: generalsOf(player).filter(({ nArmsNum }) => nArmsNum).map(({ nId }) => nId), inspire: 0 }).nWarResult ?? 0;
    // The newest report has to come first in the list. Its numbers after 未归： are added up: with
    // 100 men before and 88 after, they must make 12.
    if (last > men()) expect(sum([.../未归：(.*)。/.exec(reportsOf(player)[0].text)![1].matchAll(/\d+/g)].map(Number))).toBe(last - men());
  }
  expect(men()).toBeGreaterThan(before / 3);
});

test('the quest for a dearer horse pays more', () => {
  // A quest and its horse are matched only by their place in the two tables, so both must keep the
  // same order.
  const byPrice = rules.horse_task.map(({ nGold }, i) => [rules.horse_condition[i].nMoney, nGold]).sort(([a], [b]) => a - b);
  // Lists the offenders, so a failure shows which they are. The first row has no forerunner and
  // drops out, as comparing with undefined is false; horses of equal price are not compared.
  expect(byPrice.filter(([price, reward], i) => price > byPrice[i - 1]?.[0] && reward <= byPrice[i - 1][1])).toEqual([]);
});

test('each level of a store holds more, and the best one all that any building asks for', () => {
  const rooms = find(rules.building_condition, 'nType', C.BUILDING_STORE)!.arrRule.map(({ nUsage }) => nUsage);
  expect(rooms.filter((room, i) => room <= (rooms[i - 1] ?? 0))).toEqual([]);
  const steps = rules.building_condition.flatMap(({ arrRule }) => arrRule);
  // The last room is the largest, as the check above has shown. A good that a step does not name
  // compares as false and passes.
  expect(steps.filter((step) => GOODS.some((good) => step[good] > rooms.at(-1)!))).toEqual([]);
});
