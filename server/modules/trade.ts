/*
 * Runs markets on the shared Marketplace class for gear, wished-for resources, and rarities with
 * horses, and also sends rarities and horses to other lords by pigeon. Placing an order takes the
 * goods or ingots from the player at once, so an open order holds them until it ends. A deal
 * passes them on and the dealt hook serves the owner; a cancel or the back hook returns them. The
 * handlers deal with the acting player, the hooks with the other side.
 */
import { rules } from '../../data/rules/index.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { isHorseGear } from '../../src/rules/gearLevels.ts';
import type { Answers } from '../answers.ts';
import { earn, moneyOf, spend } from '../lords/economy.ts';
import { drop, keep, newPiece, pieceOf, type Piece } from '../lords/equipment.ts';
import { bag, find, give, nameOf, take } from '../lords/estate.ts';
import { statOf } from '../lords/gear.ts';
import { dropHorsePiece, harnessRule, keepHorsePiece, type HorsePiece } from '../lords/harness.ts';
import { horsesOf, newHorse } from '../lords/horses.ts';
import { announceGift, deliver } from '../lords/letters.ts';
import { isLocked } from '../lords/lock.ts';
import { suppliesOf } from '../lords/loyalty.ts';
import { Marketplace, type Order } from '../lords/marketplace.ts';
import { loseHorse } from '../lords/partings.ts';
import { RARITIES, worthOf } from '../lords/prices.ts';
import { purseOf } from '../lords/purse.ts';
import { removals } from '../world/cities.ts';
import type { Player } from '../world/player.ts';

/**
 * Counted for each market apart, so a player may have three orders open in every one of them at
 * once.
 */
const MOST = 3;
/**
 * The position is the nType of a wish. WARES must keep the same order, or the letter would name
 * other goods than those paid out.
 */
const GOODS = ['', 'nRice', 'nWood', 'nIron', 'nGold'] as const;

// --- the three markets

/** Here nobody wears it. */
type Gear = Omit<Piece, 'nTieGen'> | Omit<HorsePiece, 'nTieGen'>;
/**
 * Leaves nTieGen out before a piece is offered; hand sets it to -1 when the piece reaches a
 * player, so no wearer passes from seller to buyer.
 */
const unworn = ({ nTieGen: _wearer, ...piece }: Piece | HorsePiece): Gear => piece;
/** A piece has the id of its last order: who knows it from an older one cannot buy it at another price. */
function hand(player: Player, { id, goods }: Order<Gear>): Gear {
  const piece = { ...goods, nId: id };
  if (isHorseGear(piece.nType)) keepHorsePiece(player, { ...piece, nTieGen: -1 } as HorsePiece);
  else keep(player, { ...piece, nTieGen: -1 } as Piece);
  return piece;
}

/**
 * Each entry of orders is a price with its goods: a type of level 15 is offered for 30 ingots, one
 * of level 60 for 120.
 */
const pieces = new Marketplace<Gear>({
  orders: rules.equip.filter(({ nLevel }) => nLevel >= 15 && nLevel <= 60).map(({ nType, nLevel }) => [2 * nLevel, unworn(newPiece(nType))]),
  // The price against the worth: 1 is par, and asking twice the worth gives 2.
  greed: (price, { nType }) => price / worthOf(nType),
  // The buy handler charges only the buyer; the owner gets his ingots and his letter here, through
  // sold.
  dealt(owner, { price, goods }, buyer) {
    owner.push('NET_COMM_TRADE_EQUIP_CHECKORDER', ownPieces(owner));
    sold(owner, price, nameOf(goods.nType), buyer);
  },
  back(owner, order) {
    owner.push('NET_COMM_TRADE_EQUIP_CANCEL', { ...hand(owner, order), nResult: 1, bNotice: 0 });
  },
});
/** What a piece for horses adds stands under the attribute that it raises. */
const shown = (goods: Gear): Gear => (isHorseGear(goods.nType) ? { ...goods, nForce: 0, [statOf(harnessRule(goods.nType).nKind)]: goods.nForce } : goods);
/**
 * nId comes after the spread so that the order's id replaces any id inside the goods; a cancel
 * finds the order by it.
 */
const ownPieces = (player: Player) => ({ arr: pieces.own(player).map(({ id, price, time, goods }) => ({ ...shown(goods), nId: id, nMoney: price, nTime: time })) });

/**
 * Here the owner is the one who buys: the goods are what he wants, and the price is the ingots he
 * paid in when placing the order.
 */
