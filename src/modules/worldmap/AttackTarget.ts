export class AttackTarget {
  nRepute = -1;
  nNpcLevel = -1;
  nAttackState = false;
}
