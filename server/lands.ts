import type { Given } from './answers.ts';
import { cities } from './cities.ts';
import { now, type Player } from './player.ts';
import { placeAt } from './world.ts';

/** A land of which a player is the lord: one that he took from the computer, or one that his generals farm. */
export interface Land {
  lord: Player;
  kind: 0 | 2;
  name: string;
  /** When he last took its tribute. */
  collected: number;
  /** Who farms it. */
  generals: readonly number[];
  arm: number;
}

/** All of them, by their cells. */
export const lands = new Map<number, Land>();

export const landsOf = (player: Player): [id: number, land: Land][] => [...lands].filter(([, { lord }]) => lord === player);

/** The player becomes the lord of a land, and hears of it; so does whoever held it. */
export function hold(player: Player, id: number, land: Partial<Land> = {}): void {
  const before = lands.get(id)?.lord;
  const held: Land = { lord: player, kind: 0, name: placeAt(id & 4095, id >> 12)?.name ?? '', collected: now(), generals: [], arm: 0, ...land };
  lands.set(id, held);
  const news: Given<'NET_COMM_LORDS_CITY_UPDATE'> = { arr: [{
    nXpos: id & 4095, nYpos: id >> 12, nPosType: held.kind, strCityUser: '', strCityName: held.name, nLordsUid: player.id, nLordsName: player.nickname,
    nCollectTime: held.collected, nLordsArm: held.arm, ...flagOf(player),
  }] };
  for (const lord of new Set([player, before])) lord?.push('NET_COMM_LORDS_CITY_UPDATE', news);
}

/** Nobody has chosen a flag here yet. */
export const flagOf = (player: Player) => ({ nLordsFlagName: player.nickname.slice(0, 1), nLordsFlagColor: 1, nLordsFlagPic: 0 });

/** What is still to be had of a land's tribute: a full one after two hours. */
export const tribute = ({ collected }: Land): number => (now() - collected >= 7200 ? 1 : 0);

export const isFree = (id: number): boolean => !cities.has(id) && !lands.has(id) && !placeAt(id & 4095, id >> 12);

/** The most lands a lord can farm: one for each of his cities. */
export const farmsOf = (player: Player): number => landsOf(player).filter(([, { kind }]) => kind === 2).length;

