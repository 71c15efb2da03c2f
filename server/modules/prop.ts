/*
 * Answers the requests by which a lord uses what is in his bag: packs, effects that run for a
 * time, costumes, locks, boxes and finds to be identified. The usual path is to check what could
 * refuse, take the item, grant what it brings and reply with nResult, 1 for success and a negative
 * code for a refusal. That order matters, because an item once taken is not given back here. Timed
 * effects share one map per player from effect to end time, which lengthen extends and other
 * handlers read or clear.
 */
import { diamondsFrom, gemsFrom } from '../../data/materials.ts';
import { rules } from '../../data/rules/index.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { cardsBefore, effectOf, PROTECTIONS, WEAKER } from '../../src/rules/effects.ts';
import type { Costs } from '../../src/rules/records/index.ts';
import type { Answers } from '../answers.ts';
import { open, packOf } from '../lords/boxes.ts';
import { cardOf } from '../lords/cards.ts';
import { earn, mayToday, spend, stockOf } from '../lords/economy.ts';
import { gain } from '../lords/equipment.ts';
import { bag, effectsOf, find, give, isOver, isRunning, left, locksOf, protectionOf, take } from '../lords/estate.ts';
import { gainHorsePiece } from '../lords/harness.ts';
import { isLocked } from '../lords/lock.ts';
import { soulsOf } from '../lords/souls.ts';
import { treasuresOf } from '../lords/treasures.ts';
import { marchesOf, recallAll } from '../war/marches.ts';
import { addOrders, ordersOf } from '../war/orders.ts';
import { fileReport, written } from '../war/reports.ts';
import { scouted } from '../war/scouts.ts';
import { below } from '../world/chance.ts';
import { citiesOf } from '../world/cities.ts';
import { now } from '../world/clock.ts';
import { isTown, nameAt } from '../world/places.ts';
import type { Player } from '../world/player.ts';

/**
 * How long an item works according to its rule, in whole hours; 0 if it has no rule or no time.
 */
const hours = (type: number): number => Math.trunc(find(rules.prop, 'nType', type)?.nTime ?? 0);

/** They run as the books of rice, wood and iron. */
const [ALL_BOOKS, BOOKS] = [[C.PROP_SHENGCHANTIANSHU, C.PROP_SHENGCHANBAOSHU], [C.PROP_LIANGSHITIANSHU, C.PROP_MUCAITIANSHU, C.PROP_TIEDINGTIANSHU]];

/** -2 something stronger runs, -4 another protection does. */
function prolong(player: Player, type: number): number {
  // Several items may stand for one effect, so the comparisons below use this key, while the bag
  // and the hours go by the item's own type.
  const key = effectOf(type);
  if (ALL_BOOKS.includes(type)) return study(player, type);
  // The effect's own key is left out, so that the same protection or bonus can be prolonged while
  // it runs.
  const others = (items: object): number[] => Object.keys(items).map(Number).filter((item) => item !== key && isRunning(player, item));
  // WEAKER leads from an effect to the one it outdoes. If a running effect names this one as its
  // weaker, the new item would add nothing and is refused.
  if (others(WEAKER).some((item) => WEAKER[item] === key)) return -2;
  if (key in PROTECTIONS && others(PROTECTIONS).length) return -4;
  if (!take(player, type)) return -1;
  // The stronger effect replaces its weaker one instead of running beside it. If it has none, the
  // delete finds nothing and does no harm.
  effectsOf(player).delete(WEAKER[key]);
  lengthen(player, key, hours(type));
  return 1;
}

/**
 * One book of all goods is stored as three separate effects, one for each good, so no effect is
 * kept under the book's own type. The player is sent the new list at once.
 */
function study(player: Player, type: number): number {
  if (!take(player, type)) return -1;
  for (const book of BOOKS) lengthen(player, book, hours(type));
  player.push('NET_COMM_PROPUSING', runningOf(player));
  return 1;
}

/**
 * New time is added to what is left, or starts now if the effect is over or was never there: with
 * 2 hours left, 8 more make it end in 10 hours. An old end time in the past must not count, hence
 * the maximum with now().
 */
