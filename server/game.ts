import { WebSocketServer, type WebSocket } from 'ws';
import type { Message } from '../src/net/messages.ts';
import { NetCmd } from '../src/net/NetCmd.ts';
import type { Answer } from './answers.ts';
import { returnGifts } from './lords/cards.ts';
import { moneyOf, stockOf } from './lords/economy.ts';
import { bag } from './lords/estate.ts';
import { remind } from './lords/quests.ts';
import { tellStanding } from './lords/standing.ts';
import { tellOrders } from './war/orders.ts';
import { LONGEST, readRequest, receive, send } from './wire.ts';
import type { Accounts } from './world/accounts.ts';
import { citiesOf } from './world/cities.ts';
import { now } from './world/clock.ts';
import { isNew, type Page, type Player } from './world/player.ts';

/** The connection of a page, and when it was last heard. */
interface Line extends Page {
  readonly socket: WebSocket;
  readonly address?: string;
  readonly tell: (cmd: number, reply: unknown) => void;
  heard: number;
}
/** A page says something every minute. With one that is silent for so many seconds nobody plays, or it has lost its line, which may look open for hours. */
const SILENCE = 150;
const isOpen = ({ socket }: Line): boolean => socket.readyState === socket.OPEN;
const isSilent = ({ heard }: Line): boolean => now() - heard > SILENCE;
/** The pages that each player has opened. On the last of them he has spoken last. */
const lines = new WeakMap<Player, readonly Line[]>();
/** Where he may be now: there, or on any other that still says something. */
const pagesOf = (player: Player): Line[] => lines.get(player)?.filter((line, i, { length }) => isOpen(line) && (i === length - 1 || !isSilent(line))) ?? [];

/** What takes time ends with these. Every page shows it, one that sleeps as soon as it wakes, and the first that asks ends it for all: whoever asks once more hears nothing. */
const ENDS: ReadonlySet<number> = new Set([
  NetCmd.NET_COMM_UPGRADCOMPLETE, NetCmd.NET_COMM_SCIENCEUPCOMPLETE, NetCmd.NET_COMM_GENERALUPCOMPLETE, NetCmd.NET_COMM_HORSE_UPCOMPLETE,
  NetCmd.NET_COMM_CAMPENLISTCOMPLETE, NetCmd.NET_COMM_EQUIPMENTFORGECOMPLETE, NetCmd.NET_COMM_WING_GOD_EQUIP_UPGRADE_FINISH,
  NetCmd.NET_COMM_PRACTICE_UPGRADE_FINISH, NetCmd.NET_COMM_RESCUE_UPGRADE_FINISH, NetCmd.NET_COMM_HEALING_UPGRADE_FINISH,
]);
/** With these it is begun, hurried or given up on every page as well, an army is hurried or called back, a city moves or is given up; who may not do so is told why. */
export const ORDERS: ReadonlySet<number> = new Set([
  NetCmd.NET_COMM_NEWBUILDING, NetCmd.NET_COMM_UPGRADEBUILDING, NetCmd.NET_COMM_SCIENCEUPGRADE, NetCmd.NET_COMM_GENERALUPGRADE, NetCmd.NET_COMM_HORSE_UPGRADE,
  NetCmd.NET_COMM_CAMPENLISTRWQUEST, NetCmd.NET_COMM_EQUIPMENTFORGEBEGIN, NetCmd.NET_COMM_WING_GOD_EQUIP_UPGRADE,
  NetCmd.NET_COMM_PRACTICE_UPGRADE_START, NetCmd.NET_COMM_RESCUE_UPGRADE_START, NetCmd.NET_COMM_PRACTICE_RESCUE_BREACH, NetCmd.NET_COMM_PRACTICE_CUITI,
  NetCmd.NET_COMM_BUILTSPEEDUP, NetCmd.NET_COMM_SCIENCESPEEDUP, NetCmd.NET_COMM_GENERALSPEEDUP, NetCmd.NET_COMM_HORSE_SPEEDUP, NetCmd.NET_COMM_CAMPSPEEDUP,
  NetCmd.NET_COMM_EQUIPMENTFORGESPEEDUP_IRON, NetCmd.NET_COMM_WING_GOD_EQUIP_UPGRADE_ACC,
  NetCmd.NET_COMM_PRACTICE_UPGRADE_ACC, NetCmd.NET_COMM_RESCUE_UPGRADE_ACC, NetCmd.NET_COMM_HEALING_UPGRADE_ACC,
  NetCmd.NET_COMM_BUILTCANCEL, NetCmd.NET_COMM_SCIENCECANCEL, NetCmd.NET_COMM_GENERALCANCEL, NetCmd.NET_COMM_CAMPCANCEL, NetCmd.NET_COMM_EQUIPMENTFORGECANCEL,
  NetCmd.NET_COMM_WAR_ARRIVENOW, NetCmd.NET_COMM_EVENTWITHDRAW, NetCmd.NET_COMM_EVENTWITHDRAWGARRISON, NetCmd.NET_COMM_CITYMOVE, NetCmd.NET_COMM_CITYDESTROY,
]);
/** All that are open: one that sleeps hears as soon as it wakes. */
const openTo = (player: Player): Line[] => lines.get(player)!.filter(isOpen);
/** Where a building is begun, hurried or given up, its number stands for the result. With 0 a break-through has been tried in vain. */
function hearers(player: Player, line: Line, cmd: number, { nDBId = -1, nResult = nDBId, nDelay }: { nDBId?: number; nResult?: number; nDelay?: number }): readonly Line[] {
  if (nResult >= 0) return openTo(player);
  return nDelay || ORDERS.has(cmd) ? [line] : [];
}

