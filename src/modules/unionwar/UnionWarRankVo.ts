/** A line of the ranking after a battle, with what the member captured. */
export class UnionWarRankVo {
  /** Counted from 0. */
  nRank = 0;
  strName = '';
  /** Soldiers that are left. */
  nArmy = 0;
  nPropArr: Record<number, number> = {};
  nResourceNum: Record<number, number> = {};
  nEquipArr: Record<number, number> = {};
}
