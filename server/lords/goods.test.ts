/*
 * Calls the command handlers of the modules as plain functions for one lord and compares what he
 * owns before and after. Each test begins with a new, enriched lord, the id of his first city and
 * an empty record of the messages pushed to him. The tests share these variables, and handlers
 * change the lord's bag, souls, horses and stocks in place, so the order of the calls within a
 * test matters. Where goods ripen or offers run out, passTime moves the clock instead of waiting.
 */
import { beforeEach, expect, test } from 'vitest';
import { rules } from '../../data/rules';
import { effectOf } from '../../src/rules/effects';
import domin from '../modules/domin';
import equip from '../modules/equip';
import freefight from '../modules/freefight';
import horseequip from '../modules/horseequip';
import inside from '../modules/inside';
import outside from '../modules/outside';
import practice from '../modules/practice';
import prop from '../modules/prop';
import shop from '../modules/shop';
import trade from '../modules/trade';
import unique from '../modules/unique';
import { accounts, newLord } from '../testing/lords';
import { citiesOf } from '../world/cities';
import { passTime } from '../world/clock';
import type { Player } from '../world/player';
import { enrich, stockOf } from './economy';
import { gain, piecesOf } from './equipment';
import { bag, find, generalsOf, give } from './estate';
import { gainHorsePiece, harnessOf } from './harness';
import { horsesOf, newHorse } from './horses';
import { lettersOf } from './letters';
import { purseOf } from './purse';
import { addSoul, soulsOf } from './souls';
import { treasuresOf } from './treasures';
import { wingsOf } from './wings';
import { buildingsOf } from './works';

let lord: Player;
let city: number;
/**
 * Filled by the push that beforeEach puts on the lord, oldest message first.
 */
const pushed: [command: string, reply: any][] = [];
beforeEach(() => {
  lord = newLord();
  enrich(lord);
  city = citiesOf(lord)[0].id;
  // Emptied in place, because the array is a constant that the push below closes over.
  pushed.length = 0;
  lord.push = (command, reply) => void pushed.push([command, reply]);
});

// Two packs of type 94 come as 20 pieces of type 93, so the reply names the content and not the
// pack: ten pieces each.
test('who buys a pack has what it holds, and who buys a unique skill can teach it', () => {
  const held = bag(lord).get(93)!;
  expect(shop.NET_COMM_SHOPBUYPROP(lord, { type: 94, num: 2, paytype: 1, password: '' })).toMatchObject({ nType: 93, nNum: 20, nMoney: 90, nResult: 1 });
  expect(bag(lord).get(93)).toBe(held + 20);

  const [{ nId: general }] = generalsOf(lord);
  shop.NET_COMM_SHOPBUYPROP(lord, { type: 820, num: 1, paytype: 1, password: '' });
  // Reads the first message of the whole test, so the purchase of the pack above must not have
  // pushed anything before the skill's own message. The id in it is what TIEUP needs below.
  const [[command, { nArr: [id] }]] = pushed;
  // The second skill listed is taken off the general before the bought one is tied to the same
  // general.
  const { arr: [, born] } = unique.NET_COMM_UNIQUE_INFO(lord, { city });
  unique.NET_COMM_UNIQUE_TIEOFF(lord, { city, genId: general, skillId: born.nSkillId, password: '' });
  expect([command, unique.NET_COMM_UNIQUE_TIEUP(lord, { city, genId: general, skillId: id }).nResult]).toEqual(['NET_COMM_UNIQUE_BUY', 1]);
});

test('a treasure is no pack, and each one finds its place in the pavilion', () => {
  bag(lord).set(8001, 2);
  // The refused use has to leave both pieces in the bag, since the loop below still needs them.
  expect([prop.NET_COMM_PROPUSE_NEWER(lord, { type: 8001, num: 1 }).nResult, bag(lord).get(8001)]).toEqual([-1, 2]);
  // A treasure that has no entry yet counts as 0, so the difference below holds whether or not the
  // lord began with one.
  const shown = () => find(treasuresOf(lord), 'nType', 8001)?.nNum ?? 0;
  const before = shown();
  for (let i = 0; i < 2; i++) prop.NET_COMM_TREASURE_ADD(lord, { type: 8001 });
  // Asks with has and not get: once the last piece is gone, the entry itself must be gone too, not
  // stay behind with a count of 0.
  expect([shown() - before, bag(lord).has(8001)]).toEqual([2, false]);
});

