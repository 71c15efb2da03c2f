import { Picture } from '../../platform/controls/Picture';
import { DisplayObject } from '../../platform/display/DisplayObject';

/** A coin that bobs over a turning glow: here is something to collect. */
export class Coins extends DisplayObject {
  protected static override readonly css: string = 'd coins';
  private readonly glowPic = this.addChild(new Picture());
  private readonly coinPic = this.addChild(new Picture());

  constructor() {
    super();
    this.glowPic.source = 'domin_uniteGlow1';
    this.glowPic.look = 'turning';
    this.coinPic.source = 'map_ctrl_coin';
    this.coinPic.look = 'bobbing';
    this.hide();
  }

  show(): void {
    this.glowPic.included = this.coinPic.included = true;
  }

  /** The coin alone. */
  showCoin(): void {
    this.coinPic.included = true;
  }

  hide(): void {
    this.glowPic.included = this.coinPic.included = false;
  }
}
