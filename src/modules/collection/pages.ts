/** A page of a list, counted from 1. One beyond the end gives way to the last, and an empty list has none. */
export function pageOf<T>(items: readonly T[], wanted: number, size: number): { page: number; total: number; shown: T[] } {
  const total = Math.ceil(items.length / size);
  const page = Math.min(Math.max(wanted, 1), total);
  return { page, total, shown: items.slice((page - 1) * size, page * size) };
}
