import { isResource, resourceName } from '../../models/drops';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { STOCKS } from '../../rules/limits';
import { sentence } from '../../rules/LangPack2';
import { itemGood, type Good } from '../../ui/controls/goods';
import { stockGood } from '../../ui/controls/stocks';
import type { Drop } from './views/PushEnemyItem';

const RESOURCES = Object.keys(STOCKS).map(Number);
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

/** The same as things: each kind once, with how much there is of it. */
export function spoilsGoods(drops: readonly Drop[]): Good[] {
  const amounts = new Map<number, number>();
  for (const { dropType, resourceNum } of drops) amounts.set(dropType, (amounts.get(dropType) ?? 0) + (isResource(dropType) ? Math.floor(resourceNum) : 1));
  return [...amounts].flatMap(([type, amount]) => {
    if (isResource(type)) return stockGood(STOCKS[type], amount);
    return type in Ini_Rules.rulePropDict ? itemGood(type, amount) : [];
  });
}
