import { afterAll, expect, test, vi } from 'vitest';
import type { RequestName } from '../src/net/messages';
import { ConstantGlobal as C } from '../src/rules/ConstantGlobal';
import { cellAt, cellId } from '../src/rules/cells';
import { ORDER_LASTS } from '../src/rules/limits';
import { moveSoldiers } from './lords/camps';
import { enrich, stockOf } from './lords/economy';
import { piecesOf } from './lords/equipment';
import { bag, find, generalsOf, give } from './lords/estate';
import { harnessOf } from './lords/harness';
import { dismount, gainHorse, horsesOf } from './lords/horses';
import { purseOf } from './lords/purse';
import { allianceNamed, allianceOf, alliances } from './lords/unions';
import { startServer } from './main';
import trade from './modules/trade';
import { dealingsOf, themes, type Read, type Theme } from './testing/dealings';
import { Visitor } from './testing/visitor';
import { garrisonsOf } from './war/garrisons';
import { isFree, lands, landsOf } from './war/lands';
import { marchesOf } from './war/marches';
import { stayOf } from './war/rooms';
import { anyOf, below, shuffled } from './world/chance';
import { cities, citiesOf, isOwn } from './world/cities';
import { hearers, now, until } from './world/clock';
import { placeAt } from './world/map';
import type { Player } from './world/player';

// Lords live together, each over lines of his own, and do to one another what they can. SEED=3 DAYS=21 LORDS=20 tells
// another life, a longer one, and one of more lords.
const { SEED = '1', DAYS = '3', LORDS = '8' } = process.env;

/** Days of seconds. */
vi.hoisted(() => vi.useFakeTimers({
  toFake: ['Date', 'performance', 'setTimeout', 'clearTimeout', 'setInterval', 'clearInterval'], now: 60_000 * Math.floor(Date.now() / 60_000),
}));

/** Whatever the server complains of ends the story. */
let complain: (why: Error) => void;
const complaint = new Promise<never>((_, fail) => (complain = fail));
complaint.catch(() => {});
for (const level of ['error', 'warn'] as const) vi.spyOn(console, level).mockImplementation((...words) => complain(new Error(words.map((word) => (word as Error).stack ?? word).join(' '))));

const server = await startServer(0);
const { serverConfig: { socketPort } } = await (await fetch(`${server.address}/resource/game.json`)).json() as { serverConfig: { socketPort: number } };
afterAll(() => server.close());

interface Neighbour {
  player: Player;
  /** The pages on which he plays. */
  pages: Visitor[];
  read: Read;
}
const lords: Neighbour[] = [];
const story: string[] = [];

// --- the time, and the lines

/** The sockets are heard, and what waits for its turn is done. */
async function turn(): Promise<void> {
  for (let i = 0; i < 5; i++) await Promise.race([new Promise(setImmediate), complaint]);
}

async function pass(seconds: number): Promise<void> {
  for (let rest = seconds; rest > 0; rest -= 600) {
    vi.advanceTimersByTime(1000 * Math.min(rest, 600));
    await turn();
  }
}

function found(rich: boolean): void {
  const account = `君${lords.length}`;
  server.accounts.register(account, 'x');
  server.accounts.createRole(account, 'x', { nickname: account, cityname: '家', picture: 1, sex: 0, province: 0, firstGeneral: 11 });
  const player = server.accounts.byNickname(account)!;
  lords.push({ player, pages: [], read: {} });
  if (!rich) return;
  enrich(player);
  gainHorse(player, C.TRADE_GODHORSE_LIST[0]);
  // Whose generals wear nothing can trade it, and give up cities.
  for (const piece of [...piecesOf(player), ...harnessOf(player)]) piece.nTieGen = -1;
  for (const horse of horsesOf(player)) dismount(horse);
}

/** He lacks neither soldiers nor what he trades, nor pigeons and certificates for it. */
function supply(player: Player): void {
  for (const { id } of citiesOf(player)) for (const type of [1, 2, 3, 4, 5, 8, 9]) moveSoldiers(player, id, type, 5000);
  for (const type of C.TRADE_TREASURE_LIST) give(player, type);
  for (const type of [93, 193]) give(player, type, 1000);
}

