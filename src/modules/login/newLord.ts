import type { RuleRecords } from '../../rules/records';

export const MALE = 0;
export const FEMALE = 1;

const range = (from: number, to: number): number[] => Array.from({ length: to - from + 1 }, (_, i) => from + i);

/** The portraits of men and of women, in the order in which one leafs through them. */
const portraits = [[...range(1, 45), ...range(51, 57)], range(46, 50)];

export const fits = (portrait: number, sex: number): boolean => portraits[sex].includes(portrait);

/** The portrait before (-1) or after (1) the present one. */
export function nextPortrait(sex: number, portrait: number, step: -1 | 1): number {
  const ring = portraits[sex];
  const at = ring.indexOf(portrait);
  if (at < 0) return step > 0 ? ring[0] : ring.at(-1)!;
  return ring[(at + step + ring.length) % ring.length];
}

/** Proposes names for a lord and his first city. */
export function drawNames({ $, name = [] }: Partial<RuleRecords['NickName']>, sex: number): { lord: string; city: string } {
  const any = (list = ''): string => {
    const parts = list.split(',');
    return parts[Math.floor(Math.random() * parts.length)];
  };
  const first = any(name[sex]);
  if (Number($?.onlySurname)) return { lord: first, city: first };
  const second = any(name[sex + 2]) + (sex === FEMALE && Math.random() > 0.11 ? any(name[sex + 2]) : '');
  return { lord: first + second, city: second };
}
