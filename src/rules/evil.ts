/** The score that an evil item takes, which rises each time it is claimed. */
export const evilScore = (claimed: number): number => Math.min(1000 + 50 * claimed, 1500);

/** The pearls that gifts of so much worth take. */
export const evilPearls = (worth: number): number => Math.max(1, Math.round(worth / 5));
