import { StageManager } from '../../../core/StageManager';
import { DisplayObject } from '../../../platform/display/DisplayObject';
import { onPhone } from '../../../platform/host';
import { BitmapMovie } from '../../../ui/effects/BitmapMovie';

const AWAY = -1000;

/** A fight on the road, which follows the pointer until it is touched. */
export class FightIcon extends DisplayObject {
  offsetX = -80;
  offsetY = 0;
  private readonly movie = new BitmapMovie('field_battle', 1000 / 150);

  constructor() {
    super();
    this.touchEnabled = true;
    Object.assign(this, { width: 105, height: 54 });
    this.hide();
    this.on('tap', this.dispose, this);
  }

  display(): void {
    this.addChild(this.movie).play();
  }

  show(): void {
    this.visible = true;
  }

  hide(): void {
    this.visible = false;
    this.x = AWAY;
  }

  onMouseMove(x: number, y: number): void {
    if (!this.movie.parent) return;
    const { stageWidth, stageHeight } = StageManager.instance;
    const right = onPhone() ? stageWidth : (stageWidth + StageManager.STAGE_MAX_WIDTH) / 2;
    const left = x + this.offsetX;
    this.x = left + this.width > right ? Math.max(left - this.width, 0) : left;
    this.y = Math.max(Math.min(y + this.offsetY, stageHeight - this.height), 0);
  }

  dispose(): void {
    this.movie.stop();
    this.movie.removeFromParent();
  }
}
