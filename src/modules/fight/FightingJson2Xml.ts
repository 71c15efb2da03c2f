import { UserInfoModel } from '../../models/UserInfoModel';
import { JSONUtils } from '../../net/JSONUtils';
import { FightDataCache } from './FightDataCache';
import { FightGeneralVo } from './FightGeneralVo';
import { FightReportVo } from './FightReportVo';
import { FightResultVo } from './FightResultVo';
import { FightVo } from './FightVo';
import { discussFight, formatToReport } from './narrative';
import { battlesOf, hasBeast, whole, type ArmyText, type BattleText, type BoutText, type Num, type ResultText } from './reportText';

/** Skills that strike, or freeze, more armies than the one that is attacked. */
const WIDE_SKILLS = [65, 66, 67, 68, 69, 70, 71];
const HEJI_JUEXING = 7;

/** Reads the battle reports of the server. A text that is no report makes it throw. */
export class FightingJson2Xml {
  static readonly discussFight = discussFight;
  static readonly formatToReport = formatToReport;
  static readonly checkGodBeast = hasBeast;

  /** The battles of a report whose single quotes are double ones by now. Names the battle by its kind, unless told to keep the name. */
  static GetXMLFormat(text: string, keepName = false): FightVo[] {
    const { kind, battles } = battlesOf(JSONUtils.decode(text));
    if (kind !== undefined && !keepName) FightDataCache.instance.setFightNameByType(kind);
    return battles.map(readBattle);
  }

  static GetDetailStr(text: string): string {
    return text;
  }
}

function readBattle([players, [attackers, defenders], rounds, result]: BattleText): FightVo {
  const fight = new FightVo();
  const { attPlayer, defPlayer } = fight;
  [attPlayer.name, defPlayer.name] = players;
  if (players.length > 2) {
    const [, , attHead, defHead, attBeasts, defBeasts] = players;
    Object.assign(attPlayer, { head: whole(attHead), tiger: Number(hasBeast(attBeasts, 1)), dragon: Number(hasBeast(attBeasts, 2)) });
    Object.assign(defPlayer, { head: whole(defHead), tiger: Number(hasBeast(defBeasts, 1)), dragon: Number(hasBeast(defBeasts, 2)) });
  }

  // A lord from another server has its name before his own.
  const own = UserInfoModel.strNickName;
  const owner = [defPlayer, attPlayer].find(({ name }) => name === own) ?? [defPlayer, attPlayer].find(({ name }) => name.includes('_') && name.slice(name.indexOf('_') + 1) === own);
  if (owner) owner.owner = true;

  fight.attacker = attackers.map((army) => readArmy(army, 1));
  fight.defender = defenders.map((army) => readArmy(army, -1));
  fight.battleReport = rounds.flatMap((bouts, i) => bouts.map((bout) => Object.assign(whole(bout[0][0]) ? readBeast(bout) : readStrike(bout), { round: i + 1 })));
  fight.battleResult = readResult(result);
  return fight;
}

function readArmy([name, troops, soldiers, id, level, general, horse, place, assistants, cultivation, pet]: ArmyText, dir: 1 | -1): FightGeneralVo {
  const army = new FightGeneralVo();
  const practice = Number(cultivation) ? String(cultivation) : '00';
  const [assistNum, awakeLevel = ''] = String(assistants).split('_');
  Object.assign(army, {
    name, dir, id: whole(id), tId: whole(troops), total: whole(soldiers), currNum: whole(soldiers), lev: whole(level), genId: whole(general), horseId: whole(horse),
    pos: whole(place), assistNum, awakeLevel, practiceLevel: whole(practice.slice(0, -1)), practiceStatus: whole(practice.slice(-1)), petType: pet ? whole(pet) : 34,
  });
  FightDataCache.instance.generalMap[army.id] = army;
  return army;
}

const headOf = (army: number): string => String(FightDataCache.instance.generalMap[army]?.genId ?? '');

