/** Records by key. Numeric keys come first and ascending, the others in the order of the document. */
export type RuleDict<T> = { readonly [key: string | number]: T | undefined };

type Document = Record<string, Record<string, object | object[]>>;

/** Turns a document of the form root → item → records into a dictionary or a list of records. */
export class ConfigParser {
  static DOCUMENT_ROOT_FLAG = 'xmls';
  static CONFIGS_NODE_FALG = 'xml';

  static jsonToVoDict<T extends object>(document: unknown, type: new () => T, key: string, root = 'xmls', item = 'xml'): RuleDict<T> {
    const dict: Record<string, T> = Object.create(null);
    for (const record of this.jsonToVoList(document, type, root, item)) dict[String(record[key as keyof T])] = record;
    return dict;
  }

  static jsonToVoList<T extends object>(document: unknown, type: new () => T, root = 'xmls', item = 'xml'): T[] {
    this.DOCUMENT_ROOT_FLAG = root;
    this.CONFIGS_NODE_FALG = item;
    return [(document as Document)[root][item]].flat().map((fields) => copy(fields, new type()));
  }

  /** As `jsonToVoDict`, with the tags that were used last. */
  static objectToVoDict<T extends object>(document: unknown, type: new () => T, key: string): RuleDict<T> {
    return this.jsonToVoDict(document, type, key, this.DOCUMENT_ROOT_FLAG, this.CONFIGS_NODE_FALG);
  }
}

/** Copies the fields; one that the record declares as a number receives a whole number. */
function copy<T extends object>(fields: object, into: T): T {
  const record = into as Record<string, unknown>;
  for (const [name, value] of Object.entries(fields)) {
    record[name] = typeof record[name] === 'number' ? Math.trunc(Number(value)) || 0 : value;
  }
  return into;
}
