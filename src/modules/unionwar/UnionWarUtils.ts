import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';
import type { RuleRecords } from '../../rules/records';

const STAGES = 15;

/** The stages of the war. Each tells the story of a general, who leads the enemy there. */
export class UnionWarUtils {
  static ruleOf(level: number): RuleRecords['battlealliance_task'] | undefined {
    return level >= 1 && level <= STAGES ? Ini_Rules.ruleTaskUnionWarDict[1400 + level] : undefined;
  }

  static generalOf(level: number): RuleRecords['general_condition'] | undefined {
    return Ini_Rules.ruleGeneralDict[Number(this.ruleOf(level)?.nGenID)];
  }

  static getGenName(level: number): string {
    return this.generalOf(level)?.strName ?? '';
  }

  /** "3.张角" */
  static getProName(level: number): string {
    const name = this.getGenName(level);
    return name && `${level}.${name}`;
  }

  /** "3.张角传" */
  static titleOf(level: number): string {
    return sentence('unionWar_1', this.getProName(level));
  }
}
