import { WebSocketServer, type WebSocket } from 'ws';
import type { Message } from '../src/net/messages.ts';
import { NetCmd } from '../src/net/NetCmd.ts';
import type { Answer } from './answers.ts';
import { stockOf } from './lords/economy.ts';
import { remind } from './lords/quests.ts';
import { tellStanding } from './lords/standing.ts';
import { tellOrders } from './war/orders.ts';
import { LONGEST, readRequest, receive, send } from './wire.ts';
import type { Accounts } from './world/accounts.ts';
import { citiesOf } from './world/cities.ts';
import { now } from './world/clock.ts';
import { isNew, type Player } from './world/player.ts';

/** A connection, and when it was last heard. */
interface Line {
  readonly socket: WebSocket;
  readonly tell: (cmd: number, reply: unknown) => void;
  heard: number;
}
/** A page says something every minute. With one that is silent for so many seconds nobody plays, or it has lost its line, which may look open for hours. */
const SILENCE = 150;
const isSilent = ({ heard }: Line): boolean => now() - heard > SILENCE;
/** Over which line each player hears. */
const lines = new WeakMap<Player, Line>();

/** Answers the game connections. A command without an answer gets its empty reply. */
export function serveGame(port: number, host: string, accounts: Accounts, messages: Map<number, Message>, answers: Map<number, Answer>): WebSocketServer {
  const server = new WebSocketServer({ port, host, maxPayload: LONGEST });
  server.on('connection', (socket, { socket: { remoteAddress } }) => {
    const tell = (cmd: number, reply: unknown): void => {
      const fields = messages.get(cmd)?.reply;
      if (fields) send(socket, cmd, fields, reply);
    };
    const line: Line = { socket, tell, heard: 0 };
    let player: Player | undefined;

    receive(socket, async (cmd, body) => {
      const request = readRequest(messages.get(cmd)?.request ?? [], body);
      if (cmd === NetCmd.NET_COMM_USERINFO) player = enter((await accounts.login(String(request.account), String(request.password), remoteAddress))?.player, line);
      if (!player) return socket.close();
      // He has come to this page, or has left the other one.
      if (isSilent(line) || (player.isAway?.() ?? true) || isSilent(lines.get(player)!)) listen(player, line);
      line.heard = now();
      player.address = remoteAddress;
      const reply = answers.has(cmd) ? answers.get(cmd)!(player, request, accounts) : null;
      if (reply !== undefined) tell(cmd, reply);
      remind(player);
      tellStanding(player, accounts);
      tellOrders(player);
    });
  });
  return server;
}

/** A player who logs in again takes over from his earlier connection. */
function enter(player: Player | undefined, line: Line): Player | undefined {
  if (!player) return undefined;
  player.logins++;
  // His line may break before anything else is asked of him, and he comes again.
  isNew(player);
  line.heard = 0;
  return player;
}

/** From now on he hears over this line, unless he has closed it meanwhile. */
function listen(player: Player, line: Line): void {
  if (line.socket.readyState !== line.socket.OPEN) return;
  // What his cities have brought while he was away is counted as that.
  for (const { id } of citiesOf(player)) stockOf(player, id);
  lines.set(player, line);
  player.isAway = () => line.socket.readyState !== line.socket.OPEN;
  player.push = (command, reply) => player.isAway!() || line.tell(NetCmd[command], reply);
}
