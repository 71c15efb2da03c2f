/** What a new alliance costs in gold. */
export const FOUNDING_GOLD = 100000;
