/*
 * Runs the chat: each socket logs in, and what it says then goes to the lines of those who should
 * hear it. A message is matched to its command, decoded, checked and answered from a table of
 * handlers; speeches also count as deeds. The handlers share the map of present lines, which login
 * fills and closing a socket empties. A timer lets the computer's lords speak up unasked.
 */
import { WebSocketServer, type WebSocket } from 'ws';
import { ChatCmd, chatMessages } from '../src/net/chatMessages.ts';
import type { Heard, Message } from '../src/net/messages.ts';
import { ConstantGlobal } from '../src/rules/ConstantGlobal.ts';
import { shuns } from './lords/circle.ts';
import { did } from './lords/deeds.ts';
import { take } from './lords/estate.ts';
import { remind } from './lords/quests.ts';
import { allianceOf, playersOf, type Member } from './lords/unions.ts';
import { isSound } from './requests.ts';
import { newsOf } from './war/reports.ts';
import { LONGEST, readRequest, receive, send } from './wire.ts';
import type { Accounts } from './world/accounts.ts';
import { anyOf } from './world/chance.ts';
import { later, safely } from './world/clock.ts';
import { answers as replies, company, counsels, ears, isCompany } from './world/company.ts';
import type { Given, Player } from './world/player.ts';

type ChatName = keyof typeof ChatCmd;
const names = Object.keys(ChatCmd) as ChatName[];

/** Seconds between two remarks of the computer's lords, and until one of them answers. */
const REMARK = 90;
const REPLY = 2.5;
/** What a player says: to one, to his alliance, to all. */
const SPEECHES: readonly ChatName[] = ['NET_COMM_CHATPERSON_SEND', 'NET_COMM_CHATUNION_SEND', 'NET_COMM_CHATWORLD_SEND'];

/** The computer's lords among his allies, but for whom he shuns. */
const companionsOf = (player: Player): Member[] => allianceOf(player)?.members.filter((member) => !member.player && !shuns(player, member.name)) ?? [];

