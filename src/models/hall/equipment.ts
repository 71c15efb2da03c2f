import { Logger } from '../../platform/Logger';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import type { EquipmentData } from '../EquipmentData';
import { EquipmentDictModel } from '../EquipmentDictModel';
import { noStats } from '../FiveStats';
import { GEAR_PLACES } from '../GearData';
import { GeneralArrModel } from '../GeneralArrModel';
import { knownGeneral, upgrade } from './general';

/** The general's place for pieces of this kind. */
const placeOf = (piece: EquipmentData) => GEAR_PLACES[piece.nKind - 1] ?? 'nEquipShoes';

/** A piece gives its stats where it finds its place free. At a position above 0, which awakening opens, it needs none. */
export function genTieUpEquipment(generalId: number, equipId: number, pos: number): void {
  const piece = knownPiece(equipId);
  const general = piece && knownGeneral(generalId);
  if (!general) return;
  const place = placeOf(piece);
  if (pos <= 0 && general[place] === -1) general[place] = equipId;
  if (pos > 0 || general[place] === equipId) general.give(source(piece), piece.nEnduring > 0 ? piece.stats : noStats());
}

export function equipTieOffResult(generalId: number, equipId: number): void {
  const piece = knownPiece(equipId);
  const general = piece && knownGeneral(generalId);
  if (!general) return;
  if (general[placeOf(piece)] === equipId) general[placeOf(piece)] = -1;
  general.give(source(piece), noStats());
}

/** A worn out piece gives nothing. */
export function equipDurOffResult(generalId: number, equipId: number): void {
  const piece = knownPiece(equipId);
  const general = piece && knownGeneral(generalId);
  if (general) general.give(source(piece), noStats());
}

export function equipRepairResult(generalId: number, equipId: number): void {
  const piece = knownPiece(equipId);
  const general = piece && knownGeneral(generalId);
  if (general) general.give(source(piece), piece.stats);
}

export function equipAllRepair(list: readonly { equip: number; endur: number }[]): void {
  for (const { equip } of list) equipRepairResult(EquipmentDictModel.dictEquipment[equip]?.nTieGen, equip);
}

export function equipUpgradeComplete(equipId: number): void {
  const piece = knownPiece(equipId);
  const general = piece && knownGeneral(piece.nTieGen);
  if (general && upgrade(piece, general)) putOnAgain(piece);
}

export function equipOpen(equipId: number): void {
  knownPiece(equipId)?.openSocket(ConstantGlobal.PROP_DAKONGCHUI);
}

export function equipInlay(equipId: number, stone: number): void {
  const piece = knownPiece(equipId);
  if (piece?.inlay(stone)) putOnAgain(piece);
}

export function equipStoneTakeOff(equipId: number, stone: number): void {
  const piece = knownPiece(equipId);
  if (piece?.takeOff(stone)) putOnAgain(piece);
}

/** Whatever these generals wear by the records of the equipment counts for them. */
export function updateEquipments(generals: readonly { nId: number }[] = GeneralArrModel.arrGenerals): void {
  const ids = new Set(generals.map((general) => general.nId));
  for (const piece of Object.values(EquipmentDictModel.dictEquipment)) if (ids.has(piece.nTieGen)) putOnAgain(piece);
}

function putOnAgain(piece: EquipmentData): void {
  if (GeneralArrModel.hasGeneralById(piece.nTieGen)) genTieUpEquipment(piece.nTieGen, piece.nId, piece.nPos);
}

const source = (piece: EquipmentData): string => `equipment ${piece.nId}`;

function knownPiece(id: number): EquipmentData | undefined {
  const piece = EquipmentDictModel.dictEquipment[id];
  if (!piece) Logger.warn(`There is no equipment ${id}`);
  return piece;
}
