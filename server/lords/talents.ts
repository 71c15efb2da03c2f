import { rules } from '../../data/rules/index.ts';
import type { BattleText } from '../../src/modules/fight/reportText.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { coolDown } from '../../src/rules/coolDown.ts';
import type { RuleItem } from '../../src/rules/records/index.ts';
import { now } from '../world/clock.ts';
import { perPlayer, type Player } from '../world/player.ts';
import { spend } from './economy.ts';
import { expOf, find, gainExp, generalOf, generalsOf, left, nextId, take, type General } from './estate.ts';

/** A skill or a pet of a general: both are learnt from items, rise and are forgotten by the same rules. */
export interface Talent {
  id: number;
  general: number;
  type: number;
  level: number;
  pos: number;
  /** When it can be used again. */
  rested: number;
}
export type Kind = 'skill' | 'pet';

const kinds = {
  skill: { types: rules.skill_condition, levels: rules.skill_exp_condition, second: 'nSkillHole', rate: 'nSkillRate' },
  pet: { types: rules.pet_condition, levels: rules.pet_exp_condition, second: 'nPetHole', rate: 'nPetRate' },
} as const;

const begin = (general: General, type: number, pos: number, share: number): Talent => ({ id: nextId(), general: general.nId, type, level: 1 + Math.floor(general.nLevel / share), pos, rested: 0 });

/** Every second general knows a skill, the best know two; every third has a pet. */
const all = {
  skill: perPlayer((player) => generalsOf(player).flatMap((general, i) => [0, 1].slice(0, i % 2 ? 0 : 1 + general.nSkillHole).map((pos) => ({
    ...begin(general, 1 + ((i + 7 * pos) % 20), pos, 8), rested: i ? 0 : now() + 300,
  }))), () => []),
  pet: perPlayer((player) => generalsOf(player).filter((_, i) => i % 3 === 0).map((general, i) => begin(general, 1 + 3 * i, 0, 10)), () => []),
};

export const talentsIn = (player: Player, kind: Kind, city: number): Talent[] => all[kind](player).filter(({ general }) => generalOf(player, general)?.nCity === city);

/** How often a general uses it in a battle, in percent: as his lord is shown. */
export const chanceOf = (kind: Kind, { nType }: General, { level }: Talent): number =>
  find(rules.general_condition, 'nID', nType)![kinds[kind].rate] + find(kinds[kind].levels, 'nLevel', level)!.nRate;

/** The skills of a city's generals, and their pets, as the client hears of them. */
export const skillsIn = (player: Player, city: number) => ({
  nCityId: city,
  arr: talentsIn(player, 'skill', city).map(({ id, general, type, level, rested, pos }) => ({ nSkillId: id, nGenId: general, nSkillType: type, nLevel: level, nDelay: left(rested), nPos: pos })),
});
export const petsIn = (player: Player, city: number) => ({
  nCityId: city,
  arr: talentsIn(player, 'pet', city).map(({ id, general, type, level, rested, pos }) => ({ nPetId: id, nGenId: general, nPetType: type, nLevel: level, nDelay: left(rested), nPos: pos })),
});

/** The new one, or why not: -2 he has that one already, -61 the second place is closed. */
export function learn(player: Player, kind: Kind, id: number, item: number, pos: number): Talent | number {
  const general = generalOf(player, id);
  const type = Number(find(rules.prop, 'nType', item)?.nOutput);
  const own = all[kind](player).filter((talent) => talent.general === id);
  if (!general || !find(kinds[kind].types, 'nType', type) || own.some((talent) => talent.pos === pos)) return -1;
  if (own.some((talent) => talent.type === type)) return -2;
  if (pos === 1 && !general[kinds[kind].second]) return -61;
  if (!take(player, item)) return -1;
  const talent = { ...begin(general, type, pos, Infinity) };
  all[kind](player).push(talent);
  return talent;
}

/** Whoever has used a skill or called a beast in a battle waits until he can do it again. */
export function tire(player: Player, battles: readonly BattleText[]): void {
  const used = battles.flatMap(([, , rounds]) => rounds.flat()).flatMap(([[action], , skills]) =>
    skills.map(([general, type], i) => `${action && !i ? 'pet' : 'skill'} ${type} of ${general}`));
  for (const kind of ['skill', 'pet'] as const) {
    for (const talent of all[kind](player).filter(({ type, general }) => used.includes(`${kind} ${type} of ${general}`))) {
      talent.rested = now() + coolDown(find(kinds[kind].types, 'nType', talent.type)!.nTime, find(kinds[kind].levels, 'nLevel', talent.level)!.nTime);
    }
  }
}

/** One level more, paid with his experience and the items of the level. */
export function raise(player: Player, kind: Kind, id: number): { nDelay: number; exp: number } | undefined {
  const talent = find(all[kind](player), 'id', id);
  const general = talent && generalOf(player, talent.general);
  const rule = talent && find(kinds[kind].types, 'nType', talent.type);
  const next = talent && find(kinds[kind].levels, 'nLevel', talent.level + 1);
  if (!general || !rule || !next || talent.level >= rule.nTopLV) return undefined;
  const exp = next.nExperience * Math.trunc(rule.fUpgrade);
  const times = ({ _, $ }: RuleItem, factor: number): RuleItem => ({ _, $: { num: $.num * Math.trunc(factor) } });
  // In a place that practice has opened a skill takes a second item.
  const items = { nProp: times(next.nProp, rule.nProp), ...(kind === 'skill' && talent.pos > 1 && next.nProp2 && { nProp2: times(next.nProp2, rule.fUpgrade) }) };
  if (expOf(general) < exp || !spend(player, { nGold: next.nGold * Math.trunc(rule.fUpgrade), ...items }, general.nCity)) return undefined;
  gainExp(general, -exp);
  talent.level++;
  return { nDelay: left(general.trained), exp: general.nExp };
}

/** A pet that can rise no further becomes one of another kind, which begins anew in its place. */
export function fly(player: Player, id: number): Talent | undefined {
  const pet = find(all.pet(player), 'id', id);
  const rule = pet && find(rules.pet_condition, 'nType', pet.type);
  if (!pet || !rule?.nFlyType || pet.level < rule.nTopLV || !take(player, C.PROP_SHENGJIMOZHU, Math.floor(10 * rule.fUpgrade))) return undefined;
  return Object.assign(pet, { id: nextId(), type: rule.nFlyType, level: 1, rested: 0 });
}

/** It is gone, for the price of an item. */
export function forget(player: Player, kind: Kind, id: number, item: number): Talent | undefined {
  const talents = all[kind](player);
  const at = talents.findIndex((talent) => talent.id === id);
  return at >= 0 && take(player, item) ? talents.splice(at, 1)[0] : undefined;
}

/** The item from which it can be learnt again; none for what nobody knew. */
export const itemOf = (kind: Kind, type = 0): number =>
  (type && rules.prop.find(({ nKind, nType, nOutput }) => nKind === (kind === 'skill' ? 6 : 8) && nType > 820 && Number(nOutput) === type)?.nType) || 0;

/** All of a city can be used at once again: -2 nobody is there, -3 nobody has to wait. */
export function wake(player: Player, kind: Kind, city: number, item: number): number {
  if (!generalsOf(player).some(({ nCity }) => nCity === city)) return -2;
  const tired = talentsIn(player, kind, city).filter(({ rested }) => left(rested));
  if (!tired.length) return -3;
  if (!take(player, item)) return -1;
  for (const talent of tired) talent.rested = 0;
  return 1;
}
