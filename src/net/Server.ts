import { Logger } from '../platform/Logger';
import type { Reply, Request } from './messages';
import { SessionSocket } from './SessionSocket';

/** The connection to the game server. Every module's requests and replies travel through it. */
export class Server extends SessionSocket {
  private static _instance?: Server;
  static get instance(): Server {
    return (this._instance ??= new Server());
  }

  protected readonly game = this;
  /** What is done to a reply of a command before anybody sees it. */
  readonly refiners = new Map<number, (reply: any) => void>();

  /** `values` in the order in which the command's message names them; `wait` holds back later requests until the reply. */
  override send<C extends number>(cmd: C, values: Request<C> | null = null, wait = false): void {
    super.send(cmd, values as unknown[] | null, wait);
  }

  override addCmdListener<C extends number>(cmd: C, handler: (reply: Reply<C>, status: number) => void, owner: unknown): void {
    super.addCmdListener(cmd, handler, owner);
  }

  override connectHandler(): void {
    super.connectHandler();
    Logger.info(`[Server][connectHandler]连接 ${this.address} 成功`);
    this.checkHeartbeat();
  }

  override closeHandler(): void {
    super.closeHandler();
    Logger.error(`[Server][closeHandler]Socekt ${this.address} 关闭`);
    this.showReconnectWin();
  }

  override showReconnectWin(): void {
    super.showReconnectWin();
    if (!this._isClosedByClient) SessionSocket.session?.onResume();
  }

  /** The close that follows finds the connection closed by the client and offers nothing a second time. */
  override ioErrorHandler(error: unknown): void {
    super.ioErrorHandler(error);
    Logger.error(`Socekt ${this.address} IOError`);
    this.forceCloseSocket();
    SessionSocket.session?.onResume();
  }

  protected override writeSendLog(cmd: number): void {
    Logger.info(`c→s：${cmd}`);
  }

  protected override processTransaction(cmd: number, reply: unknown, status: number): void {
    Logger.info(`s-->c：${cmd}`);
    this.refiners.get(cmd)?.(reply);
    super.processTransaction(cmd, reply, status);
  }
}
