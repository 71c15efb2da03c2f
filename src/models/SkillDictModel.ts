import type { SkillData } from './SkillData';
import type { UniqueData } from './UniqueData';

/** The skills, pets and unique skills of the current city's generals, by id. */
export class SkillDictModel {
  static dictSkill: Record<number, SkillData> = {};
  static dictPet: Record<number, SkillData> = {};
  static dictUnique: Record<number, UniqueData> = {};

  static delUnique(id: number): void {
    delete this.dictUnique[id];
  }

  static clear(): void {
    this.dictSkill = {};
    this.dictPet = {};
    this.dictUnique = {};
  }
}