function readStrike([, [attacker, defender], skills, amounts]: BoutText): FightReportVo {
  const report = new FightReportVo();
  const [attkId, defendId] = [whole(attacker), whole(defender)];
  const skillOf = (army: number, at: 1 | 3): readonly Num[] => skills.slice(0, 2).find((skill) => whole(skill[at]) > 0 && whole(skill[0]) === army) ?? [];
  const [, attSkill, attParam] = skillOf(attkId, 1);
  const [, defSkill, defParam] = skillOf(defendId, 1);
  Object.assign(report, {
    attkId, defendId, attSkillHead: headOf(attkId), defSkillHead: headOf(defendId),
    attSkill: whole(attSkill), attParam: whole(attParam), defSkill: whole(defSkill), defParam: whole(defParam),
  });

  const losses = amounts.map(([army, amount]) => ({ army: whole(army), amount: whole(amount) }));
  const take = (army: number): number => {
    const at = losses.findIndex((loss) => loss.army === army);
    return at < 0 ? -1 : losses.splice(at, 1)[0].amount;
  };
  report.defHarm = take(attkId);
  report.attHarm = take(defendId);

  report.attHorseSkill = whole(skillOf(attkId, 3)[3]);
  if (report.attHorseSkill && losses.length && losses.at(-1)!.amount > 0) {
    const { army, amount } = losses.pop()!;
    report.attHorseTarget = army;
    report.attHorseHarm = amount;
  }

  const [kind, number, joining, hit] = skills[2] ?? [];
  if (kind !== undefined) {
    report.hejiType = whole(kind);
    if (whole(number) > 0 && joining) report.attGens = clean(joining);
    if (hit) report.onGens = clean(hit);
  }
  spread(report, losses);
  return report;
}

/** Shares out the losses of the armies that stood beside the one attacked: among both sides' skills, where both strike widely. */
function spread(report: FightReportVo, losses: { army: number; amount: number }[]): void {
  const byDefender = WIDE_SKILLS.includes(report.defSkill);
  const byAttacker = WIDE_SKILLS.includes(report.attSkill) || report.hejiType === HEJI_JUEXING;
  const { generalMap } = FightDataCache.instance;
  const ofAttacker = losses.filter(({ army }) => byAttacker && (!byDefender || generalMap[army]?.dir !== generalMap[report.attkId]?.dir));
  const ofDefender = byDefender ? losses.filter((loss) => !ofAttacker.includes(loss)) : [];
  report.defendId2 = ofAttacker.map(({ army }) => army).join();
  report.attHarm2 = ofAttacker.map(({ amount }) => amount).join();
  report.attId2 = ofDefender.map(({ army }) => army).join();
  report.defHarm2 = ofDefender.map(({ amount }) => amount).join();
}

/** Lists within a report come as `[1001L, 1002L]`. */
const clean = (list: Num): string => String(list).replace('[', '').replace(']', '').replace(/L|\s/g, '');

function readBeast([, [caller, ...targets], [[, beast], ...answers], amounts]: BoutText): FightReportVo {
  const attkId = whole(caller);
  return Object.assign(new FightReportVo(), {
    attkId, attGodHead: headOf(attkId), attGodSkill: whole(beast), godTargets: targets.map(whole).join(),
    defGodSkill: answers.map(([, skill]) => whole(skill)).join(), attGodParam: answers.map((_, i) => whole(amounts[i][1])).join(),
  });
}

function readResult([result, attHarm, defHarm, attCredit, defCredit, attProp, defProp, leader, horse, treasure]: ResultText): FightResultVo {
  return Object.assign(new FightResultVo(), {
    result: whole(result), attHarm: whole(attHarm), defHarm: whole(defHarm), attCredit: Number(attCredit) || 0, defCredit: Number(defCredit) || 0,
    attProp: String(attProp), defProp: String(defProp), leader: String(leader), horse: String(horse), treasure: whole(treasure),
  });
}
