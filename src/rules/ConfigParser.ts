import { ObjectUtils } from '../core/utils/ObjectUtils';

/** Records by key: whole numbers ascending, then the other keys in the order of the document. */
export type RuleDict<T> = { readonly [key: string | number]: T | undefined };

type RecordType<T> = new () => T;
type Document = Record<string, Record<string, object | object[]>>;

/** Turns a document of the form root → item → records into a dictionary or a list of records. */
export class ConfigParser {
  /** The tags used last. */
  static DOCUMENT_ROOT_FLAG = 'xmls';
  static CONFIGS_NODE_FALG = 'xml';

  static jsonToVoDict<T extends object>(document: unknown, type: RecordType<T>, key: string, root = 'xmls', item = 'xml'): RuleDict<T> {
    return dictOf(this.jsonToVoList(document, type, root, item), [key as keyof T]);
  }

  static jsonToVoList<T extends object>(document: unknown, type: RecordType<T>, root = 'xmls', item = 'xml'): T[] {
    this.DOCUMENT_ROOT_FLAG = root;
    this.CONFIGS_NODE_FALG = item;
    return [(document as Document | undefined)?.[root]?.[item] ?? []].flat().map((fields) => ObjectUtils.copyPlainObjectProperties(fields, new type()));
  }

  /** As `jsonToVoDict`, with the tags used last. */
  static objectToVoDict<T extends object>(document: unknown, type: RecordType<T>, key: string): RuleDict<T> {
    return this.jsonToVoDict(document, type, key, this.DOCUMENT_ROOT_FLAG, this.CONFIGS_NODE_FALG);
  }
}

/** Files records under one of their fields, or under several joined by underscores. The later of two wins. */
export function dictOf<T extends object>(records: readonly T[], key: readonly (keyof T)[]): RuleDict<T> {
  const dict: Record<string, T> = Object.create(null);
  for (const record of records) dict[key.map((field) => record[field]).join('_')] = record;
  return dict;
}
