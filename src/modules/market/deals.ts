import { GlobalObject } from '../../core/GlobalObject';
import { UserInfoModel } from '../../models/UserInfoModel';
import type { Costs } from '../../rules/records';

export type Good = keyof Costs;

const { rateRice, rateWood, rateIron, rateGold, rateRiceSell, rateWoodSell, rateIronSell } = GlobalObject;
/** What one ingot buys of each. */
export const BOUGHT: Readonly<Record<Good, number>> = { nRice: rateRice, nWood: rateWood, nIron: rateIron, nGold: rateGold };
/** What one of each brings in gold. */
export const SOLD = { nRice: rateRiceSell, nWood: rateWoodSell, nIron: rateIronSell } as const;

/** An amount travels in 32 bits, so only so many ingots can be spent on a good at once. */
export const mostIngots = (good: Good): number => Math.floor((2 ** 31 - 1) / BOUGHT[good]);

/** The market's trade bonus raises what a sale brings. */
export const goldFor = (good: keyof typeof SOLD, amount: number): number => Math.floor(amount * SOLD[good] * (1 + UserInfoModel.objCity.nTradeAdd / 100));
