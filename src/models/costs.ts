import { sentence } from '../rules/LangPack2';
import { itemName } from '../rules/names';
import { PropDictModel } from './PropDictModel';
import { UserInfoModel } from './UserInfoModel';

/** Something that is used up, and how much of it there is. */
export interface Cost {
  name: string;
  needed: number;
  readonly held: number;
  /** For an item: its type, by which it can be bought. */
  item?: number;
}

/** A cost whose `held` is always what there is at the moment. */
export const countedCost = (name: string, needed: number, count: () => number, item?: number): Cost => ({ name, needed, item, get held() { return count(); } });

export const itemCost = (item: number, needed: number, name = itemName(item)): Cost => countedCost(name, needed, () => PropDictModel.bHavePorpNumByType(item), item);
export const moneyCost = (needed: number): Cost => countedCost(sentence('command_40'), needed, () => UserInfoModel.nMoney);

const GOODS = { nRice: 'Widget_ArmyCondiction_lblTip2', nWood: 'Widget_ArmyCondiction_lblTip3', nIron: 'Widget_ArmyCondiction_lblTip4', nGold: 'Widget_ArmyCondiction_lblTip5' } as const;

export type Stock = keyof typeof GOODS;
export const stockName = (stock: Stock): string => sentence(GOODS[stock]).replace('：', '');

/** What is taken from the stocks of the current city. */
export const stockCost = (stock: Stock, needed: number): Cost => countedCost(stockName(stock), needed, () => Math.floor(UserInfoModel.objCity[stock]));

export const isMet = ({ needed, held }: Cost): boolean => held >= needed;
