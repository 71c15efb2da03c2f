/*
 * Turns each title into a row whose level is its index, from 0.
 */
import { reputation, titles } from '../titles.ts';

export default titles.map(([strTitle, strRank], nLevel) => ({ nLevel, nRepute: reputation(nLevel), strTitle, strRank }));
