/** A fighter of the alliance war: a member of the room or an enemy. What he captures is counted by type. */
export class UnionWarFieldVo {
  strName = '';
  /** UNION_SIDE or NPC_SIDE of UnionWarDataCache. */
  nSide = 0;
  nType = 0;
  nArms = 0;
  /** The soldiers as the field shows them. */
  currentArms = 0;

  // Members.
  nImage = 0;
  /** The highest stage open to him. */
  nTopLv = 0;
  /** 1 once he has used the catching rope in this battle. */
  bCatcher = 0;
  kills = 0;
  straight = 0;
  nPropArr: Record<number, number> = {};
  nResourceNum: Record<number, number> = {};
  nEquipArr: Record<number, number> = {};

  // Enemies.
  nNPC = 0;
  isBoss = false;
}
