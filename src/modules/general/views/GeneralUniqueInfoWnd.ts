import { SkillDictModel } from '../../../models/SkillDictModel';
import { nextUniqueLevelOf } from '../../../models/skillRules';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { TalentWnd } from '../../../ui/talent/TalentWnd';
import { UniqueEventType } from '../../unique/UniqueEventType';
import { raiseUnique } from '../../unique/uniques';
import { GeneralDataCache } from '../GeneralDataCache';

/** By kind; every other one is to finish with. */
const KINDS: Readonly<Record<number, string>> = { 1: 'Widget_Unique_3', 2: 'Widget_Unique_5' };

/** A unique skill, of the current general or in the bag. */
export class GeneralUniqueInfoWnd extends TalentWnd<{ skillId: number }> {
  protected override initView(): void {
    super.initView();
    this.height = 324;
    this.btnTieoff.included = false;
    this.btnLvUp.on('tap', () => {
      const skill = SkillDictModel.dictUnique[this._data.skillId];
      if (skill) raiseUnique(skill, GeneralDataCache.instance.currentGenId);
    });
    this.listen(UniqueEventType.UNIQUE_REFRESH_VIEW, this.updateWindow);
  }

  protected override updateWindow(): void {
    const skill = SkillDictModel.dictUnique[this._data.skillId];
    const rule = Ini_Rules.ruleSkillUniqueDict[skill?.nType];
    if (!rule) return;
    const next = nextUniqueLevelOf(skill);
    this.describe({
      good: { picture: `prop_${rule.nPic}`, name: `${rule.strName}(${skill.nLv}${sentence('Quenlor_comm_level')})` },
      facts: [sentence(KINDS[rule.nKind] ?? 'Widget_Unique_6'), sentence('Widget_Unique_8')],
      about: Ini_Rules.rulePropDict[rule.nPtype]?.strIntro ?? '', next, itemTip: '', top: sentence('Widget_Unique_10'),
    });
    this.btnLvUp.included = skill.nTieGen > 0;
    this.btnLvUp.enabled = !!next;
  }
}
