/*
 * Lists the featured items by type; the place in the list becomes the sequence number.
 */
import { table } from '../table.ts';

export default table('hot_prop', {}, ['nSeq', 'nType'], [6, 137, 8, 29, 43, 52, 30, 5, 10, 11, 72, 102, 7042, 9, 34, 36, 35, 104, 106, 133, 136].map((type, i) => [i + 1, type] as const));
