/**
 * One action of a battle: an army strikes another, which may answer; or, with a god skill, its beast strikes several.
 * Lists of ids and of values are texts joined by commas. A loss of -1 is a dodge.
 */
export class FightReportVo {
  round = 0;

  // The army that acts, and the one it strikes.
  attkId = 0;
  attSkill = 0;
  attParam = 0;
  defendId = 0;
  attHarm = 0;
  /** The type of the acting general, for the banner of his skill. */
  attSkillHead = '';

  // The answer, with what it costs the army that acted.
  defSkill = 0;
  defParam = 0;
  defHarm = 0;
  defSkillHead = '';

  // Others who are hit by the skill, and by the answer.
  defendId2 = '';
  attHarm2 = '';
  fireTargets = 0;
  attId2 = '';
  defHarm2 = '';

  attHorseSkill = 0;
  attHorseHarm = 0;
  attHorseTarget = 0;

  /** The kind of joint attack, 0 for none, who joins it and whom a tiger strikes. */
  hejiType = 0;
  attGens = '';
  onGens = '';

  // The beast. For each of its targets: the answering skill, and what the beast takes or heals.
  attGodSkill = 0;
  godTargets = '';
  defGodSkill = '';
  attGodParam = '';
  attGodHead = '';
  defGodHead = '';
}
