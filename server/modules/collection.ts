/*
 * Keeps each player's list of marked places on the map and lets him add, annotate, delete and
 * reorder them. The handlers share one array per player, which bookmarksOf hands out and which
 * they change in place. Requests name bookmarks by nId, and chosen turns those ids into entries of
 * that array.
 */
import { cellAt, cellId } from '../../src/rules/cells.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import type { Answers } from '../answers.ts';
import { nextId } from '../lords/estate.ts';
import { citiesOf } from '../world/cities.ts';
import { onMap } from '../world/map.ts';
import { isWild, nameAt } from '../world/places.ts';
import { perPlayer, type Player } from '../world/player.ts';

interface Bookmark {
  nId: number;
  nPosX: number;
  nPosY: number;
  strName: string;
  bIsNPC: number;
  strMemo: string;
}

const bookmark = (x: number, y: number, strMemo = ''): Bookmark => {
  const id = cellId(x, y);
  return { nId: nextId(), nPosX: x, nPosY: y, strName: nameAt(id) || '野地', bIsNPC: Number(isWild(id)), strMemo };
};

/** The marked places of a player in his order; at first some near his city. */
const bookmarksOf = perPlayer((player): Bookmark[] => {
  const [x, y] = cellAt(citiesOf(player)[0].id);
  // The square of 21 by 21 cells around the city, row by row: i = 0 is (x - 10, y - 10), i = 22 is
  // (x - 9, y - 9).
  const near = Array.from({ length: 21 * 21 }, (_, i) => [x - 10 + (i % 21), y - 10 + Math.floor(i / 21)] as const);
  const wild = near.filter(([px, py]) => isWild(cellId(px, py))).slice(0, 2);
  return wild.map(([px, py], i) => bookmark(px, py, i ? '' : '先取此处'));
});

/**
 * The result follows the order of ids, which sorting relies on. Ids he has not marked drop out
 * silently.
 */
const chosen = (player: Player, ids: readonly number[]): Bookmark[] => ids.flatMap((id) => bookmarksOf(player).find(({ nId }) => nId === id) ?? []);

export default {
  NET_COMM_COLLECTIONINFO: (player) => ({ arr: bookmarksOf(player) }),
  NET_COMM_COLLECT: (player, { xPos: x, yPos: y }) => {
    const all = bookmarksOf(player);
    if (all.length >= C.COLLECT_MAX || !onMap(x, y) || all.some(({ nPosX, nPosY }) => nPosX === x && nPosY === y)) return { nPosX: x, nPosY: y, nResult: -1 };
    // The memo is split off because the reply goes without it, while the stored entry needs it.
    const { strMemo, ...added } = bookmark(x, y);
    all.push({ ...added, strMemo });
    return { ...added, nResult: 1 };
  },
  NET_COMM_COLLECTIONMEMOEDIT: (player, { id, memo }) => {
    const [edited] = chosen(player, [id]);
    if (edited) edited.strMemo = memo;
    return { nId: id, nResult: edited ? 1 : -1 };
  },
  NET_COMM_COLLECTIONDELETE: (player, { ids }) => {
    const [all, gone] = [bookmarksOf(player), chosen(player, ids)];
    // The filter runs before splice empties the array. Assigning a new array instead would leave
    // the player's stored list unchanged.
    all.splice(0, all.length, ...all.filter((kept) => !gone.includes(kept)));
    return { nResult: gone.length ? 1 : -1, arr: gone.map(({ nId }) => ({ nId })) };
  },
  NET_COMM_COLLECTIONSORT: (player, { ids }) => {
    const [all, sorted] = [bookmarksOf(player), chosen(player, ids)];
    if (sorted.length !== all.length) return { nResult: -1 };
    all.splice(0, all.length, ...sorted);
    return { nResult: 1 };
  },
} satisfies Answers;
