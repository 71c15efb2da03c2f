import { IniParser } from './IniParser';
import { fill, type TextArgument } from './LangPack2';

/** The chat's own texts. Unlike those of `LangPack2` they keep their marks for line breaks. */
export class LangChat {
  static readonly Lang = new Map<string, string[]>();

  static config(file: string): void {
    IniParser.parseLang2(file, this.Lang);
  }

  static sentence(key: string, ...args: TextArgument[]): string {
    return fill(this.Lang.get(key), args);
  }
}
