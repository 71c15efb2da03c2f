import { UserInfoModel } from '../../models/UserInfoModel';
import { Ini_Rules } from '../../rules/Ini_Rules';

/** What the store holds of a good. Nobody can carry off what is safe. */
export interface Stored {
  good: 'rice' | 'wood' | 'iron';
  amount: number;
  capacity: number;
  safe: number;
  isFull: boolean;
}

export function storage(): Stored[] {
  const { nRice, nMaxRice, nWood, nMaxWood, nIron, nMaxIron } = UserInfoModel.objCity;
  const share = Math.trunc(Number(Ini_Rules.ruleGlobalXml.store_house_safe));
  const stored = (good: Stored['good'], held: number, capacity: number): Stored => {
    const amount = Math.floor(held);
    return { good, amount, capacity, safe: Math.min(amount, Math.floor((capacity * share) / 100)), isFull: amount >= capacity };
  };
  return [stored('rice', nRice, nMaxRice), stored('wood', nWood, nMaxWood), stored('iron', nIron, nMaxIron)];
}
