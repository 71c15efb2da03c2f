import { Picture } from '../../platform/controls/Picture';
import type { DisplayObject } from '../../platform/display/DisplayObject';

/** Pictures that point at something; each target has one of a kind. */
class Pointers {
  private readonly pictures = new WeakMap<DisplayObject, Picture>();

  constructor(private readonly source: string, private readonly look: string, private readonly behind: boolean) {}

  start(target: DisplayObject, offsetX: number, offsetY: number): void {
    const { parent } = target;
    if (!parent) return;
    let picture = this.pictures.get(target);
    if (!picture) {
      this.pictures.set(target, (picture = new Picture()));
      picture.source = this.source;
      picture.look = this.look;
    }
    parent.addChildAt(picture, this.behind ? parent.getChildIndex(target) : parent.numChildren);
    picture.x = target.x + offsetX;
    picture.y = target.y + offsetY;
  }

  stop(target: DisplayObject): void {
    this.pictures.get(target)?.removeFromParent();
  }
}

/** A bouncing arrow that points at an object. Its tip lies on the object's upper left corner, moved by the offsets. */
export class ArrowEffer {
  private static readonly arrows = new Pointers('worldMap_blueArrow', 'bouncing', false);

  static start(target: DisplayObject, offsetX = 0, offsetY = 0): void {
    this.arrows.start(target, offsetX, offsetY);
  }

  static stop(target: DisplayObject): void {
    this.arrows.stop(target);
  }
}

/** A turning ring behind an object, about its upper left corner, moved by the offsets. */
export class CircleEffer {
  private static readonly rings = new Pointers('ui_item_eff', 'turning', true);

  static start(target: DisplayObject, offsetX = 0, offsetY = 0): void {
    this.rings.start(target, offsetX, offsetY);
  }

  static stop(target: DisplayObject): void {
    this.rings.stop(target);
  }
}
