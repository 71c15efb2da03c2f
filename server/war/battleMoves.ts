import { beasts } from '../../data/beasts.ts';
import { rules } from '../../data/rules/index.ts';
import type { BoutText } from '../../src/modules/fight/reportText.ts';
import { hasLearnt, PRACTICE_SKILLS, spellOf } from '../../src/rules/gifts.ts';
import { find } from '../lords/estate.ts';
import type { Fighter } from './battle.ts';
import { isOf, type TROOPS } from './troops.ts';
import { ICE_SKILLS } from '../../src/rules/limits.ts';

export interface Army extends Fighter {
  /** 1 attacks, -1 defends. */
  dir: 1 | -1;
  soldiers: number;
  /** Rounds that he stands frozen. */
  frozen: number;
}

/** How hard magic strikes, and the practice that resists it. */
const MAGIC: Readonly<Record<number, readonly [strength: number, resisted: number]>> = { 5: [0.4, PRACTICE_SKILLS.kanghuanshu], 6: [0.7, PRACTICE_SKILLS.kangyaoshu] };
export const HEALING = [31, 32, 33, 34, 35, 36, 49, 50];
const FIRE = [66, 67, 69, 70];
const WIDE = [...ICE_SKILLS, ...FIRE];
const SURE_DODGE = 1;
const SURPRISE = 4;
/** How much harder riders strike, whose horses know no magic. */
const CHARGE = 1.1;

const textOf = (skill: number): string => find(rules.skill_condition, 'nType', skill)?.strDesc ?? '';
/** By how much a skill raises something, as its description promises. */
const promised = (skill: number, what: string): number => Number(new RegExp(`${what}提升(\\d+)%`).exec(textOf(skill))?.[1] ?? 0) / 100;
/** Some skills are for one kind of soldiers, as in 骑兵攻击力提升80%. */
function suits(skill: number, { nArmType }: Army): boolean {
  const [, kind] = /(步兵|骑兵|弓兵)攻击力/.exec(textOf(skill)) ?? [];
  return !kind || isOf(kind as keyof typeof TROOPS, nArmType);
}
/** Two strikes and three, then magic, from a burning camp to the lord of all flames. */
const attackOf = (skill: number): number => ({ 3: 1, 64: 2, 66: 0.5, 67: 1, 68: 1, 69: 2, 70: 3 })[skill] ?? (promised(skill, '攻击力') || promised(skill, '攻守皆'));
const defenceOf = (skill: number): number => promised(skill, '防御力') || promised(skill, '攻守皆');
/** The cleverer of two dodges more often, but nobody dodges everything. */
const dodgeOf = (army: Army, skill: number, foe: Army): number =>
  skill === SURE_DODGE ? 1 : Math.min((0.08 * (100 + army.nWit)) / (100 + foe.nWit), 0.25) + promised(skill, '闪避率');

/** Whether his practice has taught a general a skill. */
export const practises = ({ practice = '' }: Fighter, skill: number): boolean => hasLearnt(skill, Number(practice.slice(0, -1)), Number(practice.slice(-1)));

/** A field of battle. Whatever an army loses here stands in the report, and nothing else does. */
export class Field {
  /** The longer it lasts, the harder they strike. */
  fury = 1;

  constructor(readonly armies: readonly Army[], readonly chance: () => number) {}

  side(dir: 1 | -1): Army[] {
    return this.armies.filter((army) => army.dir === dir && army.soldiers > 0);
  }
  others(army: Army): Army[] {
    return this.side(army.dir).filter((other) => other !== army);
  }
  foes({ dir }: Army): Army[] {
    return this.side(dir === 1 ? -1 : 1);
  }
  /** The foremost enemy of the nearest line. */
  target(army: Army): Army {
    const far = ({ nPos }: Army): number => 4 * Math.abs((nPos % 4) - (army.nPos % 4)) + Math.floor(nPos / 4);
    return this.foes(army).sort((a, b) => far(a) - far(b))[0];
  }

