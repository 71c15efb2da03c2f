import type { TaskRule } from '../src/rules/records/index.ts';
import { items, noItem } from './table.ts';

type Reward = Partial<TaskRule>;

/** A quest of the given number; its place in the chain is its own unless it says otherwise. */
export const quest = (nID: number, strName: string, strDesc: string, strAim: string, reward: Reward): TaskRule => ({
  nID, strName, strDesc, strAim, strDesc_2: '', nSeq: nID, nRepute: 0, nLimit: 0, nRice: 0, nWood: 0, nIron: 0, nGold: 0, nProp: noItem, nGen: 0, nAward: 0, ...reward,
});

/** So much of rice, wood, iron and gold, and perhaps an item. */
export const goods = (amount: number, prop = 0, num = 1): Reward => ({
  nRice: amount, nWood: amount, nIron: amount, nGold: Math.round(amount / 2), nProp: prop ? items(prop, num) : noItem,
});
