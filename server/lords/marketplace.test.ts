/*
 * Plays a seller and a buyer against the market and follows goods, money and messages through
 * offers, sales, withdrawals and expiry. The replies to purchases and whatever is pushed to the
 * seller are also written in the wire format, and a warning on the console fails the test. Both
 * lords are new for each test, and passTime brings on the takers and the end of offers.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { rules } from '../../data/rules';
import type { CommandName } from '../../src/net/messages';
import { NetCmd } from '../../src/net/NetCmd';
import { ByteBuffer } from '../../src/platform/ByteBuffer';
import { fitsSocket } from '../../src/rules/gearLevels';
import { loadMessages } from '../../tools/messages';
import equip from '../modules/equip';
import trade from '../modules/trade';
import { newLord } from '../testing/lords';
import { writeReply } from '../wire';
import { citiesOf, moveCity } from '../world/cities';
import { passTime } from '../world/clock';
import type { Player } from '../world/player';
import { enrich, stockOf } from './economy';
import { equipRule, gain, piecesOf } from './equipment';
import { find } from './estate';
import { gainHorsePiece } from './harness';
import { lettersOf } from './letters';
import { purseOf } from './purse';

const messages = await loadMessages();
/**
 * Silences warnings and records them, for the check after each test.
 */
const strangers = vi.spyOn(console, 'warn').mockReturnValue();
/**
 * The bytes are thrown away: writing only tries the reply against the layout of its command. The
 * reply comes back unchanged, so the function can be wrapped round a call.
 */
function send<T>(command: CommandName, reply: T): T {
  writeReply(messages.get(NetCmd[command])!.reply!, reply, new ByteBuffer());
  return reply;
}

let [seller, buyer]: Player[] = [];
let city: number;
let pushed: [command: string, reply: unknown][];
beforeEach(() => {
  [seller, buyer] = [newLord(), newLord()];
  [seller, buyer].forEach(enrich);
  [{ id: city }] = citiesOf(seller);
  pushed = [];
  seller.push = (command, reply) => void pushed.push([command, send(command, reply)]);
});
afterEach(() => expect(strangers).not.toHaveBeenCalled());
const offer = (equip: number, money: number) => trade.NET_COMM_TRADE_EQUIP_ORDER(seller, { city, equip, type: 0, money, password: '' }).nResult;
const own = () => trade.NET_COMM_TRADE_EQUIP_CHECKORDER(seller).arr;
const buy = (order: number) => send('NET_COMM_TRADE_EQUIP_BUY', trade.NET_COMM_TRADE_EQUIP_BUY(buyer, { city: citiesOf(buyer)[0].id, order, password: '' }));

test('what is worth its price finds a taker, and what is not comes back when its time is over', () => {
  const [cheap, dear] = [gain(seller, 1110), gain(seller, 1110)].map(({ nId }) => nId);
  // A price of 0 is refused with -2 and leaves the piece free, so the same one can be offered for
  // 4 right after.
  expect([offer(cheap, 0), offer(cheap, 4), offer(dear, 900)]).toEqual([-2, 1, 1]);
  trade.NET_COMM_TRADE_RESOURCE_ORDER(seller, { city, type: 4, num: 3_000_000, price: 3, password: '' });
  // Read after the orders are placed, so what was paid for them does not count and only the
  // proceeds show below.
  const [ingots, gold] = [purseOf(seller).ingots, stockOf(seller, city).nGold];
  const prices = () => own().map(({ nMoney }) => nMoney);

  passTime(20);
  expect(prices()).toEqual([4, 900]);
  passTime(600);
  expect(prices()).toEqual([900]);
  // The cheap piece brought its 4 ingots, and the order brought 3 million gold. Gold is rounded to
  // millions, so small other changes of the stock do not matter.
  expect([purseOf(seller).ingots - ingots, Math.round((stockOf(seller, city).nGold - gold) / 1e6)]).toEqual([4, 3]);
  expect(pushed.map(([command]) => command)).toContain('NET_COMM_MONEYINFO');
  expect(lettersOf(seller).slice(0, 2).map(({ from }) => from)).toEqual(['商会', '商会']);

  const [{ nId }] = own();
  // The dear piece had already waited 620 seconds, so three more days carry it past its end.
  passTime(72 * 3600);
  // The filter must leave exactly one message: the sold piece may not be reported as returned too.
  expect(pushed.filter(([command]) => command === 'NET_COMM_TRADE_EQUIP_CANCEL')).toEqual([[expect.anything(), expect.objectContaining({ nId, nType: 1110, nResult: 1 })]]);
  expect([piecesOf(seller).at(-1), own()]).toEqual([expect.objectContaining({ nId, nTieGen: -1 }), []]);
});

