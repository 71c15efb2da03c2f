import { isKind, type Args, type Kind, type Message } from './messages';

const files = import.meta.glob<Record<string, Message>>('../modules/*/*.messages.ts', { eager: true, import: 'default' });

/** The messages of all modules by their names. */
export const definitions: Readonly<Record<string, Message>> = Object.assign({}, ...Object.values(files));

type Named = Readonly<Record<string, unknown>>;

/** The values of a request in the order in which they travel. */
export function inOrder(args: Args, named: Named): unknown[] {
  return args.map((arg, i) => {
    if (!isKind(arg)) return listOf(args, i, named).flatMap((entry) => (arg.length > 1 ? inOrder(arg, entry as Named) : [entry]));
    if (Array.isArray(args[i + 1])) return listOf(args, i + 1, named).length;
    const name = arg.label ?? '';
    if (name in named) return named[name];
    if (Number.isNaN(Number(name))) throw new Error(`A request has no ${name}`);
    return Number(name);
  });
}

/** The same values by their names again. */
export function byName(args: Args, values: readonly unknown[]): Record<string, unknown> {
  return Object.fromEntries(args.flatMap((arg, i) => {
    const group = args[i + 1];
    if (!isKind(arg) || i >= values.length) return [];
    return [[arg.label, Array.isArray(group) ? entriesOf(group, values[i + 1] as unknown[]) : values[i]]];
  }));
}

/** A group stands behind its count, which has the name of the list. */
const listOf = (args: Args, i: number, named: Named): unknown[] => named[(args[i - 1] as Kind).label!] as unknown[];

const entriesOf = (group: Args, values: readonly unknown[]): unknown[] =>
  group.length > 1 ? Array.from({ length: values.length / group.length }, (_, i) => byName(group, values.slice(i * group.length))) : [...values];
