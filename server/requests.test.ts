/*
 * Starts one real server inside the test process and plays lords against it over WebSockets, while
 * reaching into the server's own modules to set the scene and to read what came of it. The tests
 * share that server, its map and a clock that passTime moves on, so each begins at whatever hour
 * the one before it has left, and they use differently named lords to stay apart. A test usually
 * clears what a page has heard, lets something happen, sends a harmless request and waits for its
 * reply, and then looks at what the server has pushed meanwhile. The last test does this for every
 * pair of a deed and a relation and compares the outcome with one text table.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { WebSocket } from 'ws';
import { rules } from '../data/rules';
import type { Asked, RequestName } from '../src/net/messages';
import { cellAt, cellId } from '../src/rules/cells';
import { ConstantGlobal as C } from '../src/rules/ConstantGlobal';
import { moveSoldiers } from './lords/camps';
import { circleOf, know } from './lords/circle';
import { earn, enrich, outputOf, spend, stockOf } from './lords/economy';
import { piecesOf } from './lords/equipment';
import { bag, effectsOf, generalsOf } from './lords/estate';
import { horsesOf } from './lords/horses';
import { purseOf } from './lords/purse';
import { offersOf } from './lords/tavern';
import { isWing, wingsOf } from './lords/wings';
import { allianceOf, answerFriend, found as foundAlliance, join, lordOf, relate, type Alliance } from './lords/unions';
import { sciencesOf } from './lords/works';
import { startServer } from './main';
import { Visitor } from './testing/visitor';
import { garrisonsOf } from './war/garrisons';
import { hold, isFree, lands, landsOf } from './war/lands';
import { marchesOf } from './war/marches';
import { ordersOf } from './war/orders.ts';
import { hand, seats } from './war/realm';
import { attackersOf } from './war/refusals';
import { citiesOf } from './world/cities';
import { below } from './world/chance';
import { later, now, onSecond, passTime, until } from './world/clock';
import { allPlaces } from './world/map';
import type { Player } from './world/player';
import { changeMap } from './world/shown';

// The hour matters to some requests, as the table at the end shows, so the clock is moved to a
// known hour before the server starts.
passTime(until(12));
const server = await startServer(0);
/**
 * The server is started without a fixed port, so the ports for game and chat are read from the
 * same settings that a client would load.
 */
const { serverConfig: { socketPort, chatPort } } = await (await fetch(`${server.address}/resource/game.json`)).json() as { serverConfig: Record<'socketPort' | 'chatPort', number> };

/**
 * Makes an account and its role without connecting. Whoever needs a lord with nothing stops here;
 * `lord` goes on to enrich him and to open his page.
 */
function found(nickname: string): void {
  server.accounts.register(nickname, 'x');
  server.accounts.createRole(nickname, 'x', { nickname, cityname: nickname, picture: 1, sex: 0, province: 0, firstGeneral: 11 });
}
/**
 * Riches come before the first connection, because a player who is looked at as a newcomer first
 * may be given less by what the server keeps for him.
 */
async function lord(nickname: string): Promise<Visitor> {
  found(nickname);
  enrich(server.accounts.byNickname(nickname)!);
  return Visitor.enter(socketPort, nickname, 'x');
}
/**
 * Both are filled in by `beforeAll`, so nothing that runs while this module loads may touch them.
 */
let [rogue, other]: Visitor[] = [];
beforeAll(async () => {
  // Several tests make the server fail on purpose, and what it reports of that would drown the
  // results.
  vi.spyOn(console, 'error').mockImplementation(() => {});
  [rogue, other] = [await lord('许攸'), await lord('刘备')];
  moveSoldiers(his(), home(), 1, 1e6);
});
afterAll(() => server.close());

/**
 * Looked up by name at every call. Should one of the renamings below succeed, the lookup would
 * find nobody and the test would fail there.
 */
const his = () => server.accounts.byNickname('许攸')!;
const home = () => citiesOf(his())[0].id;
/**
 * One general's id, twelve times over. He is placed, idle and has soldiers, so a request is
 * refused for the repetition and not for the man; `slice(0, 1)` makes a proper list of him again.
 */
const twelve = () => Array<number>(12).fill(generalsOf(his()).find(({ nPos, nState, nArmsNum }) => nPos >= 0 && !nState && nArmsNum)!.nId);
/** What he has, but for what grows by itself. */
const owned = () => {
  // Gold is compared in rounded millions, so that income between the two looks hardly ever shows,
  // while a gain of millions does.
  const { nGold } = stockOf(his(), home());
  const generals = generalsOf(his()).map(({ nId, nCity, nPos, nState, nArmsNum, nLevel }) => [nId, nCity, nPos, nState, nArmsNum, nLevel]);
  // The clone matters: some of these are the server's live objects, and without a copy the state
  // before would change along with the state after and the two would always be equal.
  return structuredClone([purseOf(his()), Math.round(nGold / 1e6), bag(his()), generals, citiesOf(his()).map(({ id }) => id), his().nickname, ordersOf(his()), landsOf(his()).length]);
};

/**
 * Mapping over the names and then indexing gives a union of tuples, so each name is tied to the
 * values of its own request. The values are functions because the list is built while the module
 * loads, when the lords do not exist yet.
 */
type Case = { [N in RequestName]: [why: string, name: N, values: () => Asked<N>] }[RequestName];
/**
 * A place whose npc is from 1 to 8.
 */
const wild = () => allPlaces().find(({ npc }) => npc > 0 && npc < 9)!;
/**
 * An nGenId of -1 marks wings that nobody wears, so the general or horse that is missing remains
 * the one thing wrong with the request.
 */
