import { announce, type EventName } from '../core/GEventDispatcher';
import { onePerPage } from '../core/single';
import type { CommandName, Reply, Request } from './messages';
import { NetCmd } from './NetCmd';
import { Server } from './Server';
import type { ServerSocket } from './ServerSocket';

/** What a module does with the replies to its commands. */
export type Receivers = { [N in CommandName]?: (reply: Reply<N>) => void };

/** The same, where a reply does not say what was asked for: each comes with the values of its request. */
export type Answerers = { [N in CommandName]?: (reply: Reply<N>, asked: Partial<Request<N>>) => void };

/** A module's end of the connection: it sends the module's requests and applies their replies. */
export class BaseProxy {
  static get instance(): BaseProxy {
    return onePerPage(this);
  }

  protected _socket: ServerSocket = Server.instance;

  protected addCmdListener<C extends number>(cmd: C, handler: (reply: Reply<C>, status: number) => void, owner: unknown): void {
    this._socket.addCmdListener(cmd, handler, owner);
  }

  /** The same for many commands, by their names. */
  protected receive(receivers: Receivers): void {
    for (const [name, receiver] of Object.entries(receivers)) this.addCmdListener(NetCmd[name as CommandName], receiver as (reply: any) => void, this);
  }

  /**
   * For replies that do not say what was asked for: each meets the oldest request of its kind that has no answer yet. One
   * that nobody asked for comes with nothing.
   */
  protected answer(answerers: Answerers): void {
    for (const [name, answerer] of Object.entries(answerers)) {
      const cmd = NetCmd[name as CommandName];
      const requests: (readonly unknown[])[] = [];
      this._socket.unanswered.set(cmd, requests);
      this.addCmdListener(cmd, (reply) => (answerer as (reply: any, asked: any) => void)(reply, requests[0] ?? []), this);
    }
  }

  /** Announces the replies to some commands as they are. */
  protected hand(event: EventName, ...commands: number[]): void {
    for (const command of commands) this.addCmdListener(command, (reply) => announce(event, reply), this);
  }
}
