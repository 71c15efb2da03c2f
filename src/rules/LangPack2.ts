import { StringUtils } from '../core/utils/StringUtils';
import type { Run } from '../platform/markup';
import { IniParser } from './IniParser';

export type TextArgument = string | number;

/** Every text that the player reads, by key. */
export class LangPack2 {
  /** The literal pieces of each text; the arguments go between them. */
  static readonly Lang = new Map<string, string[]>();

  static config(file: string): void {
    IniParser.parseLang2(file, this.Lang);
  }

  /** The text with its arguments. It ends after the last argument given, and a key without a text gives ''. */
  static sentence(key: string, ...args: TextArgument[]): string {
    return StringUtils.replaceNewLine(fill(this.Lang.get(key), args));
  }

  /** The same for a label that shows markup. Arguments that come from players are escaped by the caller. */
  static sentenceTextFlow(key: string, ...args: TextArgument[]): Run[] {
    return StringUtils.getTextFlow(fill(this.Lang.get(key), args));
  }
}

/** The text of a key, with its arguments. */
export function sentence(key: string, ...args: TextArgument[]): string {
  return LangPack2.sentence(key, ...args);
}

/** Puts the arguments between the pieces of a text. */
export function fill(pieces: readonly string[] | undefined, args: readonly TextArgument[]): string {
  if (!pieces?.length) return '';
  return args.reduce<string>((text, arg, i) => text + arg + (pieces[i + 1] ?? ''), pieces[0]);
}
