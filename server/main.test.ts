/*
 * Plays the server from outside with the client's own network classes, then calls its answers
 * directly with odd values. One server, started on free ports before the tests, serves them all
 * except the one that spawns a process of its own. Its ports are known only from `game.json`, so
 * that is fetched first and the socket tests read them from `game`. The first test goes the whole
 * way in order: account, role, game connection, queued messages, chat.
 */
import { spawn } from 'node:child_process';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { WebSocket } from 'ws';
import { ChatServer } from '../src/net/ChatServer';
import { HttpServer } from '../src/net/HttpServer';
import { isKind, type Args } from '../src/net/messages';
import { NetCmd } from '../src/net/NetCmd';
import { Server } from '../src/net/Server';
import type { BatchEntry } from '../src/net/ServerSocket';
import { ByteBuffer } from '../src/platform/ByteBuffer';
import { resources } from '../src/platform/resources';
import { cellAt } from '../src/rules/cells';
import { loadMessages, schemaFiles } from '../tools/messages';
import { loadAnswers } from './answers';
import { bag } from './lords/estate';
import { startServer } from './main';
import { inTime } from './testing/inTime';
import { writeReply } from './wire';
import { citiesOf } from './world/cities';

// Code that reaches for the global `WebSocket` gets the class of `ws` from here on.
vi.stubGlobal('WebSocket', WebSocket);
for (const level of ['log', 'error'] as const) vi.spyOn(console, level).mockImplementation(() => {});

let server: Awaited<ReturnType<typeof startServer>>;
/**
 * The intersection lets a value of the config be passed as a string or as a number without a cast.
 */
let game: { serverConfig: Record<string, string & number> };

beforeAll(async () => {
  server = await startServer(0);
  const { encoding, coding } = schemaFiles(await loadMessages());
  // Any name but `encoding` and `coding` gives undefined here.
  vi.spyOn(resources, 'get').mockImplementation(<T>(name: string) => ({ encoding, coding })[name] as T);
  game = await get('/resource/game.json', JSON.parse);
});

afterAll(() => server.close());

/**
 * The decoder is a field of the one shared `HttpServer`, so each call sets it anew, to null if
 * need be. The tests wait for one reply before they ask for the next, so that no request meets the
 * decoder of another.
 */
function get<T>(path: string, decoder: ((text: string) => T) | null = null): Promise<T> {
  return new Promise((done, fail) => {
    HttpServer.instance.decoder = decoder;
    HttpServer.instance.send(server.address + path, '', null, (_token, reply: T) => done(reply), fail);
  });
}

/** Sends a request and gives the reply that it waits for. */
const ask = (cmd: number, values: unknown[]): Promise<any> =>
  inTime(`message ${cmd}`, new Promise((done) => {
    // The listener takes itself off at the first reply. Otherwise it would still be called at
    // later replies with the same number, as `MAPMOVE` is asked twice.
    const listener = (reply: unknown): void => {
      Server.instance.removeCmdListener(cmd, listener);
      done(reply);
    };
    // Listening comes before sending, so that the reply cannot be missed.
    Server.instance.addCmdListener(cmd, listener, null);
    Server.instance.send(cmd, values, true);
  }));

const batch = (entries: BatchEntry[]): Promise<void> => inTime(`messages ${entries.map(([cmd]) => cmd).join()}`, new Promise((done) => Server.instance.batch(entries, done)));

