import { Picture } from '../../platform/controls/Picture';
import { DisplayObject } from '../../platform/display/DisplayObject';
import { BitmapMovie } from './BitmapMovie';

const PICTURES = [1, 2, 3, 4, 5, 6, 7].map((n) => `firstcharge_fire_${n}`);
const WIDTH = 1000;
const HEIGHT = 600;

/** Flames that burn from below over the whole of their place. */
export class Fire extends DisplayObject {
  protected readonly _fire = this.addChild(new BitmapMovie(PICTURES, 1000 / 150));

  constructor(width = WIDTH, height = HEIGHT) {
    super();
    this.width = width;
    this.height = height;
    this._fire.scaleX = width / WIDTH;
    this._fire.scaleY = height / HEIGHT;
    this.visible = false;
  }

  display(): void {
    this.visible = true;
    this._fire.gotoAndPlay(1);
  }

  dispose(): void {
    this.visible = false;
    this._fire.stop();
  }
}

/** Flames with pictures that rise from them; a touch puts them out. */
export class ComFireView extends Fire {
  private readonly propCon = this.addChild(new DisplayObject());

  constructor(width?: number, height?: number) {
    super(width, height);
    this.touchEnabled = true;
    this.propCon.look = 'rising';
    this.on('tap', this.dispose, this);
  }

  override display(picture = '', scale = 1): void {
    super.display();
    if (!picture) return;
    const image = this.propCon.addChild(new Picture());
    image.source = picture;
    image.scaleX = image.scaleY = scale;
  }

  override dispose(): void {
    super.dispose();
    this.propCon.removeChildren();
  }
}
