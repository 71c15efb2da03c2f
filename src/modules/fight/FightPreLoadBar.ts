import { ProgressBar } from '../../platform/controls/bars';
import { Label } from '../../platform/controls/Label';
import { DisplayObject } from '../../platform/display/DisplayObject';

/** Says what of a battle is being loaded, and how much is there. */
export class FightPreLoadBar extends DisplayObject {
  protected static override readonly css: string = 'd fight-loading';
  private readonly label = this.addChild(new Label());
  private readonly bar = this.addChild(new ProgressBar());

  set text(text: string) {
    this.label.text = text.replaceAll('\\t', '  ');
  }

  /** From 0 to 1. */
  set progress(progress: number) {
    this.bar.value = 100 * progress;
  }
}