const spareWing = () => wingsOf(his()).find((wing) => isWing(wing) && wing.nGenId === -1)!.nId;
const army = { image: 1, inspire: 0, secondCityId: 0 };
/**
 * Each case is one request with something wrong in it. Where a real id is needed it is taken from
 * the server's state at the time of asking, so that the request gets as far as the check that is
 * meant.
 */
const cases: Case[] = [
  ['a general who is twelve on a field', 'NET_COMM_FIELD_JOIN', () => ({ ...army, gens: twelve() })],
  ['a contest that does not exist', 'NET_COMM_ORDER_USER_JOIN', () => ({ ...army, kind: 3, level: 9999, gens: twelve().slice(0, 1) })],
  ['a city in the void', 'NET_COMM_CITYMOVE', () => ({ xPos: 1, yPos: 32767, propType: C.PROP_FEIXINGQI })],
  ['a city moved by a map', 'NET_COMM_CITYMOVE', () => ({ xPos: 301, yPos: 301, propType: C.PROP_JIANZHUCAOTU })],
  ['on a march', 'NET_COMM_WARROBCAMPAIGN', () => ({ nTarCityId: cellId(wild().x, wild().y), arrGens: twelve(), arrSchemes: [], nInspire: 0, nSecondCity: 0 })],
  ['in a room', 'NET_COMM_BATTLEROOMCREAT', () => ({ ...army, level: rules.battle_task[0].nLevel, alliance: 0, gens: twelve(), count: 8 })],
  ['for a city of the world', 'NET_COMM_DOMIN_ATTACK', () => ({ ...army, level: seats[0].rule.nLevel, gens: twelve() })],
  ['on the tower', 'NET_COMM_TOWER_NPC_ATTACK', () => ({ gens: twelve(), inspire: 0 })],
  ['with a cart', 'NET_COMM_TRANSPORT_GOOD', () => ({ myPic: 1, ids: twelve() })],
  ['in a reservation', 'NET_COMM_ORDER_USER_JOIN', () => ({ ...army, kind: 2, level: 0, gens: twelve() })],
  ['more men than he can lead', 'NET_COMM_SOLDIERDISTRIBUTE', () => ({ id: twelve()[0], type: 1, num: 900_000 })],
  ['a name without end', 'NET_COMM_PLAYERRENAME', () => ({ name: '攸'.repeat(60) })],
  ['the name of one of the computer\'s lords', 'NET_COMM_PLAYERRENAME', () => ({ name: '曹孟德' })],
  ['orders from a building plan', 'NET_COMM_PROPUSE_ADDNPCCAMPAIGN', () => ({ type: C.PROP_JIANZHUCAOTU })],
  ['a pack of gold as a gem', 'NET_COMM_EQUIP_TAKE_STONE', () => ({ equipId: piecesOf(his())[0].nId, stoneType: C.RPOP_ERSHIYIGOLD })],
  ['a treasure in a hammer', 'NET_COMM_TREASURE_OPEN', () => ({ type: C.PROP_XIULICHUI })],
  ['a horse that is none', 'NET_COMM_PROP_SELL_TRADE', () => ({ nType: 7777, num: 1, money: 1, nKind: 1, nPropID: horsesOf(his())[0].nId })],
  ['a second weapon behind the first', 'NET_COMM_EQUIPMENTTIEUP', () => ({ equipId: piecesOf(his()).find(({ nTieGen }) => nTieGen === -1)!.nId, genId: twelve()[0], pos: -2 })],
  ['wings for a general who is gone', 'NET_COMM_GENERAL_TAKEON_WING', () => ({ genId: 7, equipId: spareWing() })],
  ['wings for a horse that is gone', 'NET_COMM_HORSE_TAKEON_WING_EQUIP', () => ({ horseId: 7, equipId: spareWing() })],
  ['a horse of the gods that is none', 'NET_COMM_GOD_HORSE_BUY', () => ({ nType: rules.store_prop.find(({ nType, nMoney }) => nType > 1000 && nMoney > 0 && nMoney < 500)!.nType })],
  ['two who stand on one place', 'NET_COMM_GENERAL_EXCHANGE', () => ({ arr: generalsOf(his()).slice(0, 2).map(({ nId }) => ({ genId: nId, pos: 3 })) })],
  ['the work on a building of another lord stopped', 'NET_COMM_BUILTCANCEL', () => ({ city: citiesOf(server.accounts.byNickname('刘备')!)[0].id, nDBId: 1 })],
  ['a general for a city of another lord', 'NET_COMM_WINEBAREMPLOY', () => ({ city: citiesOf(server.accounts.byNickname('刘备')!)[0].id, wineId: offersOf(his()).present[0].nWineId, type: offersOf(his()).present[0].nType, pos: 9 })],
];

test.each(cases)('nobody gets %s, and the others play on', async (_, name, values) => {
  const before = owned();
  // A reply without nResult counts as 0, which passes as a refusal; the comparison of his goods
  // below is what catches a silent success. The cast is needed because the compiler loses the tie
  // between name and values once they are separate variables.
  const { nResult = 0 } = await rogue.ask(name, values() as never);
  expect(nResult).toBeLessThanOrEqual(0);
  expect(owned()).toEqual(before);
  // Some effects come later than the reply. A minute of the server's clock lets them happen before
  // the other lord asks.
  passTime(60);
  // The reply itself is the point: an enriched lord has two cities, and getting them shows that
  // the server still answers.
  expect((await other.ask('NET_COMM_CITYINFO', {})).arrayCity).toHaveLength(2);
});