test('what the computer’s lords have sold or got they order again after three days', () => {
  // Type and amount without the order's id, and sorted, so that renewed offers compare equal
  // whatever their numbers and order.
  const listed = () => trade.NET_COMM_TRADE_RESOURCE_LIST(buyer, { city, page: 1 }).arr.map(({ nType, nNum }) => `${nType} ${nNum}`).sort();
  const before = listed();
  // The list is fetched once before the loop, so orders that vanish as they are filled do not
  // disturb the walk through it.
  for (const { nId: order } of trade.NET_COMM_TRADE_RESOURCE_LIST(buyer, { city, page: 1 }).arr) trade.NET_COMM_TRADE_RESOURCE_SELL(buyer, { city: citiesOf(buyer)[0].id, order, password: '' });
  expect([before.length, listed()]).toEqual([6, []]);
  // One minute before the three days are over nothing is back, and one minute after them all six
  // are.
  passTime(72 * 3600 - 60);
  expect(listed()).toEqual([]);
  passTime(120);
  expect(listed()).toEqual(before);
});

test('a piece that is sold again has no gems, whatever has become of the first one', () => {
  const pages = () => [1, 2, 3, 4, 5, 6, 7, 8].flatMap((page) => trade.NET_COMM_TRADE_EQUIP_LIST(buyer, { city, page }).arr);
  const [{ nId: order, nType }] = pages();
  const { nId: equipId } = buy(order) as { nId: number };
  // Looks for a stone that fits this kind of piece. The hole has to be made before the stone can
  // be set, and the result 1 shows that the buyer's piece really carries a gem.
  const { nType: stoneType } = rules.prop.find((prop) => fitsSocket(prop, equipRule(nType).nKind, false))!;
  equip.NET_COMM_EQUIP_HOLE(buyer, { equipId });
  expect(equip.NET_COMM_EQUIP_TAKE_STONE(buyer, { equipId, stoneType }).nResult).toBe(1);
  passTime(72 * 3600);
  // Would show the buyer's gem if the offer and the sold piece shared one nStoreArr. A missing
  // offer fails as well, since undefined is not an empty list.
  expect(find(pages(), 'nType', nType)?.nStoreArr).toEqual([]);
});

test('whoever still reads an old price cannot buy at the new one', () => {
  offer(gain(seller, 1110).nId, 5);
  const [{ nId: read }] = own();
  expect(trade.NET_COMM_TRADE_EQUIP_CANCEL(seller, { city, order: read })).toMatchObject({ nId: read, nResult: 1 });
  // The withdrawn order's id serves as the piece's id here. Offered again, the piece must be
  // listed under a new number, so the id read at price 5 finds nothing and buys nothing.
  offer(read, 900);
  expect(buy(read)).toEqual({ nResult: -3 });
  const [{ nId: now }] = own();
  expect([buy(now), piecesOf(buyer).at(-1)]).toMatchObject([{ nId: now, nMoney: 900, nResult: 1 }, { nId: now, nType: 1110 }]);
});

test('what a piece for horses adds is read under its attribute', () => {
  // A piece keeps its bonus in nForce whatever it raises; the amount is renamed here because the
  // market has to show it as nWit, with nForce at 0.
  const { nId: equip, nForce: nWit } = gainHorsePiece(seller, 2803);
  trade.NET_COMM_TRADE_EQUIP_ORDER(seller, { city, equip, type: 1, money: 900, password: '' });
  // Joins nine pages, as the offer may stand on any of them.
  const listed = Array.from({ length: 9 }, (_, i) => trade.NET_COMM_TRADE_EQUIP_LIST(buyer, { city, page: i + 1 }).arr).flat();
  for (const orders of [own(), listed]) expect(orders).toContainEqual(expect.objectContaining({ nType: 2803, nForce: 0, nWit }));
});

test('what was ordered for a city comes there, though it has moved meanwhile', () => {
  const [, second] = citiesOf(seller);
  trade.NET_COMM_TRADE_RESOURCE_ORDER(seller, { city: second.id, type: 4, num: 90_000_000, price: 3, password: '' });
  // The city object stays the same and takes a new id, so second.id below already means the new
  // place, while the order was given under the old one.
  moveCity(second, second.id + 1);
  const gold = stockOf(seller, second.id).nGold;
  const [{ nId: order }] = trade.NET_COMM_TRADE_RESOURCE_CHECKORDER(seller).arr;
  expect(trade.NET_COMM_TRADE_RESOURCE_SELL(buyer, { city: citiesOf(buyer)[0].id, order, password: '' }).nResult).toBe(1);
  expect(Math.round((stockOf(seller, second.id).nGold - gold) / 1e6)).toBe(90);
});
