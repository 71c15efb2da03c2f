import { GlobalMessage } from '../core/GlobalMessage';
import { onePerPage } from '../core/single';
import { TimerManager } from '../core/TimerManager';
import { getTimer } from '../platform/frames';
import { hand } from '../platform/hand';
import { Logger } from '../platform/Logger';
import type { Reply, Request } from './messages';
import { SessionSocket } from './SessionSocket';

/** So long a touch goes without a word from the server before the line itself is tried, and so long a silent line may live, in milliseconds. */
const [PATIENCE, SILENCE] = [8000, 60_000];
/** The result of an answer that cannot be read: below 0 like every refusal, and none that the servers know. */
const UNREAD = -0x8000;

/** What a touch has had done, until the server has answered. */
interface Deed {
  command: number;
  said: string;
  touch: number;
  beats: number;
}

/** The connection to the game server. Every module's requests and replies travel through it. */
export class Server extends SessionSocket {
  static get instance(): Server {
    return onePerPage(this);
  }

  protected readonly game = this;
  /** What is done to a reply of a command before anybody sees it. */
  readonly refiners = new Map<number, (reply: any) => void>();
  /** Commands that only ask; all others do something. */
  readonly questions = new Set<number>();
  /** Commands that are answered with `nResult`. */
  readonly refusable = new Set<number>();
  /** Commands that do something, and answer. */
  readonly deeds = new Set<number>();
  /** Replies that can stand for the reply of another command. */
  readonly standIns = new Map<number, number>();
  /** What a touch of the player's has asked for, until it is answered. */
  private readonly wanted = new Set<number>();
  private due: Deed[] = [];
  /** The touch that was told of last that it came too early. */
  private toldOf = 0;
  /** When the server said something last. */
  private heard = 0;

  /** `values` in the order in which the command's message names them; `wait` holds back later requests until the reply. */
  override send<C extends number>(cmd: C, values: Request<C> | null = null, wait = false): void {
    super.send(cmd, values as unknown[] | null, wait);
    if (!hand.acting) return;
    hand.did ||= !this.questions.has(cmd);
    if (this.deeds.has(cmd)) this.due.push({ command: cmd, said: JSON.stringify(values), touch: hand.touches, beats: this.beats });
    this.wanted.add(cmd);
    if (!TimerManager.instance.hasTimer(this, this.tryLine)) TimerManager.instance.doOnce(PATIENCE, this.tryLine, this);
  }

  /**
   * Whether the player wants to have something done that an earlier touch has asked for, and whose answer is still due. He
   * is told so. If none comes any more, the next beat shows it.
   */
  isUnderWay(cmd: number, values: readonly unknown[]): boolean {
    const isSame = ({ command, said, touch }: Deed): boolean => command === cmd && touch !== hand.touches && said === JSON.stringify(values);
    const deed = hand.acting ? this.due.find(isSame) : undefined;
    if (!deed) return false;
    if (this.toldOf !== hand.touches) GlobalMessage.getInstance().showUnderWay();
    this.toldOf = hand.touches;
    if (deed.beats === this.beats && !this.hearTempCount) this.onHeartbeat();
    return true;
  }

  override addCmdListener<C extends number>(cmd: C, handler: (reply: Reply<C>, status: number) => void, owner: unknown): void {
    super.addCmdListener(cmd, handler, owner);
  }

  override connectHandler(): void {
    super.connectHandler();
    this.heard = getTimer();
    Logger.info(`[Server][connectHandler]连接 ${this.address} 成功`);
    this.checkHeartbeat();
  }

  /** A line that is dead says nothing of it: only beats that nobody answers show it. The third of them ends the connection, so it waits. */
  private tryLine(): void {
    const rest = SILENCE - (getTimer() - this.heard);
    if (this.hearTempCount < 2 || rest <= 0) this.onHeartbeat();
    TimerManager.instance.doOnce(Math.max(this.hearTempCount < 2 ? rest / 2 : rest, PATIENCE), this.tryLine, this);
  }

  override dataHandler(message: Uint8Array): void {
    TimerManager.instance.clearTimer(this.tryLine, this);
    this.heard = getTimer();
    super.dataHandler(message);
  }

  protected override settle(cmd: number): void {
    super.settle(cmd);
    const command = this.standIns.get(cmd) ?? cmd;
    const deed = this.due.find((one) => one.command === command);
    this.due = this.due.filter((one) => one !== deed);
  }

  protected override giveUp(beat: number): void {
    super.giveUp(beat);
    this.due = this.due.filter(({ beats }) => beats >= beat);
  }

  override reset(): void {
    this.wanted.clear();
    this.due = [];
    TimerManager.instance.clearTimer(this.tryLine, this);
    super.reset();
  }

  override closeHandler(): void {
    super.closeHandler();
    Logger.error(`[Server][closeHandler]Socekt ${this.address} 关闭`);
    this.showReconnectWin();
  }

  override showReconnectWin(): void {
    super.showReconnectWin();
    if (!this._isClosedByClient) SessionSocket.wayBack?.onResume();
  }

  /** The close that follows finds the connection closed by the client and offers nothing a second time. */
  override ioErrorHandler(error: unknown): void {
    super.ioErrorHandler(error);
    Logger.error(`Socekt ${this.address} IOError`);
    this.forceCloseSocket();
    SessionSocket.wayBack?.onResume();
  }

  protected override writeSendLog(cmd: number): void {
    Logger.info(`c→s：${cmd}`);
  }

  /** Whoever waits for what he has asked for hears of a refusal, and can go on. Why, nobody knows: no module names a reason. */
  protected override miss(cmd: number, awaited: boolean): void {
    super.miss(cmd, awaited);
    if (!this.wanted.delete(cmd) && !awaited) return;
    const message = GlobalMessage.getInstance();
    const { display } = message;
    message.display = undefined;
    if (this.refusable.has(cmd)) super.processTransaction(cmd, { nResult: UNREAD }, 1);
    message.display = display;
    message.showUnread();
  }

  protected override processTransaction(cmd: number, reply: unknown, status: number): void {
    Logger.info(`s-->c：${cmd}`);
    this.refiners.get(cmd)?.(reply);
    const message = GlobalMessage.getInstance();
    const { told } = message;
    message.refuses = isRefusal(reply);
    const asked = this.unanswered.get(this.standIns.get(cmd) ?? cmd);
    // What the clock has asked for comes as unexpectedly as what nobody has.
    hand.rests = !!asked && (!asked.length || !!asked[0].rests);
    super.processTransaction(cmd, reply, status);
    hand.rests = false;
    if (this.wanted.delete(cmd) && message.refuses && message.told === told) message.showRefused();
    message.refuses = false;
  }
}

/** The result of what was to be done is a number below 0, or the id of what should have come of it. */
function isRefusal(reply: any): boolean {
  return (reply.nResult ?? reply.result ?? reply.nDBId ?? reply) < 0;
}