/** Ingots, gifts and items, to be compared. */
function wealthOf(player: Player): string {
  const { nMoney, nPresent } = moneyOf(player);
  return [nMoney, nPresent, ...bag(player)].join();
}

/** Answers the game connections. A command without an answer gets its empty reply. */
export function serveGame(port: number, host: string, accounts: Accounts, messages: Map<number, Message>, answers: Map<number, Answer>): WebSocketServer {
  const server = new WebSocketServer({ port, host, maxPayload: LONGEST });
  server.on('connection', (socket, { socket: { remoteAddress: address } }) => {
    const tell = (cmd: number, reply: unknown): void => {
      const fields = messages.get(cmd)?.reply;
      if (fields) send(socket, cmd, fields, reply);
    };
    let player: Player | undefined;
    const line: Line = { socket, address, tell, heard: 0, isGone: () => !player || !pagesOf(player).includes(line), isAsleep: () => isSilent(line), push: (command, reply) => tell(NetCmd[command], reply) };

    receive(socket, async (cmd, body) => {
      const request = readRequest(messages.get(cmd)?.request ?? [], body);
      if (cmd === NetCmd.NET_COMM_USERINFO) player = enter((await accounts.login(String(request.account), String(request.password), address))?.player);
      if (!player) return socket.close();
      listen(player, line);
      const wealth = wealthOf(player);
      const reply = answers.has(cmd) ? answers.get(cmd)!(player, request, accounts) : null;
      const isWork = ENDS.has(cmd) || ORDERS.has(cmd);
      if (reply !== undefined) for (const page of isWork ? hearers(player, line, cmd, reply!) : [line]) page.tell(cmd, reply);
      const pages = openTo(player);
      // The page that has asked reckons by itself, unless it may have taken the answer to another one for its own. Whoever hears this unasked looks into his bag, too.
      if (pages.length > 1 && wealthOf(player) !== wealth) for (const page of pages) if (isWork || page !== line) page.push('NET_COMM_MONEYINFO', moneyOf(player));
      remind(player);
      tellStanding(player, accounts);
      tellOrders(player);
      returnGifts(player);
    });
  });
  return server;
}

function enter(player: Player | undefined): Player | undefined {
  if (!player) return undefined;
  player.logins++;
  // His line may break before anything else is asked of him, and he comes again.
  isNew(player);
  return player;
}

/** He has spoken on this page, and hears on it as on all others where he may be. */
function listen(player: Player, line: Line): void {
  // What his cities have brought until now is counted as things were until now, such as while he was away.
  for (const { id } of citiesOf(player)) stockOf(player, id);
  line.heard = now();
  lines.set(player, [...(lines.get(player) ?? []).filter((other) => other !== line && isOpen(other)), line]);
  Object.assign(player, {
    page: line,
    isAway: () => !pagesOf(player).length,
    isAt: (address?: string) => lines.get(player)!.some((page) => page.address === address),
    push: (command, reply) => pagesOf(player).forEach((page) => page.push(command, reply)),
  } satisfies Partial<Player>);
}
