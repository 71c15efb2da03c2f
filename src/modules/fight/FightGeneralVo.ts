/** A general with his soldiers in a battle. */
export class FightGeneralVo {
  /** The army's id within the report. */
  id = 0;
  name = '';
  /** The general's type. */
  genId = 0;
  lev = 0;
  /** 1 for the attacker's side, -1 for the defender's. */
  dir = 1;
  /** Place in the formation, 0 to 11: three lines of four. */
  pos = 0;

  /** Troop type. */
  tId = 0;
  /** Soldiers at the start. */
  total = 0;
  currNum = 0;
  /** Freezes that still hold him. */
  iceTimes = 0;

  horseId = 0;
  /** A war picture to use instead of the general's own. */
  nPic = 0;
  petType = 0;
  isPet = false;
  assistNum = '';
  awakeLevel = '';
  practiceLevel = 0;
  practiceStatus = 0;
}
