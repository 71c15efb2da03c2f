/*
 * Builds the sword records with the mapper shared with the wings; god_evil_npc.ts counts from the
 * same 6101.
 */
import { swords } from '../wings.ts';
import { rise } from './wing_condition.ts';

export default swords.map(rise(6101, 2));
