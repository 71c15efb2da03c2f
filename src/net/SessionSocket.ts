import { GEvent } from '../core/GEvent';
import { announce } from '../core/GEventDispatcher';
import { TimerManager } from '../core/TimerManager';
import { LoginEventType } from '../modules/login/LoginEventType';
import { getTimer } from '../platform/frames';
import { ServerSocket } from './ServerSocket';

/** What the session does about a lost connection. The start-up hands it in. */
export interface WayBack {
  /** Ends the newcomer's guide, the wait for entering the game and the mark of a reconnection. */
  stopEntering(): void;
  /** Offers to log in again. */
  onResume(): void;
  checkNeedReconnectSocket(): void;
}

type Ticker = (serverTime: number) => void;

/** What the connections to the game server and to the chat server share: the way back after a loss, and a server clock. */
export abstract class SessionSocket extends ServerSocket {
  static wayBack?: WayBack;

  /** The connection to the game server, from either of the two. */
  protected abstract readonly game: ServerSocket;

  /** How far the server's clock is behind Greenwich, in milliseconds. */
  serverZone = 0;
  private _serverTime = 0;
  private lastTick = 0;
  private tickers: { handler: Ticker; owner: unknown }[] = [];

  /** In milliseconds; set in seconds. */
  get serverTime(): number {
    return this._serverTime;
  }

  set serverTime(seconds: number) {
    if (!TimerManager.instance.hasTimer(this, this.onTicker)) TimerManager.instance.doLoop(1000, this.onTicker, this);
    this.checkCrossDay(seconds);
    this.lastTick = getTimer();
  }

  get zoneOffset(): number {
    return -this.serverZone;
  }

  /** The server's clock; `getUTC…` reads its date and hour. */
  get clientTime(): number {
    return this._serverTime + this.zoneOffset;
  }

  addTicker(handler: Ticker, owner: unknown, now = false): void {
    if (this.hasTicker(handler, owner)) return;
    this.tickers.push({ handler, owner });
    if (now) handler.call(owner, this._serverTime);
  }

  removeTicker(handler: Ticker, owner: unknown): void {
    this.tickers = this.tickers.filter((t) => t.handler !== handler || t.owner !== owner);
  }

  hasTicker(handler: Ticker, owner: unknown): boolean {
    return this.tickers.some((t) => t.handler === handler && t.owner === owner);
  }

  showReconnectWin(): void {
    SessionSocket.wayBack?.stopEntering();
  }

  refreshClient(): void {
    SessionSocket.wayBack?.checkNeedReconnectSocket();
  }

  tryConnect(): void {
    if (this.game.connected) TimerManager.instance.clearTimer(this.tryConnect, this);
    else announce(LoginEventType.MSG_LOGIN_DIRECTLY);
  }

  private get day(): number {
    return new Date(this.clientTime).getUTCDate();
  }

  /** Takes the new time, `value` milliseconds later or at `value` seconds, and announces a change of day. */
  private checkCrossDay(value: number, add = false): void {
    const [before, day] = [this._serverTime, this.day];
    this._serverTime = add ? before + value : value * 1000;
    if (before && day !== this.day) announce(GEvent.MSG_SERVER_TIME_CROSS_DAY);
  }

  private onTicker(): void {
    const now = getTimer();
    this.checkCrossDay(now - this.lastTick, true);
    this.lastTick = now;
    for (const { handler, owner } of this.tickers) handler.call(owner, this._serverTime);
  }
}
