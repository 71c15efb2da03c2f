import { GodPetModel } from '../../../models/GodPetModel';
import { PracticeModel } from '../../../models/PracticeModel';
import { practiceRank, skillTitle, standardOf } from '../announcements';
import { FightConst } from '../FightConst';
import type { FightReportVo } from '../FightReportVo';
import { DRAGON_HORSE, heroPicture } from '../pictures';
import { numbers, type FightStep, type Hit } from '../steps';
import { agenda } from './agenda';
import type { FightCommander } from './FightCommander';
import { resovelHitSkill } from './joinAttack';

/** Plays one step of a battle, and gives the milliseconds until the next. */
export function playStep(step: FightStep, commander: FightCommander): number {
  if (step.record.hejiType) return resovelHitSkill(step, commander);
  return step.record.attGodSkill ? resovelGodSkill(step, commander) : resovelAttackSkill(step, commander);
}

/** Who uses a skill bursts into the picture, unless he is a boss. Says whether somebody does. */
export function announce({ attkId, defendId, attSkill, attHorseSkill, defSkill }: FightReportVo, commander: FightCommander): boolean {
  const [first, second] = attSkill ? [attSkill, attHorseSkill] : [attHorseSkill, 0];
  const attacks = first > 0 && burstIn(commander, attkId, skillTitle(first, { second }), attHorseSkill === DRAGON_HORSE.skill ? 'dragon' : undefined);
  const defends = defSkill > 0 && burstIn(commander, defendId, skillTitle(defSkill));
  return attacks || defends;
}

/** In place of the general his dragon may come, or the leader of his legion. Nobody comes for a skill without a name. */
export function burstIn(commander: FightCommander, army: number, skill: string, instead?: 'dragon' | 'legion'): boolean {
  const actor = commander.actor(army);
  if (!actor || actor.isBoss || !skill) return false;
  const { name, practiceLevel, genId, dir } = actor.getData();
  const sign = standardOf(name);
  if (instead) commander.addSkillDlg({ skill, dir, sign, ...{ dragon: { hero: DRAGON_HORSE.picture, name }, legion: { hero: 'war_hero_8' } }[instead] });
  else commander.addSkillDlg({ skill, dir, sign, name, hero: heroPicture(genId), practice: practiceRank(practiceLevel) });
  return true;
}

/** Every hit lands at the moment of what has dealt it. */
export function landHits(hits: readonly Hit[], moments: Partial<Record<Hit['by'], number>>, commander: FightCommander): void {
  for (const hit of hits) agenda.after(moments[hit.by] ?? 0, () => commander.playInjued(hit, hits.length > 3));
}

export const struck = (hits: readonly Hit[], by: Hit['by']): number[] => hits.filter((hit) => hit.by === by).map((hit) => hit.army);

/** An army strikes another, each with its skill, and is answered. */
function resovelAttackSkill(step: FightStep, commander: FightCommander): number {
  const { boutGap } = FightConst.getInstance();
  const announced = announce(step.record, commander);
  agenda.after(announced ? 1000 : 0, () => resovelFighting(step, commander));
  return announced ? 2000 + boutGap : boutGap;
}

function resovelFighting({ record, hits, freezes }: FightStep, commander: FightCommander): void {
  const { attkId, defendId, attSkill, attHorseSkill, defSkill } = record;
  const skill = commander.useSkill(attSkill, attkId, [defendId, ...struck(hits, 'spread')]);
  const kicked = struck(hits, 'horse');
  const horse = kicked.length ? commander.useSkill(attHorseSkill, attkId, kicked) : 0;
  /** A guard stands before the blow comes; whoever recovers does so after it. */
  const heals = FightConst.getInstance().armyParam[`s_${defSkill}`]?.Func === 'otherLoseHandle';
  const answer = (): number => commander.useSkill(defSkill, defendId, [attkId, ...struck(hits, 'replySpread')]);
  const reply = heals ? 0 : answer();
  if (attSkill === 5) commander.showPracticeSkillTitle(defendId, PracticeModel.SKILL_KANGHUANSHU_LEVEL);
  if (attSkill === 6) commander.showPracticeSkillTitle(defendId, PracticeModel.SKILL_KANGYAOSHU_LEVEL);
  if (!attSkill) commander.showBaqiTitle(attkId);

  const strike = record.attHarm ? Math.max(commander.makeAttack(attkId, defendId, { flies: skill > 0 }), skill) : 0;
  if (heals) agenda.after(strike + 120, answer);
  const riposte = 1000 * FightConst.getInstance().motionGap;
  if (record.defHarm) agenda.after(strike, () => commander.makeAttack(defendId, attkId, { within: riposte }));
  landHits(hits, { skill, spread: skill, horse, strike, reply: strike + 320, replySpread: reply, answer: strike + riposte }, commander);
  if (freezes.length) agenda.after(600, () => commander.showIce(attkId, freezes));
}

/** One or two beasts answer a general's call. */
function resovelGodSkill({ record, second, hits }: FightStep, commander: FightCommander): number {
  const { attkId, attGodSkill } = record;
  const { boutGap, armyParam } = FightConst.getInstance();
  const announced = burstIn(commander, attkId, skillTitle(attGodSkill, { beast: true, second: second?.attGodSkill }));
  agenda.after(announced ? 1000 : 0, () => {
    commander.useGodSkill(attkId, second ? [attGodSkill, second.attGodSkill] : [attGodSkill]);
    for (const [army, skill] of new Map([...(second ? repliesTo(second) : []), ...repliesTo(record)])) commander.useSkill(skill, army, [attkId]);
    if (!second && armyParam[`g_${attGodSkill}`]?.god === -1) {
      const level = GodPetModel.instance.isSkyPet(attGodSkill) ? PracticeModel.SKILL_KANGXIANSHOU_LEVEL : PracticeModel.SKILL_KANGSHENSHOU_LEVEL;
      for (const { army, amount } of hits) if (amount) commander.showPracticeSkillTitle(army, level);
    }
    landHits(hits, { beast: 340 }, commander);
  });
  return announced ? 2000 + boutGap : boutGap;
}

/** The skill with which each army answers a beast; to two together it gives its answer to the first. */
function repliesTo({ godTargets, defGodSkill }: FightReportVo): [army: number, skill: number][] {
  const skills = numbers(defGodSkill);
  return numbers(godTargets).map((army, i) => [army, skills[i]]);
}
