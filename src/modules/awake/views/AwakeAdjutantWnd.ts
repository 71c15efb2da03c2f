/*
 * Shows one adjutant with the attribute and the soldiers he adds, and lets the player dismiss him.
 * Everything comes from the data passed on opening: the adjutant fills the labels, while the
 * general and the kind identify the place for the dismissal.
 */
import { NormalWnd } from '../../../core/NormalWnd';
import type { Adjutant } from '../../../models/Adjutant';
import type { GeneralData } from '../../../models/GeneralData';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import type { Fact } from '../../../ui/controls/Fact';
import type { HeadImage } from '../../../ui/controls/HeadImage';
import { dismissAdjutant } from '../../general/actions';

interface Opened {
  adjutant: Adjutant;
  gen: GeneralData;
  kind: number;
}

/** What each place raises, from the first awakened one on. */
const ATTRIBUTES = ['gen_3', 'gen_4', 'gen_5', 'gen_6', 'command_48'];

/** Who serves in a place that awakening opened. */
export class AwakeAdjutantWnd extends NormalWnd<Opened> {
  declare imgGen: Picture;
  declare imgHead: HeadImage;
  declare lblName: Label;
  declare lblAdd: Fact;
  declare lblArm: Fact;
  declare btnOk: Button;

  protected override initView(): void {
    super.initView();
    // The data is read at the tap, so the one handler serves whichever adjutant the window was
    // last opened for.
    this.btnOk.on('tap', () => dismissAdjutant(this._data.gen, this._data.kind));
  }

  protected override updateWindow({ adjutant: { type, name, added, addedArm }, kind }: Opened): void {
    // The fallback keeps a type without a rule from throwing here; both picture numbers are
    // undefined then.
    const { nGenPic, nHeadPic } = Ini_Rules.ruleGeneralDict[type] ?? {};
    this.lblName.text = name;
    this.imgGen.source = `general_whole_${nGenPic}`;
    this.imgHead.imgSource(`head_${nHeadPic}`);
    // Kinds start at 6 and the list at 0, so 6 names `gen_3` and 10 names `command_48`.
    this.lblAdd.text = `${sentence('Widget_AdjutantItem_13_1')}${sentence(ATTRIBUTES[kind - 6])}+${added}`;
    this.lblArm.text = sentence('Widget_AdjutantItem_13_2') + addedArm;
  }
}
