import { announce } from '../../../core/GEventDispatcher';
import { ask } from '../../../models/ask';
import type { GeneralData } from '../../../models/GeneralData';
import { PracticeModel } from '../../../models/PracticeModel';
import { PracticeSkillUtils } from '../../../models/PracticeSkillUtils';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { PracticeEventType } from '../PracticeEventType';
import { PracticePanel } from './PracticePanel';

/** He may try to break out of his realm; then, how it ended. */
export class PracticeBreakView extends PracticePanel {
  declare btnBreak: Button;
  declare btnUpgade: Button;
  declare label1: Label;
  declare realm: Label;
  declare skill: Label;

  protected override childrenCreated(): void {
    this.btnBreak.on('tap', () => this.general && ask('NET_COMM_PRACTICE_RESCUE_BREACH', { city: this.general.nCity, nGenId: this.general.nId }));
    this.btnUpgade.on('tap', () => {
      if (!this.general) return;
      delete PracticeModel.instance.practiceBreakSuccessDic[this.general.nId];
      announce(PracticeEventType.MSG_REFRESH_DISPLAY, { nGenId: this.general.nId });
    });
  }

  override display(general: GeneralData): void {
    super.display(general);
    this.show('practice_2', this.btnBreak);
    this.realm.text = Ini_Rules.ruleGeneralBreachDic[general.practiceLevel / 10]?.strName ?? '';
  }

  /** What the realm has taught him is his now. */
  showSuccess(): void {
    this.show('', this.btnUpgade);
    this.realm.text = sentence('practice_breakthrough');
    this.skill.text = PracticeSkillUtils.getSkillNameByLv(this.general!.practiceLevel);
  }

  showFail(): void {
    this.show('practice_3');
  }

  private show(text: string, button?: Button): void {
    this.realm.text = this.skill.text = '';
    this.label1.text = text && sentence(text);
    this.label1.element.classList.toggle('wide', !button);
    this.btnBreak.visible = button === this.btnBreak;
    this.btnUpgade.visible = button === this.btnUpgade;
  }
}
