import { Ini_Rules } from '../../rules/Ini_Rules';
import { isSignUpOpen } from '../compete/signUp';

/** A player on the battlefield. */
export interface FieldFighter {
  strName: string;
  nType: number;
  nArms: number;
  /** Enemy soldiers whom he has beaten here, and his victories. */
  kills: number;
  straight: number;
  /** His legion, 1 or 2, once they are drawn. */
  nSide?: number;
}

export class FieldDataCache {
  private static _instance?: FieldDataCache;
  static get instance(): FieldDataCache {
    return (this._instance ??= new FieldDataCache());
  }

  static readonly UNOPENDED = 0;
  static readonly OPEND = 1;
  static readonly FIGHTING = 2;
  static readonly ENTER_LATER = 3;

  /** Which of the day's battles is shown, counted from 1. */
  nSeq = 1;
  /** The generals whom the player sent. */
  gens: number[] = [];
  selfDead = false;
  watchSports = false;
  joinSports = false;
  /** The player was drawn into a legion. */
  isInTeams = false;
  /** The fighters of both legions, once they are drawn. */
  fieldDicData: Map<string, FieldFighter> | null = null;
  fieldDataArr: FieldFighter[] | null = null;

  isFieldOpen(): boolean {
    return isSignUpOpen(Object.values(Ini_Rules.ruleFieldDict));
  }
}