  pick<T>(list: readonly T[]): T | undefined {
    return list[Math.floor(this.chance() * list.length)];
  }
  some<T>(list: readonly T[], most: number): T[] {
    return list.map((item) => ({ item, luck: this.chance() })).sort((a, b) => a.luck - b.luck).slice(0, most).map(({ item }) => item);
  }

  /** How many soldiers one army costs another with a blow of this strength: half as many if the other has practised to resist it. */
  harm(army: Army, target: Army, strength = 1, resisted?: number): number {
    const { nAttack = 60 } = find(rules.arms, 'nType', army.nArmType) ?? {};
    const { nLife = 160 } = find(rules.arms, 'nType', target.nArmType) ?? {};
    const life = nLife * (1 + target.nPower / 400) * (resisted && practises(target, resisted) ? 2 : 1);
    return (army.soldiers * nAttack * (100 + army.nForce) * this.fury * strength * (0.8 + 0.4 * this.chance())) / (life * (100 + target.nCommand));
  }
  /** Takes soldiers, and says how many. */
  hurt(army: Army, number: number): number {
    const lost = Math.min(Math.ceil(number), army.soldiers);
    army.soldiers -= lost;
    return lost;
  }
  heal(army: Army, share: number): number {
    const healed = Math.min(Math.floor(army.nArmsNum * share), army.nArmsNum - army.soldiers);
    army.soldiers += healed;
    return healed;
  }
}

/** How often the computer's captains use what they know, in percent. */
const USUAL = { skills: 45, beasts: 12 } as const;

/** What an army can show with a luck from 0 to 1: what it knows better works more often. */
export const able = (army: Army, kind: keyof typeof USUAL, luck: number): number[] =>
  (army[kind] ?? []).filter((type) => 100 * luck < (army.chances?.[kind].get(type) ?? USUAL[kind]));

/** The skill that an army uses this time, if any. */
const skillOf = (field: Field, army: Army): number => field.pick(able(army, 'skills', field.chance()).filter((each) => suits(each, army))) ?? 0;

/** One army strikes another, with whatever skills, horses and answers there are. */
export function strike(field: Field, a: Army): BoutText {
  const d = field.target(a);
  const [skill, reply] = [skillOf(field, a), skillOf(field, d)];
  const extras: [number, number][] = [];
  const spread = (army: Army, used: number, foes: readonly Army[]): void => foes.forEach((foe) => extras.push([foe.nId, field.hurt(foe, field.harm(army, foe, 0.3 * (1 + attackOf(used))))]));

  const useSkill = (user: Army, used: number, other: Army): number => {
    // What a skill takes stands in a report below 0, what it adds above.
    if (MAGIC[used]) return -field.hurt(other, field.harm(user, other, ...MAGIC[used]));
    return HEALING.includes(used) && user.soldiers ? field.heal(user, 0.05 * (1 + HEALING.indexOf(used))) : 0;
  };
  const param = useSkill(a, skill, d);
  const beside = field.some(field.foes(a).filter((foe) => foe !== d), 2);
  if (WIDE.includes(skill)) spread(a, skill, beside);
  const behind = field.some(field.others(a), 1);
  if (WIDE.includes(reply)) spread(d, reply, behind);
  const { nHorse = 0 } = a;
  const spell = spellOf(nHorse);
  const prey = spell && field.chance() < 0.3 ? field.foes(a).find((foe) => foe !== d && !beside.includes(foe)) : undefined;
  const kicked = prey ? field.hurt(prey, field.harm(a, prey, 0.3, MAGIC[spell][1])) : 0;
  if (kicked) extras.push([prey!.nId, kicked]);

  // Both strike at once: even who falls has struck back.
  const revenge = d.soldiers > 0 && skill !== SURPRISE && !d.frozen ? field.harm(d, a, 0.3) : 0;
  const dodges = skill !== 2 && field.chance() < dodgeOf(d, reply, a);
  const loss = dodges && d.soldiers ? -1 : field.hurt(d, field.harm(a, d, ((1 + attackOf(skill)) * (nHorse && !spell ? CHARGE : 1)) / (1 + defenceOf(reply))));
  const replyParam = useSkill(d, reply, a);
  const answer = !revenge ? 0 : field.chance() < dodgeOf(a, skill, d) ? -1 : field.hurt(a, revenge);
  if (ICE_SKILLS.includes(skill)) for (const army of [d, ...beside]) army.frozen++;
  if (ICE_SKILLS.includes(reply)) for (const army of [a, ...behind]) army.frozen++;
  return [
    [0], [a.nId, d.nId], [[a.nId, skill, param, ...(kicked ? [spell] : [])], [d.nId, reply, replyParam]],
    [[d.nId, loss], [a.nId, answer], ...extras],
  ];
}

