import { sentence } from '../rules/LangPack2';

/** The names of the four resources. */
export class SourceType {
  /** By resource type. */
  static readonly nameMap: Record<number, string> = { 1: 'source_2', 2: 'source_3', 3: 'source_4', 4: 'source_1' };
  /** By the kind of a resource pack. */
  static readonly packIdNameMap: Record<number, string> = { 18: 'source_2', 19: 'source_3', 20: 'source_4', 21: 'source_1' };

  static getNameById(id: number): string {
    return sentence(this.nameMap[id]);
  }

  static getNameByPackId(id: number): string {
    return sentence(this.packIdNameMap[id]);
  }
}
