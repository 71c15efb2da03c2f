/*
 * Handles the skills of generals and the house that sells them. Learning, raising, forgetting and
 * waking are done by the talents functions, whose outcomes are turned here into result codes. For
 * the house, each player has a list of offers and a count, earned, of the extra offers already
 * granted. Refreshing, replacing and buying all work on that same list, and buying accepts only
 * what stands in it.
 */
import { rules } from '../../data/rules/index.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import type { Answers } from '../answers.ts';
import { did, timesOf } from '../lords/deeds.ts';
import { spend } from '../lords/economy.ts';
import { find, give, nextId } from '../lords/estate.ts';
import { isLocked } from '../lords/lock.ts';
import { call, replace } from '../lords/offers.ts';
import { forget, itemOf, learn, raise, skillsIn, wake } from '../lords/talents.ts';
import { highestOf } from '../lords/works.ts';
import { shuffled } from '../world/chance.ts';
import { now } from '../world/clock.ts';
import { perPlayer, type Player } from '../world/player.ts';

/** What the temple alone sells is not taught here. */
const taught = rules.skill_condition.filter(({ nType }) => !C.GOD_SKILL_SUPER.includes(itemOf('skill', nType)));
/** Every fifth level of the house has room for one more. */
const roomOf = (player: Player): number => Math.floor(highestOf(player, C.BUILDING_SKILLHOUSE) / 5);
/**
 * Six offers and one more for every five levels: a house at level 12 shows 6 + 2 = 8. The first
 * two are of kind 1.
 */
const offers = (player: Player) => shuffled(taught).slice(0, 6 + roomOf(player)).map(({ nType }, i) => ({ nId: nextId(), nType, nKind: Number(i < 2), nTime: now() }));
/**
 * earned starts at the room of the house because offers has already filled it; from 0, offered
 * would grant those places a second time.
 */
const offersOf = perPlayer((player) => ({ list: offers(player), earned: roomOf(player) }));

/** So many used orders bring a skill that was not on offer. */
const ORDERS = 50;

function offered(player: Player) {
  const house = offersOf(player);
  // With 120 orders used and room for 2, due is 2 + 2 = 4, so a house that has earned 2 gets two
  // more. Raising earned with each round keeps the next call from granting them again.
  for (const due = Math.floor(timesOf(player, 'orders') / ORDERS) + roomOf(player); house.earned < due; house.earned++) {
    // Skills already on the list are left out. If none remains, the turn still counts as earned.
    const [other] = shuffled(taught.filter(({ nType }) => !find(house.list, 'nType', nType)));
    if (other) house.list.unshift({ nId: nextId(), nType: other.nType, nKind: 1, nTime: now() });
  }
  return house.list;
}

export default {
  NET_COMM_SKILL_INFO: (player, { city }) => skillsIn(player, city),
  NET_COMM_SKILL_TIEUP: (player, { city, genId, propType, pos }) => {
    // A number is a refusal and goes out as the result; otherwise it is the learnt skill, and only
    // then is the deed counted.
    const skill = learn(player, 'skill', genId, propType, pos);
    const answer = { nCityId: city, nGenId: genId, nPorpType: propType, nPos: pos };
    if (typeof skill !== 'number') did(player, 'learn skill');
    return typeof skill === 'number' ? { ...answer, nResult: skill } : { ...answer, nSkillId: skill.id, nResult: 1 };
  },
  NET_COMM_SKILL_UPGRADE: (player, { city, genId, skillId }) => {
    const paid = raise(player, 'skill', skillId);
    return { nCityId: city, nGenId: genId, nSkillId: skillId, nExp: paid?.exp, nDelay: paid?.nDelay, nResult: paid ? 1 : -1 };
  },
  NET_COMM_SKILL_TIEOFF: (player, { city, genId, skillId, password }) => {
    // The lock is asked first, so a wrong password never reaches forget.
    const nResult = isLocked(player, 'bSkillTieOff', password) ? -100 : forget(player, 'skill', skillId, C.PROP_MENGPOTANG) ? 1 : -1;
    return { nCityId: city, nGenId: genId, nSkillId: skillId, nResult };
  },
  NET_COMM_SKILL_TAKEOFF: (player, { city, genId, skillId }) => {
    // Unlike untying, this gives the skill back as a book, provided forget succeeded and an item
    // belongs to the type.
    const book = itemOf('skill', forget(player, 'skill', skillId, C.PROP_SHIGUANGDAOLIU)?.type);
    if (book) give(player, book);
    return { nCityId: city, nGenId: genId, nSkillId: skillId, nSkillType: book };
  },
  NET_COMM_SKILL_UNCOLD: (player, { city }) => ({ nCity: city, nResult: wake(player, 'skill', city, C.PROP_DUKANGJIU) }),

  NET_COMM_SKILLHOUSE_REFRESH: (player) => ({ arr: offered(player) }),
  NET_COMM_SKILLHOUSE_PROPREFRESH: (player, { city }) => {
    const nResult = call(player, C.PROP_TIANJI, 15);
    // The list changes only when the call succeeded. earned stays as it is, so extra offers
    // granted before are not counted anew.
    if (nResult === 1) offersOf(player).list = replace(offersOf(player).list, offers(player));
    return { nCityId: city, nResult };
  },
  NET_COMM_SKILLHOUSE_BUY: (player, { city, id }) => {
    // The id must stand in the player's present list; an offer that was sold or replaced gives -2.
    const offer = find(offersOf(player).list, 'nId', id);
    if (!offer) return { nCityId: city, nResult: -2 };
    // Both makers of offers draw from skill_condition, so the rule is there to be found.
    if (!spend(player, { nGold: find(rules.skill_condition, 'nType', offer.nType)!.nGold }, city)) return { nCityId: city, nResult: -1 };
    // Struck off after paying, so one offer sells once and a failed payment leaves it standing.
    offersOf(player).list = offersOf(player).list.filter((other) => other !== offer);
    give(player, itemOf('skill', offer.nType));
    return { nCityId: city, nType: itemOf('skill', offer.nType), nResult: 1 };
  },
} satisfies Answers;