/** By how much an immortal beast is stronger than a plain one. */
const IMMORTAL = 1.6;

/** A beast falls on all enemies, or heals its friends. */
export function callBeast(field: Field, a: Army, beast: number): BoutText {
  const { helps = false, immortal = false } = find(beasts, 'number', beast) ?? {};
  const might = immortal ? IMMORTAL : 1;
  const resisted = immortal ? PRACTICE_SKILLS.kangxianshou : PRACTICE_SKILLS.kangshenshou;
  const targets = helps ? field.side(a.dir).filter(({ soldiers, nArmsNum }) => soldiers < nArmsNum) : field.foes(a);
  const blows = targets.map((army) => {
    if (helps) return { army, answer: 0, amount: field.heal(army, 0.08 * might) };
    // The computer's captains who know how to dodge always see it come.
    const dodges = able(army, 'skills', army.chances ? field.chance() : 0).includes(SURE_DODGE);
    return { army, answer: dodges ? SURE_DODGE : 0, amount: dodges ? -1 : field.hurt(army, field.harm(a, army, 0.25 * might, resisted)) };
  });
  return [
    [1], [a.nId, ...blows.map(({ army }) => army.nId)], [[a.nId, beast], ...blows.map(({ army, answer }) => [army.nId, answer])], blows.map(({ army, amount }) => [army.nId, amount]),
  ];
}

/** Kinds of joint attacks by number: generals together, dragon, tiger, the practised ones of both, a second legion, an awakened general. */
export type Joint = 1 | 2 | 3 | 4 | 5 | 6 | 7;
/** The practice that resists some of them. */
const RESISTED: Partial<Record<Joint, number>> = { 1: PRACTICE_SKILLS.kangheji, 2: PRACTICE_SKILLS.kangshenlong };
const list = (armies: readonly Army[]): string => `[${armies.map(({ nId }) => `${nId}L`).join(', ')}]`;

/** `might` strengthens what generals do together, in percent. */
export function strikeTogether(field: Field, a: Army, kind: Joint, { legion = [], might = 0 }: { legion?: readonly Fighter[]; might?: number } = {}): BoutText {
  const d = field.target(a);
  const isTiger = kind === 3 || kind === 5;
  const joining = kind === 6 || kind === 7 || isTiger ? [] : field.some(field.others(a), 3);
  const beside = field.some(field.foes(a).filter((foe) => foe !== d), 2);
  const afar = legion.map((general): Army => ({ ...general, dir: a.dir, soldiers: general.nArmsNum, frozen: 0 }));
  // Who has awoken gives up none of his skill for it.
  const rage = kind === 7 ? 1 + attackOf(skillOf(field, a)) : 1;
  const loss = field.hurt(d, [a, ...joining, ...afar].reduce((sum, army) => sum + field.harm(army, d, 0.8 * rage * (1 + might / 100), RESISTED[kind]), 0));
  const extras = kind === 7 ? beside.map((foe) => [foe.nId, field.hurt(foe, field.harm(a, foe, 0.5))] as const) : [];
  const answer = isTiger || kind === 7 || !d.soldiers ? 0 : field.hurt(a, field.harm(d, a, 0.2));
  const prey = isTiger ? [d, ...beside] : [];
  for (const army of prey) if (!practises(army, PRACTICE_SKILLS.kangshenhu)) army.frozen++;
  return [[0], [a.nId, d.nId], [[a.nId, 0, 0], [d.nId, 0, 0], [kind, joining.length, list(joining), list(prey)]], [[d.nId, loss], [a.nId, answer], ...extras]];
}
