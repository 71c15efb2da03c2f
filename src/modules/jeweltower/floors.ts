import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { sentence } from '../../rules/LangPack2';
import { itemName } from '../../rules/names';

const BLANK = '\u3000';

export const floorName = (floor: number): string => sentence('JewelTower_BattleTip8', floor);

/** What whoever wins a floor may hope for. */
export const prizeOf = (floor: number): string => sentence(C.JEWEL_TOWER_SP_LV.includes(floor) ? 'JewelTower_Bonus_SP' : 'JewelTower_Bonus_Noraml');

/** What he has won there. */
export function spoilsOf({ nProp }: { nProp: number }): string {
  const gold = sentence('JewelTower_Bonus_Noraml');
  return nProp ? `${gold}${BLANK}${itemName(nProp)}` : gold;
}

/** The tower as it looks from outside for somebody who stands on a floor: one storey for every ten. */
export const towerPicture = (floor: number): string => `tower_whole_${Math.min(Math.max(Math.ceil(floor / 10), 1), 10)}`;
