import { NormalWnd } from '../../../core/NormalWnd';
import type { Adjutant } from '../../../models/Adjutant';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import type { Fact } from '../../../ui/controls/Fact';
import type { HeadImage } from '../../../ui/controls/HeadImage';
import { AdjutantDataCache } from '../AdjutantDataCache';

const ATTRIBUTES = ['gen_3', 'gen_4', 'gen_5', 'gen_6', 'command_48'];

/** Who serves in a slot, and what he adds there. */
export class AdjutantInfoWnd extends NormalWnd<{ kind: number; adjutantData: Adjutant }> {
  declare imgGen: Picture;
  declare imgHead: HeadImage;
  declare lblName: Label;
  declare lblType: Fact;
  declare lblAdd: Fact;
  declare lblArm: Fact;

  protected override updateWindow({ kind, adjutantData: { type, name, added, addedArm } }: { kind: number; adjutantData: Adjutant }): void {
    const { nGenPic, nHeadPic } = Ini_Rules.ruleGeneralDict[type] ?? {};
    this.imgGen.source = `general_whole_${nGenPic}`;
    this.imgHead.imgSource(`head_${nHeadPic}`);
    this.lblName.text = name;
    this.lblType.text = sentence('Widget_AdjutantItem_13') + AdjutantDataCache.getTypeName(kind);
    this.lblAdd.text = `${sentence('Widget_AdjutantItem_13_1')}${sentence(ATTRIBUTES[(kind - 1) % 5])}+${added}`;
    this.lblArm.text = sentence('Widget_AdjutantItem_13_2') + addedArm;
  }
}
