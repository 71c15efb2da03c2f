import { onePerPage } from '../../core/single';
import { WordFilter } from '../../core/utils/WordFilter';
import { resources } from '../../platform/resources';

/** Tells which names the game refuses. Its word list must be loaded before it is first asked. */
export class NameWordUtils {
  static get instance(): NameWordUtils {
    return onePerPage(this);
  }

  private words = new WordFilter(resources.get<string>('NameWords') ?? '');

  checkIllegal(name: string): boolean {
    return this.words.matches(name);
  }
}
