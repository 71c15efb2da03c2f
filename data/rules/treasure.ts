/*
 * Describes each treasure by putting a fixed phrase before its effect text.
 */
import { treasures } from '../treasures.ts';

export default treasures.map(({ type, text }) => ({ nType: type, strDesc: `放入藏宝阁后，${text}` }));
