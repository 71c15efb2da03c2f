/*
 * Asks ten more of prop 9 per level, from 10 to 200.
 */
import { levels } from '../table.ts';

export default levels(20, (nLevel) => ({ nLevel, nPropType: 9, nPropNum: 10 * nLevel }));
