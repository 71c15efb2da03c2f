import { DisplayObject } from '../display/DisplayObject';
import { hand, meaningOf } from '../hand';
import { Picture } from './Picture';

/** What the player presses. Its look names the kind: "main", "small", "close", "module" and others of the theme. */
export class Button extends DisplayObject {
  protected static override readonly css: string = 'd t b';
  declare readonly element: HTMLButtonElement;
  /** The text on the button, made when it first has one. */
  labelDisplay?: HTMLSpanElement;
  private picture?: Picture;
  private _enabled = true;

  constructor() {
    super('button');
    this.element.type = 'button';
    this.touchEnabled = true;
    this.touchChildren = false;
  }

  get label(): string {
    return this.labelDisplay?.textContent ?? '';
  }

  set label(text: string) {
    if (text === this.label) return;
    if (hand.rests && this.label && meaningOf(text) !== meaningOf(this.label)) hand.lose(this.element);
    if (!this.labelDisplay) this.element.append((this.labelDisplay = document.createElement('span')));
    this.labelDisplay.textContent = text;
  }

  /** The name of the picture before the text. */
  get icon(): string {
    return this.picture?.source ?? '';
  }

  set icon(name: string) {
    this.picture ??= this.addChildAt(new Picture(), 0);
    this.picture.source = name;
  }

  get enabled(): boolean {
    return this._enabled;
  }

  set enabled(on: boolean) {
    if (on === this._enabled) return;
    this._enabled = on;
    this.element.disabled = !on;
    this.touchEnabled = on;
  }

  /** A button that is "down" looks pressed until it is "up" again. */
  set state(state: 'up' | 'down') {
    this.element.classList.toggle('on', state === 'down');
  }
}

/** A button that stays pressed. A choice made by the player is announced as "change", one made by code is not. */
export class ToggleButton extends Button {
  protected static override readonly css: string = 'd t b tg';
  private _selected = false;

  /** One that has a role is a box with its text beside it. */
  constructor(role?: 'checkbox' | 'radio') {
    super();
    if (role) {
      this.element.role = role;
      this.element.append(document.createElement('i'));
    }
    this.tellState();
    this.on('tap', this.choose, this, 1);
  }

  get selected(): boolean {
    return this._selected;
  }

  set selected(on: boolean) {
    if (on === this._selected) return;
    this._selected = on;
    this.element.classList.toggle('on', on);
    this.tellState();
  }

  private tellState(): void {
    this.element.setAttribute(this.element.role ? 'aria-checked' : 'aria-pressed', String(this._selected));
  }

  protected choose(): void {
    this.selected = !this._selected;
    this.emit('change');
  }
}

export class CheckBox extends ToggleButton {
  protected static override readonly css: string = 'd t ck';

  constructor() {
    super('checkbox');
  }
}

/** One of several: those of the same group within the same parent. */
export class RadioButton extends ToggleButton {
  protected static override readonly css: string = 'd t rd';
  groupName = 'radio';

  constructor() {
    super('radio');
  }

  override get selected(): boolean {
    return super.selected;
  }

  override set selected(on: boolean) {
    super.selected = on;
    if (on) this.others((o) => (o.selected = false));
  }

  protected override choose(): void {
    if (this.selected) return;
    this.selected = true;
    this.emit('change');
  }

  private others(act: (other: RadioButton) => void): void {
    for (const o of this.parent?.children ?? []) if (o instanceof RadioButton && o !== this && o.groupName === this.groupName) act(o);
  }
}
