import { WebSocketServer, type WebSocket } from 'ws';
import { chatMessages, type ChatCommand, type ChatReply, type ChatRequest } from '../src/net/chatMessages.ts';
import { ByteBuffer } from '../src/platform/ByteBuffer.ts';
import type { Accounts } from './accounts.ts';
import type { Player } from './player.ts';
import { frame, readValues, receive, writeReply } from './wire.ts';

/** Carries what the players write to each other. A player sees his own lines without the server. */
export function serveChat(port: number, host: string, accounts: Accounts): WebSocketServer {
  const server = new WebSocketServer({ port, host });
  const present = new Map<Player, WebSocket>();

  const send = <C extends ChatCommand>(socket: WebSocket, cmd: C, reply: Partial<ChatReply<C>>): void => {
    const body = new ByteBuffer();
    writeReply(chatMessages[cmd].reply, reply, body);
    socket.send(frame(cmd, body.bytes));
  };

  const answers: { [C in ChatCommand]?: (player: Player, values: ChatRequest<C>) => Partial<ChatReply<C>> } = {
    10: () => ({ isforbid: 0 }),
    11: ({ nickname }, [receiver, , msg]) => {
      const friend = accounts.byNickname(receiver);
      const socket = friend && present.get(friend);
      if (socket) send(socket, 12, { sender: nickname, msg });
      return { result: socket ? 2 : 0 };
    },
    15: (player, [, msg, title]) => {
      for (const [other, socket] of present) if (other !== player) send(socket, 16, { sender: player.nickname, msg, title });
      return { result: 1 };
    },
    19: () => ({ msg: '欢迎来到建安！' }),
  };

  server.on('connection', (socket) => {
    let player: Player | undefined;
    socket.on('close', () => player && present.get(player) === socket && present.delete(player));
    receive(socket, (cmd, body) => {
      if (!Object.hasOwn(chatMessages, cmd)) return;
      const values = readValues(chatMessages[cmd as ChatCommand].request, body);
      if (cmd === 10) {
        player = accounts.byId(Number(values[0]));
        if (player) present.set(player, socket);
      }
      if (!player) return socket.close();
      send(socket, cmd as ChatCommand, answers[cmd as ChatCommand]?.(player, values as never) ?? {});
    });
  });
  return server;
}