test('a new lord comes from the account page into his city', async () => {
  const account = 'username=caocao&passwd=0123456789abcdef';
  // The same account is asked about before and after its role is made, and `role_exist` has to
  // turn from 0 to 1 between the two.
  expect(await get(`/entry/reg?${account}&act=reg&para=1`)).toContain('<result>1</result>');
  expect(await get('/entry/login?username=caocao&passwd=wrong')).toContain('<result>0</result>');
  expect(await get(`/entry/login?${account}&act=check&para=1`)).toContain('<role_exist>0</role_exist>');
  expect(await get(`/role/create?${account}&nickname=${encodeURIComponent('曹操')}&cityname=A&pic=3&sex=0&state=1&gtype=5`)).toBe('1');
  expect(await get(`/entry/login?${account}&act=check&para=1`)).toContain('<role_exist>1</role_exist>');

  Server.instance.connect('127.0.0.1', game.serverConfig.socketPort);
  // The other messages need the `nId` from this reply, so it is awaited alone before the batch.
  const { nId, strNickName, nLogCount } = await ask(NetCmd.NET_COMM_USERINFO, ['caocao', '0123456789abcdef', 0]);
  expect({ strNickName, nLogCount }).toEqual({ strNickName: '曹操', nLogCount: 1 });

  // A request without an answer holds up the queue, here for ever.
  Server.instance.wtd = Infinity;
  await batch([89, 70, 326, 648, 188, 620, 616, 579, 365, 69].map((cmd) => [cmd, [nId], true]));
  const { arrayCity: [city] } = await ask(NetCmd.NET_COMM_CITYINFO, [nId]);
  expect(city).toMatchObject({ strName: 'A', nKind: 1 });
  // The first numbers are asked with the lord's id alone, the others with the id of his city as
  // well.
  const ofPlayer = [19, 532, 211, 101, 670, 673, 719, 53, 154, 106, 243];
  const ofCity = [7, 438, 41, 264, 575, 343, 344, 48, 181, 15];
  await batch([...ofPlayer.map((cmd) => [cmd, [nId], true] as const), ...ofCity.map((cmd) => [cmd, [nId, city.nCityId], true] as const)]);

  const { arrayBuilding } = await ask(NetCmd.NET_COMM_BUILDINGINFO, [nId, city.nCityId]);
  expect(arrayBuilding).toContainEqual(expect.objectContaining({ nBuildingId: 125, nType: 3, nstate: 0 }));
  // The id of a city also tells its cell, so `cellAt` gives the coordinates to ask for, and the
  // new city must be among the cells that come back.
  const map = await ask(NetCmd.NET_COMM_MAPDATA, [nId, ...cellAt(city.nCityId)]);
  expect(map.arrayCell).toHaveLength(2232);
  expect(map.arrayCell).toContainEqual(expect.objectContaining({ strOwnerName: '曹操', strCityName: 'A' }));
  const step = async (direction: number) => (await ask(NetCmd.NET_COMM_MAPMOVE, [nId, 300, 300, direction])).arrayCell.length;
  // The two steps run one after the other, as each `await` holds up the array. Sent together, both
  // would listen for the same number and both would take the first reply.
  expect([await step(1), await step(3)]).toEqual([216, 186]);

  ChatServer.instance.connect('127.0.0.1', game.serverConfig.chatPort);
  const chat = new Promise((done) => ChatServer.instance.addCmdListener(10, done, null));
  ChatServer.instance.send(10, [nId]);
  expect(await chat).toEqual({ isforbid: 0 });
});

