import type { RuleItem, RuleNeed, RuleRecords } from '../src/rules/records/index.ts';

type Needed<T> = { [F in keyof T as object extends Pick<T, F> ? never : F]: T[F] };
type Rest<T, Column extends keyof T> = Omit<Needed<T>, Column> & Partial<T>;
type Row<T, Columns extends readonly (keyof T)[]> = { readonly [I in keyof Columns]: T[Columns[I]] };

/** The records of a rule table: the columns of each row, and what is the same for all of them. */
export function table<Name extends keyof RuleRecords, const Columns extends readonly (keyof RuleRecords[Name])[]>(
  _name: Name,
  rest: Rest<RuleRecords[Name], Columns[number]>,
  columns: Columns,
  rows: readonly Row<RuleRecords[Name], Columns>[],
): RuleRecords[Name][] {
  return rows.map((row) => ({ ...rest, ...Object.fromEntries(columns.map((column, i) => [column, row[i]])) }) as RuleRecords[Name]);
}

/** A cost in items. */
export const items = (type: number, num: number): RuleItem => ({ _: type, $: { num } });
export const noItem: RuleItem = items(-1, 0);

/** A building or science that must have reached a level. */
export const needs = (type: number, lv: number): RuleNeed => ({ _: type, $: { lv } });
export const noNeed: RuleNeed = needs(-1, 0);

/** Entries for the levels from 1 to the top. */
export const levels = <T>(top: number, entry: (level: number) => T): T[] => Array.from({ length: top }, (_, i) => entry(i + 1));

/** Two digits that say something, the rest zeros: 12,345 becomes 12,000. */
export function round(value: number): number {
  const step = 10 ** Math.max(0, Math.floor(Math.log10(Math.max(value, 1))) - 1);
  return Math.round(value / step) * step;
}

/** The seconds of a work that gets harder with every level. The first ones are quick, so that a beginner sees what comes of it. */
export const timeFor = (seconds: number, level: number): number => Math.max(8, round(seconds * Math.min(1, level / 15) ** 3));

export const hours = 3600;
export const days = 86400;
