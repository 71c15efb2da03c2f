import { onePerPage } from '../../core/single';
import type { DisplayObject } from '../../platform/display/DisplayObject';
import { BubbleEffect } from './BubbleEffect';
import { ComposeEffect, MultiComposeEffect } from './ComposeEffect';
import type { EffectBase } from './EffectBase';
import { ExChangeEffect, FlyEffect } from './FlyEffect';
import { RainGoldEffect, TravelRainGoldEffect } from './RainGoldEffect';

const effects = {
  RAINGOLD: RainGoldEffect,
  FLY: FlyEffect,
  EXCHANGE: ExChangeEffect,
  COMPOSE: ComposeEffect,
  MULTICOMPOSE: MultiComposeEffect,
  BUBBLE: BubbleEffect,
  TRAVEL_RAINGOLD: TravelRainGoldEffect,
};
export type EffectName = keyof typeof effects;

/** Plays effects over the whole screen by their names. There is one of each. */
export class EffectManager {
  static get instance(): EffectManager {
    return onePerPage(this);
  }

  private readonly effectObject = new Map<EffectName, EffectBase>();

  /** Each effect says which targets it moves and which numbers of `data` it reads. */
  createEffect(name: EffectName, seconds = 10, targets: readonly DisplayObject[] = [], data: Readonly<Record<string, number>> = {}, completed?: () => void): void {
    const effect = this.getEffectByType(name);
    Object.assign(effect, { durTime: seconds, targets, data, completedFunc: completed });
    effect.play();
  }

  stopEffect(name: EffectName): void {
    this.effectObject.get(name)?.stop();
  }

  getEffectByType(name: EffectName): EffectBase {
    let effect = this.effectObject.get(name);
    if (!effect) this.effectObject.set(name, (effect = new effects[name]()));
    return effect;
  }
}
