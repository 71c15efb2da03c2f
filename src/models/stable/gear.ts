import { Logger } from '../../platform/Logger';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { EquipmentDictModel } from '../EquipmentDictModel';
import { noStats } from '../FiveStats';
import { GEAR_PLACES } from '../GearData';
import { knownGeneral, payWingUpgrade, upgrade, wingStats } from '../hall/general';
import { HorseArrModel } from '../HorseArrModel';
import { HORSE_ADDED, type HorseData } from '../HorseData';
import type { HorseEquipData } from '../HorseEquipData';
import { WingEquipData } from '../WingEquipData';
import { carry, knownHorse, type GearChange } from './horse';

/** Whatever pieces are tied to these horses count for them. */
export function updateHorseEquipments(horses: readonly HorseData[] = HorseArrModel.arrHorses): void {
  const ids = new Set(horses.map((horse) => horse.nId));
  for (const piece of Object.values(EquipmentDictModel.dictHorseEquip)) if (ids.has(piece.nTieHorse)) equipTieUp(piece.nTieHorse, piece.nId);
}

/** A piece takes its place if that is free. */
export function equipTieUp(horseId: number, equipId: number): GearChange | null {
  const piece = knownPiece(equipId);
  const horse = piece && knownHorse(horseId);
  if (!horse) return null;
  const place = GEAR_PLACES[piece.nKind - 1];
  if (horse[place] === -1) horse[place] = equipId;
  if (horse[place] === equipId) horse[HORSE_ADDED[piece.nKind - 1]] = piece.nEnduring > 0 ? piece.nAdd : 0;
  return piece.nEnduring > 0 ? change(horse, piece, 1) : null;
}

/** Clears the place, whichever piece stood there. */
export function equipTieOff(horseId: number, equipId: number): GearChange | null {
  const piece = knownPiece(equipId);
  const horse = piece && knownHorse(horseId);
  if (!horse) return null;
  horse[GEAR_PLACES[piece.nKind - 1]] = -1;
  horse[HORSE_ADDED[piece.nKind - 1]] = 0;
  return piece.nEnduring > 0 ? change(horse, piece, -1) : null;
}

/** A worn out piece keeps its place and adds nothing. */
export function equipDurOff(horseId: number, equipId: number): GearChange | null {
  const piece = knownPiece(equipId);
  const horse = piece && knownHorse(horseId);
  if (!horse) return null;
  horse[HORSE_ADDED[piece.nKind - 1]] = 0;
  return change(horse, piece, -1);
}

export function equipRepair(horseId: number, equipId: number): GearChange | null {
  const piece = knownPiece(equipId);
  const horse = piece && knownHorse(horseId);
  if (!horse) return null;
  horse[HORSE_ADDED[piece.nKind - 1]] = piece.nAdd;
  return change(horse, piece, 1);
}

export function equipAllRepair(list: readonly { equip: number }[]): GearChange[] {
  return list.map(({ equip }) => equipRepair(EquipmentDictModel.dictHorseEquip[equip]?.nTieHorse, equip)).filter((made) => made !== null);
}

/** Its rider pays for it. */
export function horseEquipUpgradeComplete(equipId: number): void {
  const piece = knownPiece(equipId);
  const horse = piece && knownHorse(piece.nTieHorse);
  const rider = horse && knownGeneral(horse.nGenId);
  if (rider && upgrade(piece, rider)) putOnAgain(piece);
}

export function equipOpen(equipId: number): void {
  knownPiece(equipId)?.openSocket(ConstantGlobal.PROP_DAKONGZUAN);
}

export function equipInlay(equipId: number, stone: number): void {
  const piece = knownPiece(equipId);
  if (piece?.inlay(stone)) putOnAgain(piece);
}

export function equipStoneTakeOff(equipId: number, stone: number): void {
  const piece = knownPiece(equipId);
  if (piece?.takeOff(stone)) putOnAgain(piece);
}

/** A wing or god equipment takes its place on a horse if that is free, and reaches the rider. */
export function specialEquipTieUp(horseId: number, equipId: number): void {
  const horse = knownHorse(horseId);
  const equip = knownSpecial(equipId);
  if (!horse || !equip) return;
  const { place, gear } = partOf(equip);
  if (horse[place] === -1) horse[place] = equipId;
  if (horse[place] === equipId) horse.setAdded(gear, wingStats(equip));
  carry(horse);
}

export function specialEquipTieOff(horseId: number, equipId: number): void {
  const horse = knownHorse(horseId);
  const equip = knownSpecial(equipId);
  if (!horse || !equip) return;
  const { place, gear } = partOf(equip);
  horse[place] = -1;
  horse.setAdded(gear, noStats());
  carry(horse);
}

/** The upgrade of a wing or god equipment on a ridden horse begins. */
export function horseSpecialEquipUpgrade(equipId: number, city?: number): void {
  const equip = knownSpecial(equipId);
  const horse = equip && knownHorse(equip.nTieHorse);
  if (horse && knownGeneral(horse.nGenId)) payWingUpgrade(equip, city);
}

/** It rises wherever it is by now. */
export function horseSpecialEquipUpgradeComplete(equipId: number): void {
  const equip = knownSpecial(equipId);
  if (!equip) return;
  equip.nLevel++;
  equip.updateProperties();
  if (equip.nTieHorse !== -1) specialEquipTieUp(equip.nTieHorse, equipId);
}

export function specialEquipAccelerate(equipId: number, delay: number): void {
  const equip = knownSpecial(equipId);
  if (equip) equip.nDelay = delay;
}

function partOf(equip: WingEquipData) {
  const isWing = Number(equip.outputConditionWingEquipData()?.nKind) === WingEquipData.CONDITION_KIND_WING;
  return isWing ? ({ place: 'nEquipWing', gear: '_Wing' } as const) : ({ place: 'nEquipSword', gear: '_Sword' } as const);
}

function change(horse: HorseData, piece: HorseEquipData, sign: 1 | -1): GearChange {
  return { gen: horse.nGenId, type: piece.nKind, value: sign * Math.floor(piece.nAdd) };
}

function putOnAgain(piece: HorseEquipData): void {
  const horse = HorseArrModel.getHorseById(piece.nTieHorse);
  if (!horse) return;
  equipTieUp(horse.nId, piece.nId);
  carry(horse);
}

function knownPiece(id: number): HorseEquipData | undefined {
  const piece = EquipmentDictModel.dictHorseEquip[id];
  if (piece && GEAR_PLACES[piece.nKind - 1]) return piece;
  Logger.warn(`There is no horse equipment ${id} that a horse can carry`);
}

function knownSpecial(id: number): WingEquipData | undefined {
  const equip = WingEquipData.getWingEquipDataByID(id);
  if (!equip) Logger.warn(`There is no wing or god equipment ${id}`);
  return equip;
}
