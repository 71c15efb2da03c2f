import { IniParser } from './IniParser';

/** Every text that the player reads, by key. */
export class LangPack2 {
  /** The literal pieces of each text; the arguments go between them. */
  static readonly Lang = new Map<string, string[]>();

  static config(file: string): void {
    IniParser.parseLang2(file, this.Lang);
  }

  /** The text with its arguments filled in. It ends after the last argument given; a missing key gives ''. */
  static sentence(key: string, ...args: (string | number)[]): string {
    return fill(this.Lang.get(key), args).replace(/\\n|<br\/>/g, '\n');
  }
}

/** Puts the arguments between the pieces of a text. */
export function fill(pieces: readonly string[] | undefined, args: readonly (string | number)[]): string {
  if (!pieces) return '';
  return args.reduce<string>((text, arg, i) => text + arg + (pieces[i + 1] ?? ''), pieces[0] ?? '');
}
