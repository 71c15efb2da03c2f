/*
 * Keeps a lord's household of princesses: shows bring them in, dates and jewels raise their
 * affection, and affection lets them rise in title. The handlers share the one household object
 * held for the player and change it in place. Titles also count outside this module, through the
 * giver registered here. Births have no timer: a child that is due is settled when its mother is
 * next looked up through princessOf, so the handlers that serve a single princess fetch her that
 * way.
 */
import { rules } from '../../data/rules/index.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { FIRST_JEWEL, MOST_PRINCESSES, TOP_TITLE } from '../../src/rules/limits.ts';
import type { Answers } from '../answers.ts';
import { spend } from '../lords/economy.ts';
import { find, take } from '../lords/estate.ts';
import { giftOf, givers } from '../lords/strength.ts';
import { ordersOf } from '../war/orders.ts';
import { anyOf, below } from '../world/chance.ts';
import { now } from '../world/clock.ts';
import { perPlayer, type Player } from '../world/player.ts';

/**
 * The value of nStatus while a child is on its way; 0 is the ordinary state.
 */
const PREGNANT = 1;
/**
 * Three days in seconds, the unit in which now() is reckoned here.
 */
const TERM = 3 * 86400;

/** What a gift box brings on a first date, and how many orders go with it. */
const BOXES: Readonly<Record<number, { feel: number; orders: number }>> = {
  [C.PROP_HONGLIHE]: { feel: 30, orders: 1 }, [C.PROP_LANLIHE]: { feel: 70, orders: 2 }, [C.PROP_JINLIHE]: { feel: 150, orders: 3 },
};

/**
 * These merely fill the places of a show and never join the household; the beauties of kind 3 can.
 */
const girls = rules.princess.filter(({ nKind, nId }) => nKind < 3 && nId > 2404);
const beauties = rules.princess.filter(({ nKind }) => nKind === 3);

/**
 * Affection starts at what the title already takes, so a princess created with a higher title is
 * not behind her own rank.
 */
const newPrincess = (nType: number, nEvaluate: number, nTitle = 0) =>
  ({ nType, nEvaluate, nTitle, nFeel: threshold(nType, nTitle), nLuckNum: 0, nStatus: 0, nChildType: 0, nCreateTime: 0, due: 0 });

/** Four princesses keep a new lord company; the first has a son. */
export const householdOf = perPlayer(() => {
  // For i from 0 to 3 this gives evaluations 6, 5, 4, 3 and titles 9, 6, 3, 0.
  const princesses = beauties.slice(0, 4).map(({ nId }, i) => newPrincess(nId, 6 - i, 3 * (3 - i)));
  // With nLuckNum above 0 her next date counts as a later one and costs an ingot instead of a gift
  // box. The child is dated forty weeks back.
  Object.assign(princesses[0], { nLuckNum: 5, nChildType: 1, nCreateTime: now() - 40 * 7 * 86400 });
  return { princesses, jewels: new Map([[FIRST_JEWEL, 5], [FIRST_JEWEL + 1, 5]]), opened: FIRST_JEWEL + 1, shows: 4, free: 0 };
}, () => ({ princesses: [], jewels: new Map([[FIRST_JEWEL, 2]]), opened: FIRST_JEWEL, shows: 0, free: 1 }));

/** The affection that a title takes. */
function threshold(type: number, title: number): number {
  // The title's base figure is multiplied by her own factor and cut to a whole number. A title
  // without a rule takes 0, a princess without one has the factor 1.
  return Math.trunc((find(rules.princess_title, 'nTitle', title)?.nFeel ?? 0) * Number(find(rules.princess, 'nId', type)?.nUpgrade ?? 1));
}

/**
 * The price grows evenly while the joy below grows by the square: the third jewel costs 15 and
 * brings 45, the first costs 5 and brings 5.
 */
const priceOf = (jewel: number): number => 5 * (jewel - FIRST_JEWEL + 1);
const joyOf = (jewel: number): number => 5 * (jewel - FIRST_JEWEL + 1) ** 2;

/** Her, with the child that has been born meanwhile. */
function princessOf(player: Player, type: number) {
  const { princesses } = householdOf(player);
  const princess = find(princesses, 'nType', type);
  // A due of 0 means that no child is expected, so it must be tested before the time is compared.
  if (princess?.due && princess.due <= now()) {
    // Child types that a princess of this household already has are left out, so no two of them
    // get the same one.
    const unborn = rules.princess_child.filter((child) => !find(princesses, 'nChildType', child.nType));
    // The child is dated from the moment it was due, not from this lookup, so its age does not
    // depend on when the lord comes back.
    Object.assign(princess, { nStatus: 0, nChildType: anyOf(unborn).nType, nCreateTime: princess.due, due: 0 });
  }
  return princess;
}

// Her skill is passed on with the upgrades of all titles up to her present one, so a title of 3
// still counts what the lower titles brought.
givers.add((player) => householdOf(player).princesses.map(({ nType, nTitle }) =>
  giftOf(find(rules.princess_skill, 'nType', find(rules.princess, 'nId', nType)!.nSkill)!, rules.princess_title.filter((title) => title.nTitle <= nTitle).map(({ nUpgrade }) => nUpgrade))));

