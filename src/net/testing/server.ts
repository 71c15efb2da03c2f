import { vi } from 'vitest';
import { GEventDispatcher } from '../../core/GEventDispatcher';
import type { CommandName, Reply } from '../messages';
import { NetCmd } from '../NetCmd';
import { Server } from '../Server';

const receivers = new Map<number, (reply: any) => void>();
const send = vi.spyOn(Server.instance, 'send').mockImplementation((cmd, values) => void Server.instance.unanswered.get(cmd)?.push(values ?? []));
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

const announced: [name: string, param: unknown][] = [];
GEventDispatcher.instance.unheard = (type, [param]) => type.endsWith('_REQUEST') && announced.push([type.slice(0, -8), param]);

/** The requests since the last look that no module took up: they go out as their messages say. */
export const asked = (): typeof announced => announced.splice(0);
