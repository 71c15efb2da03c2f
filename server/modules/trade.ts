import { rules } from '../../data/rules/index.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import type { Answers } from '../answers.ts';
import { earn, purseOf, spend } from '../economy.ts';
import { bag, find, give, nextId, take } from '../estate.ts';
import { now, type Player } from '../player.ts';
import { drop, keep, newPiece, pieceOf, type Piece } from './equip.ts';
import { horsesOf, newHorse } from './horse.ts';
import { dropHorsePiece, keepHorsePiece, type HorsePiece } from './horseequip.ts';
import { isLocked } from './locker.ts';

/** What somebody offers; the computer's lords have no name. */
interface Order<T> {
  id: number;
  owner?: Player;
  price: number;
  time: number;
  goods: T;
}

const LASTS = 72 * 3600;
const PAGE = 8;
const MOST = 3;
const [CERTIFICATE, PIGEON] = [93, 193];
const GOODS = ['', 'nRice', 'nWood', 'nIron', 'nGold'] as const;
const isHorseGear = (type: number): boolean => Math.floor((type % 1000) / 100) === 8;

/** One market: orders that last three days, the own ones, and a page of all. */
class Market<T> {
  orders: Order<T>[];
  /** Gives back what an order took when its time is over. */
  constructor(offers: [price: number, goods: T][], private readonly back: (owner: Player, goods: T, price: number) => void) {
    this.orders = offers.map(([price, goods], i) => ({ id: nextId(), price, time: now() - 3600 * i, goods }));
  }
  get open(): Order<T>[] {
    for (const { owner, time, goods, price } of this.orders) if (owner && now() - time >= LASTS) this.back(owner, goods, price);
    return (this.orders = this.orders.filter(({ owner, time }) => !owner || now() - time < LASTS));
  }
  /** What is asked for after a deal is the first page. */
  page(at: number): { pageNum: number; pageId: number; arr: Order<T>[] } {
    const pageNum = Math.max(1, Math.ceil(this.open.length / PAGE));
    const pageId = Math.min(Math.max(at, 1), pageNum);
    return { pageNum, pageId, arr: this.orders.slice((pageId - 1) * PAGE, pageId * PAGE) };
  }
  own = (player: Player): Order<T>[] => this.open.filter(({ owner }) => owner === player);
  place = (owner: Player, price: number, goods: T, id = nextId()): void => void this.orders.push({ id, owner, price, time: now(), goods });
  close(id: number, buyer?: Player): Order<T> | undefined {
    const order = find(this.open, 'id', id);
    if (!order || (buyer ? order.owner === buyer : false)) return undefined;
    this.orders = this.orders.filter((other) => other !== order);
    return order;
  }
}

// --- the three markets

const returned = (piece: Piece | HorsePiece) => ({ ...piece, nTieGen: -1 });
const hand = (player: Player, piece: Piece | HorsePiece): void => void (isHorseGear(piece.nType) ? keepHorsePiece(player, returned(piece) as HorsePiece) : keep(player, returned(piece) as Piece));
const pieces = new Market<Piece | HorsePiece>(
  rules.equip.filter(({ nLevel }) => nLevel >= 15 && nLevel <= 60).map(({ nType, nLevel }) => [2 * nLevel, newPiece(nType)]),
  (owner, piece) => {
    hand(owner, piece);
    owner.push('NET_COMM_TRADE_EQUIP_CANCEL', { ...piece, nResult: 1 });
  },
);
const wanted = new Market<{ nType: number; nNum: number }>(
  [[30, { nType: 1, nNum: 20000 }], [55, { nType: 2, nNum: 30000 }], [90, { nType: 3, nNum: 40000 }], [20, { nType: 4, nNum: 10000 }], [160, { nType: 1, nNum: 90000 }]],
  (owner, _goods, price) => {
    refund(owner, price);
    owner.push('NET_COMM_TRADE_RESOURCE_CANCEL', { nMoney: price, nResult: 1 });
  },
);
const rarities = new Market<{ nPtype: number; nNum: number; nKind: number; nPropID: number }>(
  [[1200, rare(7075)], [2500, rare(7076)], [4800, rare(7077)], [5200, rare(905, 1)]],
  (owner, goods) => {
    receive(owner, goods);
    owner.push('NET_COMM_PROP_SELL_CANCEL', { ...goods, nResult: 1 });
  },
);

