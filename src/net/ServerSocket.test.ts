import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ByteBuffer } from '../platform/ByteBuffer';
import { hand } from '../platform/hand';

vi.useFakeTimers();
const { GEvent } = await import('../core/GEvent');
const { GEventDispatcher } = await import('../core/GEventDispatcher');
const { GlobalMessage } = await import('../core/GlobalMessage');
const { ChatEventType } = await import('../modules/chat/ChatEventType');
const { ChatServer } = await import('./ChatServer');
const { TimerManager } = await import('../core/TimerManager');
const { CodingUtils } = await import('./CodingUtils');
const { BaseProxy } = await import('./BaseProxy');
const { NetCmd } = await import('./NetCmd');
const { Server } = await import('./Server');
const { SessionSocket } = await import('./SessionSocket');

/** The other end of the line, written down. */
class FakeSocket {
  static last: FakeSocket;
  static readonly OPEN = 1;
  readyState = 0;
  sent: (number | string)[] = [];
  lastMessage?: Uint8Array;
  onopen?: () => void;
  onclose?: () => void;
  onerror?: (event: object) => void;
  onmessage?: (event: object) => void;

  constructor(readonly url: string) {
    FakeSocket.last = this;
  }

  open(): void {
    this.readyState = 1;
    this.onopen!();
  }

  send(data: Uint8Array): void {
    this.lastMessage = data;
    const text = new TextDecoder().decode(data);
    this.sent.push(text.endsWith('close') ? 'close' : new DataView(data.buffer).getInt16(4));
  }

  close(): void {
    this.readyState = 2;
    queueMicrotask(() => this.onclose?.());
  }

  receive(cmd: number, ...shorts: number[]): void {
    const data = new ByteBuffer();
    data.writeInt(0);
    [cmd, ...shorts].forEach((value) => data.writeShort(value));
    this.onmessage!({ data: data.bytes.buffer });
  }
}
vi.stubGlobal('WebSocket', FakeSocket);

const schema = (id: number): string => `<Message><nID>${id}</nID><sc><s name="${id === 4 ? 'nResult' : 'a'}" type="1"/></sc></Message>`;
const schemas = new CodingUtils('<coding/>', `<coding>${[1, 2, 3, 4].map(schema).join('')}</coding>`);
vi.spyOn(CodingUtils, 'instance', 'get').mockReturnValue(schemas);

let server: InstanceType<typeof Server>;
let line: FakeSocket;
const logged: string[] = [];
const session = { stopEntering: vi.fn(), onResume: vi.fn(), checkNeedReconnectSocket: vi.fn() };
const owner = {};

beforeEach(() => {
  for (const level of ['log', 'warn', 'error'] as const) vi.spyOn(console, level).mockImplementation((text) => void logged.push(text));
  SessionSocket.wayBack = session;
  server = new Server();
  server.addCmdListener(1024, () => server.hearTempCount--, owner);
  server.connect('host', 80);
  line = FakeSocket.last;
  line.open();
  line.receive(1024);
  line.sent.length = logged.length = 0;
  vi.clearAllMocks();
});

afterEach(() => server.forceCloseSocket());

test('a waited request holds back the later ones until its reply, or for five to six seconds', () => {
  server.send(1, null, true);
  server.send(2, null);
  server.send(3, null, true);
  server.send(4, null);
  expect(line.sent).toEqual([1]);
  line.receive(2, 0);
  expect(line.sent).toEqual([1]);
  line.receive(1, 0);
  expect(line.sent).toEqual([1, 2, 3]);
  vi.advanceTimersByTime(4900);
  expect(line.sent).toEqual([1, 2, 3]);
  vi.advanceTimersByTime(1200);
  expect(line.sent).toEqual([1, 2, 3, 4]);
  expect(logged).toContain('向服务器请求3号消息超时！！！！！');
});

