import { ORDER_LASTS } from '../../src/rules/limits.ts';
import { at, now, onSecond } from '../world/clock.ts';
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

/** Orders that last three days, the own ones, and a page of all. The computer's lords order the same again and again. */
export class Marketplace<T> {
  private orders: Order<T>[];

  constructor(private readonly trade: Trade<T>) {
    this.orders = trade.orders.map(([price, goods], i) => ({ id: nextId(), price, time: now() - 3600 * i, goods }));
  }

  /** What is asked for after a deal is the first page. */
  page(wanted: number): { pageNum: number; pageId: number; arr: Order<T>[] } {
    for (const order of this.orders) if (!order.owner && now() - order.time >= ORDER_LASTS) order.time = now();
    const pageNum = Math.max(1, Math.ceil(this.orders.length / PAGE));
    const pageId = Math.min(Math.max(wanted, 1), pageNum);
    return { pageNum, pageId, arr: this.orders.slice((pageId - 1) * PAGE, pageId * PAGE) };
  }

  own(player: Player): Order<T>[] {
    return this.orders.filter(({ owner }) => owner === player);
  }

  /** An order that another than the player has placed. */
  others(player: Player, id: number): Order<T> | undefined {
    const order = find(this.orders, 'id', id);
    return order?.owner === player ? undefined : order;
  }

  /** One of the computer's lords takes it after some minutes, a good one quickly. If it is too greedy, its owner gets his own back when its time is over. */
  place(owner: Player, price: number, goods: T): void {
    const order = { id: nextId(), owner, price, time: now(), goods };
    this.orders.push(order);
    const greed = this.trade.greed(price, goods);
    const wait = greed > GREEDIEST ? ORDER_LASTS : 30 + 300 * greed ** 2;
    const end = onSecond((time) => {
      const isOpen = this.orders.includes(order);
      if (isOpen && time - order.time < wait) return;
      end();
      if (!isOpen) return;
      if (wait < ORDER_LASTS) return this.deal(order, rivals[order.id % rivals.length].name);
      this.remove(order);
      this.trade.back(owner, order);
    });
  }

  remove(order: Order<T>): void {
    this.orders = this.orders.filter((other) => other !== order);
  }

  deal(order: Order<T>, partner: string): void {
    this.remove(order);
    if (order.owner) return this.trade.dealt(order.owner, order, partner);
    // What he has bought the lord may change.
    const same = structuredClone(order);
    at(now() + ORDER_LASTS, () => this.orders.push({ ...same, id: nextId(), time: now() }));
  }
}
