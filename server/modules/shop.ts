/*
 * Sells goods in the shop, in the exchange for points and in the daily markets. A purchase passes
 * its checks first, then pays through spend, and hands over the goods only after that, so a
 * refusal costs nothing. The stocks of the markets are sorted by kind once, when the module loads;
 * goodsOf cuts the day's choice from them, and visited remembers where a lord has already bought.
 */
import { rules } from '../../data/rules/index.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import type { Answers } from '../answers.ts';
import { did } from '../lords/deeds.ts';
import { spend, type Price } from '../lords/economy.ts';
import { packOf } from '../lords/boxes.ts';
import { gain } from '../lords/equipment.ts';
import { find, give } from '../lords/estate.ts';
import { gainHorsePiece } from '../lords/harness.ts';
import { gainHorse, horsesOf } from '../lords/horses.ts';
import { isLocked } from '../lords/lock.ts';
import { gainUnique } from '../lords/uniques.ts';
import { dayNumber } from '../world/clock.ts';
import { perDay, type Player } from '../world/player.ts';

/**
 * The way of paying that means ingots; any other value means gifts.
 */
const INGOTS = 1;
/** Three shelves full. */
const CHOICE = 24;

/** What the markets sell, by kind: equipment, mounts, their equipment, gems. */
const tables = [[], rules.equip, rules.horse_condition.map(({ nID }) => ({ nType: nID })), rules.horse_equip];
/**
 * The kind is the index into tables, whose empty first entry lets kinds start at 1. Kind 4 has no
 * table and takes whatever is in none of them.
 */
const stocks = [1, 2, 3, 4].map((kind) => rules.store_prop.map(({ nType }) => nType).filter((type) => !C.TRADE_GODHORSE_LIST.includes(type)).filter((type) => {
  const inTable = (table: readonly { nType: number }[]): boolean => table.some(({ nType }) => nType === type);
  return kind < 4 ? inTable(tables[kind]) : !tables.some(inTable);
}));

/** A market has other goods every day. */
function goodsOf(level: number): number[] {
  // Kinds count from 1, stocks from 0. A level without a market falls back to kind 1.
  const stock = stocks[(find(rules.npc_store, 'nLevel', level)?.nGood ?? 1) - 1];
  // The choice moves on by one item a day. At level 3 on day 100, a stock of 50 starts at (21 +
  // 100) % 50 = 21.
  const first = (level * 7 + dayNumber()) % stock.length;
  // The stock is laid out twice so that the cut can run over its end: from 40 in a stock of 50 it
  // takes the last ten and then the first 14. The limit on the length keeps a short stock from
  // showing an item twice.
  return [...stock, ...stock].slice(first, first + Math.min(CHOICE, stock.length));
}

/** The markets in which a lord has bought today: there is one purchase a day in each. */
const visited = perDay(() => new Set<number>());

export default {
  NET_COMM_SHOPBUYPROP: (player, { type, num, paytype: payType, password }) => {
    const reply = { nType: type, nNum: num, nPayType: payType };
    if (isLocked(player, 'bPropDrop', password)) return { ...reply, nResult: -100 };
    // An unknown item gets zeros, and nCanBuy at 0 refuses it below.
    const { nPrice = 0, nGold = 0, nCanBuy = 0, nBag = 0 } = find(rules.prop, 'nType', type) ?? {};
    const price: Price = payType === INGOTS ? { ingots: nPrice } : { gifts: nPrice };
    // Gifts pay the same nPrice as ingots, but just for items whose nGold is set.
    if (!nCanBuy || (payType !== INGOTS && !nGold) || !spend(player, price, undefined, num)) return { ...reply, nResult: -1 };
    did(player, 'shop');
    const paid = { nPayType: payType, nMoney: nPrice * num, nResult: 1 };
    const unique = find(rules.unique_skill_condition, 'nPtype', type);
    // Unique skills are made one by one, so that each has its own entry in nArr, and they do not
    // pass through give.
    if (unique) return player.push('NET_COMM_UNIQUE_BUY', { ...paid, nType: type, nArr: Array.from({ length: num }, () => gainUnique(player, unique.nType)) });
    // Whoever buys a pack has at once what it holds.
    const [goods] = nBag ? packOf(type) : [{ type, num: 1 }];
    // Three packs that hold 5 each give 15, and the reply names the goods rather than the pack.
    give(player, goods.type, goods.num * num);
    return { ...paid, nType: goods.type, nNum: goods.num * num };
  },
  NET_COMM_SHOPEXCHANGEPROP: (player, { type, num, password }) => {
    const reply = { nType: type, nNum: num };
    if (isLocked(player, 'bPropDrop', password)) return { ...reply, nResult: -100 };
    const points = find(rules.exchange_prop, 'nType', type)?.nScore;
    if (!points || !spend(player, { points }, undefined, num)) return { ...reply, nResult: -1 };
    give(player, type, num);
    return { ...reply, nMoney: points * num, nResult: 1 };
  },

  // The goods are shown even after the day's purchase; -94 tells that it has been made.
  NET_COMM_NPCSHOP_ITEM: (player, { type, level }) => ({ nType: type, nLv: level, nResult: visited(player).has(level) ? -94 : 1, arrItem: goodsOf(level) }),
  NET_COMM_NPCSHOP_BUY: (player, { type, level, city, prop, pay }) => {
    const reply = { nType: type, nLv: level, nCity: city, nProp: prop, nPay: pay };
    const store = find(rules.npc_store, 'nLevel', level);
    const rule = find(rules.store_prop, 'nType', prop);
    // The day's goods are worked out anew, so an item seen before the day changed may be refused.
    if (!store || !rule || !goodsOf(level).includes(prop)) return { ...reply, nResult: -1 };
    if (visited(player).has(level)) return { ...reply, nResult: -94 };
    // Kind 2 is mounts, and a lord who owns one of this type cannot buy another.
    if (store.nGood === 2 && find(horsesOf(player), 'nType', prop)) return { ...reply, nResult: -3 };
    // The market decides: 1 takes gold, 2 takes points, and with any other value the lord chooses
    // between ingots and gifts.
    const price: Price = store.nMoney === 1 ? { nGold: rule.nGold2 } : store.nMoney === 2 ? { points: rule.nScore } : pay === INGOTS ? { ingots: rule.nMoney } : { gifts: rule.nMoney };
    if (!spend(player, price, city)) return { ...reply, nResult: -1 };
    // Noted after paying, so a refused purchase does not use up the day.
    visited(player).add(level);
    return { ...reply, nId: hand(player, store.nGood, prop), nResult: 1 };
  },
} satisfies Answers;

/**
 * Returns the id of the new thing for kinds 1 to 3. Other goods are merely added to a count and
 * have no id, hence 0.
 */
function hand(player: Player, kind: number, type: number): number {
  if (kind === 1) return gain(player, type).nId;
  if (kind === 2) return gainHorse(player, type);
  if (kind === 3) return gainHorsePiece(player, type).nId;
  give(player, type);
  return 0;
}
