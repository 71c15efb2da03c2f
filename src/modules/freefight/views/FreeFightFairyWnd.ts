import { NormalWnd } from '../../../core/NormalWnd';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { sentence } from '../../../rules/LangPack2';

const TALKS = 14;

/** The fairy who guards the soul pets tells of them. */
export class FreeFightFairyWnd extends NormalWnd {
  declare txtTalk: Label;
  declare btnNext: Button;
  declare btnEnd: Button;
  private talk = 1;

  protected override initView(): void {
    super.initView();
    this.btnNext.on('tap', () => this.speak((this.talk % TALKS) + 1));
    this.btnEnd.on('tap', () => this.close());
  }

  protected override updateWindow(): void {
    this.speak(1);
  }

  private speak(talk: number): void {
    this.talk = talk;
    this.txtTalk.text = sentence(`soul_pet_talk_${talk}`);
  }
}
