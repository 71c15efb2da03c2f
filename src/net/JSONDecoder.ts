import { JSONParseError } from './JSONParseError';

interface Token {
  value: any;
  /** One of { } [ ] , and the colon. */
  mark?: boolean;
}

const words: Record<string, [string, unknown]> = { t: ['true', true], f: ['false', false], n: ['null', null], N: ['NaN', NaN] };
const escapes: Record<string, string> = { '"': '"', '\\': '\\', '/': '/', b: '\b', f: '\f', n: '\n', r: '\r', t: '\t' };

export class JSONDecoder {
  private at = 0;
  private value: any;

  constructor(private text: string) {
    this.value = this.read(this.next());
  }

  getValue(): any {
    return this.value;
  }

  private read({ value, mark }: Token): any {
    if (!mark) return value;
    if (value === '[') return this.list(']', (token) => this.read(token));
    if (value === '{') return Object.fromEntries(this.list('}', (token) => this.member(token)));
    return this.fail(`Unexpected ${value}`);
  }

  private list<T>(end: string, read: (first: Token) => T): T[] {
    const isEnd = (token: Token): boolean => !!token.mark && token.value === end;
    const isComma = (token: Token): boolean => !!token.mark && token.value === ',';
    const items: T[] = [];
    let token = this.next();
    if (isComma(token)) {
      token = this.next();
      if (!isEnd(token)) this.fail(`Leading commas are not supported.  Expecting '${end}' but found ${token.value}`);
    }
    while (!isEnd(token)) {
      items.push(read(token));
      token = this.next();
      if (isComma(token)) token = this.next();
      else if (!isEnd(token)) this.fail(`Expecting ${end} or , but found ${token.value}`);
    }
    return items;
  }

  private member({ value: name, mark }: Token): [string, unknown] {
    if (mark || typeof name !== 'string') this.fail(`Expecting string but found ${name}`);
    const colon = this.next();
    if (!colon.mark || colon.value !== ':') this.fail(`Expecting : but found ${colon.value}`);
    return [name, this.read(this.next())];
  }

  private next(): Token {
    this.skipSpace();
    const char = this.text[this.at];
    if (char === undefined) return this.fail('Unexpected end of input');
    if (char === '"') return { value: this.string() };
    if (/[-\d]/.test(char)) return { value: this.number() };
    if ('{}[],:'.includes(char)) {
      this.at++;
      return { value: char, mark: true };
    }
    if (!Object.hasOwn(words, char)) this.fail(`Unexpected ${char} encountered`);
    const [word, value] = words[char];
    const found = this.text.slice(this.at, this.at + word.length);
    this.at += word.length;
    if (found !== word) this.fail(`Expecting '${word}' but found ${found}`);
    return { value };
  }

  private skipSpace(): void {
    this.take(/(?:[ \t\n\r\xa0]|\/\/[^\n]*\n?|\/\*[^]*?\*\/)*/y);
    if (this.text[this.at] !== '/') return;
    const after = this.text[this.at + 1];
    this.fail(after === '*' ? 'Multi-line comment not closed' : `Unexpected ${after} encountered (expecting '/' or '*' )`);
  }

  /** Only the whole number with which the text begins counts: fraction and exponent are dropped. */
  private number(): number {
    const from = this.at;
    this.take(/-/y);
    if (this.take(/0x/y)) {
      if (!this.take(/[\da-f]+/iy)) this.fail('Number in hex format require at least one hex digit after "0x"');
    } else {
      if (!this.take(/0|\d+/y)) this.fail('Expecting a digit');
      if (/\d/.test(this.text[this.at] ?? '')) this.fail('A digit cannot immediately follow 0');
      if (this.take(/\./y) && !this.take(/\d+/y)) this.fail('Expecting a digit');
      if (this.take(/e[+-]?/iy) && !this.take(/\d+/y)) this.fail('Scientific notation number needs exponent value');
    }
    const value = parseInt(this.text.slice(from, this.at)) + 0;
    if (!Number.isFinite(value)) this.fail(`Number ${value} instanceof not valid!`);
    return value;
  }

  private string(): string {
    const quoted = this.take(/"(?:[^"\\]|\\[^])*"/y);
    if (!quoted) this.fail('Unterminated string literal');
    return quoted.slice(1, -1).replace(/\\(?:u([^]{0,4})|([^]))/g, (all, code?: string, char?: string) => {
      if (char !== undefined) return escapes[char] ?? all;
      const wrong = code!.match(/[^\da-f]/i);
      if (wrong) this.fail(`Excepted a hex digit, but found: ${wrong[0]}`);
      if (code!.length < 4) this.fail('Unexpected end of input.  Expecting 4 hex digits after \\u.');
      return String.fromCharCode(parseInt(code!, 16));
    });
  }

  /** Moves on over what matches here. */
  private take(pattern: RegExp): string {
    pattern.lastIndex = this.at;
    const found = pattern.exec(this.text)?.[0] ?? '';
    this.at += found.length;
    return found;
  }

  private fail(message: string): never {
    throw new JSONParseError(message, this.at + 1, this.text);
  }
}
