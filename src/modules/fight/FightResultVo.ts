/** The outcome of a battle. A captured thing is its name; a text of one character stands for none. */
export class FightResultVo {
  /** 1 the attacker won, 2 the defender, 3 nobody. */
  result = 0;
  attHarm = 0;
  defHarm = 0;
  /** What each side's reputation gains or loses. */
  attCredit = 0;
  defCredit = 0;
  attProp = '0';
  defProp = '0';
  /** The general that the player's side captured. */
  leader = '0';
  horse = '0';
  treasure = 0;
}
