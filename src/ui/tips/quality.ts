import type { RuleDict } from '../../rules/ConfigParser';

/** How good a thing is, from 1 to 5: by its place among all of its kind. */
export function qualityOf<R extends object>(rules: RuleDict<R>, own: R | undefined, worth: (rule: R) => number): number {
  if (!own) return 0;
  const kindOf = (rule: { nKind?: number }): unknown => rule.nKind;
  const kind = Object.values(rules).filter((rule): rule is R => !!rule && kindOf(rule) === kindOf(own));
  const below = kind.filter((rule) => worth(rule) < worth(own)).length;
  return 1 + Math.floor((below * 5) / kind.length);
}
