/** Reads the client's text formats: settings, language files and word lists. */
export class IniParser {
  /** Settings: `name = value` on a line; a line with `#` is a remark. */
  static parseLang(text: string, into?: Map<string, string>): void {
    if (!into) return;
    for (const line of text.split('\n')) {
      const setting = /^(?!#)([^=]*)=(.*)$/.exec(line.trim());
      if (setting) into.set(setting[1].trim(), setting[2].trim().replaceAll('\\n', '\n'));
    }
  }

  /**
   * A language file: a line with the key in double quotes, then a line with the text, its literal pieces in square
   * brackets and what stands for the arguments in braces between them.
   */
  static parseLang2(text: string, into?: Map<string, string[]>): void {
    if (!into) return;
    for (const [entry] of text.replaceAll('\r\n', '\n').matchAll(/"[^]+?"\n[^]+?(?:\n|$)/g)) {
      const key = /"([^" \t\r\n]+)"/.exec(entry)?.[1];
      if (key) into.set(key, Array.from(entry.matchAll(/\[([^\]]*)\]/g), (piece) => piece[1]));
    }
  }

  /** A word list: one entry on a line. */
  static parseLang3(text: string): string[] {
    return text.replace(/^\uFEFF/, '').split('\n').map((line) => line.replaceAll('\r', ''));
  }
}