const lengthen = (player: Player, key: number, more: number): void =>
  void effectsOf(player).set(key, Math.max(effectsOf(player).get(key) ?? 0, now()) + 3600 * more);

/**
 * This pack's output is shared out among its goods; that of the other packs is given in full.
 */
const ALL_GOODS = 241;
/** What the packs hold; their rules say how much of it. */
const PACKS: Record<number, (keyof Costs)[]> = {
  [C.PROP_LIANGSHIBAO]: ['nRice'], [C.PROP_DALIANGSHIBAO]: ['nRice'], [C.PROP_MUCAIBAO]: ['nWood'], [C.PROP_DAMUCAIBAO]: ['nWood'],
  [C.PROP_TIEDINGBAO]: ['nIron'], [C.PROP_DATIEDINGBAO]: ['nIron'], [C.PROP_HUANGJINBAO]: ['nGold'], [C.PROP_DAHUANGJINBAO]: ['nGold'], 240: ['nGold'],
  [C.PROP_ZIYUANBAO]: ['nRice', 'nWood', 'nIron'], [ALL_GOODS]: ['nRice', 'nWood', 'nIron'],
};

/** The costumes of cities, in the order of their pictures: for thirty days, and those of them that stay for ever. */
const COSTUMES = [
  [C.PROP_OUSHICHENGBAO, C.PROP_OUSHICHENGBAO2], [C.PROP_HUANGJINCHENG, C.PROP_HUANGJINCHENG2], [C.PROP_LONGZHICHENG, C.PROP_LONGZHICHENG2], [C.PROP_HEIANCHENGBAO, C.PROP_HEIANCHENGBAO2],
  [C.PROP_ZHANSHENZHICHENG, C.PROP_ZHANSHENZHICHENG2], [C.PROP_LIULIBAOTA, C.PROP_LIULIBAOTA2], [C.PROP_QILINZHICHENG, C.PROP_QILINZHICHENG2],
  ...[C.PROP_GANGTIECHENG, C.PROP_FENGHUANGCHENG, C.PROP_BAIDICHENG, C.PROP_SHUIJINGCHENG, C.PROP_WANGQUECHENG, C.PROP_TONGTIANTA].map((item) => [item]),
];
const MONTH = 30 * 86400;

/**
 * The place of a map in this list is the number of its series, so the order must not be changed.
 */
const MAPS: readonly number[] = [C.PROP_CANGBAOTU1, C.PROP_CANGBAOTU2, C.PROP_CANGBAOTU3, C.PROP_CANGBAOTU4, C.PROP_CANGBAOTU5, C.PROP_CANGBAOTU6, C.PROP_CANGBAOTU7];

/** Every effect that still runs. */
const runningOf = (player: Player) => ({ arr: [...effectsOf(player)].map(([nType, end]) => ({ nType, nDelay: left(end) })).filter(({ nDelay }) => nDelay) });

/** So many orders a day does his golden card give a lord. */
const ordersPromised = (player: Player): number => cardOf(player)?.nNPCCount ?? 0;

/**
 * Turns the outcome of take into the result code of a reply: 1 if the item was there and is now
 * spent, else -1.
 */
const used = (player: Player, type: number): number => (take(player, type) ? 1 : -1);

