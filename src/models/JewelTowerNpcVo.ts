/** Who holds a floor of the jewel tower. */
export class JewelTowerNpcVo {
  nLv = 0;
  nleftAtkNum = 0;
  nArmNum = 0;
  genInfoArr: readonly { nGenType: number; nGenLevel: number }[] = [];
}
