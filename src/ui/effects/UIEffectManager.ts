import { onePerPage } from '../../core/single';
import type { DisplayObject } from '../../platform/display/DisplayObject';
import { AnchorPointPosType } from './AnchorPointPosType';
import { BitmapMovie } from './BitmapMovie';
import { UIEffectType } from './UIEffectType';

const sheets: Readonly<Record<number, string>> = { [UIEffectType.type1]: 'gold_1' };

/** Plays an animation in the middle of a window or scene. There is one at a time: the next takes the place of the last. */
export class UIEffectManager {
  static get instance(): UIEffectManager {
    return onePerPage(this);
  }

  private _eff?: BitmapMovie;

  /** Gold comes in; it vanishes by itself. */
  goldEff(target: DisplayObject, loops = 1, offsetX = 0, offsetY = 0): void {
    this.uiEff(target, UIEffectType.type1, loops, offsetX, offsetY, () => this.clearEff());
  }

  /** The animation stays where it is until it is cleared, or until another comes. */
  uiEff(target: DisplayObject, kind: number, loops = 1, offsetX = 0, offsetY = 0, completed?: () => void): void {
    this.clearEff();
    if (!sheets[kind]) return;
    const movie = (this._eff = new BitmapMovie(sheets[kind], 24, AnchorPointPosType.CENTER));
    movie.x = Math.floor(target.width / 2) + offsetX;
    movie.y = Math.floor(target.height / 2) + offsetY;
    movie.setLoopCount(loops, completed);
    target.addChild(movie);
    movie.play();
  }

  clearEff(): void {
    this._eff?.dispose();
    this._eff?.removeFromParent();
    this._eff = undefined;
  }
}
