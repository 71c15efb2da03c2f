/** A small server to play on one machine: account pages and client on PORT, the game on the next port, the chat on the one after. */
import { once } from 'node:events';
import type { AddressInfo } from 'node:net';
import { loadMessages } from '../tools/messages.ts';
import { fail } from '../tools/trouble.ts';
import { loadAnswers } from './answers.ts';
import { serveChat } from './chat.ts';
import { serveGame } from './game.ts';
import { serveHttp } from './http.ts';
import { Accounts } from './world/accounts.ts';
import { passTime, until } from './world/clock.ts';

/** Port 0 takes any three that are free. `HOUR` sets the clock to that hour. */
export async function startServer(port: number, host = '127.0.0.1'): Promise<{ address: string; accounts: Accounts; close(): void }> {
  if (process.env.HOUR) passTime(until(Number(process.env.HOUR)));
  const accounts = new Accounts();
  const messages = await loadMessages();
  const answers = await loadAnswers(messages);
  const portOf = (server: { address(): unknown }): number => (server.address() as AddressInfo).port;
  const http = serveHttp(accounts, () => ({ socketPort: portOf(game), chatPort: portOf(chat) })).listen(port, host);
  const game = serveGame(port && port + 1, host, accounts, messages, answers);
  const chat = serveChat(port && port + 2, host, accounts);
  await Promise.all([http, game, chat].map((server) => once(server, 'listening')));
  return {
    address: `http://${host}:${portOf(http)}`,
    accounts,
    close() {
      for (const sockets of [game, chat]) {
        for (const socket of sockets.clients) socket.terminate();
        sockets.close();
      }
      http.close();
    },
  };
}

if (process.argv[1] === import.meta.filename) {
  const { address } = await startServer(Number(process.env.PORT ?? 4000)).catch(fail);
  console.log(`Jian'an: ${address}`);
}
