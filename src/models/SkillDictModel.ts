import { onePerLogin } from '../core/single';
import type { SkillData } from './SkillData';
import type { UniqueData } from './UniqueData';

/** The skills, pets and unique skills of the current city's generals, by id. */
export const SkillDictModel = onePerLogin(class {
  dictSkill: Record<number, SkillData> = {};
  dictPet: Record<number, SkillData> = {};
  dictUnique: Record<number, UniqueData> = {};

  delUnique(id: number): void {
    delete this.dictUnique[id];
  }

  clear(): void {
    this.dictSkill = {};
    this.dictPet = {};
    this.dictUnique = {};
  }
});
