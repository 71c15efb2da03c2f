import { Ini_Rules } from '../../rules/Ini_Rules';

export class UserInfoUtils {
  /** The place in the table of titles that a repute has earned. */
  static getUserLv(mark: number): number {
    const titles = Ini_Rules.ruleLevelXml.title ?? [];
    return Math.max(titles.findLastIndex((title) => Math.trunc(Number(title.nRepute)) <= Math.trunc(mark)), 0);
  }
}