/** What everybody sees who comes. */
const lists: { readonly [N in RequestName]?: object } = {
  NET_COMM_UNIONMEMBERLIST: {}, NET_COMM_UNIONAPPLIEDPAGE: { page: 0 }, NET_COMM_UNIONAPPLYINFO: {}, NET_COMM_UNIONINVITELIST: {}, NET_COMM_UNIONINVITERECEIVED: {}, NET_COMM_UNIONEVENTLIST: { page: 1 }, NET_COMM_UNIONREPORTLIST: { type: 1 },
  NET_COMM_UNIONDIPLOMACYLIST: {}, NET_COMM_FRIEND_FRIENDINFO: { page: 1 }, NET_COMM_FRIEND_BLACKLISTINFO: { page: 1 }, NET_COMM_FRIEND_ENEMYINFO: {}, NET_COMM_RANKINGINFO: { page: 1 }, NET_COMM_EVENTINFO: {}, NET_COMM_EVENTGARRISON: {},
  NET_COMM_LORDS_CITY_INFO: {}, NET_COMM_DOMIN_MAP: {}, NET_COMM_TRANSPORT_GOOD_LIST_INFO: {}, NET_COMM_TRADE_EQUIP_CHECKORDER: {}, NET_COMM_TRADE_RESOURCE_CHECKORDER: {}, NET_COMM_PROP_SELF_TRADE_LIST: {},
};

/** Names that lords have laid down, and their alliances. */
const former = new Set<string>();

async function ask({ player, pages }: Neighbour, name: RequestName, values: object): Promise<any> {
  const [{ nickname }, alliance] = [player, allianceOf(player)];
  const union = alliance?.name;
  story.push(`${nickname}: ${name} ${JSON.stringify(values)}`);
  const reply = await Promise.race([anyOf(pages).ask(name, values as never), complaint]);
  story.push(`  ${JSON.stringify(reply)?.slice(0, 300)}`);
  if (player.nickname !== nickname) former.add(nickname);
  // Towns are called like alliances of the computer's.
  if (union?.startsWith('君') && alliance!.name !== union) former.add(union);
  await turn();
  expect(player.isAway!(), 'who has been heard is there').toBe(false);
  return reply;
}

/** He logs in, and reads all lists; they call everybody by his name. */
async function come(lord: Neighbour): Promise<void> {
  lord.pages.push(await Promise.race([Visitor.enter(socketPort, lord.player.account, 'x'), complaint]));
  for (const name in lists) {
    const reply = await ask(lord, name as RequestName, lists[name as RequestName]!);
    const words: unknown[] = [reply.arr, reply.arr1, reply.mapInfoArr].flatMap((rows) => rows ?? []).flatMap(Object.values);
    expect(words.filter((word) => former.has(word as string) && !server.accounts.byNickname(word as string) && !allianceNamed(word as string)), name).toEqual([]);
  }
}

/** He closes a page, or it loses its line, which the server hears or not. */
async function leave({ pages }: Neighbour): Promise<void> {
  const { socket, gone } = pages.splice(below(pages.length), 1)[0];
  const way = anyOf(['close', 'terminate', 'pause'] as const);
  socket[way]();
  if (way !== 'pause') await gone;
  await turn();
}

// --- the market

type Sums = Record<string, number>;
const GOODS: readonly string[] = ['', 'nRice', 'nWood', 'nIron', 'nGold'];
interface Market {
  list: RequestName;
  take: RequestName;
  own(player: Player): { arr: readonly any[] };
  /** What its owner gains by an order when somebody takes it. */
  gain(order: any): Sums;
}
const markets: Market[] = [
  { list: 'NET_COMM_TRADE_EQUIP_LIST', take: 'NET_COMM_TRADE_EQUIP_BUY', own: trade.NET_COMM_TRADE_EQUIP_CHECKORDER, gain: ({ nType, nMoney }) => ({ [`piece ${nType}`]: -1, ingots: nMoney }) },
  { list: 'NET_COMM_TRADE_RESOURCE_LIST', take: 'NET_COMM_TRADE_RESOURCE_SELL', own: trade.NET_COMM_TRADE_RESOURCE_CHECKORDER, gain: ({ nType, nNum, nMoney }) => ({ [GOODS[nType]]: nNum, ingots: -nMoney }) },
  { list: 'NET_COMM_PROP_TRADE_INFO', take: 'NET_COMM_PROP_BUY_TRADE', own: trade.NET_COMM_PROP_SELF_TRADE_LIST, gain: ({ nPtype, nNum, nKind, nMoney }) => ({ [`${nKind ? 'horse' : 'item'} ${nPtype}`]: -nNum, ingots: nMoney }) },
];
const idOf = ({ nId, nID }: { nId?: number; nID?: number }): number => (nId ?? nID)!;

