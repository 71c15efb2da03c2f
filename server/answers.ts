import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { isKind, type CommandName, type Heard, type Message } from '../src/net/messages.ts';
import { NetCmd } from '../src/net/NetCmd.ts';
import { isSound } from './requests.ts';
import type { Accounts } from './world/accounts.ts';
import type { Given, Player } from './world/player.ts';

/** A module's answers by command. One that gives nothing stays silent. */
export type Answers = { [N in CommandName | 1024]?: (player: Player, request: Heard<N>, accounts: Accounts) => Given<N> | void };

export type Answer = (player: Player, request: any, accounts: Accounts) => unknown;

/** What a request hears that nobody can mean. */
const refusalOf = ({ reply }: Message = {}): unknown => (!reply || isKind(reply) ? null : 'nResult' in reply ? { nResult: -1 } : {});

/** The answers of all modules, by the numbers of their commands. Each is asked only what makes sense. */
export async function loadAnswers(messages: ReadonlyMap<number, Message>): Promise<Map<number, Answer>> {
  const folder = join(import.meta.dirname, 'modules');
  const all = new Map<number, Answer>();
  for (const file of readdirSync(folder).sort()) {
    const { default: answers } = (await import(pathToFileURL(join(folder, file)).href)) as { default: Record<string, Answer> };
    for (const [name, answer] of Object.entries(answers)) {
      const command = Number(NetCmd[name as CommandName] ?? name);
      const refusal = refusalOf(messages.get(command));
      all.set(command, (player, request, accounts) => (isSound(name, player, request) ? answer(player, request, accounts) : refusal));
    }
  }
  return all;
}
