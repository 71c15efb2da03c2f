import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { UnionUtils } from './UnionUtils';

/** The ranks that somebody of a rank can give, the highest first. */
export function ranksBelow(rank: number): { label: string; level: number }[] {
  return [C.AUTHORITY_2, C.AUTHORITY_3, C.AUTHORITY_4].filter((level) => level > rank).map((level) => ({ label: UnionUtils.getRankName(level), level }));
}

/** The lowest rank that may do what a button of the management begins. */
export const MANAGEMENT = {
  btnInvite: C.AUTHORITY_3, btnApplied: C.AUTHORITY_3, btnMamberManage: C.AUTHORITY_3, btnIntro: C.AUTHORITY_1, btnDiplomacy: C.AUTHORITY_2,
  btnLetter: C.AUTHORITY_4, btnLeaderChange: C.AUTHORITY_1, btnResign: C.AUTHORITY_3, btnExit: C.AUTHORITY_4,
} as const;

/**
 * How a member leaves. The last one disbands the alliance; a leader of others has to hand over first. While nobody knows
 * how many there are, the server decides.
 */
export function wayOut(members: number, rank: number): 'disband' | 'handOver' | 'leave' {
  if (members === 1) return 'disband';
  return members > 1 && rank === C.AUTHORITY_1 ? 'handOver' : 'leave';
}
