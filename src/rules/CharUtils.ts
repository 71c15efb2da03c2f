import { onePerPage } from '../core/single';
import { WordFilter } from '../core/utils/WordFilter';
import { Resource } from './Resource';

/** Refuses or masks words by a list that an operator may put into his configuration. */
export class CharUtils {
  static get instance(): CharUtils {
    return onePerPage(this);
  }

  private words = new WordFilter('');

  constructor() {
    this.parseNameWors(Resource.getRes<string>('chatWords'));
  }

  parseNameWors(list?: string): void {
    this.words = new WordFilter(list ?? '');
  }

  checkIllegal(text: string): boolean {
    return this.words.matches(text) || /[<>]/.test(text);
  }

  /** Puts *** in the place of every such word. */
  checkChatWords(text: string): string {
    return this.words.mask(text);
  }

  filterHtml(text: string): string {
    return text.replaceAll('<', '&lt;').replaceAll('>', '&gt;');
  }

  /** Makes one line of it, too, that can stand within quotation marks. */
  filterHtml1(text: string): string {
    return this.filterHtml(text).replace(/\s+/g, ' ').replaceAll("'", '');
  }
}
