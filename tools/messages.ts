/*
 * Gathers the message definitions of the modules into one map by command number, then writes that
 * map out as two XML schemas. Loading refuses unknown and doubled commands, so writing can take
 * each number as unique. Both schemas share one frame and differ in how a definition is flattened:
 * replies are walked by field name, requests by position, and nesting survives only as a depth on
 * each field.
 */
import { existsSync, readdirSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { isKind, type Args, type Fields, type Kind, type Message } from '../src/net/messages.ts';
import { NetCmd } from '../src/net/NetCmd.ts';

const modules = resolve(import.meta.dirname, '../src/modules');

/** The messages of all modules by the numbers of their commands. */
export async function loadMessages(): Promise<Map<number, Message>> {
  const all = new Map<number, Message>();
  const names = new Map<number, string>();
  for (const module of readdirSync(modules).sort()) {
    // A folder counts only if it holds a file of its own name; others are passed over.
    const file = join(modules, module, `${module}.messages.ts`);
    if (!existsSync(file)) continue;
    // Windows paths with a drive letter cannot be imported as they are, hence the file URL.
    const { default: messages } = (await import(pathToFileURL(file).href)) as { default: Record<string, Message> };
    for (const [name, message] of Object.entries(messages)) {
      // A key that NetCmd lacks is read as the number itself; zero and what is no number are
      // refused.
      const id = Number(NetCmd[name as keyof typeof NetCmd] ?? name);
      if (!id) throw new Error(`${file}: there is no command ${name}`);
      const other = names.get(id);
      if (other) throw new Error(`${file}: ${other === name ? `another module has the messages of ${name}` : `${name} and ${other} have one number, ${id}`}`);
      names.set(id, name);
      all.set(id, message);
    }
  }
  return new Map([...all].sort(([a], [b]) => a - b));
}

/** The two files by which the client reads and writes all messages: replies and requests. */
export function schemaFiles(messages: Map<number, Message>): { coding: string; encoding: string } {
  const file = (list: 'sc' | 'cs', fieldsOf: (message: Message) => string[] | undefined): string => {
    const elements = [...messages].flatMap(([id, message]) => {
      const fields = fieldsOf(message);
      // An empty list of fields still gives an entry; only a missing reply or request gives none.
      return fields ? [`  <Message>\n    <nID>${id}</nID>\n    <${list}>\n${fields.map((f) => `      ${f}\n`).join('')}    </${list}>\n  </Message>\n`] : [];
    });
    return `<?xml version="1.0" encoding="utf-8"?>\n<coding>\n  <!-- 0:String,1:short,2:int,3:number,4:double -->\n${elements.join('')}</coding>\n`;
  };
  return {
    coding: file('sc', ({ reply }) => reply && replyFields(reply)),
    encoding: file('cs', ({ request }) => request && requestFields(request)),
  };
}

interface Attributes {
  name: string;
  type?: number;
  arr?: string;
  fun?: string;
  data?: string;
}

function field(attributes: Attributes, depth: number): string {
  // Depth 0 leaves `arrNum` out, whereas a type of 0 stays, since only undefined is dropped.
  const all = Object.entries({ ...attributes, arrNum: depth || undefined }).filter(([, value]) => value !== undefined);
  return `<s ${all.map(([key, value]) => `${key}="${value}"`).join(' ')}/>`;
}

/** A list is its count, which names it, and its fields one level deeper. The field of a plain value is called object. */
function replyFields(reply: Fields | Kind, depth = 0): string[] {
  return Object.entries(isKind(reply) ? { object: reply } : reply).flatMap(([name, f]) => {
    if ('fun' in f) return [field({ name, fun: f.fun, data: f.data }, depth)];
    if (!('items' in f)) return [field({ name, type: f.type }, depth)];
    // With no `count` given, `items: { id }` under `list` becomes `listNum` with `arr="list"`,
    // then `id` with `arrNum="1"`.
    return [field({ name: f.count ?? `${name}Num`, type: 1, arr: name }, depth), ...replyFields(f.items, depth + 1)];
  });
}

/**
 * `names` is one object for all depths, so numbering runs on through nested lists: `[a, [b, c],
 * d]` gives nArg0 to nArg3, with b and c at depth 1.
 */
function requestFields(args: Args, depth = 0, names = { next: 0 }): string[] {
  return args.flatMap((arg, i) => {
    if (!isKind(arg)) return requestFields(arg, depth + 1, names);
    const name = `nArg${names.next++}`;
    // The value right before a list is marked with `arr`; here that is a.
    return [field({ name, type: arg.type, arr: Array.isArray(args[i + 1]) ? 'arr' : undefined }, depth)];
  });
}
