import { onePerPage } from '../core/single';
import type { ByteBuffer } from '../platform/ByteBuffer';
import { resources } from '../platform/resources';
import { parseXml, type XmlElement } from '../platform/xml';
import { getRoutines, pushRoutines, specialRoutines } from './codingRoutines';

type CodingRecord = Record<string, unknown>;

/** One step through a message: a field, or a group of steps that repeats. */
export interface CodingItem {
  readonly name: string;
  /** On a count: the name of the list into which the group after it is read. */
  readonly arr: string;
  readonly push: (data: ByteBuffer, value: never) => void;
  readonly get: (data: ByteBuffer, record: CodingRecord) => unknown;
  readonly group: CodingGroup | null;
}

export interface CodingGroup {
  readonly items: readonly CodingItem[];
  /** Makes the records of this group. */
  readonly Record: new () => CodingRecord;
}

/** The schemas of all messages by command, from the two files that describe them. */
export class CodingUtils {
  static get instance(): CodingUtils {
    return onePerPage(this);
  }

  /** What the client sends. */
  readonly ruleEnCodingDict: ReadonlyMap<number, CodingGroup>;
  /** What the server sends. */
  readonly ruleCodingDict: ReadonlyMap<number, CodingGroup>;

  constructor(encoding = resources.get<string>('encoding') ?? '', coding = resources.get<string>('coding') ?? '') {
    this.ruleEnCodingDict = parseSchemas(encoding);
    this.ruleCodingDict = parseSchemas(coding);
  }
}

/** A command that stands twice is described by the later one; one without fields needs no schema. */
function parseSchemas(source: string): Map<number, CodingGroup> {
  const schemas = new Map<number, CodingGroup>();
  for (const { children: [id, fields] } of parseXml(source).children) {
    if (fields.children.length) schemas.set(Number(id.text), compile(fields.children));
  }
  return schemas;
}

/** A group stands in the list above it where the depth of the fields comes back. */
function compile(fields: readonly XmlElement[]): CodingGroup {
  const open: CodingItem[][] = [[]];
  const closeTo = (depth: number): void => {
    while (open.length - 1 > depth) {
      const items = open.pop()!;
      open.at(-1)!.push({ name: '', arr: '', push: pushNothing, get: getNothing, group: { items, Record: recordType() } });
    }
  };
  for (const { attributes } of fields) {
    const depth = Number(attributes.arrNum ?? 0);
    closeTo(depth);
    while (open.length <= depth) open.push([]);
    open[depth].push(field(attributes));
  }
  closeTo(0);
  return { items: open[0], Record: recordType() };
}

const pushNothing = (): void => {};
const getNothing = (): void => {};

function field({ name, type, arr = '', fun, data }: XmlElement['attributes']): CodingItem {
  if (!fun) return { name, arr, push: pushRoutines[Number(type)], get: getRoutines[Number(type)], group: null };
  const routine = specialRoutines[fun as keyof typeof specialRoutines];
  const get: CodingItem['get'] = (bytes, record) => routine(bytes, (data === 'CodingObject' ? record : record[data]) as never);
  return { name, arr, push: pushNothing, get, group: null };
}

/**
 * A constructor of plain records that are still to be filled. The engine makes room by the fields that it sees here;
 * without them the world map's 2,232 cells take several times as long to read.
 */
function recordType(): new () => CodingRecord {
  const Record = function (this: CodingRecord, room?: boolean) {
    if (room) this.a = this.b = this.c = this.d = this.e = this.f = this.g = this.h = 0;
  };
  Record.prototype = Object.prototype;
  return Record as unknown as new () => CodingRecord;
}