/** Carries what the players write to each other. A player sees his own lines without the server. */
export function serveChat(port: number, host: string, accounts: Accounts): WebSocketServer {
  const server = new WebSocketServer({ port, host, maxPayload: LONGEST });
  /** Who is there, over each line: a player with two pages hears on both. */
  const present = new Map<WebSocket, Player>();

  // Answers one line only; the command also picks the layout in which the reply is written.
  const answer = <N extends ChatName>(socket: WebSocket, name: N, reply: Given<N>): void => send(socket, ChatCmd[name], chatMessages[ChatCmd[name]].reply, reply);
  const sendAll = <N extends ChatName>(name: N, reply: Given<N>, hears: (other: Player) => boolean = () => true): void => {
    for (const [socket, other] of present) if (hears(other)) answer(socket, name, reply);
  };
  // Looks the player up among the lines at the moment of sending, so a delayed reply to one who
  // has left reaches nobody and needs no check.
  const tell = <N extends ChatName>(player: Player, name: N, reply: Given<N>): void => sendAll(name, reply, (other) => other === player);

  // What a handler returns goes back to the asking line alone; others hear through tell and
  // sendAll.
  const answers: { [N in ChatName]?: (player: Player, request: Heard<N>) => Given<N> } = {
    NET_COMM_LOGIN: () => ({ isforbid: 0 }),
    NET_COMM_CHATPERSON_SEND: (player, { name, content: msg }) => {
      const friend = accounts.byNickname(name);
      // The sender gets the same result as for a delivered line, so he does not learn that he is
      // shunned.
      if (friend && shuns(friend, player.nickname)) return { result: 2 };
      // Someone present hears it at once, and a computer's lord answers after a delay. Otherwise 3
      // means that the player exists but is not here, 0 that no player has the name.
      if (friend && [...present.values()].includes(friend)) tell(friend, 'NET_COMM_CHATPERSON_RECEIVE', { sender: player.nickname, msg });
      else if (isCompany(name)) later(REPLY, () => tell(player, 'NET_COMM_CHATPERSON_RECEIVE', { sender: name, msg: anyOf(replies) }));
      else return { result: friend ? 3 : 0 };
      return { result: 2 };
    },
    NET_COMM_CHATUNION_SEND: (player, { content: msg }) => {
      const alliance = allianceOf(player);
      if (!alliance) return { result: 0 };
      for (const ally of playersOf(alliance)) if (ally !== player && !shuns(ally, player.nickname)) tell(ally, 'NET_COMM_CHATUNION_RECEIVE', { sender: player.nickname, msg });
      const listeners = companionsOf(player);
      // The listeners are fixed now, but who answers is drawn only when the delay is over.
      if (listeners.length) later(REPLY, () => tell(player, 'NET_COMM_CHATUNION_RECEIVE', { sender: anyOf(listeners).name, msg: anyOf(replies) }));
      return { result: 2 };
    },
    NET_COMM_CHATWORLD_SEND: (player, { content: msg, title }) => {
      // The item is taken before anything is sent: without it the line reaches nobody and the
      // result is 0.
      if (!take(player, ConstantGlobal.PROP_CHUANYINFU)) return { result: 0 };
      sendAll('NET_COMM_CHATWORLD_RECEIVE', { sender: player.nickname, msg, title }, (other) => other !== player && !shuns(other, player.nickname));
      return { result: 1 };
    },
    NET_COMM_SYSTEM_LOGNOTICE: (player) => ({ msg: newsOf(player) || '欢迎来到建安！' }),
    NET_COMM_SYSTEM_ROLLING: () => ({ arr: ['城中粮草要多备，行军打仗都要吃饭。', '武将带满士兵再出征，胜算大得多。'] }),
  };

  const remark = (): void => {
    const [title, sender, msg] = anyOf(company);
    sendAll('NET_COMM_CHATWORLD_RECEIVE', { title, sender, msg }, (other) => !shuns(other, sender));
    // The Set gives a player with two pages one counsel, which tell then shows on both; without it
    // he would get two.
    for (const player of new Set(present.values())) {
      const allies = companionsOf(player);
      if (allies.length) tell(player, 'NET_COMM_CHATUNION_RECEIVE', { sender: anyOf(allies).name, msg: anyOf(counsels) });
    }
  };
  // The timer runs `safely` with `remark` as its argument. Unref keeps it from holding the process
  // open by itself.
  const remarks = setInterval(safely, 1000 * REMARK, remark).unref();
  server.on('close', () => clearInterval(remarks));

  server.on('connection', (socket, { socket: { remoteAddress } }) => {
    // Belongs to this one line and stays undefined until a login succeeds; later messages rely on
    // it.
    let player: Player | undefined;
    socket.on('close', () => present.delete(socket));
    receive(socket, (cmd, body) => {
      const name = names.find((each) => ChatCmd[each] === cmd);
      const { request: args } = (name ? chatMessages[ChatCmd[name]] : {}) as Message;
      // Unknown commands, and those without a request layout, are ignored and the line stays open.
      if (!name || !args) return;
      const request = readRequest(args, body);
      if (name === 'NET_COMM_LOGIN') {
        // The chat asks for no password: it knows who is in the game, and from where.
        const claimed = accounts.byId(Number(request.user));
        // A failed login leaves this undefined, also where the account has no isAt, and the check
        // below then closes the line.
        const lord = (player = claimed?.isAt?.(remoteAddress) ? claimed : undefined);
        // A socket that has already closed must not enter the map, as its close event would no
        // longer take it out.
        if (lord && socket.readyState === socket.OPEN) {
          present.set(socket, lord);
          // Lets other parts of the server speak to this lord; a `way` of UNION becomes
          // NET_COMM_CHATUNION_RECEIVE.
          ears.set(lord, (sender, msg, way) => tell(lord, `NET_COMM_CHAT${way}_RECEIVE`, { sender, msg }));
        }
      }
      if (!player || !isSound(name, player, request)) return socket.close();
      // A command without a handler is answered with an empty reply.
      answer(socket, name, answers[name]?.(player, request as never) ?? {});
      // Only the three speeches count as the deed 'chat', whatever result they had.
      if (!SPEECHES.includes(name)) return;
      did(player, 'chat');
      remind(player);
    });
  });
  return server;
}
