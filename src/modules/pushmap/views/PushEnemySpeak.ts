import type { Label } from '../../../platform/controls/Label';
import { Component } from '../../../platform/display/Component';
import type { Point } from '../../../platform/display/DisplayObject';
import { Tween } from '../../../platform/tween';

const SECONDS = 5;

/** What an army says, beside it. */
export class PushEnemySpeak extends Component {
  declare _txtSpeak: Label;
  isFree = true;

  /** It can be used again. */
  clear(): void {
    Tween.kill(this);
    this.isFree = true;
    this.visible = false;
  }

  speak(text: string, { x, y }: Point): void {
    this.isFree = false;
    this._txtSpeak.text = text;
    this.x = x - 150;
    this.y = y - 50;
    this.visible = true;
    Tween.call(SECONDS, () => (this.visible = false), this);
  }
}
