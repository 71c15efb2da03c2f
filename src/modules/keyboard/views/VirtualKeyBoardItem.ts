import { announce, type EventName } from '../../../core/GEventDispatcher';
import type { Label } from '../../../platform/controls/Label';
import { Component } from '../../../platform/display/Component';
import type { DisplayObject } from '../../../platform/display/DisplayObject';
import type { TouchPoint } from '../../../platform/display/events';
import type { KeyItem, KeyKind } from '../KeyBoardDefine';

/** A key of an on-screen keyboard. */
export class VirtualKeyBoardItem extends Component {
  protected static override readonly css: string = 'd t c key';
  static readonly TOUCH_KEYBOARD_ITEM: EventName<[item: KeyItem]> = 'TOUCH_KEYBOARD_ITEM';

  declare label1: Label;
  declare rect: DisplayObject;
  private kind: KeyKind = 'letter';
  private finger?: number;

  constructor() {
    super();
    this.touchEnabled = true;
    this.touchChildren = false;
    this.on('begin', this.press, this).on('end', this.strike, this).on('cancel', this.release, this);
    this.on('added', () => this.stage!.on('end', this.release, this)).on('removed', () => this.stage!.off('end', this.release, this));
    // The touch ends here: the field keeps the focus, nothing below is clicked, and two thumbs can type at once.
    for (const type of ['mousedown', 'touchend']) this.element.addEventListener(type, (e) => e.preventDefault());
  }

  get label(): string {
    return this.label1.text;
  }

  display(kind: KeyKind, text: string): void {
    this.create();
    this.kind = kind;
    this.label1.text = text;
  }

  private press(e: TouchPoint): void {
    this.finger = e.touchId;
    this.rect.scaleX = this.rect.scaleY = 0.9;
  }

  private strike(e: TouchPoint): void {
    if (e.touchId !== this.finger) return;
    announce(VirtualKeyBoardItem.TOUCH_KEYBOARD_ITEM, { type: this.kind, label: this.label });
  }

  private release(e: TouchPoint): void {
    if (e.touchId === this.finger) this.finger = undefined;
    this.rect.scaleX = this.rect.scaleY = 1;
  }
}
