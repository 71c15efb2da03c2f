/** A list of words that are not allowed. Each line is a pattern, which is looked for anywhere in a text. */
export class WordFilter {
  private readonly patterns: RegExp[];

  constructor(list: string) {
    const lines = list.replace(/^\ufeff/, '').split(/[\r\n]+/);
    // A pattern that finds something in an empty text would find it in every text.
    this.patterns = lines.map(toPattern).filter((pattern) => ''.search(pattern) < 0);
  }

  matches(text: string): boolean {
    return this.patterns.some((pattern) => text.search(pattern) >= 0);
  }

  /** Puts *** in the place of every such word. */
  mask(text: string): string {
    return this.patterns.reduce((masked, pattern) => masked.replace(pattern, '***'), text);
  }
}

function toPattern(line: string): RegExp {
  try {
    return new RegExp(line, 'g');
  } catch {
    return new RegExp(line.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&'), 'g');
  }
}
