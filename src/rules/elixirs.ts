import { ConstantGlobal as C } from './ConstantGlobal';

/** What the alchemist can make, from which level of his house on; what one takes, and for how many hours. */
export const elixirs = [
  { type: C.LIANDAN_XSD, level: 1, good: 'nRice', amount: 5_000_000, hours: 1 },
  { type: C.LIANDAN_NSD, level: 15, good: 'nWood', amount: 25_000_000, hours: 5 },
  { type: C.LIANDAN_YSD, level: 30, good: 'nIron', amount: 75_000_000, hours: 15 },
  { type: C.LIANDAN_TSD, level: 40, good: 'nGold', amount: 20_000_000, hours: 30 },
  { type: C.LIANDAN_JYQ, level: 50, good: 'nGold', amount: 100_000_000, hours: 100 },
] as const;

export const elixirOf = (type: number): (typeof elixirs)[number] | undefined => elixirs.find((elixir) => elixir.type === type);
