import { ORDER_LASTS } from '../../src/rules/limits.ts';
import { now, onSecond } from '../world/clock.ts';
import type { Player } from '../world/player.ts';
import { rivals } from '../world/rivals.ts';
import { find, nextId } from './estate.ts';

/** What somebody offers or wants; the computer's lords have no name. */
export interface Order<T> {
  id: number;
  owner?: Player;
  price: number;
  time: number;
  goods: T;
}

interface Trade<T> {
  /** What the computer's lords have ordered. */
  orders: readonly (readonly [price: number, goods: T])[];
  /** How bad an order is for who takes it: at 1 it is fair. */
  greed(price: number, goods: T): number;
  /** Somebody has taken the order: its owner gets what it brought. */
  dealt(owner: Player, order: Order<T>, partner: string): void;
  /** Its time is over: the owner gets back what it took. */
  back(owner: Player, order: Order<T>): void;
}

const PAGE = 8;
const GREEDIEST = 1.5;

/** Orders that last three days, the own ones, and a page of all. */
export class Marketplace<T> {
  private orders: Order<T>[];

  constructor(private readonly trade: Trade<T>) {
    this.orders = trade.orders.map(([price, goods], i) => ({ id: nextId(), price, time: now() - 3600 * i, goods }));
  }

  /** When the time of an order is over, its owner gets his own back; the computer's lords order the same again. */
  get open(): Order<T>[] {
    const isOld = ({ time }: Order<T>): boolean => now() - time >= ORDER_LASTS;
    for (const order of this.orders.filter(isOld)) {
      if (order.owner) this.trade.back(order.owner, order);
      else order.time = now();
    }
    return (this.orders = this.orders.filter((order) => !isOld(order)));
  }

  /** What is asked for after a deal is the first page. */
  page(at: number): { pageNum: number; pageId: number; arr: Order<T>[] } {
    const pageNum = Math.max(1, Math.ceil(this.open.length / PAGE));
    const pageId = Math.min(Math.max(at, 1), pageNum);
    return { pageNum, pageId, arr: this.orders.slice((pageId - 1) * PAGE, pageId * PAGE) };
  }

  own(player: Player): Order<T>[] {
    return this.open.filter(({ owner }) => owner === player);
  }

  /** An order that another than the player has placed. */
  others(player: Player, id: number): Order<T> | undefined {
    const order = find(this.open, 'id', id);
    return order?.owner === player ? undefined : order;
  }

  /** One of the computer's lords takes it after some minutes, unless it is too greedy; a good one goes quickly. */
  place(owner: Player, price: number, goods: T, id = nextId()): void {
    const order = { id, owner, price, time: now(), goods };
    this.orders.push(order);
    const greed = this.trade.greed(price, goods);
    if (greed > GREEDIEST) return;
    const end = onSecond((time) => {
      const open = this.orders.includes(order);
      if (open && time - order.time < 30 + 300 * greed ** 2) return;
      end();
      if (open) this.deal(order, rivals[id % rivals.length].name);
    });
  }

  remove(order: Order<T>): void {
    this.orders = this.orders.filter((other) => other !== order);
  }

  deal(order: Order<T>, partner: string): void {
    this.remove(order);
    if (order.owner) this.trade.dealt(order.owner, order, partner);
  }
}