interface Wish {
  nType: number;
  nNum: number;
  /** The city to which the goods are brought. */
  city?: number;
}
const WARES = ['', '粮食', '木材', '铁锭', '黄金'];
/** So much the market gives for an ingot, and ten times as much of what is not gold. No lord pays more, even for gold that was won on the market. */
const PER_INGOT = 1e6;
const wanted = new Marketplace<Wish>({
  orders: [[1, { nType: 1, nNum: 1.2e7 }], [1, { nType: 4, nNum: 1.5e6 }], [2, { nType: 2, nNum: 2.2e7 }], [3, { nType: 3, nNum: 3.2e7 }], [5, { nType: 4, nNum: 7.2e6 }], [8, { nType: 1, nNum: 8.5e7 }]],
  // Turned round against the other markets, since this owner asks for goods and offers ingots. The
  // order of 2 ingots for 2.2e7 of type 2 gives 2.2e7 / 10 / 1e6 / 2 = 1.1; for gold the division
  // by 10 falls away.
  greed: (price, { nType, nNum }) => nNum / (nType === C.RESOURCE_GOLD ? 1 : 10) / PER_INGOT / price,
  dealt(owner, { goods: { nType, nNum, city } }, seller) {
    earn(owner, { [GOODS[nType]]: nNum }, city);
    if (city) owner.push('NET_COMM_SOURCEINFO', suppliesOf(owner, city));
    owner.push('NET_COMM_TRADE_RESOURCE_CHECKORDER', ownWishes(owner));
    tell(owner, `${WARES[nType]}已运到`, `${seller}的商队已将${nNum}${WARES[nType]}运入城中。`);
  },
  back(owner, { price }) {
    refund(owner, price);
    owner.push('NET_COMM_TRADE_RESOURCE_CANCEL', { nMoney: price, nResult: 1 });
  },
});
// An open wish follows its city to the new id, or the goods would be sent to the old one. The
// change is written into the order's goods, so own must hand out the live orders and not copies.
removals.add((player, from, to) => {
  for (const { goods } of wanted.own(player)) if (goods.city === from) goods.city = to;
});
const ownWishes = (player: Player) => ({ arr: wanted.own(player).map(({ id, price, time, goods }) => ({ ...goods, nId: id, nMoney: price, nTime: time })) });

/**
 * nKind is 0 for a treasure and 1 for a horse, and decides below which list, cost table and store
 * apply. In these offers nPropID stays 0 until receive has made the horse.
 */
const rare = (nPtype: number, nKind = 0) => ({ nPtype, nNum: 1, nKind, nPropID: 0, nLevel: 1 });
const rarities = new Marketplace<ReturnType<typeof rare>>({
  orders: [...C.TRADE_TREASURE_LIST.map((type) => rare(type)), ...C.TRADE_GODHORSE_LIST.map((type) => rare(type, 1))].map((goods) => [RARITIES[goods.nPtype], goods]),
  greed: (price, { nPtype, nNum }) => price / (RARITIES[nPtype] * nNum),
  dealt(owner, { price, goods }, buyer) {
    owner.push('NET_COMM_PROP_SELF_TRADE_LIST', ownRarities(owner));
    sold(owner, price, goods.nKind ? find(rules.horse_condition, 'nID', goods.nPtype)!.strName : nameOf(goods.nPtype), buyer);
  },
  back(owner, { goods }) {
    // This must run before the push: for a horse it writes the new id into goods, which the
    // message then spreads.
    receive(owner, goods);
    owner.push('NET_COMM_PROP_SELL_CANCEL', { ...goods, nResult: 1 });
  },
});
const ownRarities = (player: Player) => ({ arr: rarities.own(player).map(({ id, price, time, goods }) => ({ ...goods, nID: id, nMoney: price, nTime: time })) });

const tell = (player: Player, title: string, text: string): void => deliver(player, { from: '商会', title, text, city: -1 });
function sold(owner: Player, price: number, name: string, buyer: string): void {
  earn(owner, { ingots: price });
  owner.push('NET_COMM_MONEYINFO', moneyOf(owner));
  tell(owner, `${name}已售出`, `${buyer}买下了您的${name}，${price}元宝已经入账。`);
}

function receive(player: Player, goods: ReturnType<typeof rare>): void {
  if (!goods.nKind) return give(player, goods.nPtype, goods.nNum);
  // The offered horse is gone from its seller, so an equal one is made from type and level. Its
  // new id replaces the one in nPropID.
  const horse = newHorse(goods.nPtype, goods.nLevel);
  goods.nPropID = horse.nId;
  horsesOf(player).push(horse);
}
function refund(player: Player, price: number): void {
  earn(player, { ingots: price });
  give(player, C.PROP_JIAOYIZHENG);
}

/** Pays for what another lord sells, with as many certificates as it takes. */
const buy = (player: Player, price: number, certificates: number): boolean => purseOf(player).ingots >= price && take(player, C.PROP_JIAOYIZHENG, certificates) && spend(player, { ingots: price });

/**
 * In these answers nResult is 1 for success and -100 when a lock is not opened by the password.
 * The other negative numbers differ in meaning from handler to handler.
 */
