import { GeneralArrModel } from '../../models/GeneralArrModel';
import { parsePropObj } from '../../models/parsePropObj';
import { SkillDictModel } from '../../models/SkillDictModel';
import { TimeUtils } from '../../models/TimeUtils';
import { UserInfoModel } from '../../models/UserInfoModel';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { text, type TipLine } from './LinesTip';
import { itemNeed } from './needs';
import { UpgradeTip } from './UpgradeTip';

interface Skill {
  /** The general who has it, 0 for none. */
  gen: number;
  skill: number;
  /** 6 for a skill, else a pet. */
  type: number;
  dlg?: boolean;
}

/** A skill or pet of a general: how often it works, and what its next level takes. */
export class SkillTip extends UpgradeTip<Skill> {
  static readonly SKILL_TYPE = 6;
  static readonly PET_TYPE = 8;

  refresh(): void {
    const { gen, skill: id, type } = this._data;
    const isSkill = type === SkillTip.SKILL_TYPE;
    const skill = (isSkill ? SkillDictModel.dictSkill : SkillDictModel.dictPet)[id];
    const rule = (isSkill ? Ini_Rules.ruleSkillDict : Ini_Rules.rulePetDict)[skill?.nType];
    const levels = isSkill ? Ini_Rules.ruleSkillExpDict : Ini_Rules.rulePetExpDict;
    const level = levels[skill?.nLv];
    if (!rule || !level) return;
    const general = gen > 0 ? GeneralArrModel.getGeneralById(gen) : undefined;
    const own = general && Ini_Rules.ruleGeneralDict[general.nType];
    const rate = Math.floor(level.nRate) + Math.floor((isSkill ? own?.nSkillRate : own?.nPetRate) ?? 0);
    const coolDown = Math.floor((100 - Math.floor(level.nTime)) * Math.floor(rule.nTime) * 0.6);

    let price: TipLine[] | undefined;
    const next = levels[skill.nLv + 1];
    if (next && skill.nLv < Math.floor(rule.nTopLV)) {
      const gold = Math.floor(next.nGold) * Math.floor(rule.fUpgrade);
      const exp = Math.floor(next.nExperience) * Math.floor(rule.fUpgrade);
      const item = parsePropObj(next.nProp);
      price = [
        { part: 'lblCondiction', text: text('Widget_SkillTip_5'), ink: 'cap', prose: true },
        { part: 'lblGold', text: text('Dlg_Task_onTaskDetail_4') + gold, met: gold <= UserInfoModel.objCity.nGold },
        { part: 'lblExp', text: text('Widget_SkillTip_3') + exp, met: !general || exp <= general.nExp },
        ...(item ? [itemNeed(text('Widget_BuiltCondition_lblTip3'), item.type, item.num * Math.floor(rule.nProp))] : []),
      ];
    }
    this.offer(
      { name: text('Widget_HorseTip_4', rule.strName, skill.nLv), picture: `prop_${rule.nPic}`, lines: [{ part: 'lblRate', text: text('Widget_SkillTip', `${rate}%`) }] },
      [
        { part: 'lblCD', text: text('Widget_SkillTip_1') + TimeUtils.getLen(coolDown) },
        { part: 'lblRest', text: text('Widget_SkillTip_2') + TimeUtils.getLen(skill.nDelay) },
        { part: 'txt', text: text('Widget_HorseTip_5', rule.strDesc), prose: true },
      ],
      price,
      text('Widget_SkillTip_4'),
    );
  }
}