function rare(nPtype: number, nKind = 0) {
  return { nPtype, nNum: 1, nKind, nPropID: 0 };
}
function receive(player: Player, goods: ReturnType<typeof rare>): void {
  if (!goods.nKind) return give(player, goods.nPtype, goods.nNum);
  const horse = newHorse(goods.nPtype);
  goods.nPropID = horse.nId;
  horsesOf(player).push(horse);
}
function loseHorse(player: Player, id: number): boolean {
  const at = horsesOf(player).findIndex(({ nId }) => nId === id);
  if (at >= 0) horsesOf(player).splice(at, 1);
  return at >= 0;
}
function refund(player: Player, price: number): void {
  earn(player, { ingots: price });
  give(player, CERTIFICATE);
}

/** Pays for what another lord sells, with as many certificates as it takes. */
function buy(player: Player, { price, owner }: Order<unknown>, certificates: number): boolean {
  if (purseOf(player).ingots < price || !take(player, CERTIFICATE, certificates)) return false;
  spend(player, { ingots: price });
  if (owner) earn(owner, { ingots: price });
  return true;
}

export default {
  NET_COMM_TRADE_EQUIP_LIST: (_player, [, , page]) => {
    const { arr, ...pages } = pieces.page(page);
    return { ...pages, arr: arr.map(({ id, price, time, owner, goods }) => ({ ...goods, nId: id, nMoney: price, nTime: time, nUserId: owner?.id })) };
  },
  NET_COMM_TRADE_EQUIP_CHECKORDER: (player) => ({ arr: pieces.own(player).map(({ id, price, time, goods }) => ({ ...goods, nId: id, nMoney: price, nTime: time })) }),
  NET_COMM_TRADE_EQUIP_BUY: (player, [, , id, password]) => {
    if (isLocked(player, 'bTrade', password)) return { nResult: -100 };
    const order = find(pieces.open, 'id', id);
    if (!order || order.owner === player) return { nResult: -3 };
    const { nForce, nWit = 0, nPower = 0, nCommand = 0, nQuick = 0 } = order.goods as Piece;
    if (!buy(player, order, Math.floor((nForce + nWit + nPower + nCommand + nQuick) / 5) + 1)) return { nResult: -2 };
    pieces.close(id);
    hand(player, order.goods);
    return { ...order.goods, nMoney: order.price, nResult: 1 };
  },
  NET_COMM_TRADE_EQUIP_ORDER: (player, [, , id, type, money, password]) => {
    if (isLocked(player, 'bTrade', password)) return { nResult: -100 };
    if (pieces.own(player).length >= MOST) return { nResult: -3 };
    const piece = type ? dropHorsePiece(player, id) : pieceOf(player, id);
    if (!piece || money < 1 || (!type && !drop(player, id))) return { nResult: -2 };
    pieces.place(player, money, piece, id);
    return { nId: id, nType: type, nResult: 1 };
  },
  NET_COMM_TRADE_EQUIP_CANCEL: (player, [, , id]) => {
    const order = find(pieces.own(player), 'id', id);
    if (!order) return { nResult: -3 };
    pieces.close(id);
    hand(player, order.goods);
    return { ...order.goods, nResult: 1, bNotice: 1 };
  },

  NET_COMM_TRADE_RESOURCE_LIST: (_player, [, , page]) => {
    const { arr, ...pages } = wanted.page(page);
    return { ...pages, arr: arr.map(({ id, price, time, owner, goods }) => ({ ...goods, nId: id, nMoney: price, nTime: time, nUserId: owner?.id })) };
  },
  NET_COMM_TRADE_RESOURCE_CHECKORDER: (player) => ({ arr: wanted.own(player).map(({ id, price, time, goods }) => ({ ...goods, nId: id, nMoney: price, nTime: time })) }),
  NET_COMM_TRADE_RESOURCE_SELL: (player, [, city, id, password]) => {
    if (isLocked(player, 'bTrade', password)) return { nCity: city, nResult: -100 };
    const order = find(wanted.open, 'id', id);
    if (!order || order.owner === player) return { nCity: city, nResult: -3 };
    const { nType, nNum } = order.goods;
    if (!spend(player, { [GOODS[nType]]: nNum }, city)) return { nCity: city, nResult: -2 };
    wanted.close(id);
    if (order.owner) earn(order.owner, { [GOODS[nType]]: nNum });
    earn(player, { ingots: order.price });
    return { nCity: city, nType, nNum, nMoney: order.price, nResult: 1 };
  },
  NET_COMM_TRADE_RESOURCE_ORDER: (player, [, , nType, nNum, price, password]) => {
    if (isLocked(player, 'bTrade', password)) return { nResult: -100 };
    if (wanted.own(player).length >= MOST) return { nResult: -3 };
    if (!GOODS[nType] || nNum < 1 || price < 1 || purseOf(player).ingots < price || !take(player, CERTIFICATE)) return { nResult: -2 };
    spend(player, { ingots: price });
    wanted.place(player, price, { nType, nNum });
    return { nMoney: price, nResult: 1 };
  },
  NET_COMM_TRADE_RESOURCE_CANCEL: (player, [, , id]) => {
    const order = find(wanted.own(player), 'id', id);
    if (!order) return { nResult: -3 };
    wanted.close(id);
    refund(player, order.price);
    return { nMoney: order.price, nResult: 1, bNotice: 1 };
  },

  NET_COMM_PROP_TRADE_INFO: (_player, [, , page]) => {
    const { pageNum, pageId, arr } = rarities.page(page);
    return { nTotalPage: pageNum, nPage: pageId, arr: arr.map(({ id, price, time, owner, goods }) => ({ ...goods, nID: id, nMoney: price, nStartTime: time, nOwner: owner?.id, nLevel: 1 })) };
  },
  NET_COMM_PROP_SELF_TRADE_LIST: (player) => ({ arr: rarities.own(player).map(({ id, price, time, goods }) => ({ ...goods, nID: id, nMoney: price, nTime: time, nLevel: 1 })) }),
  NET_COMM_PROP_BUY_TRADE: (player, [, , id, password]) => {
    if (isLocked(player, 'bSkillTieOff', password)) return { nResult: -100 };
    const order = find(rarities.open, 'id', id);
    if (!order || order.owner === player) return { nResult: -3 };
    const { nKind, nPtype } = order.goods;
    if (!buy(player, order, (nKind ? C.TRADE_GODHORSE_COST : C.TRADE_TREASURE_COST)[nPtype] ?? 0)) return { nResult: -1 };
    rarities.close(id);
    receive(player, order.goods);
    return { ...order.goods, nMoney: order.price, nResult: 1, nLevel: 1 };
  },
  NET_COMM_PROP_SELL_TRADE: (player, [, , nPtype, nNum, money, password, , , nKind, nPropID]) => {
    const goods = { nPtype, nNum, nKind, nPropID };
    if (isLocked(player, 'bSkillTieOff', password)) return { ...goods, nResult: -100 };
    if (rarities.own(player).length >= MOST) return { ...goods, nResult: -3 };
    if (money < 1 || nNum < 1 || !(nKind ? loseHorse(player, nPropID) : take(player, nPtype, nNum))) return { ...goods, nResult: -2 };
    rarities.place(player, money, goods);
    return { ...goods, nResult: 1 };
  },
  NET_COMM_PROP_SELL_CANCEL: (player, [, , id]) => {
    const order = find(rarities.own(player), 'id', id);
    if (!order) return { nResult: -3 };
    rarities.close(id);
    receive(player, order.goods);
    return { ...order.goods, nResult: 1, nNotice: 1, nLevel: 1 };
  },

  /** The rarer the thing, the more pigeons carry it. */
  NET_COMM_PROP_MAIL_SEND: (player, [, nPtype, name, password], accounts) => {
    const friend = accounts.byNickname(name);
    const nPropNum = C.TRADE_TREASURE_COST[nPtype] ?? 0;
    if (isLocked(player, 'bPropDrop', password) || !friend || friend === player || !nPropNum || !bag(player).has(nPtype) || !take(player, PIGEON, nPropNum)) return { nResult: -1 };
    take(player, nPtype);
    give(friend, nPtype);
    friend.push('NET_COMM_ADD_GOLDTICKET', { nPropType: nPtype, nNum: 1 });
    return { nResult: 1, nPtype, nPropNum };
  },
  NET_COMM_HORSE_MAIL_SEND: (player, [, id, name, password], accounts) => {
    const friend = accounts.byNickname(name);
    const horse = find(horsesOf(player), 'nId', id);
    const nPropNum = C.TRADE_GODHORSE_COST[horse?.nType ?? 0] ?? 0;
    if (isLocked(player, 'bHorseDrop', password) || !friend || friend === player || !nPropNum || !take(player, PIGEON, nPropNum)) return { nResult: -1 };
    loseHorse(player, id);
    const arrived = newHorse(horse!.nType);
    horsesOf(friend).push(arrived);
    friend.push('NET_COMM_HORSE_MAIL_RECEIVED', { nId: arrived.nId, nType: arrived.nType, nLv: 1 });
    return { nResult: 1, nHorseid: id, nPropNum };
  },
} satisfies Answers;
