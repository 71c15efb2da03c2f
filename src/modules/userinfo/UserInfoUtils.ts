import { Ini_Rules } from '../../rules/Ini_Rules';

export class UserInfoUtils {
  /** The place in the title table that a prestige has reached. The table rises by prestige. */
  static getUserLv(nMark: number): number {
    return Math.max(0, Ini_Rules.ruleLevelXml.title.findLastIndex((title) => Math.trunc(title.nRepute) <= nMark));
  }
}
