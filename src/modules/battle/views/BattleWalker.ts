import { DisplayObject, type Point } from '../../../platform/display/DisplayObject';
import { AnchorPointPosType } from '../../../ui/effects/AnchorPointPosType';
import { BitmapMovie } from '../../../ui/effects/BitmapMovie';

/** A road that rises or falls by no more goes sideways. */
const LEVEL = 10;

/** An army on its way from one place of the map to another. */
export class BattleWalker extends DisplayObject {
  readonly _walker = this.addChild(new BitmapMovie(null, 4, AnchorPointPosType.CENTER));

  /** It faces where it goes. All its pictures go to the right. */
  refresh(from: Point, to: Point): void {
    const climb = from.y - to.y;
    this._walker.frames = `map_ctrl_army1_${climb > LEVEL ? 4 : climb < -LEVEL ? 5 : 3}`;
    this._walker.scaleX = to.x > from.x ? 1 : -1;
    this.play();
  }

  play(): void {
    this._walker.play();
  }

  stop(): void {
    this._walker.stop();
  }

  clear(): void {
    this.stop();
    this.visible = false;
  }
}