test('whoever sends too much or guesses passwords harms only himself, and the clock outlives what fails', async () => {
  const flood = await lord('祢衡');
  // 9000 characters of three bytes each in UTF-8 make some 27 kB in a single message, and no reply
  // comes to it.
  expect(await flood.ask('NET_COMM_LETTERSEND', { recvname: '刘备', title: '', content: '赋'.repeat(9000) })).toBeUndefined();
  // The three wrong passwords are sent off together, without waiting, so that they meet in the
  // server as guesses from one place.
  const guesses = Array.from({ length: 3 }, (_, i) => server.accounts.login('刘备', String(i), 'afar'));
  const began = Date.now();
  const fail = vi.fn(() => { throw new Error('of no concern'); });
  // One callback that throws is put both into a timer and among the hearers of the clock. Neither
  // may bring the process down or stop the clock.
  later(0, fail);
  const end = onSecond(fail);
  // Somebody else from there is heard before the last of them.
  expect(await Promise.race([server.accounts.login('许攸', 'x', 'afar'), guesses[2]])).toBeDefined();
  // The right password from another place works although the three guesses at the same account
  // have failed, so guessing does not lock its owner out.
  expect(await Promise.all([...guesses, server.accounts.login('刘备', 'x', 'near')])).toEqual([undefined, undefined, undefined, expect.anything()]);
  // Real time, not the server's: the guesses from one place have to be slowed down, whatever
  // passTime does.
  expect(Date.now() - began).toBeGreaterThan(1900);
  end();
  // The timer accounts for one call, so a second one proves that the clock has called too. The
  // hearer is taken off first, or it would go on throwing during the tests that follow.
  expect(fail.mock.calls.length).toBeGreaterThan(1);
  expect((await other.ask('NET_COMM_CITYINFO', {})).arrayCity).toHaveLength(2);
});

test('a line that asks a thousand things at once lets others ask in between, and all is done though it closes', async () => {
  const hasty = await lord('张飞');
  const player = server.accounts.byNickname('张飞')!;
  // A second line of the same player, kept open, so that he is still there when the hasty one is
  // cut.
  await Visitor.enter(socketPort, '张飞', 'x');
  earn(player, { ingots: 1e6 });
  const bought = (): number => bag(player).get(C.PROP_CHUANYINFU)!;
  const before = bought();
  // All thousand requests are sent in one go and just the first reply is awaited. Each buys one
  // piece, so the number in his bag tells how many have been dealt with.
  const [first] = Array.from({ length: 1000 }, () => hasty.ask('NET_COMM_SHOPBUYPROP', { type: C.PROP_CHUANYINFU, num: 1, paytype: 1 }));
  await first;
  await other.ask('NET_COMM_CITYINFO', {});
  // If the server worked off one line's queue before turning to the next, all thousand would be
  // bought by the time the other lord has his reply.
  expect(bought() - before).toBeLessThan(500);
  // Cuts the connection without a closing handshake, while requests of his are still waiting.
  hasty.socket.terminate();
  await hasty.gone;
  // Nobody takes a line that has closed for the one on which he is.
  await expect.poll(bought).toBe(before + 1000);
  expect(player.isAway!()).toBe(false);
});

test.each([
  ['has closed', (phone: Visitor) => void phone.socket.close()],
  ['sleeps', async (_phone: Visitor, computer: Visitor) => {
    // The computer asks halfway and is never silent for more than 100 seconds, while the phone is
    // silent for 200. The limit for sleeping must lie between the two.
    passTime(100);
    await computer.ask('NET_COMM_CITYINFO', {});
    passTime(100);
  }],
])('whoever has the game open on two devices hears everything on both, and plays on at his computer once the phone %s', async (how, leave) => {
  // The name contains the case, so each run of the test has a player of its own.
  const computer = await lord(`曹植${how}`);
  const player = server.accounts.byNickname(`曹植${how}`)!;
  const phone = await Visitor.enter(socketPort, player.nickname, 'x', '127.0.0.2');
  // Two chats of his, from the two addresses, and one of another lord who will write to him.
  const chats = [await Visitor.chat(chatPort, player.id), await Visitor.chat(chatPort, player.id, '127.0.0.2'), await Visitor.chat(chatPort, his().id)];
  const hears = async (): Promise<boolean[]> => {
    const open = [computer, phone].filter(({ socket }) => socket.readyState === WebSocket.OPEN);
    // Clears both lines before pushing, then asks on each. Messages on one socket arrive in order,
    // so once the reply is there, whatever was pushed before it has been heard.
    for (const line of open) line.heard.length = 0;
    player.push('NET_COMM_MONEYINFO', {});
    // This request also wakes a line that sleeps, which is why a second call of `hears` can give
    // another answer than the first.
    for (const line of open) await line.ask('NET_COMM_CITYINFO', {});
    return open.map(({ heard }) => heard.includes('NET_COMM_MONEYINFO'));
  };
  expect(await hears()).toEqual([true, true]);
  await leave(phone, computer);
  const isOpen = phone.socket.readyState === WebSocket.OPEN;
  if (!isOpen) await phone.gone;
  await computer.ask('NET_COMM_CITYINFO', {});
  expect(player.isAway!()).toBe(false);
  // A phone that wakes up hears again.
  expect([await hears(), await hears()]).toEqual(isOpen ? [[true, false], [true, true]] : [[true], [true]]);
  await chats[2].ask('NET_COMM_CHATPERSON_SEND', { name: player.nickname, content: '七步成诗' });
  for (const chat of chats) await chat.ask('NET_COMM_SYSTEM_LOGNOTICE', {});
  // Sleeping or closing the game page on the phone does not touch its chat: both chats receive the
  // whisper, and its sender gets no copy.
  expect(chats.map(({ heard }) => heard)).toEqual([['NET_COMM_CHATPERSON_RECEIVE'], ['NET_COMM_CHATPERSON_RECEIVE'], []]);
  await computer.ask('NET_COMM_CITYINFO', {});
  computer.socket.close();
  await computer.gone;
  // A phone that is still open has asked a moment ago and keeps him present; if it has closed, the
  // computer was his last line and he is away at once.
  expect(player.isAway!()).toBe(!isOpen);
  // Its line may be cut, and nobody has told the server.
  passTime(200);
  expect(player.isAway!()).toBe(true);
});

