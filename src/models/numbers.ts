import { Logger } from '../platform/Logger';

/** A number from a reply or a rule, which may write it as text. Anything else is logged and counts as `otherwise`. */
export function toNumber(value: unknown, name: string, otherwise = 0): number {
  const number = typeof value === 'string' && value.trim() ? Number(value) : value;
  if (typeof number === 'number' && Number.isFinite(number)) return number;
  Logger.warn(`${name} should be a number, but is "${value}"`);
  return otherwise;
}

/** Reads all these numbers of a reply or a rule, or none: a missing record and a value that is no number are logged. */
export function readNumbers<N extends readonly string[]>(what: string, record: object | undefined, ...names: N): { [I in keyof N]: number } | undefined {
  if (!record) {
    Logger.warn(`There is no ${what}`);
    return;
  }
  const numbers = names.map((name) => toNumber(record[name as keyof object], `${what}: ${name}`, NaN));
  return numbers.includes(NaN) ? undefined : (numbers as { [I in keyof N]: number });
}

/** The record with these fields as numbers; nothing when one of them is none. */
export function withNumbers<R extends object>(what: string, record: R, names: readonly (keyof R & string)[]): R | undefined {
  const numbers = readNumbers(what, record, ...names);
  return numbers && { ...record, ...Object.fromEntries(names.map((name, i) => [name, numbers[i]])) };
}
