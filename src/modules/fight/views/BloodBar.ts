import { DisplayObject } from '../../../platform/display/DisplayObject';

/** How many of an army are left, under its name. */
export class BloodBar extends DisplayObject {
  protected static override readonly css: string = 'd blood-bar';

  /** From 0 to 1. */
  set percent(part: number) {
    this.element.style.setProperty('--left', String(Math.min(1, part)));
    this.element.classList.toggle('low', part < 0.5);
  }
}
