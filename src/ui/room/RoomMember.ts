/** A member of the player's room, as the server tells of him. */
export class RoomMember {
  strName = '';
  /** The type of the general who stands for him. */
  nImage = 0;
  strUnion = '';
  nMark = 0;
  nGenNum = 0;
  nArmNum = 0;
}
