import { isHorseGear } from '../../rules/gearLevels';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { gearTypeGood, itemGood, type Good } from '../../ui/controls/goods';
import { gearBonus } from '../../ui/gear/kinds';

/** What the master's wheel shows while it turns. */
export const wheel = [
  1001, 1802, 1063, 1059, 1819, 2066, 2807, 2814, 3046, 3038, 2811, 5172, 3813, 4040, 4050, 4072, 4817, 4818, 1072, 2072, 5150, 3072, 5816, 5801, 3022, 2015, 3811, 3042, 4027, 3032,
].map((nPic) => `prop_${nPic}`);

/** Something that the master of gear gave: what it is and what it adds. */
export interface Gift {
  good: Good;
  bonus: string;
  /** A piece that gives more than ten of its attribute. */
  isGreat: boolean;
}

export function giftOf(type: number): Gift {
  const horse = isHorseGear(type) ? Ini_Rules.ruleHorseEquipDict[type] : undefined;
  const piece = horse ? undefined : Ini_Rules.ruleEquipmentDict[type];
  const kind = Math.trunc(Number((horse ?? piece)?.nKind ?? 0));
  const add = horse ? Number(horse.fAttr) : piece ? Number([piece.fForces, piece.fWit, piece.fPower, piece.fCommand, piece.fSpeed][kind - 1]) : 0;
  return { good: kind ? gearTypeGood(type) : itemGood(type, ''), bonus: kind ? gearBonus(kind, add) : '', isGreat: add > 10 };
}
