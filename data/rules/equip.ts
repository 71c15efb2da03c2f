/*
 * Derives the rule of each piece of generals' equipment from its kind and rank, so that the
 * statistics follow the shared list of pieces.
 */
import type { EquipRule } from '../../src/rules/records/index.ts';
import { generalPieces } from '../equipment.ts';

export default generalPieces.map(({ type, kind, rank }): EquipRule => {
  // Only the attribute whose number equals the piece's kind gets a bonus; the other four stay 0.
  // Rank 10 gives 3 + 22 + 19 = 44.
  const bonus = (of: number) => (of === kind ? Math.round(3 + 2.2 * rank + 0.19 * rank ** 2) : 0);
  // Rank 0 would give level 0, so the level is held at 1 or more. Pieces bind from rank 10 on,
  // which asks for level 50.
  return {
    nType: type,
    nKind: kind,
    nBind: rank >= 10 ? 1 : 0,
    nWear: 30 + 5 * rank,
    nLevel: Math.max(1, 5 * rank),
    fForces: bonus(1),
    fWit: bonus(2),
    fPower: bonus(3),
    fCommand: bonus(4),
    fSpeed: bonus(5),
  };
});
