/*
 * Answers requests about unique skills: it lists them, raises their level and moves them between a
 * lord's bag and his generals. Loose skills stand in the list from uniquesOf, worn ones in the map
 * from carried, keyed by a place worked out from the general's id. Each move makes a copy under a
 * fresh id, so later requests must use the id that the answer brings back.
 */
import { rules } from '../../data/rules/index.ts';
import type { Answers } from '../answers.ts';
import { spend } from '../lords/economy.ts';
import { find, generalOf, generalsOf, nextId } from '../lords/estate.ts';
import { isLocked } from '../lords/lock.ts';
import { carried, carriedBy, uniquesOf } from '../lords/uniques.ts';

const ruleOf = (type: number) => find(rules.unique_skill_condition, 'nType', type)!;

export default {
  NET_COMM_UNIQUE_INFO: (player, { city }) => ({
    nCityId: city,
    arr: generalsOf(player).filter(({ nCity }) => nCity === city).flatMap(({ nId }) => carriedBy(player, nId)).map(({ id, general, type, level }) => ({ nSkillId: id, nGenId: general, nSkillType: type, nLevel: level })),
  }),
  NET_COMM_UNIQUE: (player) => ({ arr: uniquesOf(player).map(({ id, type, level }) => ({ nId: id, nSkillType: type, nLv: level })) }),
  NET_COMM_UNIQUE_UPGRADE: (player, { city, genId, skillId }) => {
    const skill = generalOf(player, genId) && find(carriedBy(player, genId), 'id', skillId);
    const next = skill && find(rules.unique_skill_exp_condition, 'nLevel', skill.level + 1);
    const answer = { nCityId: city, nGenId: genId, nSkillId: skillId };
    // Without a price row for the next level, or at the type's own top level, the request ends
    // before anything is spent.
    if (!skill || !next || skill.level >= ruleOf(skill.type).nTopLV) return { ...answer, nResult: -1 };
    const { nGold, nProp } = next;
    // The factor is cut to a whole number, so an fUpgrade of 2.7 counts as 2.
    if (!spend(player, { nGold, nProp }, city, Math.trunc(ruleOf(skill.type).fUpgrade))) return { ...answer, nResult: -1 };
    skill.level++;
    return { ...answer, nResult: 1 };
  },
  /** The old one goes to the bag under another id. */
  NET_COMM_UNIQUE_TIEOFF: (player, { city, genId, skillId, password }) => {
    const answer = { nCityId: city, nGenId: genId, nSkillId: skillId };
    if (isLocked(player, 'bSkillTieOff', password)) return { ...answer, nResult: -100 };
    const skill = generalOf(player, genId) && find(carriedBy(player, genId), 'id', skillId);
    if (!skill) return { ...answer, nResult: -1 };
    // The copy carries type and level into the bag. The old record stays in the map with general
    // 0, which is how the place reads as vacant when another skill is tied there.
    const released = { ...skill, id: nextId(), general: 0 };
    uniquesOf(player).push(released);
    skill.general = 0;
    return { ...answer, nNewSkillid: released.id, nResult: 1 };
  },
  NET_COMM_UNIQUE_TIEUP: (player, { city, genId: general, skillId }) => {
    const answer = { nCityId: city, nGenId: general, nSkillId: skillId };
    const skill = generalOf(player, general) && find(uniquesOf(player), 'id', skillId);
    // Two places for each general: general 7 has 14, and 15 for a skill of kind 3, so he can carry
    // one of each sort and no two generals share a key. For an unknown skill the sum is NaN, but
    // the next line refuses that first.
    const place = 2 * general + Number(skill && ruleOf(skill.type).nKind === 3);
    if (!skill || carried(player).get(place)?.general) return { ...answer, nResult: -1 };
    uniquesOf(player).splice(uniquesOf(player).indexOf(skill), 1);
    const taken = { ...skill, id: nextId(), general };
    carried(player).set(place, taken);
    return { ...answer, nNewSkillId: taken.id, nResult: 1 };
  },
} satisfies Answers;
