import { LayerManager } from '../../core/LayerManager';
import { LayerType } from '../../core/LayerType';
import type { DisplayObject } from '../../platform/display/DisplayObject';

/** An effect over the whole screen. Whoever asks for it says how long it takes, what it moves and who is told of its end. */
export abstract class EffectBase {
  /** Seconds. */
  durTime = 10;
  targets: readonly DisplayObject[] = [];
  data: Readonly<Record<string, number>> = {};
  completedFunc?: () => void;

  protected get layer(): DisplayObject {
    return LayerManager.instance.getLayer(LayerType.EFFECT);
  }

  abstract play(): void;

  stop(): void {}
}
