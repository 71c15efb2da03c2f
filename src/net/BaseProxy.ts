import { announce, type EventName } from '../core/GEventDispatcher';
import { onePerPage } from '../core/single';
import { byName, definitions } from './definitions';
import type { CommandName, Reply, Sent } from './messages';
import { NetCmd } from './NetCmd';
import { Server } from './Server';
import type { ServerSocket } from './ServerSocket';

/** What a module does with the replies to its commands, and with what was asked for. */
export type Answers = { [N in CommandName]?: (reply: Reply<N>, asked: Sent<N>) => void };

/** A module's end of the connection: it takes in the replies to the module's requests. */
export class BaseProxy {
  static get instance(): BaseProxy {
    return onePerPage(this);
  }

  protected _socket: ServerSocket = Server.instance;

  protected addCmdListener<C extends number>(cmd: C, handler: (reply: Reply<C>, status: number) => void, owner: unknown): void {
    this._socket.addCmdListener(cmd, handler, owner);
  }

  /**
   * Takes in the replies to commands, by their names. Few of them say what was asked for, so each meets the oldest request
   * of its kind that has no answer yet. One that nobody asked for comes with nothing.
   */
  protected answer(answers: Answers): void {
    for (const [name, take] of Object.entries(answers)) {
      const cmd = NetCmd[name as CommandName];
      const requests = this._socket.unanswered.get(cmd) ?? [];
      this._socket.unanswered.set(cmd, requests);
      this.addCmdListener(cmd, (reply) => (take as (reply: any, asked: any) => void).call(this, reply, byName(definitions[name]?.request ?? [], requests[0]?.values ?? [])), this);
    }
  }

  /** Announces the replies to some commands as they are. */
  protected hand(event: EventName, ...commands: number[]): void {
    for (const command of commands) this.addCmdListener(command, (reply) => announce(event, reply), this);
  }
}
