/** The player on one side of a battle. */
export class FightPlayerVo {
  name = '';
  /** Short reports name no head. */
  head?: number;
  /** 1 when his side has the beast. */
  tiger = 0;
  dragon = 0;
  /** The side that this client's player fought. */
  owner = false;
}
