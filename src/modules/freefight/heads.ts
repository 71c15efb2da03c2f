/** Portraits for holders of titles that no general has: each costs a talisman. */
export const SPECIAL_HEADS: readonly number[] = [1001, 1002, 1003, 1004, 1005, 1006];
export const isSpecialHead = (type: number): boolean => SPECIAL_HEADS.includes(type);
