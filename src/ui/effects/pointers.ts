import { Picture } from '../../platform/controls/Picture';
import { DisplayObject } from '../../platform/display/DisplayObject';

const HOLDS = ['top', 'bottom', 'right', 'left', 'horizontalCenter', 'verticalCenter'] as const;

/** A picture that moves for ever, its middle on the upper left corner of its place. */
abstract class Pointer extends DisplayObject {
  protected readonly picture = this.addChild(new Picture());

  play(): void {
    this.visible = true;
  }

  stop(): void {
    this.visible = false;
  }
}

export class ArrowEff extends Pointer {
  constructor() {
    super();
    Object.assign(this, { width: 38, height: 48 });
    // What bounces stands on its place.
    Object.assign(this.picture, { source: 'worldMap_blueArrow', look: 'bouncing', x: 0, y: 27 });
  }
}

export class CircleEff extends Pointer {
  constructor() {
    super();
    Object.assign(this, { width: 66, height: 66 });
    Object.assign(this.picture, { source: 'ui_item_eff', look: 'turning', x: -66, y: -66 });
    this.picture.element.style.animationDuration = '1s';
  }
}

/** Each target has one pointer of a kind. It hangs as its target does, every hold moved by an offset of its own. */
class Pointers {
  private readonly pointers = new WeakMap<DisplayObject, Pointer>();

  constructor(private readonly Kind: new () => Pointer, private readonly behind: boolean) {}

  start(target: DisplayObject, x: number, y: number, ...offsets: number[]): void {
    const pointer = this.pointers.get(target) ?? new this.Kind();
    this.pointers.set(target, pointer);
    const { parent } = target;
    if (!parent) return;
    pointer.removeFromParent();
    parent.addChildAt(pointer, this.behind ? parent.getChildIndex(target) : parent.numChildren);
    const held = HOLDS.filter((hold) => target[hold] !== undefined);
    if (held.length) for (const hold of held) pointer[hold] = target[hold]! + offsets[HOLDS.indexOf(hold)];
    else Object.assign(pointer, { x: target.x + x, y: target.y + y });
    pointer.play();
  }

  stop(target: DisplayObject): void {
    this.pointers.get(target)?.stop();
  }
}

/** A bouncing arrow over an object. */
export class ArrowEffer {
  private static readonly arrows = new Pointers(ArrowEff, false);

  static start(target: DisplayObject, x = 0, y = 0, top = 0, bottom = 0, right = 0, left = 0, horizontalCenter = 0, verticalCenter = 0): void {
    this.arrows.start(target, x, y, top, bottom, right, left, horizontalCenter, verticalCenter);
  }

  static stop(target: DisplayObject): void {
    this.arrows.stop(target);
  }
}

/** A turning ring behind an object. */
export class CircleEffer {
  private static readonly rings = new Pointers(CircleEff, true);

  static start(target: DisplayObject, x = 0, y = 0, top = 0, bottom = 0, right = 0, left = 0, horizontalCenter = 0, verticalCenter = 0): void {
    this.rings.start(target, x, y, top, bottom, right, left, horizontalCenter, verticalCenter);
  }

  static stop(target: DisplayObject): void {
    this.rings.stop(target);
  }
}
