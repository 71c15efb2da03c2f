import { Logger } from '../core/Logger';

/** A number from a reply or a rule, which may write it as text. Anything else is logged and counts as `otherwise`. */
export function toNumber(value: unknown, name: string, otherwise = 0): number {
  const number = typeof value === 'string' && value.trim() ? Number(value) : value;
  if (typeof number === 'number' && Number.isFinite(number)) return number;
  Logger.warn(`${name} should be a number, but is "${value}"`);
  return otherwise;
}

/** Whether these fields of an entry are numbers. An entry that is broken is logged, and better left out whole. */
export function hasNumbers<T extends object>(entry: T, ...names: (keyof T & string)[]): boolean {
  const broken = names.filter((name) => !Number.isFinite(entry[name]));
  if (broken.length) Logger.warn(`Left out: an entry without a number in ${broken.join(', ')}: ${JSON.stringify(entry)}`);
  return !broken.length;
}