interface Order {
  id: number;
  time: number;
  gain: Sums;
}
const ordersOf = ({ player }: Neighbour): Order[] => markets.flatMap(({ own, gain }) => own(player).arr.map((order) => ({ id: idOf(order), time: order.nTime, gain: gain(order) })));

function add(sums: Sums, more: Sums, times = 1): Sums {
  for (const name in more) sums[name] = (sums[name] ?? 0) + times * more[name];
  return sums;
}

/** What all lords have together, on the market or at home. */
function wealth(): { sums: Sums; orders: Order[] } {
  const sums: Sums = {};
  const orders = lords.flatMap(ordersOf);
  const pieces = lords.flatMap(({ player }) => [...piecesOf(player), ...harnessOf(player)]);
  for (const { nType } of pieces) add(sums, { [`piece ${nType}`]: 1 });
  for (const { player } of lords) {
    add(sums, { ingots: purseOf(player).ingots });
    for (const { id } of citiesOf(player)) add(sums, { ...stockOf(player, id) });
    for (const { nType } of horsesOf(player)) add(sums, { [`horse ${nType}`]: 1 });
    for (const type of C.TRADE_TREASURE_LIST) add(sums, { [`item ${type}`]: bag(player).get(type) ?? 0 });
  }
  for (const { gain } of orders) for (const name in gain) if (gain[name] < 0) add(sums, { [name]: -gain[name] });
  const ids = [...pieces.map(({ nId }) => nId), ...orders.map(({ id }) => id)];
  expect(new Set(ids).size, 'nothing is in two hands').toBe(ids.length);
  return { sums, orders };
}

/** What they had when somebody last looked. */
let known = wealth();

/** They have as much together as then, and what they have gained by trading with the computer's lords. Their lands bring goods meanwhile, and cost some: `slack`. */
function balance(gained: Sums, slack = 1): void {
  const expected = add({ ...known.sums }, gained);
  known = wealth();
  const { sums } = known;
  const wrong = Object.keys({ ...expected, ...sums }).filter((name) => Math.abs((sums[name] ?? 0) - (expected[name] ?? 0)) > (GOODS.includes(name) ? slack : 0));
  expect(wrong.map((name) => [name, sums[name]]), 'nothing is lost or doubled').toEqual(wrong.map((name) => [name, expected[name]]));
}

/** He trades: whatever changes hands is there once, and costs what he has read. */
async function deal(lord: Neighbour, name: RequestName, values: any): Promise<any> {
  const purse = purseOf(lord.player).ingots;
  const market = find(markets, 'take', name);
  const row = market && lord.read[market.list]!.find((order) => idOf(order) === values.order);
  const reply = await ask(lord, name, values);
  const gain = market && reply.nResult === 1 ? market.gain(row) : {};
  if (market) expect(purse - purseOf(lord.player).ingots, 'he pays what he has read').toBe(gain.ingots ?? 0);
  balance(row?.nUserId || row?.nOwner ? {} : add({}, gain, -1));
  return reply;
}

/** Time passes on the market. What is gone before its time was taken. */
async function wait(seconds: number): Promise<void> {
  const { orders } = known;
  await pass(seconds);
  const open = new Set(lords.flatMap(ordersOf).map(({ id }) => id));
  const taken = orders.filter(({ id, time }) => !open.has(id) && now() - time < ORDER_LASTS);
  balance(taken.reduce((all, { gain }) => add(all, gain), {}), 1.5e8);
}

// --- the world

/** On each cell stands one thing, lords hold what is there, their generals live in their cities, and each alliance has one leader. */
function look(): void {
  const wrong = [
    ...[...lands].filter(([id, { kind, lord }]) => [!placeAt(...cellAt(id)), !cities.has(id) || isOwn(lord, id), cities.has(id) || !!placeAt(...cellAt(id))][kind]).map(([id, { kind }]) => `land ${id} of kind ${kind}`),
    ...[...cities.keys()].filter((id) => placeAt(...cellAt(id))).map((id) => `city ${id} stands on another`),
    ...lords.flatMap(({ player }) => generalsOf(player).filter(({ nCity }) => !isOwn(player, nCity)).map(({ nId }) => `${player.nickname}'s general ${nId} has no home`)),
    ...alliances.filter(({ members }) => members.filter(({ rank }) => rank === 1).length !== 1).map(({ name }) => `${name} has not one leader`),
    ...lords.filter(({ player: { id } }) => alliances.filter(({ members }) => find(members, 'id', id)).length > 1).map(({ player }) => `${player.nickname} is in two alliances`),
  ];
  expect(wrong).toEqual([]);
}

