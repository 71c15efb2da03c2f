import { once } from 'node:events';
import { WebSocket } from 'ws';
import { Coding } from '../../src/net/Coding';
import { CodingUtils } from '../../src/net/CodingUtils';
import { inOrder } from '../../src/net/definitions';
import type { Asked, RequestName } from '../../src/net/messages';
import { NetCmd } from '../../src/net/NetCmd';
import { ByteBuffer } from '../../src/platform/ByteBuffer';
import { loadMessages, schemaFiles } from '../../tools/messages';
import { inTime } from './inTime';

const messages = await loadMessages();
const { encoding, coding } = schemaFiles(messages);
const wire = new Coding(new CodingUtils(encoding, coding));

/** A lord on a connection of his own, who can say what no client would. */
export class Visitor {
  /** The city in which he is. */
  city = 0;
  readonly gone: Promise<unknown>;
  private readonly waiting = new Map<number, (reply: any) => void>();

  private constructor(readonly socket: WebSocket) {
    this.gone = once(socket, 'close');
    socket.on('error', () => {});
    socket.on('message', (data: Buffer) => {
      const cmd = data.readInt16BE(4);
      this.waiting.get(cmd)?.(wire.getObject(cmd, data.subarray(6)));
      this.waiting.delete(cmd);
    });
  }

  static async enter(port: number, account: string, password: string): Promise<Visitor> {
    const socket = new WebSocket(`ws://127.0.0.1:${port}`);
    await once(socket, 'open');
    const visitor = new Visitor(socket);
    await visitor.ask('NET_COMM_USERINFO', { account, password, phone: 0 });
    const { arrayCity } = await visitor.ask('NET_COMM_CITYINFO', {});
    visitor.city = arrayCity[0].nCityId;
    return visitor;
  }

  /** Gives the reply, or nothing if he was put out. */
  ask<N extends RequestName>(name: N, values: Asked<N>): Promise<any> {
    const cmd: number = NetCmd[name as keyof typeof NetCmd];
    const body = wire.pushObject(cmd, inOrder(messages.get(cmd)!.request!, { user: 0, city: this.city, password: '', ...values }));
    const frame = new ByteBuffer();
    frame.writeInt(body.length + 2);
    frame.writeShort(cmd);
    frame.writeBytes(body);
    const reply = new Promise((done) => this.waiting.set(cmd, done));
    this.socket.send(frame.bytes);
    return inTime(name, Promise.race([reply, this.gone.then(() => undefined)]));
  }
}
