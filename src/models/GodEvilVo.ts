/** A level of the god-evil temple. Times are seconds since the epoch. */
export class GodEvilVo {
  nLevel = 0;
  /** The last victory; each allows one purchase of a general and one of an equipment. */
  nAttackTime = 0;
  nBuyGenTime = 0;
  nBuyGenEquipTime = 0;
}