export default {
  NET_COMM_TRADE_EQUIP_LIST: (_player, { page }) => {
    const { arr, ...pages } = pieces.page(page);
    return { ...pages, arr: arr.map(({ id, price, time, owner, goods }) => ({ ...shown(goods), nId: id, nMoney: price, nTime: time, nUserId: owner?.id })) };
  },
  NET_COMM_TRADE_EQUIP_CHECKORDER: ownPieces,
  NET_COMM_TRADE_EQUIP_BUY: (player, { order: id, password }) => {
    if (isLocked(player, 'bTrade', password)) return { nResult: -100 };
    const order = pieces.others(player, id);
    if (!order) return { nResult: -3 };
    const { nForce, nWit = 0, nPower = 0, nCommand = 0, nQuick = 0 } = order.goods as Piece;
    // One certificate, and one more for each full 5 points: a sum of 12 gives floor(2.4) + 1 = 3.
    // buy looks at the purse before it takes certificates, so a lord who is short of ingots keeps
    // them.
    if (!buy(player, order.price, Math.floor((nForce + nWit + nPower + nCommand + nQuick) / 5) + 1)) return { nResult: -2 };
    pieces.deal(order, player.nickname);
    return { ...hand(player, order), nMoney: order.price, nResult: 1, nAndroid: 0 };
  },
  NET_COMM_TRADE_EQUIP_ORDER: (player, { equip, type, money, password }) => {
    if (isLocked(player, 'bTrade', password)) return { nResult: -100 };
    if (pieces.own(player).length >= MOST) return { nResult: -3 };
    // With money below 1 nothing is touched. dropHorsePiece takes the piece out and returns it,
    // while pieceOf only looks it up, which is why the next line calls drop for gear that is not
    // for horses.
    const piece = money < 1 ? undefined : type ? dropHorsePiece(player, equip) : pieceOf(player, equip);
    if (!piece || (!type && !drop(player, equip))) return { nResult: -2 };
    pieces.place(player, money, unworn(piece));
    return { nId: equip, nType: type, nResult: 1 };
  },
  NET_COMM_TRADE_EQUIP_CANCEL: (player, { order: id }) => {
    const order = find(pieces.own(player), 'id', id);
    if (!order) return { nResult: -3 };
    pieces.remove(order);
    // The piece returns with the order's id as its nId, not with the id under which it was
    // offered.
    return { ...hand(player, order), nResult: 1, bNotice: 1 };
  },

  NET_COMM_TRADE_RESOURCE_LIST: (_player, { page }) => {
    const { arr, ...pages } = wanted.page(page);
    return { ...pages, arr: arr.map(({ id, price, time, owner, goods }) => ({ ...goods, nId: id, nMoney: price, nTime: time, nUserId: owner?.id })) };
  },
  NET_COMM_TRADE_RESOURCE_CHECKORDER: ownWishes,
  NET_COMM_TRADE_RESOURCE_SELL: (player, { city, order: id, password }) => {
    if (isLocked(player, 'bTrade', password)) return { nCity: city, nResult: -100 };
    const order = wanted.others(player, id);
    if (!order) return { nCity: city, nResult: -3 };
    const { nType, nNum } = order.goods;
    if (!spend(player, { [GOODS[nType]]: nNum }, city)) return { nCity: city, nResult: -2 };
    wanted.deal(order, player.nickname);
    // These ingots left the owner's purse when he placed the wish, so the deal does not charge him
    // again.
    earn(player, { ingots: order.price });
    return { nCity: city, nType, nNum, nMoney: order.price, nResult: 1 };
  },
  NET_COMM_TRADE_RESOURCE_ORDER: (player, { city, type: nType, num: nNum, price, password }) => {
    if (isLocked(player, 'bTrade', password)) return { nResult: -100 };
    if (wanted.own(player).length >= MOST) return { nResult: -3 };
    // take stands last, so a certificate is used only when type, amounts and purse have passed.
    // The purse is checked here because the result of spend is not looked at afterwards.
    if (!GOODS[nType] || nNum < 1 || price < 1 || purseOf(player).ingots < price || !take(player, C.PROP_JIAOYIZHENG)) return { nResult: -2 };
    spend(player, { ingots: price });
    wanted.place(player, price, { nType, nNum, city });
    return { nMoney: price, nResult: 1 };
  },
  NET_COMM_TRADE_RESOURCE_CANCEL: (player, { order: id }) => {
    const order = find(wanted.own(player), 'id', id);
    if (!order) return { nResult: -3 };
    wanted.remove(order);
    refund(player, order.price);
    return { nMoney: order.price, nResult: 1, bNotice: 1 };
  },

  NET_COMM_PROP_TRADE_INFO: (_player, { page }) => {
    const { pageNum, pageId, arr } = rarities.page(page);
    return { nTotalPage: pageNum, nPage: pageId, arr: arr.map(({ id, price, time, owner, goods }) => ({ ...goods, nID: id, nMoney: price, nStartTime: time, nOwner: owner?.id })) };
  },
  NET_COMM_PROP_SELF_TRADE_LIST: ownRarities,
  NET_COMM_PROP_BUY_TRADE: (player, { order: id, password }) => {
    if (isLocked(player, 'bSkillTieOff', password)) return { nResult: -100 };
    const order = rarities.others(player, id);
    if (!order) return { nResult: -3 };
    const { nKind, nPtype } = order.goods;
    if (!buy(player, order.price, (nKind ? C.TRADE_GODHORSE_COST : C.TRADE_TREASURE_COST)[nPtype] ?? 0)) return { nResult: -1 };
    rarities.deal(order, player.nickname);
    receive(player, order.goods);
    return { ...order.goods, nMoney: order.price, nResult: 1 };
  },
  /** Only rarities have a price. What a horse is, it says itself. */
  NET_COMM_PROP_SELL_TRADE: (player, { nType, num, money, password, nKind, nPropID }) => {
    const horse = nKind ? find(horsesOf(player), 'nId', nPropID) : undefined;
    // A horse counts as one, whatever num says. Its level goes into the order, because receive
    // later builds the horse from type and level alone.
    const goods = { nPtype: horse?.nType ?? nType, nNum: horse ? 1 : num, nKind, nPropID, nLevel: horse?.nLevel ?? 1 };
    if (isLocked(player, 'bSkillTieOff', password)) return { ...goods, nResult: -100 };
    if (rarities.own(player).length >= MOST) return { ...goods, nResult: -3 };
    const isRare = (nKind ? C.TRADE_GODHORSE_LIST : C.TRADE_TREASURE_LIST).includes(goods.nPtype);
    // Taking the goods is the last condition, so a refusal over type, price or amount leaves them
    // with the player.
    if (!isRare || money < 1 || num < 1 || !(nKind ? loseHorse(player, nPropID) : take(player, nType, num))) return { ...goods, nResult: -2 };
    rarities.place(player, money, goods);
    return { ...goods, nResult: 1 };
  },
  NET_COMM_PROP_SELL_CANCEL: (player, { order: id }) => {
    const order = find(rarities.own(player), 'id', id);
    if (!order) return { nResult: -3 };
    rarities.remove(order);
    receive(player, order.goods);
    return { ...order.goods, nResult: 1, nNotice: 1 };
  },

  /** The rarer the thing, the more pigeons carry it. */
  NET_COMM_PROP_MAIL_SEND: (player, { nType: nPtype, name, password }, accounts) => {
    if (isLocked(player, 'bSkillTieOff', password)) return { nResult: -100 };
    const friend = accounts.byNickname(name);
    if (!friend || friend === player) return { nResult: -68 };
    // A type without an entry costs 0 and is refused below, so only what the table lists can be
    // sent.
    const nPropNum = C.TRADE_TREASURE_COST[nPtype] ?? 0;
    if (!nPropNum || !bag(player).has(nPtype) || !take(player, C.PROP_FEIGEXINSHI, nPropNum)) return { nResult: -1 };
    take(player, nPtype);
    give(friend, nPtype);
    friend.push('NET_COMM_ADD_GOLDTICKET', { nPropType: nPtype, nNum: 1 });
    announceGift(player, friend, nameOf(nPtype));
    return { nResult: 1, nPtype, nPropNum };
  },
  NET_COMM_HORSE_MAIL_SEND: (player, { nPropID: id, name, password }, accounts) => {
    if (isLocked(player, 'bSkillTieOff', password)) return { nResult: -100 };
    const friend = accounts.byNickname(name);
    if (!friend || friend === player) return { nResult: -68 };
    const horse = find(horsesOf(player), 'nId', id);
    // An unknown horse is looked up as type 0, which must have no cost in the table: the horse!
    // below depends on this refusal.
    const nPropNum = C.TRADE_GODHORSE_COST[horse?.nType ?? 0] ?? 0;
    if (!nPropNum || !take(player, C.PROP_FEIGEXINSHI, nPropNum)) return { nResult: -1 };
    loseHorse(player, id);
    // The friend gets a new horse of the same type and level with its own id; the answer to the
    // sender names the old one.
    const arrived = newHorse(horse!.nType, horse!.nLevel);
    horsesOf(friend).push(arrived);
    friend.push('NET_COMM_HORSE_MAIL_RECEIVED', { nId: arrived.nId, nType: arrived.nType, nLv: arrived.nLevel });
    announceGift(player, friend, arrived.strName);
    return { nResult: 1, nHorseid: id, nPropNum };
  },
} satisfies Answers;
