import type { PrincessModel } from '../../models/PrincessModel';

export interface JewelOnTray {
  type: number;
  num: number;
  price: number;
  /** Who shall have it; 0 for one that is sold. */
  princess: number;
}

/** What lies on the tray: for a princess the jewels that the player has, in the shop those that are open to him. */
export function jewelsFor({ jewelInfoArr, jewelPriceArr, jewelInfoDic, jewelPriceDic, nJewelOpen }: PrincessModel, princess: number): JewelOnTray[] {
  const closed = jewelPriceArr.findIndex(({ type }) => type > nJewelOpen);
  const types = princess ? jewelInfoArr.filter(({ num }) => num > 0) : jewelPriceArr.slice(0, closed < 0 ? undefined : closed);
  return types.map(({ type }) => ({ type, num: jewelInfoDic[type]?.num ?? 0, price: jewelPriceDic[type]?.price ?? 0, princess }));
}
