/** A node of a knockout tree. Two nodes feed it; the winner moves on to its parent. */
export class CompeteNode<Army = unknown> {
  children: CompeteNode<Army>[] = [];
  parent?: CompeteNode<Army>;
  /** -1 in the left half, 1 in the right, 0 in the centre. */
  left = 0;
  /** -1 for the upper child of its parent, 1 for the lower. */
  top = 0;
  fightDir = 0;
  /** How many steps out from the centre. */
  lv = 0;
  /** The army that stands here. */
  obj?: Army;

  constructor(public x = 0, public y = 0) {}
}
