import type { Reply } from './messages';
import { Server } from './Server';
import type { ServerSocket } from './ServerSocket';

/** A module's end of the connection: it sends the module's requests and applies their replies. */
export class BaseProxy {
  protected _socket: ServerSocket = Server.instance;

  protected addCmdListener<C extends number>(cmd: C, handler: (reply: Reply<C>, status: number) => void, owner: unknown): void {
    this._socket.addCmdListener(cmd, handler, owner);
  }
}
