import { NormalWnd } from '../../../core/NormalWnd';
import { StageManager } from '../../../core/StageManager';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { Tween } from '../../../platform/tween';
import { sentence } from '../../../rules/LangPack2';
import { arena } from '../arena';
import type { Contest } from '../contest';

const FADE = 0.4;

/** The commentators of a contest: the one welcomes and sums up, the other calls the rounds. */
export class CompeteSpeakWnd extends NormalWnd<{ indexArr: readonly number[]; gapsArr: readonly number[] }> {
  declare speaker1: Picture;
  declare speaker2: Picture;
  declare speakTxt: Label;
  protected readonly contest: Contest = arena;

  protected override initView(): void {
    super.initView();
    this.on('removed', () => Tween.kill(this));
  }

  protected override updateWindow({ indexArr, gapsArr }: typeof this._data): void {
    Tween.kill(this);
    this.speaker1.visible = indexArr[0] % 2 === 0;
    this.speaker2.visible = !this.speaker1.visible;
    Tween.fromTo<CompeteSpeakWnd>(this, FADE, { alpha: 0 }, { alpha: 1 });
    let at = 0;
    indexArr.forEach((index, i) => {
      // The welcome is said first, or not at all.
      if (i && !index) return;
      Tween.call(at, () => (this.speakTxt.text = this.lineOf(index)), this);
      at += gapsArr[i];
    });
    Tween.to<CompeteSpeakWnd>(this, FADE, { alpha: 0 }, { delay: at, onComplete: () => this.close() });
  }

  /** The lines of both in turn, from the welcome to the call of the final. */
  private lineOf(index: number): string {
    const { welcome, final } = this.contest.words;
    return sentence(index === 0 ? welcome : index === 9 ? final : `victoryLogo_${index + 1}`);
  }

  override adjustPosition(xOffset = 0, yOffset = 0): void {
    super.adjustPosition(xOffset, yOffset);
    // On a phone it comes no nearer: it stands before the fights.
    this.x += (this.width * (this.scaleX - 1)) / 2;
    this.scaleX = this.scaleY = 1;
    this.element.style.removeProperty('--unit');
    this.y = StageManager.instance.stageHeight - this.height - 6;
  }
}
