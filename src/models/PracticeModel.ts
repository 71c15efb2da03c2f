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

  // The practice levels that teach skills: "霸气", and resistance to spells, beasts and joint attacks.
  static readonly SKILL_BAQI_LEVEL = 10;
  static readonly SKILL_KANGHUANSHU_LEVEL = 30;
  static readonly SKILL_KANGYAOSHU_LEVEL = 40;
  static readonly SKILL_KANGSHENSHOU_LEVEL = 50;
  static readonly SKILL_KANGXIANSHOU_LEVEL = 60;
  static readonly SKILL_KANGHEJI_LEVEL = 70;
  static readonly SKILL_KANGSHENLONG_LEVEL = 80;
  static readonly SKILL_KANGSHENHU_LEVEL = 90;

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