test('whoever sleeps over the map does not find every change of it when he wakes, and his page that asks anew sees it again', async () => {
  const page = await lord('陈宫');
  const [xPos, yPos] = cellAt(page.city);
  // Changes the map twice and counts how many messages of it reach the page. Each change gets a
  // turn of the event loop to itself, so that the two can be told apart as two messages.
  const hears = async (): Promise<number> => {
    page.heard.length = 0;
    for (let i = 0; i < 2; i++) {
      changeMap(page.city);
      await new Promise(setImmediate);
    }
    await page.ask('NET_COMM_CITYINFO', {});
    return page.heard.filter((name) => name === 'NET_COMM_MAPDATA').length;
  };
  const news = [];
  // After 60 seconds of silence the page still counts as awake and hears both changes; after 200
  // it hears neither. Asking for the map again, below, brings the news back.
  for (const sleep of [60, 200]) {
    await page.ask('NET_COMM_MAPDATA', { xPos, yPos });
    passTime(sleep);
    news.push(await hears());
  }
  await page.ask('NET_COMM_MAPDATA', { xPos, yPos });
  expect([...news, await hears()]).toEqual([2, 0, 2]);
});

test('a battle that he asks for on one device plays only there', async () => {
  const pages = [await lord('曹彰'), await Visitor.enter(socketPort, '曹彰', 'x')];
  // An idle general with soldiers, and from the city that the page shows, since the battle is
  // asked for there.
  const [general] = generalsOf(server.accounts.byNickname('曹彰')!).filter(({ nCity, nState, nArmsNum }) => nCity === pages[0].city && !nState && nArmsNum);
  for (const page of pages) page.heard.length = 0;
  await pages[0].ask('NET_COMM_TOWER_NPC_ATTACK', { gens: [general.nId], inspire: 0 });
  await pages[1].ask('NET_COMM_CITYINFO', {});
  const notices = (): number[] => pages.map(({ heard }) => heard.filter((name) => name === 'NET_COMM_NOTIFY_WARREPORT').length);
  // Both light their dots.
  expect(notices()).toEqual([2, 1]);
  // So does one in a room that he has entered there, once others have come.
  await pages[0].ask('NET_COMM_BATTLEROOMCREATFAST', { image: 1, level: rules.battle_task[0].nLevel, alliance: 0, count: 8 });
  await pages[1].ask('NET_COMM_CITYINFO', {});
  // The room cannot begin until enough others have come, so the request is repeated until it is
  // accepted.
  await expect.poll(async () => (await pages[0].ask('NET_COMM_BATTLEROOMBEGIN', {})).nResult).toBe(1);
  await pages[1].ask('NET_COMM_CITYINFO', {});
  // The counts run on from above, as nothing was cleared: two more for the page in the room and
  // one more for the other.
  expect(notices()).toEqual([4, 2]);
});

test('a research that both his devices ask to end ends once, on both', async () => {
  const pages = [await lord('曹冲'), await Visitor.enter(socketPort, '曹冲', 'x')];
  const [science] = sciencesOf(server.accounts.byNickname('曹冲')!);
  // Sets the research as due right now. Object.assign returns the live science, but nLevel is
  // copied out here, so it still holds the level from before when the two are compared below.
  const { nType, nLevel } = Object.assign(science, { nCityId: pages[0].city, end: now() });
  const replies = await Promise.all(pages.map((page) => page.ask('NET_COMM_SCIENCEUPCOMPLETE', { nType })));
  for (const page of pages) await page.ask('NET_COMM_CITYINFO', {});
  // Both requests are told of success, yet the level has risen by one and not by two.
  expect([replies.map(({ nResult }) => nResult), science.nLevel]).toEqual([[1, 1], nLevel + 1]);
  // Each page has its own reply, so neither needs the push that would tell it of the other's
  // request.
  expect(pages.flatMap(({ heard }) => heard)).not.toContain('NET_COMM_SCIENCEUPCOMPLETE');
  // One that he gives up ends on both as well, though the other sleeps.
  science.end = now() + 900;
  // Long enough for both pages to fall asleep; the first wakes by asking, the second stays asleep
  // until its request below.
  passTime(300);
  await pages[0].ask('NET_COMM_SCIENCECANCEL', { nType });
  // So does what he spends: the page on which he buys reckons by itself.
  await pages[0].ask('NET_COMM_SHOPBUYPROP', { type: C.PROP_FEIXINGQI, num: 1, paytype: 1 });
  for (const page of pages) await page.ask('NET_COMM_CITYINFO', {});
  // The page that acts hears nothing beyond its replies, while the other is told of the cancelled
  // research and of the money, asleep or not.
  expect(pages.map(({ heard }) => heard.filter((name) => /CANCEL|MONEY/.test(name)))).toEqual([[], ['NET_COMM_SCIENCECANCEL', 'NET_COMM_MONEYINFO']]);
});

