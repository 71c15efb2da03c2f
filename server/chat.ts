import { WebSocketServer, type WebSocket } from 'ws';
import { chatMessages, type ChatCommand, type ChatReply, type ChatRequest } from '../src/net/chatMessages.ts';
import type { Message } from '../src/net/messages.ts';
import { ByteBuffer } from '../src/platform/ByteBuffer.ts';
import { ConstantGlobal } from '../src/rules/ConstantGlobal.ts';
import { shuns } from './lords/circle.ts';
import { did } from './lords/deeds.ts';
import { take } from './lords/estate.ts';
import { remind } from './lords/quests.ts';
import { allianceOf, playersOf } from './lords/unions.ts';
import { frame, readValues, receive, writeReply } from './wire.ts';
import type { Accounts } from './world/accounts.ts';
import { anyOf } from './world/chance.ts';
import { answers as replies, company, counsels, ears, isCompany } from './world/company.ts';
import type { Player } from './world/player.ts';

/** Milliseconds between two remarks of the computer's lords, and until one of them answers. */
const REMARK = 45_000;
const REPLY = 2500;
/** What a player says: to one, to his alliance, to all. */
const SPEECHES: readonly number[] = [11, 13, 15];

/** Carries what the players write to each other. A player sees his own lines without the server. */
export function serveChat(port: number, host: string, accounts: Accounts): WebSocketServer {
  const server = new WebSocketServer({ port, host });
  const present = new Map<Player, WebSocket>();

  const send = <C extends ChatCommand>(socket: WebSocket | undefined, cmd: C, reply: Partial<ChatReply<C>>): void => {
    const body = new ByteBuffer();
    writeReply(chatMessages[cmd].reply, reply, body);
    socket?.send(frame(cmd, body.bytes));
  };
  const sendAll = <C extends ChatCommand>(cmd: C, reply: Partial<ChatReply<C>>, hears: (other: Player) => boolean = () => true): void => {
    for (const [other, socket] of present) if (hears(other)) send(socket, cmd, reply);
  };

  const answers: { [C in ChatCommand]?: (player: Player, values: ChatRequest<C>) => Partial<ChatReply<C>> } = {
    10: () => ({ isforbid: 0 }),
    11: (player, [receiver, , msg]) => {
      const friend = accounts.byNickname(receiver);
      const socket = friend && present.get(friend);
      if (friend && shuns(friend, player.nickname)) return { result: 2 };
      if (socket) send(socket, 12, { sender: player.nickname, msg });
      else if (isCompany(receiver)) setTimeout(() => send(present.get(player), 12, { sender: receiver, msg: anyOf(replies) }), REPLY).unref();
      else return { result: 0 };
      return { result: 2 };
    },
    13: (player, [, msg]) => {
      const alliance = allianceOf(player);
      if (!alliance) return { result: 0 };
      for (const ally of playersOf(alliance)) if (ally !== player && !shuns(ally, player.nickname)) send(present.get(ally), 14, { sender: player.nickname, msg });
      const listeners = alliance.members.filter((member) => !member.player);
      if (listeners.length) setTimeout(() => send(present.get(player), 14, { sender: anyOf(listeners).name, msg: anyOf(replies) }), REPLY).unref();
      return { result: 2 };
    },
    15: (player, [, msg, title]) => {
      if (!take(player, ConstantGlobal.PROP_CHUANYINFU)) return { result: 0 };
      sendAll(16, { sender: player.nickname, msg, title }, (other) => other !== player && !shuns(other, player.nickname));
      return { result: 1 };
    },
    19: () => ({ msg: '欢迎来到建安！' }),
    20: () => ({ arr: ['城中粮草要多备，行军打仗都要吃饭。', '武将带满士兵再出征，胜算大得多。'] }),
  };

  const remarks = setInterval(() => {
    const [title, sender, msg] = anyOf(company);
    sendAll(16, { title, sender, msg }, (other) => !shuns(other, sender));
    for (const [player, socket] of present) {
      const allies = allianceOf(player)?.members.filter((member) => !member.player) ?? [];
      if (allies.length) send(socket, 14, { sender: anyOf(allies).name, msg: anyOf(counsels) });
    }
  }, REMARK).unref();
  server.on('close', () => clearInterval(remarks));

  server.on('connection', (socket, { socket: { remoteAddress } }) => {
    let player: Player | undefined;
    socket.on('close', () => player && present.get(player) === socket && present.delete(player));
    receive(socket, (cmd, body) => {
      if (!Object.hasOwn(chatMessages, cmd)) return;
      const { request } = chatMessages[cmd as ChatCommand] as Message;
      if (!request) return;
      const values = readValues(request, body);
      if (cmd === 10) {
        // The chat asks for no password: it knows who is in the game, and from where.
        const claimed = accounts.byId(Number(values[0]));
        player = claimed?.address === remoteAddress ? claimed : undefined;
        if (player) {
          present.set(player, socket);
          ears.set(player, (sender, msg) => socket.readyState === socket.OPEN && send(socket, 16, { sender, msg }));
        }
      }
      if (!player) return socket.close();
      send(socket, cmd as ChatCommand, answers[cmd as ChatCommand]?.(player, values as never) ?? {});
      if (!SPEECHES.includes(cmd)) return;
      did(player, 'chat');
      remind(player);
    });
  });
  return server;
}
