import { vi } from 'vitest';
import type { CommandName, Reply } from '../messages';
import { NetCmd } from '../NetCmd';
import { Server } from '../Server';
import { noticeRequests } from './requests';

const receivers = new Map<number, (reply: any) => void>();
const send = vi.spyOn(Server.instance, 'send').mockImplementation((cmd, values) => void Server.instance.unanswered.get(cmd)?.push({ values: values ?? [], beats: 0 }));
vi.spyOn(Server.instance, 'batch').mockImplementation(() => {});
vi.spyOn(Server.instance, 'addCmdListener').mockImplementation((cmd, receiver, owner) => void receivers.set(cmd, receiver.bind(owner) as (reply: any) => void));

/** A reply of the server. This file has to be imported before any proxy is made. */
export function reply<N extends CommandName>(name: N, values: Partial<Reply<N>>): void {
  receivers.get(NetCmd[name])!(values);
  Server.instance.unanswered.get(NetCmd[name])?.shift();
}

/** What was sent since the last look: command and values. */
export function sent(): unknown[][] {
  const calls = send.mock.calls.map(([cmd, values]) => [cmd, ...(values ?? [])]);
  send.mockClear();
  return calls;
}

const requests: [name: string, values: unknown][] = [];
noticeRequests((name, values) => void requests.push([name, values]));

/** What was asked since the last look: the names of the messages, with what was said. */
export const asked = (): typeof requests => requests.splice(0);
