import { cellAt } from '../../src/rules/cells.ts';
import { cities } from './cities.ts';
import { placeAt } from './map.ts';

/** What stands on a cell, in words. */
export const nameAt = (id: number): string => cities.get(id)?.name ?? placeAt(...cellAt(id))?.name ?? '';

export const isTown = (id: number): boolean => {
  const place = placeAt(...cellAt(id));
  return cities.has(id) || (!!place && !place.army && !place.miracle);
};

/** Whether a place is the computer's, against whom orders are needed. */
export const isWild = (id: number): boolean => !cities.has(id) && (placeAt(...cellAt(id))?.npc ?? 0) > 0;
