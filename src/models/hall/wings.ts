import { Logger } from '../../platform/Logger';
import { noStats } from '../FiveStats';
import { GeneralArrModel } from '../GeneralArrModel';
import { WingEquipData } from '../WingEquipData';
import { WingEquipDictModel } from '../WingEquipDictModel';
import { knownGeneral, payWingUpgrade, wingStats } from './general';

export function wingTieUpResult(generalId: number, wingId: number): void {
  const wing = knownWing(wingId);
  if (wing) knownGeneral(generalId)?.give(`wing ${wingId}`, wingStats(wing));
}

export function wingTieOffResult(generalId: number, wingId: number): void {
  if (knownWing(wingId)) knownGeneral(generalId)?.give(`wing ${wingId}`, noStats());
}

/** The wings that these generals wear by their own records count for them. */
export function updateWings(generals: readonly { nId: number }[] = GeneralArrModel.arrGenerals): void {
  const ids = new Set(generals.map((general) => general.nId));
  for (const wing of Object.values(WingEquipDictModel.dictWing)) if (ids.has(wing.nTieGen)) wingTieUpResult(wing.nTieGen, wing.nId);
}

/** The wing that a general wears, -1 for none. */
export function updateWing(generalId: number): number {
  return Object.values(WingEquipDictModel.dictWing).findLast((wing) => wing.nTieGen === generalId)?.nId ?? -1;
}

/** The upgrade of a general's wing begins. */
export function generalWingEquipUpgrade(wingId: number, city?: number): void {
  const wing = knownWing(wingId);
  if (wing && knownGeneral(wing.nTieGen)) payWingUpgrade(wing, city);
}

/** It rises wherever it is by now. */
export function wingEquipUpgradeComplete(wingId: number): void {
  const wing = knownWing(wingId);
  if (!wing) return;
  wing.nLevel++;
  wing.updateProperties();
  if (wing.nTieGen !== -1) wingTieUpResult(wing.nTieGen, wingId);
}

function knownWing(id: number): WingEquipData | undefined {
  const wing = WingEquipData.getWingEquipDataByID(id);
  if (!wing) Logger.warn(`There is no wing ${id}`);
  return wing;
}
