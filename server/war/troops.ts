/** The soldiers of each kind, for the sciences and skills that are for them alone. */
export const TROOPS = { 步兵: [1, 2, 4, 6], 骑兵: [3, 5, 7, 11, 21, 31], 弓兵: [8, 9, 10] } as const;

export const isOf = (kind: keyof typeof TROOPS, soldiers: number): boolean => TROOPS[kind].some((type) => type === soldiers);
