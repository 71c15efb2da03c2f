import type { Label } from '../../platform/controls/Label';
import type { Picture } from '../../platform/controls/Picture';
import { Component } from '../../platform/display/Component';
import type { BitmapMovie } from '../effects/BitmapMovie';

/** A place on a painted scroll, with its name on a slip. */
export abstract class Place extends Component {
  declare _bgImage: Picture;
  declare battleNameTxt: Label;
  declare outerImg: Picture;
  declare lblCount: Label;
  declare groupArmy: Picture;
  declare _fire: BitmapMovie;
  id = 0;
  lv = 0;

  protected override childrenCreated(): void {
    for (const part of [this._bgImage, this.battleNameTxt]) part.on('tap', this.onTouch, this).touchEnabled = true;
  }

  /** Shows how things stand there now. */
  abstract refresh(): void;
  protected abstract onTouch(): void;

  protected burn(on: boolean): void {
    this._fire.visible = on;
    if (on) this._fire.play();
    else this._fire.stop();
  }
}
