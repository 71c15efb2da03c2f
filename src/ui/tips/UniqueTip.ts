import { SkillDictModel } from '../../models/SkillDictModel';
import { nextUniqueLevelOf } from '../../models/skillRules';
import { UserInfoModel } from '../../models/UserInfoModel';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';
import { itemNeed } from './needs';
import { UpgradeTip } from './UpgradeTip';

// What the skill is, and what a touch on it does, by its kind; every other kind is a finishing skill.
const KINDS: Record<number, [kind: string, touch: string]> = {
  1: ['Widget_Unique_3', 'Widget_Unique_4'],
  2: ['Widget_Unique_5', 'Widget_Unique_4'],
};

/** A general's own battle skill or finishing skill. */
export class UniqueTip extends UpgradeTip<{ gen: number; skill: number; dlg?: boolean }> {
  refresh(): void {
    const skill = SkillDictModel.dictUnique[this._data.skill];
    const rule = Ini_Rules.ruleSkillUniqueDict[skill?.nType];
    if (!rule) return;
    const [kind, touch] = KINDS[rule.nKind] ?? ['Widget_Unique_6', 'Widget_Unique_7'];
    const next = nextUniqueLevelOf(skill);
    const price = next && [
      { part: 'lblCondiction', text: sentence('Widget_SkillTip_5'), ink: 'cap', prose: true },
      { part: 'lblGold', text: sentence('Dlg_Task_onTaskDetail_4') + next.gold, met: next.gold <= UserInfoModel.objCity.nGold },
      ...next.items.map((item) => itemNeed(sentence('Widget_Unique_9'), item.type, item.num)),
    ];
    this.offer(
      { name: sentence('Widget_HorseTip_4', rule.strName, skill.nLv), picture: `prop_${rule.nPic}`, lines: [{ part: 'lblCD', text: sentence(kind) }, { part: 'lblRest', text: sentence('Widget_Unique_8') }] },
      [
        { part: 'txt', text: sentence('Widget_HorseTip_5', Ini_Rules.rulePropDict[rule.nPtype]?.strIntro ?? ''), prose: true },
        { part: 'txt0', text: sentence(touch), ink: 'cap', prose: true },
      ],
      price,
      sentence('Widget_Unique_10'),
    );
  }
}
