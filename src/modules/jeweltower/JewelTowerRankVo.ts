/** A line of the tower's ranking, as it is shown. */
export class JewelTowerRankVo {
  rank = '';
  nickName = '';
  towerlv = '';
  unionName = '';
  titleName = '';
}
