import type { PracticeData } from './PracticeData';

/** The practice of the player's generals. */
export class PracticeModel {
  static readonly PRACTICE_STATUS_NORMAL = 0;
  static readonly PRACTICE_STATUS_UPGRADE = 1;
  static readonly PRACTICE_STATUS_LIGHTNING = 2;
  static readonly PRACTICE_STATUS_RESCUE = 3;
  static readonly PRACTICE_STATUS_BREAK = 4;
  static readonly PRACTICE_STATUS_HEALING = 5;
  static readonly PRACTICE_STATUS_BREAK_SUCCESS = 6;

  /** The practice level that teaches the skill "霸气". */
  static readonly SKILL_BAQI_LEVEL = 10;

  private static _instance?: PracticeModel;
  static get instance(): PracticeModel {
    return (this._instance ??= new PracticeModel());
  }

  /** By the general's id. */
  practiceInfoDic: Record<number, PracticeData> = {};
  /** Those whose step takes time. */
  arrTimerPractice: PracticeData[] = [];

  getPracticeDataById(id: number): PracticeData | undefined {
    return this.practiceInfoDic[id];
  }

  clear(): void {
    this.practiceInfoDic = {};
    this.arrTimerPractice = [];
  }
}
