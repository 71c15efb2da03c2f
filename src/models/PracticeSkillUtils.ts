/*
 * Ties practice skills to the practice level that teaches them.
 */
import { hasLearnt } from '../rules/gifts';
import { sentence } from '../rules/LangPack2';

/** The skills that practice teaches. */
export class PracticeSkillUtils {
  static readonly isEquipSkill = hasLearnt;

  static getSkillNameByLv(skillLevel: number): string {
    // Level 20 gives 20 / 10 + 10, so practiceSkill_12.
    return sentence(`practiceSkill_${skillLevel / 10 + 10}`);
  }
}