export default {
  NET_COMM_PRINCESS_INFO: (player) => {
    const { princesses, jewels, opened, shows, free } = householdOf(player);
    return {
      nShowNum: shows, nShowFreeNum: free, nJewelryOpen: opened,
      arrPrincess: princesses.map(({ nType }) => princessOf(player, nType)!),
      arrJewel: [...jewels].map(([nPropType, nPropNum]) => ({ nPropType, nPropNum })),
      arrJewelryPrice: rules.princess_jewelry.map(({ nType }) => ({ nPropType: nType, nPropPrice: priceOf(nType) })),
    };
  },
  /** Every second show finds a beauty who is not here yet, every fourth a jewel. */
  NET_COMM_PRINCESS_SHOW: (player) => {
    const house = householdOf(player);
    // A full house is refused before the item is touched, and a free show skips take altogether.
    if (house.princesses.length >= MOST_PRINCESSES || (!house.free && !take(player, C.PROP_YGBH))) return { nResult: -1 };
    // Remembered before the count goes down, because a free show is also certain to find a beauty
    // below.
    const isFree = house.free > 0;
    if (isFree) house.free--;
    house.shows++;
    const shown = Array.from({ length: 3 }, () => ({ nType: anyOf(girls).nId, nEvaluate: 1 + below(3) }));
    // The chance is drawn anew for each paid show, so two in a row may both find one or both find
    // none.
    if (isFree || Math.random() < 0.5) {
      const { nId } = anyOf(beauties.filter((one) => !find(house.princesses, 'nType', one.nId)));
      // The beauty replaces the middle one of the three and is valued 4 to 6, where the others get
      // 1 to 3. The same value goes into the household.
      shown[1] = { nType: nId, nEvaluate: 4 + below(3) };
      house.princesses.push(newPrincess(nId, shown[1].nEvaluate));
    }
    // One of the first three jewels, or 0 for none. A jewel found here does not move the limit up
    // to which jewels may be bought.
    const nPropType = Math.random() < 0.25 ? FIRST_JEWEL + below(3) : 0;
    if (nPropType) house.jewels.set(nPropType, (house.jewels.get(nPropType) ?? 0) + 1);
    return { nResult: 1, arrPrincess: shown, nPropType };
  },
  NET_COMM_PRINCESS_UPGRADE: (player, { nType: type }) => {
    const princess = princessOf(player, type);
    // Affection is measured against the next title and is not used up, so a princess with enough
    // of it can rise several times in a row, one title per request.
    if (!princess || princess.nTitle >= TOP_TITLE || princess.nFeel < threshold(type, princess.nTitle + 1)) return { nResult: -1 };
    princess.nTitle++;
    return { nResult: 1, nType: type, nTitle: princess.nTitle, nFeel: princess.nFeel };
  },
  /** The first date takes a gift box, a later one an ingot; one in eight is followed by a child. */
  NET_COMM_PRINCESS_LUCK: (player, { nType: type, nPropType: boxType }) => {
    const [princess, orders] = [princessOf(player, type), ordersOf(player)];
    // The box counts on the first date alone; later the type sent by the client is ignored and the
    // defaults of one order and 20 affection apply.
    const box = princess?.nLuckNum ? undefined : BOXES[boxType];
    if (!princess || princess.nStatus === PREGNANT || orders.left < 1) return { nResult: -1 };
    // Payment comes last among the checks, so a refusal for her state or for lack of orders costs
    // nothing.
    if (princess.nLuckNum ? !spend(player, { ingots: 1 }) : !box || !take(player, boxType)) return { nResult: -1 };
    // One order is enough even for a box that goes with three: 1 - 3 is raised to 0.
    orders.left = Math.max(orders.left - (box?.orders ?? 1), 0);
    princess.nFeel += box?.feel ?? 20;
    princess.nLuckNum++;
    // A princess who has a child is passed over, so she bears at most one. The type of the child
    // is chosen at birth in princessOf, not here.
    if (!princess.nChildType && Math.random() < 1 / 8) Object.assign(princess, { nStatus: PREGNANT, due: now() + TERM });
    return { nResult: 1, nType: type, nFeel: princess.nFeel, nStatus: princess.nStatus };
  },
  NET_COMM_PRINCESS_JEWEL_BUY: (player, { nPropType: jewel, nPropNum: num, nPayType: payType }) => {
    const house = householdOf(player);
    // Jewels open in order: with opened at the second, the third may be bought but not the fourth.
    // Buying it moves the limit on by one.
    const open = jewel >= FIRST_JEWEL && jewel <= house.opened + 1 && !!find(rules.princess_jewelry, 'nType', jewel);
    // The count is checked before spend, since a number below 1 must neither be paid for nor
    // booked.
    if (!open || num < 1 || !spend(player, { [payType === 1 ? 'ingots' : 'gifts']: priceOf(jewel) }, undefined, num)) return { nResult: -1 };
    house.opened = Math.max(house.opened, jewel);
    house.jewels.set(jewel, (house.jewels.get(jewel) ?? 0) + num);
    return { nResult: 1, nPropType: jewel, nPropNum: house.jewels.get(jewel) };
  },
  NET_COMM_PRINCESS_JEWEL_GIVE: (player, { nType: type, nPropType: jewel }) => {
    const [princess, { jewels }] = [princessOf(player, type), householdOf(player)];
    const held = jewels.get(jewel) ?? 0;
    // At the top title affection has no further use, so the jewel is kept. A count that falls to 0
    // stays in the map and is still listed.
    if (!princess || held < 1 || princess.nTitle >= TOP_TITLE) return { nResult: -1 };
    jewels.set(jewel, held - 1);
    princess.nFeel += joyOf(jewel);
    return { nResult: 1, nType: type, nFeel: princess.nFeel, nPropType: jewel, nPropNum: held - 1 };
  },
} satisfies Answers;
