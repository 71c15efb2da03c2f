import { Label } from '../../platform/controls/Label';
import { Picture } from '../../platform/controls/Picture';
import { DisplayObject } from '../../platform/display/DisplayObject';
import { TipsUtils } from '../tips/TipsUtils';
import type { Good } from './goods';

/** A picture in a frame whose colour tells the quality, with a count in its lower corner. */
export class PictureFrame extends DisplayObject {
  protected static override readonly css: string = 'd frame';
  protected readonly picture = this.addChild(new Picture());
  private counter?: Label;
  private _quality = 0;
  private _selected = false;
  private _enabled = true;

  /** A thing, which explains itself under the pointer. */
  set good(good: Good | undefined) {
    const { picture = '', quality = 0, count = '', lacking = false, about } = good ?? {};
    Object.assign(this, { source: picture, quality, count, enabled: !lacking });
    TipsUtils.explain(this, about);
  }

  get source(): string {
    return this.picture.source;
  }

  set source(name: string) {
    this.picture.source = name;
  }

  /** From 1, grey, to 5, gold; 0 for a plain frame. */
  get quality(): number {
    return this._quality;
  }

  set quality(value: number) {
    this.element.classList.remove(`q${this._quality}`);
    this.element.classList.add(`q${value}`);
    this._quality = value;
  }

  get count(): string | number {
    return this.counter?.text ?? '';
  }

  /** What stands in the corner; nothing for an empty text. */
  set count(value: string | number) {
    if (!this.counter) {
      if (value === '') return;
      this.counter = this.addChild(new Label());
      this.counter.look = 'count';
    }
    this.counter.text = value;
  }

  get selected(): boolean {
    return this._selected;
  }

  set selected(on: boolean) {
    this._selected = on;
    this.element.classList.toggle('on', on);
  }

  get enabled(): boolean {
    return this._enabled;
  }

  /** What is not to be had is shown in grey. */
  set enabled(on: boolean) {
    this._enabled = on;
    this.element.classList.toggle('idle', !on);
  }
}
