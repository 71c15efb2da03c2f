/** A whole number from 0 on, below a limit. */
export const below = (limit: number): number => Math.floor(Math.random() * limit);

export const anyOf = <T>(list: readonly T[]): T => list[below(list.length)];

/** The same in an order that nobody knows beforehand. */
export const shuffled = <T>(list: readonly T[]): T[] => list.map((item) => [Math.random(), item] as const).sort(([a], [b]) => a - b).map(([, item]) => item);