test('what he begins on one device runs on the other, and recruits who wait behind others come in their turn', async () => {
  const pages = [await lord('曹丕'), await Visitor.enter(socketPort, '曹丕', 'x')];
  // What is already being recruited is read before the new order joins the queue, so the list
  // holds exactly those who stand in front of it.
  const { arr } = await pages[0].ask('NET_COMM_CAMPQUEUE', {});
  const { nDBid: id } = await pages[1].ask('NET_COMM_CAMPENLISTRWQUEST', { type: 1, num: 1 });
  const [general] = generalsOf(server.accounts.byNickname('曹丕')!).filter(({ trained }) => !trained);
  // The same training is asked for twice. The second is refused, and the expectation below finds
  // one message about it on the other page.
  for (const genId of [general.nId, general.nId]) await pages[1].ask('NET_COMM_GENERALUPGRADE', { genId });
  await pages[0].ask('NET_COMM_CITYINFO', {});
  // What is refused concerns only the page that has asked.
  expect(pages[0].heard.filter((name) => /ENLIST|UPGRADE/.test(name))).toEqual(['NET_COMM_CAMPENLISTRWQUEST', 'NET_COMM_GENERALUPGRADE']);
  for (const first of arr) {
    passTime(first.nDelay);
    // Time alone does not bring his recruits: as long as somebody in front has not been completed,
    // his own are refused. Completing each in turn from the other page clears the way.
    expect(await pages[1].ask('NET_COMM_CAMPENLISTCOMPLETE', { id })).toMatchObject({ nResult: -1, nDelay: 1 });
    await pages[0].ask('NET_COMM_CAMPENLISTCOMPLETE', { id: first.nDBId });
  }
  passTime(60);
  expect(await pages[1].ask('NET_COMM_CAMPENLISTCOMPLETE', { id })).toMatchObject({ nResult: 1 });
});

test.each([
  ['a room', 'NET_COMM_BATTLEROOMCREATFAST', { image: 1, level: rules.battle_task[0].nLevel, alliance: 0, count: 8 }],
  ['a stage', 'NET_COMM_PUSHMAP_BEGIN', { difficul: 1, level: 1, inspire: 0 }],
] as const)('whoever closes the page on which he is in %s can go there on the other one', async (where, name, values) => {
  const nickname = `夏侯${where}`;
  const computer = await lord(nickname);
  const player = server.accounts.byNickname(nickname)!;
  const phone = await Visitor.enter(socketPort, nickname, 'x');
  // Read once, before anyone enters, so that both pages offer the same generals and differ in
  // nothing but the line they use.
  const gens = generalsOf(player).filter(({ nCity, nState, nArmsNum }) => nCity === computer.city && !nState && nArmsNum).map(({ nId }) => nId);
  const enter = async (page: Visitor): Promise<boolean> => (await page.ask(name, { ...values, gens } as never)).nResult > 0;
  // The elements are awaited from left to right, so the computer is inside before the phone tries.
  expect([await enter(computer), await enter(phone)]).toEqual([true, false]);
  computer.socket.close();
  await computer.gone;
  // His place is not free the moment the line closes. The clock is moved on by 31 seconds before
  // the phone tries again.
  passTime(31);
  expect(await enter(phone)).toBe(true);
});

test('a newcomer hears of the letter that greets him, at each login until he has read it', async () => {
  found('糜竺');
  // Three logins: at the first he hears of the letter and leaves it, at the second he hears again
  // and opens it, at the third there is no notice, although the letter is still in the list.
  for (const isUnread of [true, true, false]) {
    const newcomer = await Visitor.enter(socketPort, '糜竺', 'x');
    expect(newcomer.heard.includes('NET_COMM_NOTIFY_LETTER')).toBe(isUnread);
    const { arr } = await newcomer.ask('NET_COMM_LETTERINFO', { page: 1, type: 2 });
    expect(arr).toHaveLength(1);
    // The first login has brought the count to 1, so the letter is first opened at the second.
    if (server.accounts.byNickname('糜竺')!.logins > 1) await newcomer.ask('NET_COMM_LETTERDETAIL', { id: arr[0].nId });
  }
});

test('the land brings more while its lord is there, but not for the night before he came', async () => {
  const sleeper = await lord('刘禅');
  const player = server.accounts.byNickname('刘禅')!;
  const [{ id }] = citiesOf(player);
  const byDay = outputOf(player, id).nWood.total;
  sleeper.socket.close();
  await sleeper.gone;
  // A research of his ends first.
  passTime(3600);
  // Measured while he is away, so it leaves out what his presence adds; `byDay` was taken before
  // he closed his page.
  const byNight = outputOf(player, id).nWood.total;
  // Empties the store, so that what lies in it later has all been brought in by the time that
  // passes next.
  spend(player, { nWood: stockOf(player, id).nWood }, id);
  passTime(7200);
  await Visitor.enter(socketPort, '刘禅', 'x');
  // Two hours passed, so the stock must be twice the hourly yield without him: ten times the
  // quotient, rounded, is 20. If his return raised the yield for the hours before it, more would
  // be found.
  expect([byDay > byNight, Math.round((10 * stockOf(player, id).nWood) / byNight)]).toEqual([true, 20]);
});

/** A lord who has come to the game and to its chat, and what another may want of him. */
interface Neighbour {
  player: Player;
  page: Visitor;
  chat: Visitor;
  /**
   * The id of a free cell that is given to him as his own, for others to rob.
   */
  field: number;
  /**
   * Set by the preparation for robbing a cart, and missing in the other pairs.
   */
  cart?: number;
}
const capital = ({ player }: Neighbour): number => citiesOf(player)[0].id;
/**
 * Worked out anew at each call, so generals who have left or are busy since the last one drop out.
 */
