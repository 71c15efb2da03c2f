import { easing, Tween } from '../../platform/tween';
import { EffectBase } from './EffectBase';

/** Flies an object from one place to another. */
export class FlyEffect extends EffectBase {
  play(): void {
    const { targets: [target], data: { sourceX, sourceY, toX, toY }, completedFunc } = this;
    target.moving = true;
    this.layer.addChild(target);
    Tween.fromTo(target, this.durTime, { x: sourceX, y: sourceY }, { x: toX, y: toY }, {
      onComplete: () => {
        target.removeFromParent();
        completedFunc?.();
      },
    });
  }
}

/** Two objects change places. */
export class ExChangeEffect extends EffectBase {
  play(): void {
    const { targets: [one, other], data, completedFunc, durTime } = this;
    for (const target of [one, other]) this.layer.addChild(target).moving = true;
    const ease = easing.linear;
    Tween.fromTo(one, durTime, { x: data.sourceX1, y: data.sourceY1 }, { x: data.toX1, y: data.toY1 }, { ease });
    Tween.fromTo(other, durTime, { x: data.sourceX2, y: data.sourceY2 }, { x: data.toX2, y: data.toY2 }, {
      ease,
      onComplete: () => {
        one.removeFromParent();
        other.removeFromParent();
        completedFunc?.();
      },
    });
  }
}
