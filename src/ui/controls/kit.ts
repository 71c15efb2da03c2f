/** Controls that differ from the platform's own only in a look or in one habit. */
import { Button, CheckBox } from '../../platform/controls/Button';
import { ProgressBar, Slider } from '../../platform/controls/bars';
import { Label } from '../../platform/controls/Label';
import { ItemRenderer } from '../../platform/controls/List';
import { Picture } from '../../platform/controls/Picture';
import { DisplayObject } from '../../platform/display/DisplayObject';
import { resources } from '../../platform/resources';

/** A button that is only a picture, and shrinks under the finger. */
export class ScaleButton extends Button {
  protected static override readonly css: string = 'd t b bare';
}

/** Ticked by its view alone. */
export class JCheckBox extends CheckBox {
  protected override choose(): void {}
}

/** The volume and the like, in ten steps. */
export class GameSetSlider extends Slider {
  constructor() {
    super();
    this.minimum = 1;
    this.maximum = 11;
  }
}

/** A bar whose value is the part that is full, from 0 to 1. */
export class Progress extends ProgressBar {
  private leftGap = 1;
  private marker?: Picture;

  constructor() {
    super();
    this.maximum = 1;
  }

  /** Pictures instead of the theme's: the frame, and the filling, which is uncovered from the left. */
  setContent(frame: string, filling: string, width: number, height: number, leftGap = 1, corner = 4): void {
    Object.assign(this, { width, height, leftGap });
    Object.assign(this.element.style, { border: '0', outline: '0', overflow: 'visible', background: pictureOver(frame, width) });
    Object.assign(this.bar.style, {
      left: `${leftGap}px`, width: `calc(${width - 2 * leftGap}px * var(--part))`, borderRadius: `${corner}px`, background: pictureOver(filling, width - 2 * leftGap),
    });
  }

  /** A picture that rides on the end of the filling, moved up or down. */
  setBar(picture: string, y = 0): void {
    this.marker ??= this.addChild(new Picture());
    this.marker.source = picture;
    const full = this.width - 2 * this.leftGap;
    Object.assign(this.marker.element.style, { left: `calc(${this.leftGap}px + ${full}px * var(--part))`, top: `${y}px`, translate: '-50%' });
  }
}

const pictureOver = (name: string, width: number): string => `url("${resources.urlOf(name)}") 0 0 / ${width}px 100%`;

/** Text over pictures. */
export class FilterDropShadowLabel extends Label {
  protected static override readonly css: string = 'd label outlined';
}
export class WhiteLabel extends FilterDropShadowLabel {}

export class FilterDropShadowButton extends Button {
  protected static override readonly css: string = 'd t b bare outlined';
}

/** The name of a city on the small map. */
export class MicroMapCityName extends DisplayObject {
  readonly txtCityName = this.addChild(new FilterDropShadowLabel());
}

/** A row whose ground alternates with its neighbours', where its skin has both grounds. */
export abstract class GridItemRenderer<T = any> extends ItemRenderer<T> {
  _normalBg?: DisplayObject;
  _alertBg?: DisplayObject;

  protected override dataChanged(): void {
    if (this._normalBg) this._normalBg.visible = this.itemIndex % 2 === 0;
    if (this._alertBg) this._alertBg.visible = this.itemIndex % 2 === 1;
  }
}
