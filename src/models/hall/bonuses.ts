import { Logger } from '../../platform/Logger';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { GeneralArrModel } from '../GeneralArrModel';
import { UserInfoModel } from '../UserInfoModel';

type Totals = Readonly<Record<number, keyof typeof UserInfoModel & `nTreasure${string}`>>;

/** What treasures raise for the cities, by the kinds that their rules name. */
export const CITY_TREASURES: Totals = {
  [ConstantGlobal.TREASURE_SCIENCE]: 'nTreasureScienceUp',
  [ConstantGlobal.TREASURE_BUILD]: 'nTreasureBuildUp',
  [ConstantGlobal.TREASURE_ARMY]: 'nTreasureArmyUp',
  [ConstantGlobal.TREASURE_SOWAR]: 'nTreasureSowarUp',
};
/** What they raise for all. */
export const TREASURES: Totals = {
  ...CITY_TREASURES,
  [ConstantGlobal.TREASURE_ATK]: 'nTreasureAtkUp',
  [ConstantGlobal.TREASURE_WIT]: 'nTreasureWitUp',
  [ConstantGlobal.TREASURE_POW]: 'nTreasurePowUp',
  [ConstantGlobal.TREASURE_CMD]: 'nTreasureCmdUp',
};

/** The player has a treasure that he did not have before. */
export function treasureAdd(type: number): void {
  changeTreasure(type, 1);
}

export function treasureLost(type: number): void {
  changeTreasure(type, -1);
}

function changeTreasure(type: number, sign: 1 | -1): void {
  const [kind, value] = String(Ini_Rules.rulePropDict[type]?.nOutput).split('_').map(Number);
  if (!Number.isFinite(value)) {
    Logger.warn(`No rule tells what treasure ${type} raises`);
    return;
  }
  // Any other kind raises quickness.
  UserInfoModel[TREASURES[kind] ?? 'nTreasureQukUp'] += sign * Math.trunc(value);
  updateTreasures();
}

/** What the player's treasures add in all reaches every general. */
export function updateTreasures(): void {
  for (const general of GeneralArrModel.arrGenerals) general.treasureChange();
}

/** The attribute stones of one kind, 31 to 35, changed. */
export function stoneChangeByKind(kind: number): void {
  for (const general of GeneralArrModel.arrGenerals) general.stoneChange(kind);
}

/** Generals came, left or changed places or cities: the stones and the king city's bonus depend on that. */
export function stoneChangeAll(): void {
  for (const general of GeneralArrModel.arrGenerals) {
    general.allStonesChange();
    general.marvelChange();
  }
}
