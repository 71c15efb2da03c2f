/** An element of an XML document. */
export interface XmlElement {
  readonly name: string;
  readonly attributes: Readonly<Record<string, string>>;
  readonly children: readonly XmlElement[];
  /** The text that stands directly in it, without the white space around it. */
  readonly text: string;
}

const entities: Record<string, string> = { lt: '<', gt: '>', amp: '&', quot: '"', apos: "'" };

/** Fills in character references; an unknown name stays as it stands. */
function unescape(text: string): string {
  if (!text.includes('&')) return text;
  return text.replace(/&(?:#x([\da-f]{1,6})|#(\d{1,7})|(\w+));/gi, (all, hex, dec, name) => {
    if (name) return entities[name] ?? all;
    const code = hex ? parseInt(hex, 16) : Number(dec);
    return code <= 0x10ffff ? String.fromCodePoint(code) : all;
  });
}

// A comment, a literal section, a declaration or instruction, an end tag, a start tag with its attributes, or text.
const TOKEN = /<!--[^]*?-->|<!\[CDATA\[([^]*?)\]\]>|<[!?][^>]*>|<\/([^\s>]+)\s*>|<([^\s/>!?]+)((?:\s+[^\s=/>]+\s*=\s*(?:"[^"]*"|'[^']*'))*)\s*(\/?)>|([^<]+)/gy;
const ATTRIBUTE = /([^\s=]+)\s*=\s*(?:"([^"]*)"|'([^']*)')/g;

/** Reads a document and gives its root. Throws a `SyntaxError` on anything that is not well-formed. */
export function parseXml(source: string): XmlElement {
  const top = { name: '', attributes: {}, children: [] as XmlElement[], text: '' };
  const open = [top];
  let end = 0;
  for (const [token, literal, closing, name, attributes, empty, text] of source.matchAll(TOKEN)) {
    end += token.length;
    const parent = open.at(-1)!;
    if (closing) {
      if (closing !== parent.name) throw new SyntaxError(`</${closing}> ends <${parent.name}>`);
      parent.text = parent.text.trim();
      open.pop();
    } else if (name) {
      const element: typeof top = { name, attributes: Object.create(null), children: [], text: '' };
      for (const [, key, double, single] of attributes.matchAll(ATTRIBUTE)) {
        (element.attributes as Record<string, string>)[key] = unescape(double ?? single);
      }
      parent.children.push(element);
      if (!empty) open.push(element);
    } else if (literal !== undefined) {
      parent.text += literal;
    } else if (text) {
      parent.text += unescape(text);
    }
  }
  if (end < source.length) throw new SyntaxError(`Unreadable at ${end}: ${source.slice(end, end + 20)}`);
  if (open.length > 1) throw new SyntaxError(`<${open.at(-1)!.name}> is not closed`);
  if (top.children.length !== 1 || top.text.trim()) throw new SyntaxError('A document has one root');
  return top.children[0];
}
