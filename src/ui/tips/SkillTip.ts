import { TimerManager } from '../../core/TimerManager';
import { WorldTimer } from '../../core/WorldTimer';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { SkillDictModel } from '../../models/SkillDictModel';
import { chanceOf, coolDownOf, nextLevelOf, skillRule } from '../../models/skillRules';
import { TimeUtils } from '../../models/TimeUtils';
import { UserInfoModel } from '../../models/UserInfoModel';
import { sentence } from '../../rules/LangPack2';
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

/** A skill or pet of a general: how often it works, how long it still rests, and what its next level takes. */
export class SkillTip extends UpgradeTip<Skill> {
  static readonly SKILL_TYPE = 6;
  static readonly PET_TYPE = 8;

  refresh(): void {
    const { gen, skill: id, type } = this._data;
    const kind = type === SkillTip.SKILL_TYPE ? 'skill' : 'pet';
    const skill = (kind === 'skill' ? SkillDictModel.dictSkill : SkillDictModel.dictPet)[id];
    const rule = skillRule(kind, skill?.nType);
    if (!rule) return;
    const general = gen > 0 ? GeneralArrModel.getGeneralById(gen) : undefined;
    const next = nextLevelOf(kind, skill);
    const rest = skill.restAt(WorldTimer.getTime());
    const price = next && [
      { part: 'lblCondiction', text: sentence('Widget_SkillTip_5'), ink: 'cap', prose: true },
      { part: 'lblGold', text: sentence('Dlg_Task_onTaskDetail_4') + next.gold, met: next.gold <= UserInfoModel.objCity.nGold },
      { part: 'lblExp', text: sentence('Widget_SkillTip_3') + next.exp, met: !general || next.exp <= general.nExp },
      ...next.items.map((item) => itemNeed(sentence('Widget_BuiltCondition_lblTip3'), item.type, item.num)),
    ];
    this.offer(
      { name: sentence('Widget_HorseTip_4', rule.strName, skill.nLv), picture: `prop_${rule.nPic}`, lines: [{ part: 'lblRate', text: sentence('Widget_SkillTip', `${chanceOf(kind, skill.nLv, general?.nType)}%`) }] },
      [
        { part: 'lblCD', text: sentence('Widget_SkillTip_1') + TimeUtils.getLen(coolDownOf(kind, skill.nType, skill.nLv)) },
        { part: 'lblRest', text: sentence('Widget_SkillTip_2') + TimeUtils.getLen(rest) },
        { part: 'txt', text: sentence('Widget_HorseTip_5', rule.strDesc), prose: true },
      ],
      price,
      sentence('Widget_SkillTip_4'),
    );
    if (rest > 0) TimerManager.instance.doOnce(1000, this.countDown, this);
  }

  private countDown(): void {
    if (this.stage) this.refresh();
  }
}