const ready = (lord: Neighbour): number[] =>
  generalsOf(lord.player).filter(({ nCity, nPos, nState, nArmsNum }) => nCity === capital(lord) && nPos >= 0 && !nState && nArmsNum).map(({ nId }) => nId);
/**
 * Founds an alliance if the lord has none, so a bare call is enough to prepare one. A lord who has
 * joined another's alliance gets that one back.
 */
const allianceBy = ({ player }: Neighbour): Alliance => allianceOf(player) ?? foundAlliance(player, `${player.nickname}盟`);
/**
 * Puts a wide gap between the two: one gains a billion of repute, and the other loses exactly what
 * he has and stands at 0.
 */
const outshine = (one: Neighbour, other: Neighbour): void => {
  earn(one.player, { repute: 1e9 });
  earn(other.player, { repute: -purseOf(other.player).repute });
};

/** What the other one is to a lord, or what he is doing. */
const relations: Readonly<Record<string, (lord: Neighbour, other: Neighbour) => unknown>> = {
  stranger: () => {},
  // The lord joins the other one's alliance and not the reverse, so he is a plain member there,
  // which decides what he may do in it.
  ally: (lord, other) => join(allianceBy(other), lordOf(lord.player)),
  friend: (lord, other) => {
    // Friendship takes two steps in this order, an offer and its acceptance. `suitor` stops after
    // the first.
    relate(allianceBy(lord), allianceBy(other), C.UNION_RELATION_FRIEND);
    answerFriend(allianceBy(other), allianceBy(lord), true);
  },
  neutral: (lord, other) => relate(allianceBy(other), allianceBy(lord), C.UNION_RELATION_NEUTRAL),
  enemy: (lord, other) => relate(allianceBy(other), allianceBy(lord), C.UNION_RELATION_HOSTILE),
  suitor: (lord, other) => relate(allianceBy(other), allianceBy(lord), C.UNION_RELATION_FRIEND),
  captive: (lord, other) => hold(lord.player, capital(other), { kind: 1 }),
  captor: (lord, other) => hold(other.player, capital(lord), { kind: 1 }),
  weaker: outshine,
  insolent: (lord, other) => {
    outshine(lord, other);
    // On its own the gap in repute would forbid the war, as for `weaker` (-18). The other one's
    // name among his attackers lifts that, and the cell shows ✓.
    attackersOf(lord.player).set(other.player, now());
  },
  mightier: (lord, other) => outshine(other, lord),
  // Two days are taken off his age, and `neighbour` has also left him without riches; both make
  // him new.
  newcomer: ({ player }) => Object.assign(player, { created: player.created - 2 * 86400 }),
  sheltered: (_, { player }) => effectsOf(player).set(C.PROP_MIANZHANPAI, now() + 9999),
  shuns: ({ player }, other) => circleOf(other.player).black.push(know(player.nickname)),
  fights: (_, other) => {
    // The last of those ready goes to the field, because the cart takes the first: the pair that
    // needs both can have both.
    const gens = ready(other).slice(-1);
    // So many soldiers keep the fight going until the deed is tried.
    for (const general of generalsOf(other.player)) if (gens.includes(general.nId)) general.nArmsNum = 90_000;
    return other.page.ask('NET_COMM_FIELD_JOIN', { gens, inspire: 0, secondCityId: 0 });
  },
  // Nothing is done to the lords: what counts is the hour, which the table of hours sets to 3 in
  // the night.
  sleeps: () => {},
};
/** The hour of some of them, and the seconds that it takes. */
const hours: Readonly<Record<string, readonly [hour: number, seconds: number]>> = { fights: [12, 700], sleeps: [3, 0] };

/** What comes of a march that has just begun, at once. */
async function arrived({ player, page }: Neighbour, start: { nResult?: number; nDBId?: number }): Promise<{ nResult?: number }> {
  // A refused march has nothing to bring forward. Its code is handed on, so that the table shows
  // why it did not start.
  if (start.nResult! < 0) return start;
  // Ends the march now rather than letting the clock run, which would also move everything else
  // that waits for a time.
  marchesOf(player).get(start.nDBId!)!.end = now();
  await page.ask('NET_COMM_WARCAMPAIGNARRIVE', { nDBId: start.nDBId!, nStatus: 0 });
  return start;
}

/**
 * The requests call the same thing inspire or nInspire; carrying both lets one object serve them
 * all.
 */
