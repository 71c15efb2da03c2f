/** The seconds for which a skill or a beast rests after each use: by what its type tells, cut by so many percent at its level. */
export const coolDown = (full: number, cut: number): number => Math.floor((100 - Math.trunc(cut)) * Math.trunc(full) * 0.6);
