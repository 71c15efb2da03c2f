/** One page of a list as the replies give it; the last one where there are not so many. */
export function pageOf<T, E>(list: readonly T[], page: number, size: number, entry: (item: T) => E): { pageNum: number; pageId: number; arr: E[] } {
  const pageNum = Math.max(Math.ceil(list.length / Math.max(size, 1)), 1);
  const pageId = Math.min(Math.max(page, 1), pageNum);
  return { pageNum, pageId, arr: list.slice((pageId - 1) * size, pageId * size).map(entry) };
}