test('items that run as another one promise what that one does', () => {
  const outputOf = (type: number): unknown => find(rules.prop, 'nType', type)!.nOutput;
  // Keeps only timed items that effectOf maps to a different type and whose nOutput differs from
  // that type's. The names are compared with an empty list, so a failure shows which items
  // disagree.
  const wrong = rules.prop.filter(({ nType, nTime }) => nTime && effectOf(nType) !== nType && outputOf(nType) !== outputOf(effectOf(nType)));
  expect(wrong.map(({ strName }) => strName)).toEqual([]);
});

test('what a trap guards is spent neither on the dragon nor on practice or beasts', () => {
  const [TRAP, BEAST, SACRIFICE] = [8907, 7501, 123];
  // The first general's type stays unguarded and the second's gets the trap. The second general is
  // also the one who practises below, so his own guarded souls would be the ones at hand.
  const [{ nType: free }, { nId: general, nType: guarded }] = generalsOf(lord);
  // Empties the shared list in place, so that the 9 and 5 souls added next are the only ones and
  // the final comparison can be exact.
  soulsOf(lord).length = 0;
  addSoul(lord, guarded, 9);
  addSoul(lord, free, 5);
  prop.NET_COMM_GENERAL_SOUL_LOCK_ON(lord, { type: guarded, locker: TRAP });
  prop.NET_COMM_USER_PROP_LOCK_ON(lord, { type: BEAST, locker: TRAP });
  bag(lord).delete(SACRIFICE);
  const beasts = bag(lord).get(BEAST);
  const offer = (nNum: number) => domin.NET_COMM_DOMIN_DRAGON_CONTRIBUTE(lord, { nNum }).nResult;
  // There are 14 souls, but the 9 guarded ones do not count: an offer of 6 fails although 14 would
  // cover it, and 5 takes exactly the free ones.
  expect([offer(6), offer(5)]).toEqual([-1, 1]);
  expect(practice.NET_COMM_PRACTICE_UPGRADE_START(lord, { city, nGenId: general })).toMatchObject({ nResult: 1 });
  expect(freefight.NET_COMM_USER_PET_SKILL_UPGRADE(lord, { city, type: BEAST })).toMatchObject({ nResult: 1 });
  // The type whose 5 souls were spent has left the list altogether, and practice and the beast's
  // upgrade both succeeded without touching the guarded stocks.
  expect([soulsOf(lord), bag(lord).get(BEAST)]).toEqual([[{ nGenSoulType: guarded, nGenSoulNum: 9, nGenSoulLock: TRAP }], beasts]);
});

test('farmers bring what they gather, and each farm has to ripen', () => {
  // Ids of the buildings with a type below 3; at most the first ten are collected from at once.
  const farms = buildingsOf(lord, city).filter(({ type }) => type < 3).map(({ id }) => id);
  const rice = stockOf(lord, city).nRice;
  const talismans = bag(lord).get(43)!;
  const collect = (ids: number[]) => outside.NET_COMM_RESOURCECOLLECT_ALL(lord, { city, arr: ids }).nResult;
  // The second call asks for a farm that the first has just emptied, so it gets -58.
  expect([collect(farms.slice(0, 10)), collect(farms.slice(0, 1))]).toEqual([1, -58]);
  // One piece of item 43 goes for the whole round of farms, not one for each, and the refused
  // second call takes none.
  expect([stockOf(lord, city).nRice > rice + 10000, bag(lord).get(43), pushed.at(-1)?.[0]]).toEqual([true, talismans - 1, 'NET_COMM_SOURCEINFO']);

  // To pull one down and to build it again hurries nothing.
  const { land, type } = find(buildingsOf(lord, city), 'id', farms[0])!;
  // Land and type were read while the building still stood. The new building is known by the id in
  // its reply, so farms[0] is replaced for the calls that follow.
  inside.NET_COMM_DISMANTLEBUILDING(lord, { city, nDBId: farms[0], password: '' });
  farms[0] = inside.NET_COMM_NEWBUILDING(lord, { city, landId: land, type }).nDBId;
  // Ten minutes are enough to complete the new building but not for it to ripen, so completing
  // gives 1 and collecting still -58. After four more hours it can be collected from.
  passTime(600);
  expect([inside.NET_COMM_UPGRADCOMPLETE(lord, { city, nDBId: farms[0] }).nResult, collect(farms.slice(0, 1))]).toEqual([1, -58]);
  passTime(4 * 3600);
  expect(collect(farms.slice(0, 1))).toBe(1);
});

