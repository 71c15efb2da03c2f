import { perPlayer, type Player } from './player.ts';

export interface City {
  /** The cell it stands on: y × 4096 + x. */
  id: number;
  name: string;
  owner: Player;
  /** How its people like him, in percent. */
  loyal: number;
  /** It was taken over from another lord, with all its buildings. */
  grown?: boolean;
  /** The grade of the king city, of which a lord has one: from 2 to 6. */
  king?: number;
  /** How it looks on the map, for a while. */
  costume?: { number: number; until: number };
}

/** Every city by its id. */
export const cities = new Map<number, City>();

export const cellId = (x: number, y: number): number => y * 4096 + x;

/** A player's cities, the main city first. They stand in the middle of the map, three cells from the next. */
export const citiesOf = perPlayer((owner) => [owner.cityname, '新野'].map((name, i): City => {
  let n = 0;
  const place = (): number => cellId(285 + (n % 11) * 3, 285 + Math.floor(n / 11) * 3);
  while (cities.has(place())) n++;
  const city = { id: place(), name, owner, loyal: 88 - 6 * i, grown: i > 0 };
  cities.set(city.id, city);
  return city;
}));
