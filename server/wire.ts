import { setImmediate } from 'node:timers/promises';
import type { WebSocket } from 'ws';
import { getRoutines, pushRoutines } from '../src/net/codingRoutines.ts';
import { isKind, type Args, type Fields, type Kind, type Special } from '../src/net/messages.ts';
import { ByteBuffer } from '../src/platform/ByteBuffer.ts';

/** A message as it travels: length, command, body. */
function frame(cmd: number, body: Uint8Array): Uint8Array {
  const data = new ByteBuffer();
  data.writeInt(body.length + 2);
  data.writeShort(cmd);
  data.writeBytes(body);
  return data.bytes;
}

/** Bytes that a client may send at once, and that may wait for one who doesn't read. */
export const LONGEST = 16 * 1024;
const PATIENCE = 8 * 1024 * 1024;

/** Sends a reply to a client. Whoever lets too many wait has gone. */
export function send(socket: WebSocket, cmd: number, fields: Fields | Kind, reply: unknown): void {
  const body = new ByteBuffer();
  writeReply(fields, reply, body);
  if (socket.bufferedAmount > PATIENCE) socket.terminate();
  else socket.send(frame(cmd, body.bytes));
}

/** Hands on every message of a client, one after the other, until he sends the notice by which he takes leave, or anything else that is none. Between two of them others have their turn. */
export function receive(socket: WebSocket, answer: (cmd: number, body: ByteBuffer) => void | Promise<void>): void {
  let last = Promise.resolve();
  // Who does not speak the protocol is left, and nobody else notices.
  socket.on('error', () => socket.terminate());
  socket.on('message', (data: Buffer) => {
    if (data.length < 6 || data.readInt32BE() !== data.length - 4) return socket.close();
    const cmd = data.readInt16BE(4);
    last = last.then(() => answer(cmd, new ByteBuffer(data.subarray(6)))).catch((error: unknown) => console.error(`Message ${cmd}:`, error)).then(() => setImmediate());
  });
}

/** Reads a request's values by their names. A list has the name of its count. */
export function readRequest(args: Args, data: ByteBuffer): Record<string, unknown> {
  const read = ({ type }: Kind): unknown => getRoutines[type](data);
  return Object.fromEntries(args.flatMap((arg, i) => {
    if (!isKind(arg)) return [];
    const [value, group] = [read(arg), args[i + 1]];
    if (!group || isKind(group)) return [[arg.label, value]];
    return [[arg.label, Array.from({ length: Number(value) }, () => (group.length > 1 ? readRequest(group, data) : read(group[0] as Kind)))]];
  }));
}

/** Writes a reply, or an entry of one of its lists. What is left out is empty: 0, no text, no entries. */
export function writeReply(fields: Fields | Kind, reply: any, data: ByteBuffer): void {
  if (isKind(fields)) {
    writeValue(fields, reply, data);
    return;
  }
  nameStrangers(fields, reply);
  for (const name in fields) {
    const field = fields[name];
    const value = reply?.[name];
    if ('fun' in field) {
      writeSpecial(field, value, reply?.[field.data], data);
    } else if ('items' in field) {
      const entries: unknown[] = value ?? [];
      data.writeShort(entries.length);
      for (const entry of entries) writeReply(field.items, entry, data);
    } else {
      writeValue(field, value, data);
    }
  }
}

const named = new Set<string>();

/** A misspelt field would arrive empty, and nobody would know why. What is given beyond a whole reply is no mistake. */
function nameStrangers(fields: Fields, reply: object | null | undefined): void {
  for (const name in reply) {
    if (name in fields || named.has(name) || !/^(n|str|arr)[A-Z]/.test(name) || Object.keys(fields).every((field) => field in reply)) continue;
    named.add(name);
    console.warn(`No such field in the message: ${name} (it has ${Object.keys(fields).join(', ')})`);
  }
}

function writeValue({ type }: Kind, value: any, data: ByteBuffer): void {
  if (type === 5) data.writeText(value ?? '');
  else pushRoutines[type](data, (value ?? (type === 0 ? '' : 0)) as never);
}

/** The values that travel only when an earlier field says so. */
function writeSpecial({ fun }: Special, value: any, decider = 0, data: ByteBuffer): void {
  if (fun === 'fun532_1') (value as number[] | undefined)?.forEach((id, slot) => decider !== -1 && decider & (1 << slot) && data.writeInt(id));
  if (fun === 'fun532_2' && decider === 3) data.writeInt(value ?? 0);
}
