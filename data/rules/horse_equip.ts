/*
 * Derives the rule of each piece of horse equipment from its rank; kind is passed on, and the
 * single value fAttr serves every kind.
 */
import type { HorseEquipRule } from '../../src/rules/records/index.ts';
import { horsePieces } from '../equipment.ts';

/**
 * Rank 5 gives wear 70, level 25 and fAttr 23, and is the first to bind. Rank 0 is lifted to level
 * 1.
 */
export default horsePieces.map(
  ({ type, kind, rank }): HorseEquipRule => ({ nType: type, nKind: kind, nBind: rank >= 5 ? 1 : 0, nWear: 30 + 8 * rank, nLevel: Math.max(1, 5 * rank), fAttr: 3 + 4 * rank }),
);
