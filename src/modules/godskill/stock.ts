import type { GodSkillBuyStockVo } from '../../models/GodSkillBuyStockVo';
import { itemName } from '../../rules/names';

/** What is left of the limited books, a line for each. The server counts those that are gone: there is one of each. */
export const stockText = (stock: readonly Pick<GodSkillBuyStockVo, 'nType' | 'nStockNum'>[]): string =>
  stock.map(({ nType, nStockNum }) => `${itemName(nType)}：${nStockNum > 0 ? 0 : 1}`).join('\n');
