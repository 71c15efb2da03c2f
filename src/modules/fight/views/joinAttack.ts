import { PracticeModel } from '../../../models/PracticeModel';
import { sentence } from '../../../rules/LangPack2';
import { skillTitle } from '../announcements';
import { FightConst } from '../FightConst';
import { numbers, type FightStep } from '../steps';
import { agenda } from './agenda';
import type { FightCommander } from './FightCommander';
import { announce, burstIn, landHits, struck } from './playStep';

interface Joint {
  /** The word that is called out. */
  title?: string;
  /** What flies from everybody who joins. */
  effect: number;
  /** Fire closes round the army that was struck. */
  fire?: boolean;
  resisted?: number;
}
const joints: Record<number, Joint> = {
  1: { title: 'fight_heji', effect: 100, fire: true, resisted: PracticeModel.SKILL_KANGHEJI_LEVEL },
  2: { title: 'fight_dragontitle', effect: 102, fire: true, resisted: PracticeModel.SKILL_KANGSHENLONG_LEVEL },
  3: { title: 'fight_tigertitle', effect: 103 },
  4: { title: 'fight_practicetitle', effect: 105, fire: true },
  5: { title: 'fight_tigertitle', effect: 103 },
  6: { title: 'fight_juntuanheji', effect: 106 },
  7: { effect: 107 },
};
/** From the moment when several forces set out to that when they strike as one. */
const TOGETHER = 900;
/** A banner is seen so long before its strike. */
const BANNER = 1000;

/** Several generals, a dragon, a tiger or a legion strike together, or one who has awoken strikes alone. Gives the milliseconds until the next step. */
export function resovelHitSkill(step: FightStep, commander: FightCommander): number {
  const { boutGap, HEJI_DRAGON, HEJI_TIGER, HEJI_PRACTICETIGER, HEJI_JUNTUAN, HEJI_JUEXING } = FightConst.getInstance();
  const { attkId, hejiType, attGens } = step.record;
  const joint = joints[hejiType];
  if (!joint) return boutGap;
  if (joint.title) commander.showHejiTitile(attkId, joint.title);
  const play = (act: (step: FightStep, joint: Joint, commander: FightCommander) => void, announced = false): number => {
    agenda.after(announced ? BANNER : 0, () => act(step, joint, commander));
    return (announced ? BANNER : 0) + boutGap + 400;
  };
  switch (hejiType) {
    case HEJI_TIGER:
    case HEJI_PRACTICETIGER:
      commander.showTiger(attkId);
      return play(handleTiger);
    case HEJI_DRAGON:
      commander.showPet([...numbers(attGens), attkId]);
      return play(resovelHitFighting);
    case HEJI_JUNTUAN:
      return play(resovelHitFighting, burstIn(commander, attkId, sentence('secondarm_1'), 'legion'));
    case HEJI_JUEXING:
      return play(handleJuexing, burstIn(commander, attkId, skillTitle(joint.effect, { awakeLevel: commander.awakeLevel(attkId) })));
    default:
      return play(resovelHitFighting, announce({ ...step.record, attHorseSkill: 0 }, commander));
  }
}

function resovelHitFighting({ record, hits }: FightStep, { effect, fire, resisted }: Joint, commander: FightCommander): void {
  const { attkId, defendId, attSkill, defSkill, hejiType } = record;
  const { HEJI_DRAGON, HEJI_JUNTUAN, motionGap } = FightConst.getInstance();
  if (resisted) commander.showPracticeSkillTitle(defendId, resisted);
  const joining = hejiType === HEJI_JUNTUAN ? [] : numbers(record.attGens);
  // 105 flies under no name of its own.
  const title = effect !== 105;
  for (const army of joining) {
    commander.useSkill(effect, army, [defendId], { title });
    if (hejiType !== HEJI_DRAGON) commander.makeAttack(army, defendId, { flies: true });
  }
  if (attSkill) commander.useSkill(attSkill, attkId, [defendId]);
  else if (hejiType === HEJI_JUNTUAN) commander.useJuntuan(attkId, defendId);
  else if (hejiType !== HEJI_DRAGON || commander.actor(attkId)?.getData().petType) commander.useSkill(effect, attkId, [defendId], { title });
  if (record.attHarm) commander.makeAttack(attkId, defendId, { flies: true });
  commander.useSkill(defSkill, defendId, [attkId]);
  const riposte = 1000 * motionGap;
  if (record.defHarm) agenda.after(TOGETHER, () => commander.makeAttack(defendId, attkId, { within: riposte }));
  if (fire && record.attHarm) agenda.after(TOGETHER, () => commander.useSkill(101, attkId, [defendId], { title: false }));
  landHits(hits, { skill: TOGETHER, strike: TOGETHER, reply: TOGETHER + 120, answer: TOGETHER + riposte }, commander);
}

/** The tiger leaps on its prey and leaves it in ice; who has learned to slip away goes free. */
function handleTiger({ record, hits, freezes }: FightStep, { effect }: Joint, commander: FightCommander): void {
  const { attkId, defendId, onGens, attHarm } = record;
  const known = numbers(onGens).filter((army) => commander.actor(army));
  const prey = known.length ? known : [defendId];
  for (const army of prey) commander.showPracticeSkillTitle(army, PracticeModel.SKILL_KANGSHENHU_LEVEL);
  commander.useSkill(effect, attkId, prey, { title: false });
  if (attHarm) commander.makeAttack(attkId, defendId, { flies: true });
  landHits(hits, { strike: TOGETHER }, commander);
  agenda.after(TOGETHER, () => commander.showIce(attkId, freezes, prey));
}

function handleJuexing({ record, hits }: FightStep, { effect }: Joint, commander: FightCommander): void {
  const { attkId, defendId } = record;
  const lands = commander.useSkill(effect, attkId, [defendId, ...struck(hits, 'spread')], { awakeLevel: commander.awakeLevel(attkId) });
  commander.makeAttack(attkId, defendId, { flies: true });
  landHits(hits, { strike: lands, spread: lands }, commander);
}
