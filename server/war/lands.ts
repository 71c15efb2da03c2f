import { cellAt, cellId } from '../../src/rules/cells.ts';
import type { Costs } from '../../src/rules/records/index.ts';
import { goodsAt, mightOf } from '../lords/balance.ts';
import { did } from '../lords/deeds.ts';
import { cities, removals } from '../world/cities.ts';
import { now } from '../world/clock.ts';
import { cellsRound, onMap, placeAt } from '../world/map.ts';
import { type Given, perPlayer, type Player, renames } from '../world/player.ts';

/** A land of which a player is the lord: one that he took from the computer, another lord's city, or one that his generals farm. */
export interface Land {
  lord: Player;
  kind: 0 | 1 | 2;
  name: string;
  /** When he last took its tribute. */
  collected: number;
  /** Who farms it. */
  generals: readonly number[];
  arm: number;
}

/** All of them, by their cells. */
export const lands = new Map<number, Land>();

removals.add((_, from, to) => {
  const land = lands.get(from);
  if (!land) return;
  lands.delete(from);
  lands.set(to, land);
});

export const landsOf = (player: Player): [id: number, land: Land][] => [...lands].filter(([, { lord }]) => lord === player);

/** The player becomes the lord of a land. He hears of it, and so do who held it and whose city it is. */
export function hold(player: Player, id: number, land: Partial<Land> = {}): void {
  const before = lands.get(id)?.lord;
  const held: Land = { lord: player, kind: 0, name: cities.get(id)?.name ?? placeAt(...cellAt(id))?.name ?? '', collected: now(), generals: [], arm: 0, ...land };
  lands.set(id, held);
  if (held.kind < 2) did(player, held.kind ? 'hold city' : 'hold land');
  tell(id, held, [player, before], titleOf(held));
}

const titleOf = ({ lord }: Land) => ({ nLordsUid: lord.id, nLordsName: lord.nickname, ...flagOf(lord) });
renames.add((_, name) => {
  for (const [id, land] of lands) if (land.lord.nickname === name) tell(id, land, [], titleOf(land));
});

/** A land has no lord any more. */
export function release(id: number): void {
  const land = lands.get(id);
  if (!land) return;
  lands.delete(id);
  tell(id, land, [land.lord], { nLordsUid: -1 });
}

/** Where a land lies, as the client is told. */
export function spotOf(id: number): { nXpos: number; nYpos: number } {
  const [nXpos, nYpos] = cellAt(id);
  return { nXpos, nYpos };
}

function tell(id: number, { kind, name, collected, arm }: Land, lords: readonly (Player | undefined)[], lord: object): void {
  const owner = cities.get(id)?.owner;
  const news: Given<'NET_COMM_LORDS_CITY_UPDATE'> = {
    arr: [{ ...spotOf(id), nPosType: kind, strCityUser: owner?.nickname, strCityName: name, nCollectTime: collected, nLordsArm: arm, ...lord }],
  };
  for (const reader of new Set([...lords, owner])) reader?.push('NET_COMM_LORDS_CITY_UPDATE', news);
}

/** The flag that a lord has chosen; none at first. */
export const flagsOf = perPlayer(() => ({ nPic: -1, nColor: -1, strName: '' }));
export function flagOf(player: Player) {
  const { nPic, nColor, strName } = flagsOf(player);
  return nPic < 0 ? { nLordsFlagName: player.nickname.slice(0, 1), nLordsFlagColor: 1, nLordsFlagPic: 0 } : { nLordsFlagName: strName, nLordsFlagColor: nColor, nLordsFlagPic: nPic };
}

/** What is still to be had of a land's tribute: a full one after two hours. */
export const tribute = ({ collected }: Land): number => (now() - collected >= 7200 ? 1 : 0);

export const isFree = (id: number): boolean => onMap(...cellAt(id)) && !cities.has(id) && !lands.has(id) && !placeAt(...cellAt(id)) && !isCovered(...cellAt(id));

/** Great works, beasts and king cities cover the cells round them, too. */
const isWide = (x: number, y: number): boolean => !!placeAt(x, y)?.miracle || (placeAt(x, y)?.grade ?? 0) >= 2 || !!cities.get(cellId(x, y))?.king;
const isCovered = (x: number, y: number): boolean => cellsRound(x, y, 1).some((cell) => isWide(cell.x, cell.y));

/** Whether something that covers nine cells can be built: no lord has anything there but what `own` names. Wild folk are no hindrance. */
export const hasRoom = (x: number, y: number, own = -1): boolean =>
  onMap(x, y) &&
  cellsRound(x, y, 2).every((cell) => cellId(cell.x, cell.y) === own || !isWide(cell.x, cell.y)) &&
  cellsRound(x, y, 1).map((cell) => cellId(cell.x, cell.y)).every((id) => id === own || (!cities.has(id) && !lands.has(id) && !placeAt(...cellAt(id))?.lord));

/** The most lands a lord can farm: one for each of his cities. */
export const farmsOf = (player: Player): number => landsOf(player).filter(([, { kind }]) => kind === 2).length;

/** What a land pays its lord in two hours. */
export const tributeFor = (player: Player): Costs => goodsAt('tribute', mightOf(player));
