import { isResource, resourceName } from '../../models/drops';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';
import type { Drop } from './views/PushEnemyItem';

const RESOURCES = [18, 19, 20, 21];
const BLANKS = ' '.repeat(10);
/** Equipment, skills, beasts and plain things have a name here. */
const NAMED: readonly number[] = [5, 1, 0, 3, 16];

/** What a field brought, in words. */
export function spoilsText(drops: readonly Drop[]): string {
  const amounts = RESOURCES.map((kind) => drops.filter(({ dropType }) => dropType === kind).map(({ resourceNum }) => Math.floor(resourceNum)));
  const resources = amounts.flatMap((list, i) => (list.length ? `${BLANKS}${resourceName(RESOURCES[i])}${list.reduce((sum, amount) => sum + amount, 0)}\n` : []));
  const items = drops.flatMap(({ dropType }) => {
    const rule = isResource(dropType) ? undefined : Ini_Rules.rulePropDict[dropType];
    return rule && NAMED.includes(Math.trunc(Number(rule.nSubKind))) ? rule.strName : [];
  });
  return `\n${sentence('PushMap_20')}\n${resources.join('')}${items.length ? `\n${sentence('PushMap_21')}${items.join(',')}` : ''}`;
}
