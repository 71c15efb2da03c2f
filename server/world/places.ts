import { cities } from './cities.ts';
import { placeAt } from './map.ts';

/** What stands on a cell, in words. */
export const nameAt = (id: number): string => cities.get(id)?.name ?? placeAt(id & 4095, id >> 12)?.name ?? '';

export const isTown = (id: number): boolean => {
  const place = placeAt(id & 4095, id >> 12);
  return cities.has(id) || (!!place && !place.army && !place.miracle);
};

/** Whether a place is the computer's, against whom orders are needed. */
export const isWild = (id: number): boolean => !cities.has(id) && (placeAt(id & 4095, id >> 12)?.npc ?? 0) > 0;
