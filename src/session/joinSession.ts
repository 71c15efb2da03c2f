import { session } from '../core/session';
import { ChatServer } from '../net/ChatServer';
import { Server } from '../net/Server';
import { SessionSocket } from '../net/SessionSocket';
import { EnterGameController } from './EnterGameController';
import { missScript } from './missScript';
import { ReconnectController } from './ReconnectController';

/** Puts the session where the connections and the login ask for it. */
export function joinSession(): void {
  const entrance = EnterGameController.instance;
  const reconnection = ReconnectController.instance;
  SessionSocket.wayBack = reconnection;
  session.current = {
    get isInReconnecting() {
      return reconnection.isInReconnecting;
    },
    startEntering() {
      // What was asked since a connection was lost would reach the server before the login.
      if (!Server.instance.connected) Server.instance.reset();
      // It may be another player now.
      if (ChatServer.instance.connected) ChatServer.instance.forceCloseSocket();
      reconnection.init();
      reconnection.awaitPlayer();
      entrance.startEntering();
    },
    startGame(serverTime) {
      entrance.startGame(serverTime);
      reconnection.onPlayer();
    },
    finishEntering() {
      entrance.enterGame();
      reconnection.onGame();
    },
    failEntering: () => reconnection.failEntering(),
    endReconnecting: (success) => reconnection.endReconnecting(success),
    missScript,
  };
}
