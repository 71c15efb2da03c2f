import { TimeUtils } from '../../../models/TimeUtils';
import type { Label } from '../../../platform/controls/Label';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import type { Fact } from '../../../ui/controls/Fact';
import { itemGood } from '../../../ui/controls/goods';
import { PropDataCache } from '../PropDataCache';
import { ChosenWnd } from './ChosenWnd';

interface ChosenSkill {
  /** The item that teaches the skill, or holds the beast. */
  skillId: number;
  type: number;
  chosen(): void;
}

/** How often it works at its first level, and the seconds in between. */
function firstLevel(item: number, isSkill: boolean): { rate: number; coolDown: number } {
  const level = (isSkill ? Ini_Rules.ruleSkillExpDict : Ini_Rules.rulePetExpDict)[1];
  const rules: { nPic: number; nTime: number }[] = Object.values(isSkill ? Ini_Rules.ruleSkillDict : Ini_Rules.rulePetDict).filter((rule) => !!rule);
  const minutes = rules.find(({ nPic }) => Number(nPic) === Number(Ini_Rules.rulePropDict[item]?.nPic))?.nTime ?? 0;
  return { rate: Math.trunc(Number(level?.nRate)), coolDown: Math.trunc((100 - Number(level?.nTime)) * minutes * 0.6) };
}

/** A skill or a beast that a general is to learn or to lead. */
export class SkillInfoWnd extends ChosenWnd<ChosenSkill> {
  declare lblTxt: Label;
  declare lblRate: Fact;
  declare lblCD: Fact;

  protected override updateWindow({ skillId, type }: ChosenSkill): void {
    const { rate, coolDown } = firstLevel(skillId, type === PropDataCache.SKILL_TYPEID);
    this.exhibit.good = itemGood(skillId);
    this.lblTxt.text = sentence('Widget_HorseTip_5', Ini_Rules.rulePropDict[skillId]?.strIntro ?? '');
    this.lblRate.text = sentence('Widget_SkillTip', `${rate}%`);
    this.lblCD.text = sentence('Widget_SkillTip_1') + TimeUtils.getLen(coolDown);
  }
}
