import { WordFilter } from '../core/utils/WordFilter';
import { IniParser } from './IniParser';

/** The words that the chat hides, each a pattern. */
export class LangWord {
  static arrWords: string[] = [];
  static filter = new WordFilter('');

  static config(file: string): void {
    this.arrWords = IniParser.parseLang3(file);
    this.filter = new WordFilter(file);
  }
}