test('no lord pays more for goods than they cost on the market, and his offers stay', () => {
  const offers = () => trade.NET_COMM_TRADE_RESOURCE_LIST(lord, { city, page: 1 }).arr;
  // Lists the offers that give too little for their price: each unit of nMoney must bring at least
  // 1 million of type 4 or 10 million of another type. At a price of 3, type 4 must come to
  // 3,000,000 or more.
  expect(offers().filter(({ nType, nNum, nMoney }) => nMoney * (nType === 4 ? 1e6 : 1e7) > nNum)).toEqual([]);
  const count = offers().length;
  // An hour more than three days, so that offers whose time ran out must have been renewed: the
  // count stays and each end lies ahead of the moved clock.
  passTime(73 * 3600);
  const now = Date.now() / 1000;
  expect([offers().length, offers().every(({ nTime }) => nTime > now)]).toEqual([count, true]);
});

test('whoever withdraws his order has back what he paid', () => {
  // Both the ingots and item 93 are watched, so the refund must restore each of them exactly,
  // whichever one paid.
  const held = () => [purseOf(lord).ingots, bag(lord).get(93)];
  const before = held();
  trade.NET_COMM_TRADE_RESOURCE_ORDER(lord, { city, type: 1, num: 1e6, price: 5, password: '' });
  // Makes sure that the order did cost something; otherwise the equality at the end would prove
  // nothing.
  expect(held()).not.toEqual(before);
  const [{ nId: order }] = trade.NET_COMM_TRADE_RESOURCE_CHECKORDER(lord).arr;
  trade.NET_COMM_TRADE_RESOURCE_CANCEL(lord, { city, order });
  expect(held()).toEqual(before);
});

test('what a pigeon carries comes as it was, with a letter from its sender', () => {
  const friend = newLord();
  const [to, dragon] = [{ name: friend.nickname, nickname: friend.nickname, password: '' }, newHorse(905, 7)];
  // Counted before anything is added for sending, so equal numbers at the end mean that each gift
  // has left its sender.
  const owned = () => [bag(lord).get(7075), ...[horsesOf, piecesOf, harnessOf].map((of) => of(lord).length)];
  const before = owned();
  give(lord, 7075);
  horsesOf(lord).push(dragon);
  // Both are kept as references to the stored objects, so the ties can be read again after the
  // dragon has gone.
  const [saddle, wing] = [harnessOf(lord)[0], wingsOf(lord)[0]];
  Object.assign(saddle, { nTieGen: dragon.nId });
  Object.assign(wing, { nHorseId: dragon.nId });
  bag(lord).set(193, 2000);
  // The keys are the names expected in the titles of the letters. The sword and the horseshoe are
  // gained inside their functions, so each exists only from the moment it is sent.
  const gifts = {
    冰女: () => trade.NET_COMM_PROP_MAIL_SEND(lord, { ...to, nType: 7075 }, accounts),
    黄金龙: () => trade.NET_COMM_HORSE_MAIL_SEND(lord, { ...to, nPropID: dragon.nId }, accounts),
    短刀: () => equip.NET_COMM_EQUIP_SEND(lord, { ...to, equipId: gain(lord, 1101).nId }, accounts),
    鏖战蹄铁: () => horseequip.NET_COMM_HORSEEQUIP_SEND(lord, { ...to, equipId: gainHorsePiece(lord, 1801).nId }, accounts),
  };
  for (const [name, send] of Object.entries(gifts)) {
    expect(send().nResult, name).toBe(1);
    // Letters are kept newest first, so index 0 is the one that came with the gift just sent.
    expect(lettersOf(friend)[0], name).toMatchObject({ from: lord.nickname, title: `赠您${name}`, city });
  }
  // Level and speed must arrive unchanged; a fresh horse of type 905 would begin at level 1.
  expect(horsesOf(friend).at(-1)).toMatchObject({ nType: 905, nLevel: 7, fQuick: dragon.fQuick });
  // He sends it bare.
  expect([owned(), saddle.nTieGen, wing.nHorseId]).toEqual([before, -1, -1]);
});
