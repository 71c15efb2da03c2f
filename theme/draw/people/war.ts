import { cast } from './cast.ts';

/**
 * The people who have a figure of their own in the battles of generals, in the order of its number (1 to 33). Everybody
 * else is played by the one who is most like him.
 */
export const warFigures = [
  1, 2, 3, 5, 8, 11, 14, 15, 16, 18, 19, 20, 21, 22, 23, 24, 27, 28, 31, 32, 34, 35, 36, 43, 46, 47, 50, 53, 55, 59, 65, 108, 12,
]; // prettier-ignore

/** The number of a person's figure in battle. */
export function warPicture(person: number): number {
  const likeness = (other: number): number => {
    const [a, b] = [cast[person], cast[other]];
    const same = (trait: 'kind' | 'hold' | 'hat' | 'ground'): number => (a[trait] === b[trait] ? 1 : 0);
    return (person === other ? 100 : 0) + same('kind') * 8 + same('hold') * 3 + same('hat') * 2 + same('ground');
  };
  const best = warFigures.reduce((a, b) => (likeness(b) > likeness(a) ? b : a));
  return warFigures.indexOf(best) + 1;
}