test('a touch that is refused without a word, or never answered, is told so', () => {
  const message = GlobalMessage.getInstance();
  const told = vi.spyOn(message, 'showRefused');
  const said: unknown[] = [];
  message.display = (text) => said.push([text, message.refuses]);
  const explain = (): void => message.showText('城池太小');
  for (const [cmd, listener, result, touched, times] of [[4, () => {}, -1, true, 1], [4, () => {}, 1, true, 0], [4, () => {}, -1, false, 0], [4, explain, -7, true, 0]] as const) {
    server.addCmdListener(cmd, listener, owner);
    if (touched) hand.touch(() => server.send(cmd));
    line.receive(cmd, result);
    expect(told).toHaveBeenCalledTimes(times);
    server.removeCmdListener(cmd, listener);
    told.mockClear();
  }
  // What he is told afterwards is no refusal.
  explain();
  expect(said.slice(-2)).toEqual([['城池太小', true], ['城池太小', false]]);
  hand.touch(() => server.send(4));
  vi.advanceTimersByTime(17_000);
  line.receive(1024);
  line.receive(1024);
  vi.advanceTimersByTime(30_000);
  expect(line.readyState).toBe(1);
  line.receive(4, 1);
  // However often he tries.
  server.deeds.add(4);
  for (const deed of [7, 7, 8, 8, 9, 9]) hand.touch(() => server.isUnderWay(4, [deed]) || server.send<number>(4, [deed]));
  vi.advanceTimersByTime(55_000);
  expect(line.readyState).toBe(1);
  vi.advanceTimersByTime(10_000);
  expect(line.readyState).toBe(2);
});

test('what a touch has asked for is not asked again by the next one, until it is answered or will never be', () => {
  const told = vi.spyOn(GlobalMessage.getInstance(), 'showUnderWay');
  const touch = (...deeds: number[]): void => hand.touch(() => deeds.forEach((deed) => server.isUnderWay(4, [deed]) || server.send<number>(4, [deed])));
  server.deeds.add(4);
  server.standIns.set(3, 4);
  touch(7, 7, 8);
  touch(7, 9);
  expect([line.sent, told.mock.calls.length]).toEqual([[4, 4, 4, 1024, 4], 1]);
  for (const answer of [4, 3]) line.receive(answer, 1);
  line.sent.length = 0;
  touch(7, 8);
  expect(line.sent).toEqual([4]);
  // The beat is answered, and 8 was not: nobody will answer it.
  line.receive(1024);
  touch(8);
  expect(line.sent).toEqual([4, 4]);
});

test('a batch is done when each entry is answered, given up, or sent without waiting', () => {
  const done: string[] = [];
  const batch = (name: string, ...list: [number, boolean][]) =>
    server.batch(list.map(([cmd, wait]) => [cmd, null, wait]), () => done.push(name), owner);
  batch('empty');
  batch('unwaited', [1, false], [2, false]);
  expect(done).toEqual(['empty', 'unwaited']);
  batch('twice', [3, true], [3, true]);
  batch('pushed', [4, true]);
  line.receive(4, 0);
  expect(done).toEqual(['empty', 'unwaited', 'pushed']);
  line.receive(3, 0);
  expect(done).not.toContain('twice');
  line.receive(3, 0);
  expect(done).toContain('twice');
  server.batch([[1, null, false]], null);
  expect(line.sent).toEqual([1, 2, 3, 3, 4]);
});

test('listeners hear a reply from the last to the first, then the loading views; one that fails stops nobody', () => {
  vi.stubGlobal('reportError', vi.fn());
  const heard: unknown[] = [];
  const first = (reply: unknown, status: number) => heard.push(['first', reply, status]);
  const broken = () => {
    throw new Error('no');
  };
  GEventDispatcher.instance.addEventListener(GEvent.NET_LOADING, (cmd) => heard.push(cmd), owner);
  for (const listener of [first, broken, (reply: { a: number }) => heard.push(reply.a), first]) server.addCmdListener(1 as number, listener, owner);
  server.send(1, null, true);
  server.send(2, null);
  line.receive(1, 7);
  line.receive(2, 7);
  expect(heard).toEqual([7, ['first', { a: 7 }, 1], 1]);
  expect(reportError).toHaveBeenCalledOnce();
  expect(line.sent).toEqual([1, 2]);
});

