import { onePerLord } from '../../core/single';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { ContestDataCache } from './ContestDataCache';
import { isSignUpOpen } from './signUp';

export class CompeteDataCache extends ContestDataCache {
  static get instance(): CompeteDataCache {
    return onePerLord(this);
  }

  /** What it costs to watch. */
  static readonly TALISMANS = 3;

  protected readonly prizes = 'competeProp';

  isCompeteOpen(): boolean {
    return isSignUpOpen(Object.values(Ini_Rules.ruleCompeteDict));
  }
}