// Calls each answer without the network, with four numbers in turn. The player is the same
// throughout, so later messages also meet the state that earlier ones have left.
test('whatever a client asks for, there is an answer, and a count below 0 is no gift', async () => {
  const { accounts } = server;
  accounts.register('odd', 'digest');
  accounts.createRole('odd', 'digest', { nickname: '许攸', cityname: '邺城', picture: 1, sex: 0, province: 1, firstGeneral: 11 });
  const player = accounts.byNickname('许攸')!;
  const messages = await loadMessages();
  const answers = await loadAnswers(messages);
  const [key, [{ id: city }]] = [247, citiesOf(player)];
  // Builds a request from its schema, where a list is a kind followed by the array of its members.
  // The array itself is skipped when its turn comes, as it is no kind. With number -1, a kind `a`
  // followed by two members `b` and `c` becomes `a: [{ b: -1, c: -1 }]`, but with the single
  // member `b` it becomes `a: [-1]`. A `city` outside or inside a list gets the real id, so that
  // the answers get past their first checks.
  const requestOf = (args: Args, number: number): object => Object.fromEntries(args.flatMap((arg, i) => {
    if (!isKind(arg)) return [];
    const group = args[i + 1];
    const isList = group && !isKind(group);
    return [[arg.label, isList ? [group.length > 1 ? requestOf(group, number) : number] : arg.label === 'city' ? city : arg.type === 0 ? '<b>' : number]];
  }));
  // Failures are gathered instead of thrown, so that one run shows them all with their command and
  // number.
  const wrong: unknown[] = [];
  for (const number of [-1, 0, key, 32767]) {
    for (const [cmd, { request = [], reply }] of messages) {
      // This has to be a copy, since an answer may change the bag itself.
      const before = new Map(bag(player));
      try {
        const given = answers.get(cmd)?.(player, requestOf(request, number), accounts);
        // The reply is encoded too, so an error while writing it counts like one in the answer.
        if (reply && given !== undefined) writeReply(reply, given, new ByteBuffer());
      } catch (error) {
        wrong.push([cmd, number, error]);
      }
      // Who names no number may well be given something.
      const named = request.some((arg) => !isKind(arg) || (arg.label !== 'user' && arg.label !== 'city'));
      // A type missing before counts as 0: going from nothing to 1, or from 3 to 4, is reported,
      // while a smaller count passes.
      if (number < 0 && named && [...bag(player)].some(([type, num]) => num > (before.get(type) ?? 0))) wrong.push([cmd, 'gives']);
    }
  }
  expect(wrong).toEqual([]);
});

test('the server starts by itself, without what builds the client', async () => {
  // Port 0 keeps this process out of the way of the server that already runs for the other tests.
  const started = spawn(process.execPath, ['--import', 'tsx', 'server/main.ts'], { env: { ...process.env, PORT: '0' } });
  const said = new Promise((done) => started.stdout.once('data', (text) => done(String(text))));
  // If the process ends before it has said anything, this stands in for its output, so the test
  // fails on the text instead of waiting. After the `kill` nobody listens any more, and it does
  // nothing.
  started.on('exit', () => started.stdout.emit('data', 'It has ended'));
  expect(await said).toContain('http://');
  started.kill();
});

test('nobody plays with a wrong password, and no file outside the client is served', async () => {
  const socket = new WebSocket(`ws://127.0.0.1:${game.serverConfig.socketPort}`);
  const closed = new Promise((done) => socket.on('close', done));
  // NET_COMM_MAPDATA before any login.
  socket.on('open', () => socket.send(Uint8Array.of(0, 0, 0, 10, 0, 13, 0, 0, 0, 1, 0, 1, 0, 1)));
  await closed;
  // The slash is encoded because `fetch` would resolve a plain `../` itself and never send it.
  expect((await fetch(`${server.address}/..%2fpackage.json`)).status).toBe(404);
  // A lone percent sign cannot be decoded, and that has to end in a status, not in a crash.
  expect((await fetch(`${server.address}/%`)).status).toBe(400);
  // Nor does a path name another server.
  expect(await (await fetch(`${server.address}//evil.example/resource/game.json`)).text()).not.toContain('evil');
});

test('who sends what is no message is left, and the others play on', async () => {
  // An emitter throws an `error` event that has no listener, so the empty one keeps a broken
  // connection from failing the run.
  const connect = (): WebSocket => new WebSocket(`ws://127.0.0.1:${game.serverConfig.socketPort}`).on('error', () => {});
  const rude = connect();
  const left = new Promise((done) => rude.on('close', done));
  // Writing to the socket below `ws` passes by its framing. A first byte of 0xff has the reserved
  // bits set and an opcode that the protocol does not define, so the server receives no valid
  // frame.
  rude.on('open', () => (rude as unknown as { _socket: { write(data: Uint8Array): void } })._socket.write(Uint8Array.of(0xff, 0xff, 0xff, 0xff)));
  await left;
  // That a second client can still connect shows that the server has outlived the first.
  const next = connect();
  await new Promise((done) => next.on('open', done));
  next.close();
});
