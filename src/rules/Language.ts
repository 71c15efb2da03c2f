import { GlobalModel } from '../core/GlobalModel';
import { StringUtils } from '../core/utils/StringUtils';
import { IniParser } from './IniParser';

/** A few texts of message boxes, login and channels, by keys such as `lang16`. */
export class Language {
  private static _idToLang = new Map<string, string>();

  static config(file: string): void {
    IniParser.parseLang(file, this._idToLang);
    GlobalModel.instance.textOf = (key) => this.aq(key) ?? '';
  }

  /** The text of a key; with arguments, its placeholders {0}, {1} and so on are filled. */
  static aq(key: string): string | undefined;
  static aq(key: string, ...args: unknown[]): string;
  static aq(key: string, ...args: unknown[]): string | undefined {
    const text = this._idToLang.get(key);
    return args.length ? StringUtils.substitute(text, ...args) : text;
  }
}
