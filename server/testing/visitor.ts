import { once } from 'node:events';
import { WebSocket } from 'ws';
import { ChatCmd, chatMessages } from '../../src/net/chatMessages';
import { Coding } from '../../src/net/Coding';
import { CodingUtils } from '../../src/net/CodingUtils';
import { inOrder } from '../../src/net/definitions';
import type { Asked, Message, RequestName } from '../../src/net/messages';
import { NetCmd } from '../../src/net/NetCmd';
import { ByteBuffer } from '../../src/platform/ByteBuffer';
import { loadMessages, schemaFiles } from '../../tools/messages';
import { inTime } from './inTime';

/** What can be said over a connection. */
function language(numbers: Readonly<Record<string, number>>, messages: Map<number, Message>) {
  const { encoding, coding } = schemaFiles(messages);
  return { numbers, messages, wire: new Coding(new CodingUtils(encoding, coding)) };
}
const GAME = language(NetCmd, await loadMessages());
const CHAT = language(ChatCmd, new Map(Object.entries(chatMessages).map(([cmd, message]) => [Number(cmd), message])));

/** A lord on a connection of his own, who can say what no client would. */
export class Visitor {
  /** The city in which he is. */
  city = 0;
  readonly gone: Promise<unknown>;
  /** What he has heard without asking. */
  readonly heard: string[] = [];
  private readonly waiting: { cmd: number; done(reply: unknown): void }[] = [];

  private constructor(readonly socket: WebSocket, private readonly language: typeof GAME) {
    this.gone = once(socket, 'close');
    socket.on('error', () => {});
    socket.on('message', (data: Buffer) => {
      const cmd = data.readInt16BE(4);
      const asked = this.waiting.findIndex((question) => question.cmd === cmd);
      if (asked >= 0) this.waiting.splice(asked, 1)[0].done(language.wire.getObject(cmd, data.subarray(6)));
      else this.heard.push(Object.keys(language.numbers).find((name) => language.numbers[name] === cmd)!);
    });
  }

  /** From an address of this machine: any that begins with 127. */
  static async enter(port: number, account: string, password: string, from?: string): Promise<Visitor> {
    const visitor = await Visitor.connect(port, GAME, from);
    await visitor.ask('NET_COMM_USERINFO', { account, password, phone: 0 });
    const { arrayCity } = await visitor.ask('NET_COMM_CITYINFO', {});
    visitor.city = arrayCity[0].nCityId;
    return visitor;
  }

  /** The chat takes in who is in the game. */
  static async chat(port: number, user: number, from?: string): Promise<Visitor> {
    const visitor = await Visitor.connect(port, CHAT, from);
    await visitor.ask('NET_COMM_LOGIN', { user });
    return visitor;
  }

  private static async connect(port: number, language: typeof GAME, localAddress?: string): Promise<Visitor> {
    const socket = new WebSocket(`ws://127.0.0.1:${port}`, { localAddress });
    await once(socket, 'open');
    return new Visitor(socket, language);
  }

  /** Gives the reply, or nothing if there is none, or he was put out. */
  ask<N extends RequestName>(name: N, values: Asked<N>): Promise<any> {
    const { numbers, messages, wire } = this.language;
    const cmd = numbers[name];
    const body = wire.pushObject(cmd, inOrder(messages.get(cmd)!.request!, { user: 0, city: this.city, password: '', ...values }));
    const frame = new ByteBuffer();
    frame.writeInt(body.length + 2);
    frame.writeShort(cmd);
    frame.writeBytes(body);
    this.socket.send(frame.bytes);
    if (!messages.get(cmd)!.reply) return Promise.resolve();
    const reply = new Promise((done) => this.waiting.push({ cmd, done }));
    return inTime(name, Promise.race([reply, this.gone.then(() => undefined)]));
  }
}