test('what cannot be read is logged once and dropped, and everything goes on; who asked for it is told', () => {
  const told = vi.spyOn(GlobalMessage.getInstance(), 'showUnread');
  const heard: unknown[] = [];
  server.addCmdListener(1 as number, (reply) => heard.push(reply), owner);
  // Some servers answer what needs no answer.
  hand.touch(() => server.send(999));
  line.receive(999);
  expect(told).not.toHaveBeenCalled();
  line.sent.length = 0;
  server.send(1, null, true);
  server.send(2, null);
  logged.length = 0;
  line.onmessage!({ data: new ArrayBuffer(5) });
  line.receive(999);
  line.receive(1);
  expect(logged.filter((text) => text.includes('dropped'))).toHaveLength(3);
  expect(logged.find((text) => text.includes('Message 1 '))).toContain('0 bytes dropped');
  // What came by itself concerns nobody; an answer was waited for.
  expect(told).toHaveBeenCalledOnce();
  // Who has switched off a button until he hears of his deed hears of a refusal.
  const refused = vi.fn();
  server.refusable.add(4);
  server.addCmdListener(4 as number, (reply) => refused((reply as { nResult: number }).nResult < 0), owner);
  hand.touch(() => server.send(4));
  line.receive(4);
  expect([told.mock.calls.length, refused.mock.calls]).toEqual([2, [[true]]]);
  expect(line.sent).toEqual([1, 2, 4]);
  line.receive(1, 5);
  expect(heard).toEqual([{ a: 5 }]);
});

test('a reply meets the oldest request of its kind without an answer, also after one that could not be read and on a new line', async () => {
  const met: unknown[] = [];
  new (class extends BaseProxy {
    protected override _socket = server;
    listen = () => this.answer({ NET_COMM_USERINFO: (reply, { account }) => {
      met.push([(reply as { a?: number }).a, account]);
      hand.startle();
    } });
  })().listen();
  const ask = (what: string) => server.send<number>(NetCmd.NET_COMM_USERINFO, [what]);
  ['first', 'second', 'third'].forEach(ask);
  line.receive(1, 10);
  line.receive(1);
  line.receive(1, 30);
  line.receive(1, 40);
  expect(met).toEqual([[10, 'first'], [30, 'third'], [40, undefined]]);

  // What an answer closes he has closed himself, but not what goes because of others.
  vi.advanceTimersByTime(300);
  ask('asked');
  const lates = [50, 60].map((value) => (line.receive(1, value), hand.isLate()));
  expect(lates).toEqual([false, true]);
  // Nor what goes because the clock has asked.
  vi.advanceTimersByTime(300);
  hand.rests = true;
  ask('due');
  hand.rests = false;
  line.receive(1, 70);
  expect(hand.isLate()).toBe(true);

  ask('ignored');
  vi.advanceTimersByTime(61_000);
  ask('heard');
  line.receive(1024);
  line.receive(1, 45);
  expect(met.at(-1)).toEqual([45, 'heard']);

  ask('lost');
  line.close();
  await Promise.resolve();
  server.reConnect();
  line = FakeSocket.last;
  line.open();
  ask('again');
  line.receive(1, 50);
  expect(met.at(-1)).toEqual([50, 'again']);
});

test('the connection closes itself at the beat that finds two unanswered', async () => {
  vi.advanceTimersByTime(60100);
  line.receive(1024);
  vi.advanceTimersByTime(120000);
  expect(line.readyState).toBe(1);
  vi.advanceTimersByTime(60000);
  expect(line.readyState).toBe(2);
  await Promise.resolve();
  expect(session.onResume).toHaveBeenCalledOnce();
});

