import { cellAt, cellId } from '../../src/rules/cells.ts';
import { mostLands } from '../../src/rules/limits.ts';
import type { Costs } from '../../src/rules/records/index.ts';
import { goodsAt, mightOf } from '../lords/balance.ts';
import { did } from '../lords/deeds.ts';
import { isRunning } from '../lords/estate.ts';
import { cities, obstacles, removals } from '../world/cities.ts';
import { later, now } from '../world/clock.ts';
import { cellsRound, clearRound, onMap, placeAt } from '../world/map.ts';
import { nameAt } from '../world/places.ts';
import { type Given, perPlayer, type Player, renames } from '../world/player.ts';
import { Sites } from '../world/shown.ts';

/** A land of which a player is the lord: one that he took from the computer, another lord's city, or one that his generals farm. */
export interface Land {
  lord: Player;
  kind: 0 | 1 | 2;
  /** When he last took its tribute. */
  collected: number;
  /** Who farms it. */
  generals: readonly number[];
  arm: number;
}

/** All of them, by their cells. */
export const lands = new Sites<Land>();

/** The wild folk make room for a king city, and a captive city takes its captor along. Its own lord hears so once his page knows the new place. */
removals.add((owner, from, to) => {
  if (cities.get(to)?.king) clearRound(...cellAt(to));
  const land = lands.get(from);
  if (!land) return;
  lands.delete(from);
  lands.set(to, land);
  later(0, () => {
    tell(from, land, [land.lord, owner]);
    // Named as the lord of the new place, he would be praised for another captive.
    land.lord.push('NET_COMM_LORDS_CITY_INFO', fiefsOf(land.lord));
    tell(to, land, [owner], land.lord);
  });
});

/** The player who is attacked there: whose city it is, or whose generals farm it. */
export function ownerOf(id: number): Player | undefined {
  const land = lands.get(id);
  return cities.get(id)?.owner ?? (land?.kind === 2 ? land.lord : undefined);
}

export const landsOf = (player: Player): [id: number, land: Land][] => [...lands].filter(([, { lord }]) => lord === player);

/** A lord's lands as his page lists them. */
export const fiefsOf = (player: Player): Given<'NET_COMM_LORDS_CITY_INFO'> => ({
  arr: landsOf(player).map(([id, { kind, collected }]) => ({ ...spotOf(id), nCollectTime: collected, nPosType: kind, strCityName: nameAt(id) })),
});

/** Whether a lord can hold one more land of a kind. */
export const canHold = (player: Player, kind: 0 | 1): boolean =>
  landsOf(player).filter(([, land]) => land.kind === kind).length < mostLands((card) => isRunning(player, card))[kind];

/** The player becomes the lord of a land. He hears of it, and so do who held it and whose city it is. */
export function hold(player: Player, id: number, land: Partial<Land> = {}): void {
  const before = lands.get(id);
  const held: Land = { lord: player, kind: 0, collected: now(), generals: [], arm: 0, ...land };
  // Onlookers see nothing new where he has been its lord already.
  if (before?.lord === player) Object.assign(before, held);
  else lands.set(id, held);
  if (held.kind < 2 && before?.lord !== player) did(player, held.kind ? 'hold city' : 'hold land');
  tell(id, held, [player, before?.lord, cities.get(id)?.owner], player);
}

renames.add((_, name) => {
  for (const [id, land] of lands) if (land.lord.nickname === name) tell(id, land, [cities.get(id)?.owner], land.lord);
});

/** A land has no lord any more. */
export function release(id: number): void {
  const land = lands.get(id);
  if (!land) return;
  lands.delete(id);
  tell(id, land, [land.lord, cities.get(id)?.owner]);
}

/** Where a land lies, as the client is told. */
export function spotOf(id: number): { nXpos: number; nYpos: number } {
  const [nXpos, nYpos] = cellAt(id);
  return { nXpos, nYpos };
}

/** Tells who is the lord of a place from now on; nobody, where none is named. */
function tell(id: number, { kind, collected, arm }: Land, readers: readonly (Player | undefined)[], lord?: Player): void {
  const holder = lord ? { nLordsUid: lord.id, nLordsName: lord.nickname, ...flagOf(lord) } : { nLordsUid: -1 };
  const news: Given<'NET_COMM_LORDS_CITY_UPDATE'> = {
    arr: [{ ...spotOf(id), nPosType: kind, strCityUser: cities.get(id)?.owner.nickname, strCityName: nameAt(id), nCollectTime: collected, nLordsArm: arm, ...holder }],
  };
  for (const reader of new Set(readers)) reader?.push('NET_COMM_LORDS_CITY_UPDATE', news);
}

/** The flag that a lord has chosen; none at first. */
export const flagsOf = perPlayer(() => ({ nPic: -1, nColor: -1, strName: '' }));
export function flagOf(player: Player) {
  const { nPic, nColor, strName } = flagsOf(player);
  return nPic < 0 ? { nLordsFlagName: [...player.nickname][0], nLordsFlagColor: 1, nLordsFlagPic: 0 } : { nLordsFlagName: strName, nLordsFlagColor: nColor, nLordsFlagPic: nPic };
}

/** What is still to be had of a land's tribute: a full one after two hours. */
export const tribute = ({ collected }: Land): number => (now() - collected >= 7200 ? 1 : 0);

const isTaken = (id: number): boolean => cities.has(id) || lands.has(id) || !!placeAt(...cellAt(id)) || isCovered(...cellAt(id));
obstacles.add(isTaken);
export const isFree = (id: number): boolean => onMap(...cellAt(id)) && !isTaken(id);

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
