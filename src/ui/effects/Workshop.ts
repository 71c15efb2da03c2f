import { Picture } from '../../platform/controls/Picture';
import { DisplayObject } from '../../platform/display/DisplayObject';

/** Milliseconds from one blow to the next. */
const BLOW = 620;

/** A master behind his anvil. His hammer falls while something is made. */
export class Workshop extends DisplayObject {
  protected static override readonly css: string = 'd workshop';
  /** Milliseconds until the first blow falls. */
  static readonly HIT = 0.6 * BLOW;
  private readonly scene = this.addChild(new Picture());
  private readonly arm = this.addChild(new Picture());
  private readonly sparks = this.addChild(new DisplayObject());

  set master(name: string) {
    this.scene.source = `forge_${name}`;
    this.arm.source = `forge_arm_${name}`;
  }

  strike(iterations: number): void {
    const timing = { duration: BLOW, iterations };
    this.arm.element.animate([{ rotate: '0deg', easing: 'ease-out' }, { rotate: '-16deg', offset: 0.4, easing: 'ease-in' }, { rotate: '84deg', offset: 0.6 }, { rotate: '70deg', offset: 0.68 }, { rotate: '0deg' }], timing);
    this.sparks.element.animate([{ opacity: 0, scale: 0.2 }, { opacity: 0, scale: 0.2, offset: 0.59 }, { opacity: 1, scale: 0.6, offset: 0.62 }, { opacity: 0, scale: 1.3 }], timing);
  }
}
