import { GeneralArrModel } from '../GeneralArrModel';
import { HorseArrModel } from '../HorseArrModel';
import { HorseData } from '../HorseData';
import { carry, dismount, knownHorse, type GearChange } from '../stable/horse';
import { knownGeneral } from './general';

export const HORSE_ANGRY_ADD = HorseData.HORSE_ANGRY_ADD;

/** A general mounts a horse: at position 0 his own mount, above that one in a place that awakening opened. */
export function genTieUpHorse(generalId: number, horseId: number, pos: number): void {
  const general = knownGeneral(generalId);
  const horse = knownHorse(horseId);
  if (!general || !horse) return;
  if (pos === 0) general.nHorse = horseId;
  general.give(`horse ${horseId}`, horse.stats());
}

export function horseTieOffResult(_generalId: number, horseId: number): void {
  const horse = knownHorse(horseId);
  if (horse) dismount(horse);
}

/** Comes before the horse itself is marked as watered. */
export function horseWaterDrinkResult(generalId: number, horseId: number): void {
  const horse = knownHorse(horseId);
  if (horse) knownGeneral(generalId)?.give(`horse ${horseId}`, horse.stats(true));
}

export function horseWaterOffResult(generalId: number, horseId: number): void {
  const horse = knownHorse(horseId);
  if (horse) knownGeneral(generalId)?.give(`horse ${horseId}`, horse.stats(false));
}

/** Comes after the horse itself has grown. */
export function horseTrainComplete(horseId: number): void {
  const horse = knownHorse(horseId);
  if (horse) carry(horse);
}

/** The horses that these generals ride by their own records count for them. */
export function updateHorses(generals: readonly { nId: number }[] = GeneralArrModel.arrGenerals): void {
  const ids = new Set(generals.map((general) => general.nId));
  for (const horse of HorseArrModel.arrHorses) {
    if (ids.has(horse.nGenId) && GeneralArrModel.hasGeneralById(horse.nGenId)) genTieUpHorse(horse.nGenId, horse.nId, horse.nPos);
  }
}

/** The gear of a general's horse changed, and with it what the horse gives him. */
export function attrChange(change: GearChange): void {
  for (const horse of HorseArrModel.arrHorses) if (horse.nGenId === change.gen) carry(horse);
}
