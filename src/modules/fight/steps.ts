import { PracticeModel } from '../../models/PracticeModel';
import { PracticeSkillUtils } from '../../models/PracticeSkillUtils';
import { FightConst } from './FightConst';
import type { FightGeneralVo } from './FightGeneralVo';
import type { FightReportVo } from './FightReportVo';
import type { FightVo } from './FightVo';
import { ICE_SKILLS } from '../../rules/limits';

/** What one army loses or gains in a step. */
export interface Hit {
  army: number;
  /**
   * The part of the action that hits it: the skill of who acts, its spread to others, his horse and his strike; the skill
   * of who is struck, its spread and his answer; or a beast.
   */
  by: 'skill' | 'spread' | 'horse' | 'strike' | 'reply' | 'replySpread' | 'answer' | 'beast';
  /** The number to show: a loss is below 0, and 0 is a dodge. */
  amount: number;
  /** What it changes, since nobody loses more soldiers than he has, and what is left. */
  change: number;
  left: number;
}

/** One step of a battle: an action, or two beasts that one general calls together. */
export interface FightStep {
  record: FightReportVo;
  second?: FightReportVo;
  /** A new round begins: every army thaws by one freeze. */
  thaws: boolean;
  /** In the order of play. */
  hits: readonly Hit[];
  /** The armies that freeze. */
  freezes: readonly number[];
}

/** Plays a battle on paper. The screen follows these steps, so a battle ends the same however it is watched. */
export function stepsOf(fight: FightVo): FightStep[] {
  const armies = new Map([...fight.attacker, ...fight.defender].map((army) => [army.id, army]));
  const soldiers = new Map([...armies].map(([id, { total }]) => [id, total]));
  const steps: FightStep[] = [];
  let last = fight.battleReport[0];
  for (let i = 0; i < fight.battleReport.length; i++) {
    const record = fight.battleReport[i];
    if (!armies.has(record.attkId) || !(record.attGodSkill || armies.has(record.defendId))) continue;
    const next = fight.battleReport[i + 1];
    const second = record.attGodSkill && next?.attGodSkill && next.attkId === record.attkId ? next : undefined;
    if (second) i++;

    const hits: Hit[] = [];
    const hit: Strike = (army, by, amount, counts = true) => {
      const before = soldiers.get(army);
      if (before === undefined) return;
      const left = counts ? Math.max(before + amount, 0) : before;
      soldiers.set(army, left);
      hits.push({ army, by, amount, change: left - before, left });
    };
    if (record.attGodSkill) callBeasts(record, second, armies, hit);
    else exchangeBlows(record, (army) => soldiers.get(army)!, hit);
    steps.push({ record, second, thaws: record.round > last.round, hits, freezes: freezes(record, armies) });
    last = second ?? record;
  }
  return steps;
}

/** What does not count is only shown. */
type Strike = (army: number, by: Hit['by'], amount: number, counts?: boolean) => void;

const { SKILL_KANGSHENHU_LEVEL } = PracticeModel;
/** What counts of each kind of joint attack: who is struck may answer, but not a tiger, nor one who has awoken. */
const TOGETHER: readonly Hit['by'][] = ['skill', 'strike', 'reply', 'answer'];
const joints: Record<number, readonly Hit['by'][]> = { 1: TOGETHER, 2: TOGETHER, 3: ['strike'], 4: TOGETHER, 5: ['strike'], 6: TOGETHER, 7: ['spread', 'strike'] };
/** What the report lists with commas between. */
export const numbers = (list: string): number[] => (list ? list.split(',').map(Number) : []);

