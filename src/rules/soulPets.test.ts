import { expect, test } from 'vitest';
import { rules } from '../../data/rules/index';
import { petBill, petCosts } from './soulPets';

const level = (nLevel: number) => rules.pet_skill_upgrade.find((row) => row.nLevel === nLevel)!;

test('the white tiger is dearer than its table, in whole points and pieces', () => {
  expect(petCosts(level(2), 1.1)).toMatchObject({ score: 110, items: [{ id: 52, num: 22 }, { id: 123, num: 1 }] });
});

test('ingots and beasts make up for what is missing, and what an ingot buys beyond it stays in the bag', () => {
  const costs = { score: 70_000, gold: 0, items: [{ id: 52, num: 10 }, { id: 30, num: 4 }, { id: 123, num: 5 }] };
  const bill = (score: number, bag: Record<number, number>, beasts: number) => petBill(costs, { score, held: (item) => bag[item] ?? 0, beasts });
  expect(bill(70_000, { 52: 10, 30: 9, 123: 5 }, 3)).toEqual({
    money: 0, beasts: 0, lacksScore: false, items: [{ id: 52, taken: 10, lacks: false }, { id: 30, taken: 4, lacks: false }, { id: 123, taken: 5, lacks: false }],
  });
  // 70 for the points, 1 for seven elixirs, 1 for the third and fourth, and 3 for one sacrifice; two more are beasts.
  expect(bill(0, { 52: 3, 30: 2, 123: 2 }, 2)).toEqual({
    money: 75, beasts: 2, lacksScore: true, items: [{ id: 52, taken: 0, lacks: true }, { id: 30, taken: 2, lacks: true }, { id: 123, taken: 2, lacks: true }],
  });
});
