import { ConstantGlobal as C } from './ConstantGlobal';

/** Items that prolong the effect of another one. */
const PROLONGING: Readonly<Record<number, number>> = {
  [C.PROP_JIUHUDUI]: C.PROP_SUIJUNDAIFU,
  [C.PROP_XIAOMIANZHAN]: C.PROP_MIANZHANPAI,
  [C.PROP_DIAOQIANBAOYUE]: C.PROP_DIAOBINGQIANJIANG,
  [C.PROP_JIUHUCHE]: C.PROP_YISHENBIANQUE,
  [C.PROP_HUATUOSHENDAN]: C.PROP_YISHENBIANQUE,
};
/** The item under which an item's effect runs. */
export const effectOf = (item: number): number => PROLONGING[item] ?? item;

/** The weaker effects that a stronger one ends. */
export const WEAKER: Readonly<Record<number, number>> = {
  [C.PROP_XILIANGKUAIMA]: C.PROP_MUNIULIUMA,
  [C.PROP_ZHANSHENZHINU]: C.PROP_ZHANSHENZHUFU,
  [C.PROP_DUNSHENZHINU]: C.PROP_DUNSHENZHUFU,
  [C.PROP_YISHENBIANQUE]: C.PROP_SUIJUNDAIFU,
};

/** The state into which a protection puts its lord. */
export const PROTECTIONS: Readonly<Record<number, number>> = {
  [C.PROP_MIANZHANPAI]: C.USER_STATE_NOWAR,
  [C.PROP_SHANGFANGBAOJIAN]: C.USER_STATE_NOPK,
  [C.PROP_FENCHENGMIANZHAN]: C.USER_STATE_DEPUTY_NOWAR,
  [C.PROP_FENCHENGWUDI]: C.USER_STATE_DEPUTY_NOPK,
};

/** The cards for a week, a month and a year, which make their lord a gold lord. */
export const GOLD_CARDS: readonly number[] = [C.PROP_JINZHOUKA, C.PROP_JINYUEKA, C.PROP_JINNIANKA];

/** The seconds that are left of each golden card when another one is played: a month's ends the others, a year's takes over a week's. */
export function cardsBefore(card: number, left: (card: number) => number): Readonly<Record<number, number>> {
  const [week, month, year] = [C.PROP_JINZHOUKA, C.PROP_JINYUEKA, C.PROP_JINNIANKA];
  if (card === month) return { [week]: 0, [year]: 0 };
  return card === year ? { [week]: 0, [year]: left(week) + left(year) } : {};
}
