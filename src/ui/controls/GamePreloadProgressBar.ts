import { ProgressBar } from '../../platform/controls/bars';
import { DisplayObject } from '../../platform/display/DisplayObject';
import { BitmapMovie } from '../effects/BitmapMovie';

/** A bar with a spark at its head, where one is wanted. */
export class GamePreloadProgressBar extends ProgressBar {
  private _particleEff?: DisplayObject;

  set needShowParticleEffect(on: boolean) {
    this._particleEff?.removeFromParent();
    this.element.style.overflow = on ? 'visible' : '';
    if (!on) return;
    this._particleEff ??= this.makeSpark();
    this.addChild(this._particleEff);
  }

  private makeSpark(): DisplayObject {
    const place = new DisplayObject();
    // The bar says itself how far it has come.
    Object.assign(place.element.style, { left: 'calc(100% * var(--part) - 55px)', top: 'calc(50% - 30px)' });
    place.addChild(new BitmapMovie('animation_progressEff', 5)).play();
    return place;
  }
}
