import { Logger } from '../core/Logger';

/** A number from a reply or a rule, which may write it as text. Anything else is logged and counts as `otherwise`. */
export function toNumber(value: unknown, name: string, otherwise = 0): number {
  const number = typeof value === 'string' && value.trim() ? Number(value) : value;
  if (typeof number === 'number' && Number.isFinite(number)) return number;
  Logger.warn(`${name} should be a number, but is "${value}"`);
  return otherwise;
}
