import { GEventDispatcher, type EventName } from '../core/GEventDispatcher';
import type { CommandName, Reply } from './messages';
import { NetCmd } from './NetCmd';
import { Server } from './Server';
import type { ServerSocket } from './ServerSocket';

/** What a module does with the replies to its commands. */
export type Receivers = { [N in CommandName]?: (reply: Reply<N>) => void };

/** A module's end of the connection: it sends the module's requests and applies their replies. */
export class BaseProxy {
  protected _socket: ServerSocket = Server.instance;

  protected addCmdListener<C extends number>(cmd: C, handler: (reply: Reply<C>, status: number) => void, owner: unknown): void {
    this._socket.addCmdListener(cmd, handler, owner);
  }

  /** The same for many commands, by their names. */
  protected receive(receivers: Receivers): void {
    for (const [name, receiver] of Object.entries(receivers)) this.addCmdListener(NetCmd[name as CommandName], receiver as (reply: any) => void, this);
  }

  /** Announces the replies to some commands as they are. */
  protected hand(event: EventName, ...commands: number[]): void {
    for (const command of commands) this.addCmdListener(command, (reply) => GEventDispatcher.instance.dispatchEvent(event, reply), this);
  }
}
