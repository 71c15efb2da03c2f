import type { DisplayObject } from '../../platform/display/DisplayObject';
import { easing, timeline, type Timeline } from '../../platform/tween';
import { AnchorPointPosType } from './AnchorPointPosType';
import { BitmapMovie } from './BitmapMovie';
import { EffectBase } from './EffectBase';

const ease = easing.linear;

/** Objects meet, something bursts over them, and the last of them swells as the one thing that they have become. */
abstract class MergeEffect extends EffectBase {
  private readonly _mergeEff = new BitmapMovie('animation_mergeEff', 24, AnchorPointPosType.CENTER);

  /** What happens from the moment at which they have met. */
  protected unite(steps: Timeline): void {
    const { targets, layer, durTime, completedFunc, data: { enlargeScale } } = this;
    const last = targets[targets.length - 1];
    const { anchorOffsetX, anchorOffsetY } = last;
    steps
      .call(() => {
        for (const target of targets) if (target !== last) target.removeFromParent();
        centre(last);
        this.burst(layer, last.x, last.y);
      })
      .to(last, durTime, { scaleX: enlargeScale, scaleY: enlargeScale }, { ease })
      .to(last, durTime, { scaleX: 1, scaleY: 1 }, { ease })
      .call(() => {
        last.removeFromParent();
        Object.assign(last, { anchorOffsetX, anchorOffsetY });
        completedFunc?.();
      });
  }

  private burst(layer: DisplayObject, x: number, y: number): void {
    const movie = layer.addChild(this._mergeEff);
    movie.x = x;
    movie.y = y;
    movie.setLoopCount(1, () => movie.removeFromParent());
    movie.gotoAndPlay(1);
  }
}

/** Lets an object stand by its middle, without moving it on the screen. */
function centre(target: DisplayObject): void {
  const { x, y, width, height } = target;
  target.anchorOffsetX = width / 2;
  target.anchorOffsetY = height / 2;
  target.x = x + width / 2;
  target.y = y + height / 2;
}

/** Two objects part and come together. */
export class ComposeEffect extends MergeEffect {
  play(): void {
    const { targets: [one, other], data: { sourceX, sourceY, toX: x, toY: y, moveDistance }, durTime } = this;
    for (const target of [one, other]) Object.assign(this.layer.addChild(target), { moving: true, x: sourceX, y: sourceY });
    this.unite(
      timeline()
        .to(one, durTime / 2, { x: x - moveDistance, y }, { ease })
        .with(other, durTime / 2, { x: x + moveDistance, y }, { ease })
        .wait(0.1)
        .to(one, durTime, { x, y }, { ease })
        .with(other, durTime, { x, y }, { ease }),
    );
  }
}

/** Any number of objects come together from where they stand. */
export class MultiComposeEffect extends MergeEffect {
  play(): void {
    const { targets, data: { toX: x, toY: y }, durTime } = this;
    const steps = timeline();
    for (const target of targets) {
      this.layer.addChild(target).moving = true;
      steps.with(target, durTime * 2, { x, y }, { ease });
    }
    this.unite(steps);
  }
}
