import { sentence } from '../rules/LangPack2';
import { PracticeModel } from './PracticeModel';

/** The skills that practice teaches. */
export class PracticeSkillUtils {
  /** Whether a general has the skill of a level. One who stands at the end of that realm has it once he broke through. */
  static isEquipSkill(skillLevel: number, practiceLevel: number, status: number): boolean {
    if (practiceLevel >= 100 || practiceLevel > skillLevel) return true;
    return practiceLevel === skillLevel && (status === PracticeModel.PRACTICE_STATUS_UPGRADE || status === PracticeModel.PRACTICE_STATUS_BREAK_SUCCESS);
  }

  static getSkillNameByLv(skillLevel: number): string {
    return sentence(`practiceSkill_${skillLevel / 10 + 10}`);
  }
}
