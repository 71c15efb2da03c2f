import { Picture } from '../../platform/controls/Picture';
import { DisplayObject } from '../../platform/display/DisplayObject';

/** A line of stars in the middle of its place. They move closer together where there are too many for it. */
export class StarList extends DisplayObject {
  protected static override readonly css: string = 'd stars';
  private maxStar = 0;

  /** As many stars as a general has, the first ones awakened. */
  updateList(count: number, awakened = 0): void {
    this.maxStar = count;
    while (this.numChildren > count) this.removeChildAt(this.numChildren - 1);
    while (this.numChildren < count) this.addChild(new Picture());
    this.children.forEach((star, i) => {
      (star as Picture).source = i < awakened ? 'awake_star' : 'practice_ui_star';
      star.visible = true;
    });
  }

  /** Places for the most stars there can be, of which the first ones are lit. */
  initStar(stars: number, maximum: number): void {
    this.updateList(maximum);
    this.star = stars;
  }

  set star(lit: number) {
    this.children.forEach((star, i) => (star.visible = lit >= this.maxStar || i < lit));
  }
}

/** The stars over a general's picture. */
export class StarEffect extends StarList {
  setGenStars(count: number, awakened: number): void {
    this.updateList(count, awakened);
  }
}
