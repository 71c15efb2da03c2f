import { stockName, type Stock } from '../../models/costs';
import { NumberUtils } from '../utils/NumberUtils';
import type { Good } from './goods';

/** What comes into the stores of a city, as a thing. */
export const stockGood = (stock: Stock, amount: number): Good => ({
  picture: `ware_${stock.slice(1).toLowerCase()}`, name: stockName(stock), count: NumberUtils.numToDotString(amount, true),
});