const NOBODY = { inspire: 0, arrSchemes: [], nInspire: 0, nSecondCity: 0 };
/** What he tries. */
const deeds: Readonly<Record<string, (lord: Neighbour, other: Neighbour) => Promise<{ nResult?: number; result?: number }>>> = {
  war: (lord, other) => lord.page.ask('NET_COMM_WARROBCAMPAIGN', { ...NOBODY, nTarCityId: capital(other), arrGens: ready(lord) }),
  'rob field': (lord, { field }) => lord.page.ask('NET_COMM_TUNTIAN_START', { nTarCityId: field, arrGens: ready(lord) }),
  'take land': async (lord, other) => {
    // A place whose npc is from 1 to 3 and which nobody holds. It is given to the other one first,
    // so that the march is against his land and not against the wild.
    const camp = allPlaces().find(({ x, y, npc }) => npc > 0 && npc < 4 && !lands.has(cellId(x, y)))!;
    const target = cellId(camp.x, camp.y);
    hold(other.player, target);
    return arrived(lord, await lord.page.ask('NET_COMM_WARROBCAMPAIGN', { ...NOBODY, nTarCityId: target, arrGens: ready(lord) }));
  },
  'rob cart': (lord, { cart }) => lord.page.ask('NET_COMM_TRANSPORT_GOOD_ROB', { escortId: cart!, ids: ready(lord) }),
  'take city': (lord, other) => {
    // The same seat is used for each relation, so it is handed over again just before every
    // attempt, whoever has won it meanwhile.
    hand(seats[39], other.player, capital(other), 0, 0);
    return lord.page.ask('NET_COMM_DOMIN_ATTACK', { ...NOBODY, level: seats[39].rule.nLevel, image: 11, gens: ready(lord) });
  },
  scout: (lord, other) => lord.page.ask('NET_COMM_WARSPYCAMPAIGN', { nDestCity: capital(other), nGid: ready(lord)[0] }),
  guard: (lord, other) => lord.page.ask('NET_COMM_WARGARRISONCAMPAIGN', { nTarCityId: capital(other), arrGens: ready(lord).slice(0, 1) }),
  'call home': async (lord, other) => {
    const guards = await arrived(lord, await deeds.guard(lord, other));
    if (guards.nResult! < 0) return guards;
    // Throws away what the other one heard when the guards came, so that the row lists just the
    // news of their leaving.
    await hears(other);
    return lord.page.ask('NET_COMM_EVENTWITHDRAWGARRISON', { id: garrisonsOf(lord.player)[0].id });
  },
  'buy free': (lord, { player }) => {
    // The deed needs a captor, whatever the relation was, so the other one is made to hold the
    // lord's capital first.
    hold(player, capital(lord), { kind: 1 });
    return lord.page.ask('NET_COMM_LORDS_CITY_RELIEVE', {});
  },
  'put out': (lord, { player }) => {
    // He must be a member before he can be dismissed. Where the relation has already put him into
    // an alliance, the table shows a refusal.
    join(allianceBy(lord), lordOf(player));
    return lord.page.ask('NET_COMM_UNIONAUTHORITYDISMISS', { id: player.id });
  },
  invite: (lord, { player }) => {
    // Makes sure that the lord has an alliance to speak for; without this a stranger would be
    // refused for the lack of one.
    allianceBy(lord);
    return lord.page.ask('NET_COMM_UNIONINVITESEND', { name: player.nickname });
  },
  apply: ({ page }, other) => page.ask('NET_COMM_UNIONRANKINGJOINAPPLY', { id: allianceBy(other).id }),
  befriend: (lord, other) => {
    allianceBy(lord);
    return lord.page.ask('NET_COMM_UNIONDIPLOMACYADD', { id: allianceBy(other).id, type: C.UNION_RELATION_FRIEND });
  },
  'be neutral': (lord, other) => {
    allianceBy(lord);
    return lord.page.ask('NET_COMM_UNIONDIPLOMACYADD', { id: allianceBy(other).id, type: C.UNION_RELATION_NEUTRAL });
  },
  whisper: ({ chat }, { player }) => chat.ask('NET_COMM_CHATPERSON_SEND', { name: player.nickname, content: '在吗？' }),
  write: ({ page }, { player }) => page.ask('NET_COMM_LETTERSEND', { recvname: player.nickname, title: '问安', content: '别来无恙？' }),
  give: ({ page }, { player }) => page.ask('NET_COMM_PROP_MAIL_SEND', { nType: C.TRADE_TREASURE_LIST[0], name: player.nickname }),
};

/** What the other one has done before. */
const before: Readonly<Record<string, (other: Neighbour) => unknown>> = {
  'rob cart': async (other) => (other.cart = (await other.page.ask('NET_COMM_TRANSPORT_GOOD', { myPic: 1, ids: ready(other).slice(0, 1) })).nTransportID),
  apply: allianceBy,
  befriend: allianceBy,
  'be neutral': allianceBy,
};

/** What comes of it: the other one hears it (✓) or not (–), or why it is refused; and what he hears. A new deed or relation has an answer in every cell. */
const expected = `
           stranger  ally      friend    neutral   enemy     suitor    captive   captor    weaker    insolent  mightier  newcomer  sheltered shuns     fights    sleeps
war        ✓         -20       -20       -20       ✓         ✓         -22       ✓         -18       ✓         ✓         -5        -3        ✓         -30       -19       WARWARNINGINFO
rob field  ✓         -20       -20       ✓         ✓         ✓         ✓         ✓         -18       ✓         ✓         -5        -3        ✓         ✓         -19       WARWARNINGINFO
take land  ✓         –         –         ✓         ✓         ✓         ✓         ✓         ✓         ✓         ✓         ✓         ✓         ✓         ✓         -19       NOTIFY_WARREPORT
rob cart   ✓         -20       -20       ✓         ✓         ✓         ✓         ✓         ✓         ✓         ✓         ✓         ✓         ✓         ✓         ✓         TRANSPORT_GOOD_ROBED_NOTIFY
take city  ✓         -20       -20       ✓         ✓         ✓         ✓         ✓         ✓         ✓         ✓         -5        ✓         ✓         ✓         ✓         NOTIFY_WARREPORT
scout      –         –         –         –         –         –         –         –         –         –         –         –         –         –         –         –
guard      -21       ✓         -21       -21       -21       -21       -21       -21       -21       -21       -21       -21       -21       -21       -21       -21       GARRISONCOMENOTICE
call home  -21       ✓         -21       -21       -21       -21       -21       -21       -21       -21       -21       -21       -21       -21       -21       -21       NOTIFY_WARREPORT
buy free   ✓         ✓         ✓         ✓         ✓         ✓         ✓         ✓         ✓         ✓         ✓         ✓         ✓         ✓         ✓         ✓         NOTIFY_WARREPORT
put out    ✓         -2        -1        -1        -1        -1        ✓         ✓         ✓         ✓         ✓         ✓         ✓         ✓         ✓         ✓         UNIONUSERDISMISS
invite     ✓         -1        -22       -22       -22       -22       ✓         ✓         ✓         ✓         ✓         -3        ✓         -1        ✓         ✓         NOTIFY_LETTER
apply      ✓         -1        -1        -1        -1        -1        ✓         ✓         ✓         ✓         ✓         ✓         ✓         –         ✓         ✓         NOTIFY_LETTER
befriend   ✓         -2        –         ✓         ✓         ✓         ✓         ✓         ✓         ✓         ✓         ✓         ✓         ✓         ✓         ✓         NOTIFY_LETTER
be neutral ✓         -2        ✓         –         -5        ✓         ✓         ✓         ✓         ✓         ✓         ✓         ✓         ✓         ✓         ✓         NOTIFY_LETTER
whisper    ✓         ✓         ✓         ✓         ✓         ✓         ✓         ✓         ✓         ✓         ✓         ✓         ✓         –         ✓         ✓         CHATPERSON_RECEIVE
write      ✓         ✓         ✓         ✓         ✓         ✓         ✓         ✓         ✓         ✓         ✓         ✓         ✓         -3        ✓         ✓         NOTIFY_LETTER
give       ✓         ✓         ✓         ✓         ✓         ✓         ✓         ✓         ✓         ✓         ✓         ✓         ✓         ✓         ✓         ✓         ADD_GOLDTICKET NOTIFY_LETTER`;

