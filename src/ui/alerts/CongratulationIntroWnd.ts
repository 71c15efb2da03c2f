import { NormalWnd } from '../../core/NormalWnd';
import { WndOpenUtils } from '../../core/WndOpenUtils';
import type { Label } from '../../platform/controls/Label';
import { FightDataCache } from '../../modules/fight/FightDataCache';
import type { Picture } from '../../platform/controls/Picture';

const GREEN = 0x00ff00;

/** A general says something: what a place is for, or how something ended. A touch anywhere closes the card, and so does Escape. */
export class CongratulationIntroWnd extends NormalWnd<[picture: number, text: string]> {
  protected static override readonly css: string = 'd t c window corners sheet silk';

  declare imgGen: Picture;
  declare txaIntro: Label;

  /** Several cards can stand at once, the newest on top; during a battle nobody speaks. */
  static show(picture: number, text: string, xOffset = 0, yOffset = 0): void {
    FightDataCache.instance.afterBattle(() => void WndOpenUtils.showWindow(this, [picture, text], { xOffset, yOffset }));
  }

  get speechTop(): number {
    return this.y;
  }

  protected override initView(): void {
    super.initView();
    this.on('tap', () => this.close());
  }

  protected override updateWindow([picture, text]: [number, string]): void {
    this.imgGen.source = `pic_mid_${picture}_jpg`;
    // What stands in ((double brackets)) is dear to him.
    this.txaIntro.textFlow = text.split(/\(\((.*?)\)\)/s).map((part, i) => ({ text: part, align: 'left', color: i % 2 ? GREEN : undefined }));
  }
}
