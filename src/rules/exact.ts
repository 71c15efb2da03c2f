/** Cuts off what binary fractions leave behind, so that 0.29 × 100 is 29 and sums do not depend on their order. */
export const exact = (value: number): number => Math.round(value * 1e6) / 1e6;
