import type { RuleItem } from '../rules/records';

/** The item that a rule names, and how many pieces; nothing for a type of 0 or less, which stands for no item. */
export function parsePropObj(item: RuleItem | undefined): { type: number; num: number } | undefined {
  const type = Math.trunc(Number(item?._));
  return type > 0 ? { type, num: Math.trunc(Number(item!.$?.num)) || 0 } : undefined;
}