export default {
  // nLockType is undefined for whatever has no lock.
  NET_COMM_PROPHOLDING: (player) => ({ arr: [...bag(player)].map(([nType, nNum]) => ({ nType, nNum, nLockType: locksOf(player).get(nType) })) }),
  NET_COMM_PROPUSING: runningOf,
  NET_COMM_GENERAL_SOUL_INFO: (player) => ({ arr: soulsOf(player) }),

  NET_COMM_PROPUSE_RESPACK: (player, { city, type }) => {
    const goods = PACKS[type];
    // The type is looked up first, so an item that is no pack of goods is not used up.
    if (!goods || !take(player, type)) return { nCity: city, nType: type, nResult: -1 };
    // An output of 300 would bring 300 of the good in a simple pack, but 100 each of rice, wood
    // and iron in the shared one.
    const each = Number(find(rules.prop, 'nType', type)!.nOutput) / (type === ALL_GOODS ? goods.length : 1);
    earn(player, Object.fromEntries(goods.map((good) => [good, each])), city);
    return { nCity: city, nType: type, nResult: 1 };
  },
  NET_COMM_PROPUSE_RESSPEEDUP: (player, { type }) => ({ nType: type, nResult: study(player, type) }),
  /** A hundred million of what the city has most of. */
  NET_COMM_RESOURCE_PACK: (player, { city, type }) => {
    // Sorted by the city's stock, largest first, and the first pair is taken. The sort is stable,
    // so at equal stocks gold goes before rice, rice before wood and wood before iron.
    const [nProp, good] = ([[C.PROP_DAHUANGJINBAO, 'nGold'], [C.PROP_DALIANGSHIBAO, 'nRice'], [C.PROP_DAMUCAIBAO, 'nWood'], [C.PROP_DATIEDINGBAO, 'nIron']] as const).toSorted((a, b) => stockOf(player, city)[b[1]] - stockOf(player, city)[a[1]])[0];
    // The bag is looked into before the goods are spent, because spend comes before take:
    // otherwise a lord without the item would lose his goods for nothing.
    if (!bag(player).has(type) || !spend(player, { [good]: 1e8 }, city) || !take(player, type)) return { nCity: city, nResult: -1 };
    give(player, nProp);
    return { nCity: city, nProp, nPropnum: 1, nResult: 1 };
  },
  NET_COMM_PROPUSE_ADDNPCCAMPAIGN: (player, { type }) => {
    // The name of the daily allowance contains the type, so each kind of item is counted by
    // itself. Without the item the answer is -1, with the allowance used up -2.
    const nResult = !bag(player).has(type) ? -1 : mayToday(player, `orders ${type}`, 1) ? used(player, type) : -2;
    if (nResult > 0) addOrders(player, Number(find(rules.prop, 'nType', type)!.nOutput));
    return { nProp: type, nResult };
  },
  NET_COMM_PROPUSE_SKIN: (player, { city: id, type }) => {
    const city = find(citiesOf(player), 'id', id);
    // Costumes are numbered from 1, so that 0 can mean that the item is none. Both items of a pair
    // give the same number.
    const number = COSTUMES.findIndex((items) => items.includes(type)) + 1;
    const worn = city?.costume;
    // Whoever has this costume for good would gain nothing, so neither of its items is taken.
    if (number && number === worn?.lasting) return { nPropId: type, nResult: -2 };
    // A king city has walls of its own, and would not show it.
    if (!city || city.king || !number || !take(player, type)) return { nPropId: type, nResult: -1 };
    // The same costume is prolonged from its present end, another starts now: with 10 days left a
    // further month makes 40 days, but changing to a different one gives 30.
    const begin = worn?.number === number ? Math.max(worn.until, now()) : now();
    // The test relies on the ids of the lasting costumes lying at or above the first of them. A
    // costume for a month keeps the number of the lasting one beside it, so that this is not
    // forgotten.
    city.costume = type >= C.PROP_OUSHICHENGBAO2 ? { number, until: Infinity, lasting: number } : { number, until: begin + MONTH, lasting: worn?.lasting ?? 0 };
    return { nPropId: type, nResult: 1 };
  },
  /** There must be somebody to call back. */
  NET_COMM_PROPUSE_USERNPCCAMPAIGN: (player, { type }) => {
    // A march counts only if this player is its lord, so other marches in his map do not use up
    // the item.
    const isOut = [...marchesOf(player).values()].some(({ lord }) => lord === player);
    const nResult = isOut ? used(player, type) : -3;
    if (nResult > 0) recallAll(player);
    return { nPropId: type, nResult };
  },
  NET_COMM_PROPUSE_SPYCITIES: (player, { city, spyCity }) => {
    // The target is checked before the item is spent; the report is then filed for the player with
    // the city he looked from as its source.
    const nResult = isTown(spyCity) ? used(player, C.PROP_QIANLIYAN) : -1;
    if (nResult > 0) fileReport(player, written(C.CAMPAIGN_TYPE_SPY, `千里眼：${nameAt(spyCity)}`, scouted(spyCity), { from: player.nickname, source: city, target: spyCity }));
    return { nCity: city, nTargetCity: spyCity, nResult };
  },
  NET_COMM_USER_PROP_LOCK_ON: (player, { type, locker: lock }) => {
    const nResult = used(player, lock);
    // The type of the spent item is stored as the lock itself, and comes back as nLockType in the
    // list of holdings.
    if (nResult > 0) locksOf(player).set(type, lock);
    return { nType: type, nLocker: lock, nResult };
  },
  NET_COMM_GENERAL_SOUL_LOCK_ON: (player, { type, locker: lock }) => {
    const soul = find(soulsOf(player), 'nGenSoulType', type);
    // The soul must be there before the lock item is spent on it.
    const nResult = soul ? used(player, lock) : -1;
    if (soul && nResult > 0) soul.nGenSoulLock = lock;
    return { nType: type, nLocker: lock, nResult };
  },

  NET_COMM_PROPUSE_DELAYTYPE: (player, { type }) => ({ nType: type, nResult: prolong(player, type) }),
  /** The orders of a golden card come at once, besides those that today began with. While a better one runs it would be lost. */
  NET_COMM_PROPUSE_DELAYVIP: (player, { type }) => {
    // The result is not needed: the call is made so that today's orders are reckoned with the old
    // card, before the new one changes what is promised.
    ordersOf(player);
    const promised = ordersPromised(player);
    const [card, best] = [find(rules.vip, 'nType', type), cardOf(player)];
    // A later place in the vip rules means a better card. The same card again passes this test and
    // is simply prolonged.
    if (card && best && rules.vip.indexOf(best) > rules.vip.indexOf(card)) return { nType: type, nResult: -45 };
    if (!card || !take(player, type)) return { nType: type, nResult: -1 };
    // cardsBefore is given the seconds left on a card and returns new remainders for cards. They
    // are written back as end times before the new card itself is lengthened.
    const before = cardsBefore(type, (card) => left(effectsOf(player).get(card) ?? 0));
    for (const [card, seconds] of Object.entries(before)) effectsOf(player).set(Number(card), now() + seconds);
    lengthen(player, type, hours(type));
    // Just the difference is added: if the old card promised 3 orders and the new one 5, two come
    // at once. Prolonging the same card adds none.
    addOrders(player, Math.max(ordersPromised(player) - promised, 0));
    return { nType: type, nResult: 1 };
  },
  NET_COMM_PROPOVERDUE: (player, { type }) => {
    // An effect that is not in the map is treated as ending at this moment.
    const end = effectsOf(player).get(type) ?? now();
    // The client reports that an effect has run out, but the time kept here decides. If it still
    // runs, the reply tells how much is left.
    if (!isOver(end)) return { nType: type, nResult: -1, nDelay: left(end) };
    effectsOf(player).delete(type);
    return { nType: type, nResult: 1 };
  },
  NET_COMM_PROPUSE_REFIRE: (player) => {
    // -2 means that no protection runs, -3 that one does but the item to end it is lacking.
    if (!protectionOf(player) || !take(player, C.PROP_MIANCHULING)) return { nResult: protectionOf(player) ? -3 : -2 };
    // The keys of an object are strings and those of the map are numbers; without Number the
    // delete would find nothing.
    for (const item in PROTECTIONS) effectsOf(player).delete(Number(item));
    return { nResult: 1 };
  },
  // Takes as many as the client names and sends no reply.
  NET_COMM_USE_BROADCAST: (player, { num: count }) => void take(player, C.PROP_CHUANYINFU, count),
  NET_COMM_REDNAME_OVER: () => ({ nResult: 1 }),
  NET_COMM_REDNAME_PROP: (player) => ({ nResult: used(player, C.PROP_TESHELING) }),

  /** Equipment is told in a message of its own. */
  NET_COMM_PROPUSE_BOXTYPE: (player, { type }) => {
    // open yields a list of finds, or nothing if the box could not be opened; a single box is
    // answered by its first find.
    const found = open(player, type)?.[0];
    // An id marks a find as a piece of equipment. Goods without one, and failures, are answered
    // here.
    if (!found?.id) return { nBoxType: type, nGetType: found?.type, nGetNum: found?.num, nResult: found ? 1 : -1 };
    return player.push('NET_COMM_BOXUSE_EQUIPMENT', { nBoxType: type, nGetType: found.type, nGetId: found.id, nResult: 1 });
  },
  NET_COMM_10BOXESUSE: (player, { type }) => {
    const all = open(player, type, 10);
    // The finds are parted by the same mark, so that equipment is listed separately from goods.
    return { nType: type, arrProp: all?.filter(({ id }) => !id), arrEquip: all?.filter(({ id }) => id), nResult: all ? 1 : -1 };
  },
  NET_COMM_PROPUSE_NEWER: (player, { type, num: times }) => {
    const arrProp = open(player, type, times);
    return { nType: type, arrProp, nNum: times, nResult: arrProp ? 1 : -1 };
  },
  /** Seven grades, from the thousand below the next kind downwards; each takes its own master. */
  NET_COMM_PROPUSE_KEY: (player, { type }) => {
    // The last three digits count downwards: 11999 is grade 1, takes key 242 and becomes piece
    // 11101; 11998 is grade 2, takes 243 and becomes 11103. From grade 6 on the key stays at 247.
    const grade = 1000 - (type % 1000);
    const key = 241 + Math.min(grade, 6);
    const piece = 1000 * Math.floor(type / 1000) + 99 + 2 * grade;
    // The piece must exist and the item be in the bag before the key is taken, so that a refusal
    // costs neither.
    if (!find(rules.equip, 'nType', piece) || !bag(player).has(type) || !take(player, key)) return { nType: type, nKey: key, nResult: -2 };
    take(player, type);
    const { nId, nType } = gain(player, piece);
    return { nType: type, nKey: key, nEquipType: nType, nEquipID: nId, nResult: 1 };
  },
  /** Three grades for each piece of a horse; a groom who knows them tells which it is. */
  NET_COMM_HORSEEQUIPPROP_KEY: (player, { type }) => {
    const reply = { nBoxType: type, nKeyType: C.PROP_XUNMAGAOSHOU };
    // The thousands name the kind and the last digit the grade, three ids apart: 20001 becomes
    // 20803 and 20002 becomes 20806.
    const piece = 1000 * Math.floor(type / 1000) + 800 + 3 * (type % 10);
    // As with the other keys, the groom is spent last, once the piece and the item are certain.
    if (!find(rules.horse_equip, 'nType', piece) || !bag(player).has(type) || !take(player, reply.nKeyType)) return { ...reply, nResult: -2 };
    take(player, type);
    const { nId, nType } = gainHorsePiece(player, piece);
    return { ...reply, nGetType: nType, nGetId: nId, nResult: 1 };
  },
  /** Each unidentified treasure has its own pearl, and belongs to a series of sixteen. */
  NET_COMM_TREASURE_APPRECIATE: (player, { type }) => {
    // The unidentified ones lie a hundred apart from 8017: 8117 is series 1, takes pearl 8922 and
    // turns into one of 8101 to 8116.
    const series = (type - 8017) / 100;
    const key = 8921 + series;
    if (!bag(player).has(type) || !take(player, key)) return { nType: type, nKey: key, nResult: -2 };
    take(player, type);
    const found = 8001 + 100 * series + below(16);
    place(player, found);
    return { nType: type, nKey: key, nTreasure: found, nResult: 1 };
  },
  /** Each map leads to a series of its own. The last thing of each is a treasure that nobody knows. */
  NET_COMM_TREASURE_OPEN: (player, { type }) => {
    // Anything that is no map gives -1 and is refused before it is taken.
    const series = MAPS.indexOf(type);
    if (series < 0 || !take(player, type)) return { nType: type, nResult: -1 };
    // Seventeen outcomes, one more than the series has known treasures: the second map gives 8101
    // to 8117, and 8117 is the one that has to be identified first.
    const found = 8001 + 100 * series + below(17);
    place(player, found);
    return { nType: type, nProp: found, nResult: 1 };
  },
  NET_COMM_TREASURE_ADD: (player, { type }) => {
    if (!take(player, type)) return { nType: type, nResult: -1 };
    take(player, C.PROP_SJLZ);
    // Finds of a kind already on show go into the bag, and this is the way from there to the
    // pavilion: a known kind has its count raised, a new one gets its own entry.
    const held = find(treasuresOf(player), 'nType', type);
    if (held) held.nNum++;
    else treasuresOf(player).push({ nType: type, nNum: 1, bLock: 0 });
    return { nType: type, nResult: 1 };
  },
  NET_COMM_ATTR_STONE_BAG_OPEN: (player, { type }) => {
    if (!take(player, type)) return { nBagType: type, nResult: -1 };
    // The bag's id sets the number of stones: 351 holds 2, 352 holds 4. Each stone is drawn by
    // itself from 301, 311, 321, 331 and 341.
    const stones = Array.from({ length: 2 * (type - 350) }, () => 301 + 10 * below(5));
    for (const stone of stones) give(player, stone);
    // Stones are listed one by one, so the same type may appear several times, with the number 1
    // each time.
    return { nBagType: type, arr: stones.map((nStoneType) => ({ nStoneType, nStoneNum: 1 })), nResult: 1 };
  },
  NET_COMM_BUY_GIFT_BAG_PROP: (player, { type, num, payType, password }) => {
    const reply = { nType: type, nNum: num, nPayType: payType };
    // The lock on trade is asked before anything else, so a wrong password changes nothing.
    if (isLocked(player, 'bTrade', password)) return { ...reply, nResult: -100 };
    const nMoney = find(rules.prop, 'nType', type)?.nPrice ?? 0;
    // An offer is itself a running effect under the type of the bag. It can be bought while it
    // runs, and the delete that follows keeps it from being bought twice.
    if (!isRunning(player, type) || !spend(player, { ingots: nMoney })) return { ...reply, nResult: -1 };
    effectsOf(player).delete(type);
    const gifts = packOf(type);
    for (const gift of gifts) give(player, gift.type, gift.num);
    return { ...reply, nMoney, nResult: 1, arr: gifts.map((gift) => ({ nPtype: gift.type, nPnum: gift.num })) };
  },
  NET_COMM_USE_GOLDTICKET: (player) => {
    // Two things are needed, the ticket and the item that activates it. The ticket is looked for
    // first, so that the other is not spent alone.
    if (!bag(player).has(C.PROP_YUANBAOQUAN) || !take(player, C.PROP_JIHUOLING)) return { nResult: -2 };
    take(player, C.PROP_YUANBAOQUAN);
    // The number of ingots comes from the rule of the activating item, not from that of the
    // ticket.
    earn(player, { ingots: Number(find(rules.prop, 'nType', C.PROP_JIHUOLING)!.nOutput) });
    return { nResult: 1 };
  },
  /** Gems and diamonds have each a mirror of their own, which shows what they are. */
  NET_COMM_STONE_APPRECIATE: (player, { type }) => {
    // The mirror for a stone has the id that follows the stone's own.
    const nKey = type + 1;
    if (!bag(player).has(type) || !take(player, nKey)) return { nType: type, nKey, nResult: -2 };
    take(player, type);
    // One of five kinds, a hundred ids apart, in one of six steps: from the base + 1 up to the
    // base + 406, thirty outcomes in all.
    const nTreasure = (type === C.PROP_WEIZHIBAOSHI ? gemsFrom : diamondsFrom) + 100 * below(5) + 1 + below(6);
    give(player, nTreasure);
    return { nType: type, nKey, nTreasure, nResult: 1 };
  },
} satisfies Answers;

/** The first of a kind goes to the pavilion, any other into the bag, and so does what is still to be identified. */
function place(player: Player, treasure: number): void {
  // The treasure must have a rule among the props. One still to be identified has to stay in the
  // bag, since that is where its appraisal looks for it.
  const isUnknown = find(rules.prop, 'nType', treasure)!.nSubKind === C.SubKind_JDS;
  if (isUnknown || find(treasuresOf(player), 'nType', treasure)) give(player, treasure);
  else treasuresOf(player).push({ nType: treasure, nNum: 1, bLock: 0 });
}