async function neighbour(name: string, isNewcomer: boolean): Promise<Neighbour> {
  found(name);
  const player = server.accounts.byNickname(name)!;
  // Whoever is rich before he comes has been here for long.
  if (!isNewcomer) enrich(player);
  const page = await Visitor.enter(socketPort, name, 'x');
  // Tries up to 999 random cells from 200 on in both directions and takes the first that is free,
  // since earlier pairs have taken theirs on the same map.
  const field = Array.from({ length: 999 }, () => cellId(200 + below(99), 200 + below(99))).find(isFree)!;
  hold(player, field, { kind: 2, collected: 0 });
  return { player, page, chat: await Visitor.chat(chatPort, player.id), field };
}
/** What his page tells him; the rest only changes what it shows. */
const NEWS = /WARNING|NOTI[CF]|RECEIVE|TICKET|DISMISS/;
const hears = async ({ page, chat }: Neighbour): Promise<string[]> => {
  // Both replies must be in before the lists are read, or a push could still be on its way.
  // Splicing empties them, so each call gives what has come since the last.
  await page.ask('NET_COMM_CITYINFO', {});
  await chat.ask('NET_COMM_SYSTEM_LOGNOTICE', {});
  return [...page.heard.splice(0), ...chat.heard.splice(0)].map((name) => name.replace('NET_COMM_', '')).filter((name) => NEWS.test(name));
};

test('what lords may do to one another, and what the other one hears', async () => {
  // One row for each deed, in the order of the object. The cells are added relation by relation,
  // so their order is that of the columns.
  const rows = Object.keys(deeds).map((deed) => ({ deed, cells: [] as string[], news: new Set<string>() }));
  passTime(until(9));
  for (const [relation, make] of Object.entries(relations)) {
    // Relations without an hour of their own run at whatever time it is. Those with one stand
    // last, so moving the clock for them does not disturb the columns before.
    const [hour, seconds] = hours[relation] ?? [];
    if (hour) passTime(until(hour));
    const pairs: [Neighbour, Neighbour][] = [];
    for (const { deed } of rows) {
      const [lord, other] = [await neighbour(`${relation}甲${deed}`, false), await neighbour(`${relation}乙${deed}`, relation === 'newcomer')];
      // The relation is made first and the deed prepared afterwards, so the preparation finds
      // alliances that already exist and uses generals who are still free.
      await make(lord, other);
      await before[deed]?.(other);
      pairs.push([lord, other]);
    }
    // Passes once for the whole column, after all its pairs are ready and before the first deed is
    // tried.
    if (seconds) passTime(seconds);
    for (const [i, { deed, cells, news }] of rows.entries()) {
      const [lord, other] = pairs[i];
      // Empties the lists of what the preparation has caused, so that the news below comes from
      // the deed.
      await hears(other);
      // Some replies carry result and others nResult. {result: -5} gives -5, {nResult: -20} gives
      // -20, and a reply with neither gives 0 and counts as done.
      const { nResult = 0, result = nResult } = await deeds[deed](lord, other);
      // One second lets news through that is sent with a short delay.
      passTime(1);
      const heard = await hears(other);
      // A refusal shows its code even if something was heard; otherwise the mark tells whether the
      // other one has heard anything.
      cells.push(result < 0 ? String(result) : heard.length ? '✓' : '–');
      for (const name of heard) news.add(name);
      // Every pair opens four lines, so they are closed as soon as its cell is filled.
      for (const line of [lord.page, lord.chat, other.page, other.chat]) line.socket.close();
    }
  }
  const head = ['', ...Object.keys(relations)];
  // Pads the first column to 11 characters and the rest to 10, like the text above, and cuts the
  // blanks at the end. A changed answer then shows up as one differing cell in one line.
  const lines = [head, ...rows.map(({ deed, cells, news }) => [deed, ...cells, [...news].join(' ')])].map((line) => line.map((cell, i) => cell.padEnd(i ? 10 : 11)).join('').trimEnd());
  expect(`\n${lines.join('\n')}`).toBe(expected);
});