function exchangeBlows(record: FightReportVo, soldiersOf: (army: number) => number, deal: Strike): void {
  const { attkId, defendId, attSkill, attParam, defSkill, defParam, hejiType } = record;
  const { armyParam, replySkill } = FightConst.getInstance();
  const hit: Strike = (army, by, ...effect) => void ((!hejiType || joints[hejiType]?.includes(by)) && deal(army, by, ...effect));
  /** In a report -1 is a dodge, and 0 no strike at all. */
  const lose = (army: number, by: Hit['by'], amount: number): void => void (amount && hit(army, by, 0 - Math.max(amount, 0)));
  /** Some skills take soldiers from the other one, or add to the own. Most help nobody who has fallen. */
  const useSkill = (by: 'skill' | 'reply', skill: number, param: number, user: number, other: number): void => {
    const { Func, rise } = armyParam[`s_${skill}`] ?? {};
    if (!rise || !param) return;
    if (Func === 'magicHandle') hit(other, by, -Math.abs(param));
    else hit(user, by, param, by === 'skill' || soldiersOf(user) > 0 || !replySkill.includes(skill));
  };

  useSkill('skill', attSkill, attParam, attkId, defendId);
  const spread = numbers(record.attHarm2);
  numbers(record.defendId2).forEach((army, i) => lose(army, 'spread', spread[i]));
  if (record.attHorseTarget) lose(record.attHorseTarget, 'horse', record.attHorseHarm);
  const replySpread = numbers(record.defHarm2);
  numbers(record.attId2).forEach((army, i) => lose(army, 'replySpread', replySpread[i]));
  lose(defendId, 'strike', record.attHarm);
  useSkill('reply', defSkill, defParam, defendId, attkId);
  lose(attkId, 'answer', record.defHarm);
}

/** What two beasts do to the same army comes together; those of the first come first. */
function callBeasts(record: FightReportVo, second: FightReportVo | undefined, armies: ReadonlyMap<number, FightGeneralVo>, hit: Strike): void {
  const { armyParam } = FightConst.getInstance();
  const targetsOf = ({ godTargets, attGodParam, attGodSkill }: FightReportVo) => {
    const amounts = numbers(attGodParam);
    const god = armyParam[`g_${attGodSkill}`]?.god ?? -1;
    return numbers(godTargets).map((army, i) => ({ army, amount: god * Math.max(amounts[i], 0) + 0, dodges: amounts[i] < 0 }));
  };
  let targets = targetsOf(record);
  if (second) {
    const byId = (a: { army: number }, b: { army: number }): number => a.army - b.army;
    const others = new Map(targetsOf(second).sort(byId).map((target) => [target.army, target]));
    targets = targets.sort(byId).map((first) => {
      const other = others.get(first.army);
      others.delete(first.army);
      return other ? { ...first, amount: first.amount + other.amount, dodges: first.dodges && other.dodges } : first;
    });
    targets.push(...others.values());
  }
  for (const { army, amount, dodges } of targets) if (armies.has(army) && (amount || dodges)) hit(army, 'beast', amount);
}

/** Ice freezes whom it hits, and the tiger its prey, except who has learned to slip away. */
function freezes(record: FightReportVo, armies: ReadonlyMap<number, FightGeneralVo>): number[] {
  const { HEJI_TIGER, HEJI_PRACTICETIGER } = FightConst.getInstance();
  const { attkId, defendId, attSkill, defSkill, hejiType } = record;
  const known = (list: string): number[] => numbers(list).filter((army) => armies.has(army));
  if (hejiType === HEJI_TIGER || hejiType === HEJI_PRACTICETIGER) {
    const prey = known(record.onGens);
    return (prey.length ? prey : [defendId]).filter((id) => {
      const { practiceLevel, practiceStatus } = armies.get(id)!;
      return !PracticeSkillUtils.isEquipSkill(SKILL_KANGSHENHU_LEVEL, practiceLevel, practiceStatus);
    });
  }
  if (hejiType) return [];
  return [
    ...(ICE_SKILLS.includes(attSkill) ? [defendId, ...known(record.defendId2)] : []),
    ...(ICE_SKILLS.includes(defSkill) ? [attkId, ...known(record.attId2)] : []),
  ];
}
