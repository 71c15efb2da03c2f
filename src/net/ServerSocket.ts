import { GEvent } from '../core/GEvent';
import { announce } from '../core/GEventDispatcher';
import { Logger } from '../platform/Logger';
import { TimerManager } from '../core/TimerManager';
import { BinarySocket, type SocketHandlers } from '../platform/BinarySocket';
import { ByteBuffer } from '../platform/ByteBuffer';
import { reportFailure } from '../platform/failure';
import { getTimer } from '../platform/frames';
import { hand } from '../platform/hand';
import { Coding } from './Coding';

export type ReplyListener = (reply: any, status: number) => void;

/** A request of a batch: its command, its values, and whether all later requests wait for the answer. */
export type BatchEntry = readonly [cmd: number, values: readonly unknown[] | null, wait: boolean];

/** What was asked, how many beats before it, and whether the player had no part in it. */
export interface Asked {
  values: readonly unknown[];
  beats: number;
  rests?: boolean;
}

interface Batch {
  outstanding: number[];
  callback: () => void;
  owner: unknown;
}

const HEADER = 6;

/**
 * A connection to one of the servers. Requests stand in a queue and leave at once, unless one before them waits for its
 * reply; replies reach the listeners of their command, the latest listener first.
 */
export class ServerSocket implements SocketHandlers {
  /** How long a waited request holds up the queue, in milliseconds. */
  wtd = 5000;
  heartbeat = 1024;
  heartRate = 60000;
  /** Heartbeats sent and not yet answered. */
  hearTempCount = 0;
  connected = false;
  /** What was asked and has no answer yet, the oldest first, for the commands whose replies do not say it themselves. */
  readonly unanswered = new Map<number, Asked[]>();

  /** Heartbeats sent over this connection, and those that were answered. */
  protected beats = 0;
  private beatsHeard = 0;
  protected _isClosedByClient = false;
  private _host: string | null = null;
  private _port = -1;
  private _connecting = false;
  protected _postQueue: BatchEntry[] = [];
  /** The command that the queue waits for, or −1. */
  private _suspending = -1;
  private _cmdToTimeout = new Map<number, number>();
  private batches: Batch[] = [];
  private _dictCmdListener = new Map<number, Map<ReplyListener, unknown>>();
  private socket = new BinarySocket(this);
  private coding?: Coding;

  get host(): string | null {
    return this._host;
  }

  get port(): number {
    return this._port;
  }

  get address(): string | null {
    return this._host === null ? null : `${this._host}:${this._port}`;
  }

  /** Something is asked and has no answer yet. */
  get isAsked(): boolean {
    return [...this.unanswered.values()].some((requests) => requests.length);
  }

  connect(host: string, port: number): void {
    if (this.socket.connected || this._connecting) return;
    // The former connection is still closing: its end will not be heard any more.
    if (this.connected) this.reset();
    this._connecting = true;
    this._host = host;
    this._port = port;
    this.open();
  }

  /** Connects to the same server again; what was still to be sent is dropped. */
  reConnect(): void {
    if (this.socket.connected || this._connecting) return;
    this.reset();
    this.open();
  }

  /** Closes the connection and tells the server that this is meant. */
  forceCloseSocket(): void {
    this._isClosedByClient = true;
    const notice = new ByteBuffer();
    notice.writeUTF('close');
    this.socket.send(notice.bytes);
    this.socket.close();
  }

  send(cmd: number, values: readonly unknown[] | null = null, wait = false): void {
    this._postQueue.push([cmd, values, wait]);
    this.postMessage();
  }

  /** Sends a group of requests and reports when each of them is answered, given up, or sent without waiting. */
  batch(list: readonly BatchEntry[], callback: (() => void) | null, owner?: unknown): void {
    if (!callback) return;
    if (!list.length) {
      callback.call(owner);
      return;
    }
    this.batches.push({ outstanding: list.map(([cmd]) => cmd), callback, owner });
    this._postQueue.push(...list);
    this.postMessage();
  }

  /** A listener stands once in the list of a command; registering it again only changes its owner. */
  addCmdListener(cmd: number, handler: ReplyListener, owner: unknown): void {
    let listeners = this._dictCmdListener.get(cmd);
    if (!listeners) this._dictCmdListener.set(cmd, (listeners = new Map()));
    listeners.set(handler, owner);
  }

  removeCmdListener(cmd: number, handler: ReplyListener): void {
    this._dictCmdListener.get(cmd)?.delete(handler);
  }

  hasCmdListener(cmd: number, handler: ReplyListener): boolean {
    return !!this._dictCmdListener.get(cmd)?.has(handler);
  }

  connectHandler(): void {
    this._connecting = false;
    this.connected = true;
    this._isClosedByClient = false;
    this.postMessage();
  }

  closeHandler(): void {
    this.reset();
  }

  ioErrorHandler(_error: unknown): void {
    this.reset();
  }

  /** A message that cannot be read is dropped, but it still answers the request that waits for it. */
  dataHandler(message: Uint8Array): void {
    if (message.length < HEADER) {
      Logger.error(`Message of ${message.length} bytes dropped: it has no command`);
      return;
    }
    const cmd = new DataView(message.buffer, message.byteOffset).getInt16(4);
    const reply = this.read(cmd, message.subarray(HEADER));
    if (reply !== undefined) this.processTransaction(cmd, reply, 1);
    else this.miss(cmd, cmd === this._suspending);
    this.settle(cmd);
    if (cmd === this._suspending) this._suspending = -1;
    this.discardCmd(cmd);
    this.postMessage();
  }

  /** The oldest request of its kind is answered. The server answers in order: what was asked before a beat that it has answered will have no answer any more. */
  protected settle(cmd: number): void {
    this.unanswered.get(cmd)?.shift();
    if (cmd === this.heartbeat) this.giveUp(++this.beatsHeard);
  }

