import { onePerPage } from '../core/single';
import { Logger } from '../platform/Logger';
import { announce } from '../core/GEventDispatcher';
import { ChatEventType } from '../modules/chat/ChatEventType';
import { ByteBuffer } from '../platform/ByteBuffer';
import { ChatCmd, chatMessages, type ChatCommand, type ChatReply, type ChatRequest } from './chatMessages';
import { getRoutines, pushRoutines } from './codingRoutines';
import type { Kind, List, Message } from './messages';
import { Server } from './Server';
import { SessionSocket } from './SessionSocket';

/** The connection to the chat server. Whoever closes it, the chat hears of it and connects again by itself. */
export class ChatServer extends SessionSocket {
  static get instance(): ChatServer {
    return onePerPage(this);
  }

  protected get game(): Server {
    return Server.instance;
  }

  /** Who has not logged in is sent away: the login goes before what was said while the line was down. */
  override send<C extends ChatCommand>(cmd: C, values: ChatRequest<C> | null = null, wait = false): void {
    if (cmd !== ChatCmd.NET_COMM_LOGIN) return super.send(cmd, values as readonly unknown[] | null, wait);
    this._postQueue.unshift([cmd, values as readonly unknown[] | null, wait]);
    this.postMessage();
  }

  override addCmdListener<C extends ChatCommand>(cmd: C, handler: (reply: ChatReply<C>, status: number) => void, owner: unknown): void {
    super.addCmdListener(cmd, handler, owner);
  }

  override connectHandler(): void {
    super.connectHandler();
    Logger.info(`[ChatServer][connectHandler]连接 ${this.address} 成功`);
  }

  override closeHandler(): void {
    super.closeHandler();
    Logger.error(`[ChatServer][closeHandler]Socekt ${this.address} 关闭`);
    announce(ChatEventType.MSG_NET_ERROR);
  }

  override ioErrorHandler(error: unknown): void {
    super.ioErrorHandler(error);
    Logger.error(`ChatServer ${this.address} IOError`);
    this.forceCloseSocket();
  }

  protected override pushObject(cmd: number, values: readonly unknown[] | null): Uint8Array {
    const body = new ByteBuffer();
    messageOf(cmd)?.request?.forEach((kind, i) => pushRoutines[(kind as Kind).type](body, values?.[i] as never));
    return body.bytes;
  }

  protected override getObject(cmd: number, bytes: Uint8Array): unknown {
    const body = new ByteBuffer(bytes);
    const read = (kind: Kind): unknown => getRoutines[kind.type](body);
    const fields = Object.entries((messageOf(cmd)?.reply ?? {}) as Record<string, Kind | List<Kind>>);
    return Object.fromEntries(fields.map(([name, field]) => [
      name,
      'items' in field ? Array.from({ length: Math.max(body.readShort(), 0) }, () => read(field.items)) : read(field),
    ]));
  }

  protected override writeSendLog(cmd: number): void {
    Logger.info(`chat c→s：${cmd}`);
  }

  protected override processTransaction(cmd: number, reply: unknown, status: number): void {
    Logger.info(`chat s-->c：${cmd}`);
    super.processTransaction(cmd, reply, status);
  }
}

const messageOf = (cmd: number): Message | undefined => chatMessages[cmd as ChatCommand];
