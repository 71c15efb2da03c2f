/** Where the twelve places of a page lie on its painting. The road that is drawn there leads from one to the next. */
export const spots: readonly (readonly [x: number, y: number])[] = [
  [152, 138], [338, 116], [528, 140], [716, 112], [872, 232], [676, 262], [484, 250], [290, 268], [140, 392], [318, 420], [520, 400], [716, 424],
];
