/** Force, wit, power, command and quick: the five attributes of generals, horses and gear, in this order everywhere. */
export type FiveStats = [force: number, wit: number, power: number, command: number, quick: number];

export const noStats = (): FiveStats => [0, 0, 0, 0, 0];

/** Stats that hold `value` for one attribute, numbered from 1 as the kinds of equipment are, and nothing else. */
export function oneStat(attribute: number, value: number): FiveStats {
  const stats = noStats();
  stats[attribute - 1] = value;
  return stats;
}

export const mapStats = (stats: FiveStats, change: (value: number, index: number) => number): FiveStats => stats.map(change) as FiveStats;

export const addStats = (a: FiveStats, b: FiveStats): FiveStats => mapStats(a, (value, i) => value + b[i]);