/** When the legions meet. */
const CONTESTS = [12, 15, 18, 21];

/** Where newcomers settle, one after the other. */
const places = Array.from({ length: 400 }, (_, i) => ({ x: 285 + 3 * (i % 11), y: 285 + 3 * Math.floor(i / 11) }));

/** Some meet, and do to one another what belongs to the hour. */
async function meet(present: readonly Neighbour[], theme: Theme): Promise<void> {
  known = wealth();
  const meadow = places.filter(({ x, y }) => isFree(cellId(x, y))).slice(0, 6);
  for (let deeds = 0; deeds < 40;) {
    const lord = anyOf(present);
    const { player, pages, read } = lord;
    const [{ player: other }, { id: city }] = [anyOf(present.filter((each) => each !== lord)), anyOf(citiesOf(player))];
    const dealings = dealingsOf(player, other, city, read, meadow)[theme];
    const names = Object.keys(dealings) as RequestName[];
    const name = names[Math.min(below(names.length), below(names.length))];
    const values = { city, ...dealings[name]!() };
    if (Object.values<unknown>(values).flat().includes(undefined)) continue;
    deeds++;
    if (!below(20)) await leave(lord);
    if (!pages.length || !below(40)) {
      await come(lord);
      // The world has not waited for him: a lord who has lost a famous city has its gold.
      if (theme === 'market') balance({}, 1.5e8);
    }
    const reply = await (theme === 'market' ? deal : ask)(lord, name, values);
    if (reply?.arr) read[name] = reply.arr;
    await (theme === 'market' ? wait : pass)(below(40));
    look();
  }
}

test('lords who live together lose nothing but battles, and when all have gone quiet all are at home', async () => {
  try {
    for (let i = 0; i < (2 * Number(LORDS)) / 3; i++) found(true);
    // Life on the roads begins when somebody first looks, and never ends.
    await come(lords[0]);
    await leave(lords[0]);
    await pass(3600);
    const own = [hearers.size, vi.getTimerCount()];
    for (let day = 0; day < Number(DAYS); day++) {
      story.push(`--- evening ${day}`);
      if (lords.length < Number(LORDS) && day) found(false);
      for (const { player } of lords) if (player.logins > 8) supply(player);
      for (const lord of lords) await come(lord);
      const tables: Neighbour[][] = [];
      for (const guests = shuffled(lords); guests.length > 1;) tables.push(guests.splice(0, 4));
      for (const theme of themes) for (const table of tables) await meet(table, theme);
      for (const lord of lords) while (lord.pages.length) await leave(lord);
      known = wealth();
      await wait(until(anyOf(CONTESTS)) + 60);
    }
    for (let i = 0; i < 8; i++) await wait(12 * 3600);
    for (const lord of lords) {
      await come(lord);
      for (const { id } of garrisonsOf(lord.player)) await ask(lord, 'NET_COMM_EVENTWITHDRAWGARRISON', { id });
      for (const [id, { kind }] of landsOf(lord.player)) if (kind === 2) await ask(lord, 'NET_COMM_TUNTIAN_RECALL', { tarX: cellAt(id)[0], tarY: cellAt(id)[1] });
    }
    await pass(12 * 3600);
    const left = lords.map(({ player }) => [player.nickname, generalsOf(player).filter(({ nState }) => nState === C.GEN_STATE_CAMPAIGN).length, marchesOf(player).size, garrisonsOf(player).length, !!stayOf(player)]);
    expect(left).toEqual(lords.map(({ player }) => [player.nickname, 0, 0, 0, false]));
    expect([hearers.size, vi.getTimerCount()]).toEqual(own);
  } catch (error) {
    (error as Error).message += `\nSEED=${SEED} DAYS=${DAYS} LORDS=${LORDS}, after\n${story.slice(-16).join('\n')}`;
    throw error;
  }
});
