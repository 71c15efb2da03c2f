import { inkOf } from '../../platform/controls/ink';
import type { DisplayObject } from '../../platform/display/DisplayObject';

/** Lets things glow and fade, to draw the player's eye. The browser does it by itself: it costs the client nothing. */
export class Shiner {
  private static readonly glows = new WeakMap<DisplayObject, Animation>();

  /** A glow of `blur` units takes twice as many steps, of which there are `rate` a second. A new start replaces the old. */
  static start(target: DisplayObject, rate = 30, color = 0xfe9334, alpha = 1, blurX = 16, blurY = 16, strength = 2): void {
    this.stop(target);
    const blur = Math.max(blurX, blurY);
    const glow = (size: number): string => `drop-shadow(0 0 ${size}px color-mix(in srgb, ${inkOf(color)} ${alpha * 100}%, transparent)) `.repeat(Math.min(strength, 3));
    this.glows.set(target, target.element.animate({ filter: [glow(0), glow(blur / 2)] }, { duration: (blur / rate) * 1000, iterations: Infinity, direction: 'alternate' }));
  }

  static stop(target: DisplayObject): void {
    this.glows.get(target)?.cancel();
    this.glows.delete(target);
  }
}
