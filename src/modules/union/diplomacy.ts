import { ConstantGlobal as C } from '../../rules/ConstantGlobal';

/** So many alliances stand on a page. */
export const ROW_COUNT = 15;
/** The relations that can be declared. */
export const RELATION_LIST = [C.UNION_RELATION_FRIEND, C.UNION_RELATION_NEUTRAL, C.UNION_RELATION_HOSTILE] as const;

/**
 * The alliances with a relation come first, and whole; of the others a page asks for a stretch, counted from 1, the end
 * not included. A page that needs none asks for one all the same, to learn how many there are.
 */
export function stretchOf(page: number, related: number): { start: number; end: number } {
  const lastRelated = Math.ceil(related / ROW_COUNT);
  const start = Math.max(ROW_COUNT * (page - 1) - related + 1, 1);
  if (page < lastRelated) return { start, end: start + 1 };
  return { start, end: start + ROW_COUNT - (page === lastRelated ? related % ROW_COUNT : 0) };
}

/** What stands on a page: its part of the related alliances, then the others that came for it. */
export function rowsOf<T>(page: number, related: readonly T[], others: readonly T[]): T[] {
  const rows = related.slice(ROW_COUNT * (page - 1), ROW_COUNT * page);
  return rows.length < ROW_COUNT ? [...rows, ...others] : rows;
}

/** Which relations can be declared to an alliance: another than there is, unless it still has to answer, and never to the own one. */
export const canDeclare = (relation: number, old: number, own: boolean): boolean => !own && relation !== old && old !== C.UNION_RELATION_APPLY_FRIEND;
