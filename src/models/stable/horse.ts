import { Logger } from '../../platform/Logger';
import { noStats } from '../FiveStats';
import { GeneralArrModel } from '../GeneralArrModel';
import { HorseArrModel } from '../HorseArrModel';
import type { HorseData } from '../HorseData';

export const HORSE_STATE_NORMAL = 0;
export const HORSE_STATE_TRAINING = 1;
export const HORSE_STATE_CAMPAIGN = 2;
export const HORSE_STATE_ANGRY = 3;

/** What a change of a horse's gear means for its rider: the stat, numbered as the kinds of gear are, and by how much. */
export interface GearChange {
  gen: number;
  type: number;
  value: number;
}

/** The horse that a reply is about. One that is not ours, or comes with unsound numbers, is logged and changes nothing. */
export function knownHorse(id: number, ...numbers: unknown[]): HorseData | undefined {
  const horse = HorseArrModel.getHorseById(id);
  if (!horse) Logger.warn(`There is no horse ${id}`);
  else if (numbers.every(Number.isFinite)) return horse;
  else Logger.warn(`The numbers for horse ${id} are unsound: ${numbers}`);
}

/** What a horse is worth now, with all its gear, reaches its rider. */
export function carry(horse: HorseData): void {
  GeneralArrModel.getGeneralById(horse.nGenId)?.give(`horse ${horse.nId}`, horse.stats());
}

/** A horse leaves its rider, who loses all that it gave him. Its training rests until somebody rides it again. */
export function dismount(horse: HorseData): void {
  const rider = GeneralArrModel.getGeneralById(horse.nGenId);
  if (rider?.nHorse === horse.nId) rider.nHorse = -1;
  rider?.give(`horse ${horse.nId}`, noStats());
  horse.nGenId = -1;
  horse.nPos = -1;
  if (horse.nState === HORSE_STATE_TRAINING) horse.nState = HORSE_STATE_NORMAL;
}
