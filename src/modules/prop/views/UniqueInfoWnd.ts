/*
 * Shows a unique skill before it is chosen. The skill record leads to its rule by type, and the
 * rule leads on to the item whose introduction is shown.
 */
import { SkillDictModel } from '../../../models/SkillDictModel';
import type { Label } from '../../../platform/controls/Label';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import type { Fact } from '../../../ui/controls/Fact';
import { ChosenWnd } from './ChosenWnd';

interface ChosenUnique {
  skillId: number;
  chosen(): void;
}

const KINDS: Readonly<Record<number, string>> = { 1: 'Widget_Unique_3', 2: 'Widget_Unique_5' };

/** A unique skill that a general is to have, in place of his own where he has one. */
export class UniqueInfoWnd extends ChosenWnd<ChosenUnique> {
  declare lblTxt: Label;
  declare lblType: Fact;
  declare lblRese: Fact;

  protected override updateWindow({ skillId }: ChosenUnique): void {
    const skill = SkillDictModel.dictUnique[skillId];
    // An unknown skill finds no rule either, and the method then leaves the controls untouched.
    const rule = Ini_Rules.ruleSkillUniqueDict[skill?.nType];
    if (!rule) return;
    this.exhibit.good = { picture: `prop_${rule.nPic}`, name: `${rule.strName}(${skill.nLv}${sentence('Quenlor_comm_level')})` };
    this.lblTxt.text = sentence('Widget_HorseTip_5', Ini_Rules.rulePropDict[rule.nPtype]?.strIntro ?? '');
    // The kind is made a whole number to serve as key: "2" gives 2 and the second text. Kinds
    // other than 1 and 2 get the fallback text.
    this.lblType.text = sentence(KINDS[Math.trunc(Number(rule.nKind))] ?? 'Widget_Unique_6');
    this.lblRese.text = sentence('Widget_Unique_8');
  }
}
