/** A member of the player's room. */
export class BattleRoomVo {
  strName = '';
  /** The type of the general who stands for him. */
  nImage = 0;
  strUnion = '';
  nMark = 0;
  nGenNum = 0;
  nArmNum = 0;
  /** The highest level open to him. */
  nLevel = 0;
}