test('a page that has slept through many beats keeps its connection', () => {
  const clock = performance.now.bind(performance);
  const woken = vi.spyOn(performance, 'now').mockImplementation(() => clock() + 600_000);
  vi.advanceTimersByTime(60_100);
  expect([line.readyState, line.sent]).toEqual([1, [1024]]);
  woken.mockRestore();
});

test('a lost connection offers a new login once, and one that the client closes offers none', async () => {
  server.send(1, null, true);
  server.send(2, null);
  line.onerror!({ type: 'error' });
  await Promise.resolve();
  expect(session.onResume).toHaveBeenCalledOnce();
  expect(line.sent.at(-1)).toBe('close');

  vi.stubGlobal('location', { protocol: 'https:' });
  server.reConnect();
  vi.stubGlobal('location', undefined);
  expect([line.url, FakeSocket.last.url]).toEqual(['ws://host:80', 'wss://host:80']);
  FakeSocket.last.open();
  expect(FakeSocket.last.sent).toEqual([1024]);
  server.forceCloseSocket();
  await Promise.resolve();
  expect(server.connected).toBe(false);
  expect(session.onResume).toHaveBeenCalledOnce();
  expect(session.stopEntering).toHaveBeenCalledTimes(2);
});

test('what a connection waited for that is still closing does not hold up the next one', () => {
  server.send(1, null, true);
  server.send(2, null);
  line.readyState = 2;
  server.connect('host', 80);
  server.send(3, null);
  FakeSocket.last.open();
  expect(FakeSocket.last.sent).toEqual([3, 1024]);
});

test('the chat has layouts of its own, and announces whoever closes it', async () => {
  const chat = new ChatServer();
  chat.connect('host', 81);
  chat.send(11, ['刘备', 5, 'A']);
  chat.send(10, [5]);
  const chatLine = FakeSocket.last;
  chatLine.open();
  expect(chatLine.lastMessage).toEqual(Uint8Array.of(0, 0, 0, 17, 0, 11, 0, 6, 0xe5, 0x88, 0x98, 0xe5, 0xa4, 0x87, 0, 0, 0, 5, 0, 1, 65));
  // He has spoken before he was logged in.
  expect(chatLine.sent).toEqual([10, 11]);

  const heard: unknown[] = [];
  const hear = (reply: unknown) => heard.push(reply);
  chat.addCmdListener(18, hear, owner);
  chat.addCmdListener(20, hear, owner);
  chatLine.receive(18, 3, 0);
  chatLine.receive(20, 0);
  chatLine.receive(20, 2, 0, 0);
  expect(heard).toEqual([{ type: 3, msg: '' }, { arr: [] }, { arr: ['', ''] }]);

  GEventDispatcher.instance.addEventListener(ChatEventType.MSG_NET_ERROR, () => hear('closed'), owner);
  chat.forceCloseSocket();
  await Promise.resolve();
  expect(heard.at(-1)).toBe('closed');
});

test('the server clock ticks once a second and announces a new day', () => {
  const days = vi.fn();
  GEventDispatcher.instance.addEventListener(GEvent.MSG_SERVER_TIME_CROSS_DAY, days, owner);
  server.serverZone = -8 * 3600_000;
  const midnight = Date.UTC(2026, 0, 1, 16);
  const ticks: number[] = [];
  const tick = (time: number) => ticks.push(Math.round((time - midnight) / 1000));
  server.serverTime = midnight / 1000 - 2;
  server.addTicker(tick, owner, true);
  server.addTicker(tick, owner, true);
  vi.advanceTimersByTime(1100);
  expect(days).not.toHaveBeenCalled();
  vi.advanceTimersByTime(2000);
  expect(days).toHaveBeenCalledOnce();
  server.removeTicker(tick, owner);
  vi.advanceTimersByTime(2000);
  expect(ticks).toEqual([-2, -1, 0, 1]);
  TimerManager.instance.clearAllTimer(server);
});
