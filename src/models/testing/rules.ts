import { Resource } from '../../rules/Resource';
import { ruleTables, type RuleTable } from '../../rules/ruleTables';

/** Serves these rule tables. They have to come before anything reads the rules. */
export function serveRules(tables: Partial<Record<RuleTable, object[]>>): void {
  for (const name of Object.keys(tables) as RuleTable[]) {
    const { root, item } = ruleTables[name] as { root: string; item: string };
    Resource.saveRes(name, { [root]: { [item]: tables[name] } });
  }
}
