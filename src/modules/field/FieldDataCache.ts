import { onePerLord } from '../../core/single';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { contestAt, isSignUpOpen } from '../compete/signUp';
import type { LegionFighter } from './score';

/** Seconds that the legions take to march up. */
const MARCH = 14;

/** The legion battlefield, as the player sees it now. */
export class FieldDataCache {
  static get instance(): FieldDataCache {
    return onePerLord(this);
  }

  /** Which of the day's battles is shown: its key in the rules. */
  nSeq = 1;
  /** The generals whom the player sent. */
  gens: readonly number[] = [];
  selfDead = false;
  watchSports = false;
  joinSports = false;
  /** His army was there before him, and stays when he goes. */
  isVisitor = false;
  /** The player was drawn into a legion. */
  isInTeams = false;
  /** The fighters of both legions by their names, once they are drawn. */
  fieldDicData: Map<string, LegionFighter> | null = null;

  get isOnField(): boolean {
    return this.joinSports || this.watchSports;
  }

  /** The visit is over; who was sent is still away until the server says so. */
  leave(): void {
    Object.assign(this, { selfDead: false, watchSports: false, joinSports: false, isVisitor: false, isInTeams: false, fieldDicData: null });
  }

  isFieldOpen(): boolean {
    return isSignUpOpen(Object.values(Ini_Rules.ruleFieldDict));
  }

  isFight(): boolean {
    return contestAt(Object.values(Ini_Rules.ruleFieldDict))?.phase === 'fight';
  }

  /** The armies have marched up, and fight. */
  hasBegun(): boolean {
    return (contestAt(Object.values(Ini_Rules.ruleFieldDict))?.fought ?? 0) > MARCH;
  }
}