  protected giveUp(beat: number): void {
    for (const requests of this.unanswered.values()) while (requests.length && requests[0].beats < beat) requests.shift();
  }

  /** A message could not be read. The queue may have waited for it. */
  protected miss(cmd: number, _awaited: boolean): void {
    announce(GEvent.NET_LOADING, cmd);
  }

  protected processTransaction(cmd: number, reply: unknown, status: number): void {
    if (status >= 0) this.executeCallback(cmd, reply, status);
  }

  /** The body of a request. */
  protected pushObject(cmd: number, values: readonly unknown[] | null): Uint8Array {
    return (this.coding ??= new Coding()).pushObject(cmd, values ?? []);
  }

  /** The record in the body of a reply. */
  protected getObject(cmd: number, bytes: Uint8Array): unknown {
    return (this.coding ??= new Coding()).getObject(cmd, bytes);
  }

  protected writeSendLog(_cmd: number): void {}

  /** Beats while there is a connection. */
  protected checkHeartbeat(): void {
    if (this.socket.connected) this.onHeartbeat();
    else TimerManager.instance.clearTimer(this.onHeartbeat, this);
  }

  /** A page that has slept beats once when it wakes, and does not make up for the rest: nobody could have answered. */
  onHeartbeat(): void {
    if (++this.hearTempCount >= 3) this.socket.close();
    this.send(this.heartbeat);
    this.beats++;
    TimerManager.instance.doOnce(this.heartRate, this.onHeartbeat, this);
  }

  private open(): void {
    const scheme = globalThis.location?.protocol === 'https:' ? 'wss' : 'ws';
    this.socket.connect(`${scheme}://${this.address}`);
  }

  /** Forgets what was still to be sent or answered. */
  reset(): void {
    this.connected = this._connecting = false;
    this._suspending = -1;
    this._postQueue = [];
    this._cmdToTimeout.clear();
    this.batches = [];
    for (const requests of this.unanswered.values()) requests.length = 0;
    this.hearTempCount = this.beats = this.beatsHeard = 0;
    TimerManager.instance.clearTimer(this.onHeartbeat, this);
    TimerManager.instance.clearTimer(this.scanTimout, this);
  }

  private read(cmd: number, body: Uint8Array): unknown {
    try {
      const reply = this.getObject(cmd, body);
      const isEmpty = typeof reply === 'object' && !Object.keys(reply!).length;
      if (isEmpty && !this._dictCmdListener.get(cmd)?.size) Logger.warn(`Message ${cmd} dropped: it is empty, and nobody listens`);
      return reply;
    } catch (error) {
      Logger.error(`Message ${cmd} of ${body.length} bytes dropped: ${error}`);
    }
    return undefined;
  }

  private executeCallback(cmd: number, reply: unknown, status: number): void {
    const listeners = this._dictCmdListener.get(cmd);
    if (!listeners?.size) return;
    for (const [handler, owner] of [...listeners].reverse()) this.call(cmd, () => handler.call(owner, reply, status), owner);
    announce(GEvent.NET_LOADING, cmd);
  }

  protected postMessage(): void {
    while (this.socket.connected && this._suspending < 0 && this._postQueue.length) {
      const [cmd, values, wait] = this._postQueue.shift()!;
      if (this.sendToServer(cmd, values) && wait) {
        this._suspending = cmd;
        this._cmdToTimeout.set(cmd, getTimer() + this.wtd);
        if (!TimerManager.instance.hasTimer(this, this.scanTimout)) TimerManager.instance.doLoop(1000, this.scanTimout, this);
      } else {
        this.discardCmd(cmd);
      }
    }
  }

  private sendToServer(cmd: number, values: readonly unknown[] | null): boolean {
    try {
      const body = this.pushObject(cmd, values);
      const frame = new ByteBuffer();
      frame.writeInt(body.length + 2);
      frame.writeShort(cmd);
      frame.writeBytes(body);
      this.socket.send(frame.bytes);
    } catch (error) {
      Logger.error(`Message ${cmd} not sent: ${error}`);
      return false;
    }
    this.writeSendLog(cmd);
    this.unanswered.get(cmd)?.push({ values: values ?? [], beats: this.beats, rests: hand.rests });
    return true;
  }

  private scanTimout(): void {
    const now = getTimer();
    const expired = [...this._cmdToTimeout].filter(([, deadline]) => deadline < now).map(([cmd]) => cmd);
    for (const cmd of expired) Logger.error(`向服务器请求${cmd}号消息超时！！！！！`);
    if (expired.length) {
      for (const cmd of expired) this.discardCmd(cmd);
      this._suspending = -1;
      this.postMessage();
    }
    if (!this._cmdToTimeout.size) TimerManager.instance.clearTimer(this.scanTimout, this);
  }

  /** A command is done: the first of its kind is struck off each batch, and the batches that are complete report it. */
  private discardCmd(cmd: number): void {
    this._cmdToTimeout.delete(cmd);
    for (const { outstanding } of this.batches) {
      const at = outstanding.indexOf(cmd);
      if (at >= 0) outstanding.splice(at, 1);
    }
    const complete = this.batches.filter((batch) => !batch.outstanding.length);
    if (!complete.length) return;
    this.batches = this.batches.filter((batch) => batch.outstanding.length);
    for (const { callback, owner } of complete) this.call(cmd, () => callback.call(owner), owner);
  }

  /** One listener that fails stops neither the others nor the queue. */
  private call(cmd: number, listener: () => void, owner: unknown): void {
    try {
      listener();
    } catch (error) {
      reportFailure(`message ${cmd}`, owner, error);
    }
  }
}
