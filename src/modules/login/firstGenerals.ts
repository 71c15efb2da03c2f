/** The generals of whom a new lord chooses one: the portrait, which becomes the lord's own, and the general's type. */
export const firstGenerals = [
  { pic: 36, gtype: 239 },
  { pic: 46, gtype: 210 },
  { pic: 19, gtype: 236 },
  { pic: 53, gtype: 237 },
  { pic: 2, gtype: 211 },
] as const;
