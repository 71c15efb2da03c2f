import { inkOf } from '../../platform/controls/ink';
import { Picture } from '../../platform/controls/Picture';
import type { DisplayObject } from '../../platform/display/DisplayObject';

/** Lets things glow and fade, to draw the player's eye: a light round them of which the browser changes nothing but the opacity. */
export class Shiner {
  private static readonly glows = new WeakMap<DisplayObject, HTMLElement>();

  /** A glow of `blur` units takes twice as many steps, of which there are `rate` a second. A new start replaces the old. */
  static start(target: DisplayObject, rate = 30, color = 0xfe9334, alpha = 1, blurX = 16, blurY = 16, strength = 2): void {
    this.stop(target);
    const blur = Math.max(blurX, blurY);
    const glow = document.createElement('i');
    glow.className = 'glow';
    const values = { light: `color-mix(in srgb, ${inkOf(color)} ${alpha * 100}%, transparent)`, blur: `${blur}px`, spread: `${strength}px`, time: `${blur / rate}s` };
    for (const [name, value] of Object.entries(values)) glow.style.setProperty(`--${name}`, value);
    const { element } = target;
    if (target instanceof Picture) {
      // A picture holds nothing: its light stands behind it.
      glow.classList.add('halo');
      for (const side of ['left', 'top', 'right', 'bottom', 'width', 'height'] as const) glow.style[side] = element.style[side] || 'auto';
      element.before(glow);
    } else element.append(glow);
    this.glows.set(target, glow);
  }

  static stop(target: DisplayObject): void {
    this.glows.get(target)?.remove();
    this.glows.delete(target);
  }
}
