import { ByteBuffer } from '../platform/ByteBuffer';
import { CodingUtils, type CodingGroup, type CodingItem } from './CodingUtils';

/** Writes requests and reads replies by the schemas of their commands. */
export class Coding {
  private arrayData = new ByteBuffer();

  constructor(private schemas = CodingUtils.instance) {}

  /** The body of a request. */
  pushObject(cmd: number, values: readonly unknown[]): Uint8Array {
    this.arrayData = new ByteBuffer();
    const schema = this.schemas.ruleEnCodingDict.get(cmd);
    if (schema) this.pushObjArr(schema.items, 1, values);
    return this.arrayData.bytes;
  }

  /** The record in a reply's body, or its one plain value. Throws a `RangeError` if the body ends too early. */
  getObject(cmd: number, bytes: Uint8Array): unknown {
    this.arrayData = new ByteBuffer(bytes);
    const schema = this.schemas.ruleCodingDict.get(cmd);
    return schema ? this.getObjArr(schema, 1)[0] : {};
  }

  /** The values of all repetitions follow each other; a list among them holds those of a group. */
  private pushObjArr(items: readonly CodingItem[], times: number, values: readonly unknown[]): void {
    let at = 0;
    for (let i = 0; i < times; i++) {
      let count = 0;
      for (const item of items) {
        const value = values[at++];
        if (Array.isArray(value)) {
          this.pushObjArr(item.group?.items ?? [item], count, value);
          count = 0;
        } else {
          (item.group?.items[0] ?? item).push(this.arrayData, value as never);
          if (item.arr) count = value as number;
        }
      }
    }
  }

  private getObjArr({ items, Record }: CodingGroup, times: number): unknown[] {
    const list: unknown[] = [];
    for (let i = 0; i < times; i++) {
      const record = new Record();
      let result: unknown = record;
      let arr = '';
      let count = 0;
      for (let k = 0; k < items.length; k++) {
        const item = items[k];
        if (item.group) {
          record[arr] = this.getObjArr(item.group, count);
          arr = '';
          count = 0;
          continue;
        }
        const value = item.get(this.arrayData, record);
        // The one field of a plain value instead of a record.
        if (item.name === 'object') {
          result = value;
          continue;
        }
        record[item.name] = value;
        if (item.arr) {
          arr = item.arr;
          count = value as number;
        }
      }
      list.push(result);
    }
    return list;
  }
}
