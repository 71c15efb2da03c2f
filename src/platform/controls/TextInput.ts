import { isComposing } from '../composing';
import { DisplayObject } from '../display/DisplayObject';
import { hand } from '../hand';
import { onPhone } from '../host';

/** Marks that nobody sees: a name of nothing else looks empty, and some turn round what follows them. */
const HIDDEN = /[\u200b\u200e\u200f\u202a-\u202e\u2060-\u2069\ufeff]/g;
/** So much holds a field that says nothing else. */
const MOST = 100;

/** A field in which the player types, with the browser's own input methods. */
export class TextInput extends DisplayObject {
  protected static override readonly css: string = 'd t in';
  declare readonly element: HTMLInputElement | HTMLTextAreaElement;
  private allowed?: RegExp;
  /** What is written now only corrects what the player has typed. */
  protected isTyping = false;

  constructor(tag = 'input') {
    super(tag);
    const field = this.element;
    this.touchEnabled = true;
    field.autocomplete = 'off';
    field.spellcheck = false;
    field.maxLength = MOST;
    field.addEventListener('input', (e) => this.onInput((e as InputEvent).isComposing));
    field.addEventListener('compositionend', () => this.onInput(false));
    field.addEventListener('focus', () => this.emit('focusIn'));
    field.addEventListener('blur', () => this.emit('focusOut'));
    (field as HTMLElement).addEventListener('keydown', (e) => {
      if (e.key !== 'Enter' || isComposing(e)) return;
      // Whatever opens now must not take the same key for its own.
      if (tag === 'input') e.preventDefault();
      // On a phone the key only ends the typing of a number: it puts the keyboard away from the buttons that spend it.
      if (onPhone() && this.isNumeric) field.blur();
      else if (!e.repeat) hand.touch(() => this.emit('enter'));
    });
  }

  get text(): string {
    return this.element.value;
  }

  set text(value: string) {
    this.element.value = value;
  }

  /** The text as a name: the blank that a phone's suggestion leaves behind it is no part of it. */
  get name(): string {
    return this.text.trim();
  }

  set prompt(text: string) {
    this.element.placeholder = text;
  }

  /** Whether what is typed stays hidden. */
  get displayAsPassword(): boolean {
    return this.element.type === 'password';
  }

  set displayAsPassword(on: boolean) {
    (this.element as HTMLInputElement).type = on ? 'password' : 'text';
  }

  /** The most characters that fit; 0 for no limit. */
  set maxChars(count: number) {
    if (count > 0) this.element.maxLength = count;
    else this.element.removeAttribute('maxlength');
  }

  /** The characters that may be typed, as inside the brackets of a pattern: "0-9". */
  set restrict(characters: string) {
    this.allowed = characters ? new RegExp(`[^${characters}]`, 'gu') : undefined;
    if (this.isNumeric && this.element.inputMode !== 'none') this.element.inputMode = 'numeric';
  }

  /** It takes only numbers. */
  get isNumeric(): boolean {
    return /^\[\^0-9[.-]*\]$/.test(this.allowed?.source ?? '');
  }

  get enabled(): boolean {
    return !this.element.disabled;
  }

  set enabled(on: boolean) {
    this.element.disabled = !on;
  }

  /** Takes a text as if the player had typed it. */
  type(text: string): void {
    const { element } = this;
    element.value = element.maxLength > 0 ? text.slice(0, element.maxLength) : text;
    // The same text as before would stay marked, and go with the next key.
    element.selectionStart = element.value.length;
    this.onInput(false);
    element.scrollLeft = element.scrollWidth;
  }

  setFocus(): void {
    this.element.focus();
  }

  private onInput(composing: boolean): void {
    if (composing) return;
    const { value } = this.element;
    // A Chinese keyboard may write digits as wide as its characters.
    const typed = (this.isNumeric ? value.normalize('NFKC') : value).replace(HIDDEN, '');
    const kept = this.allowed ? typed.replace(this.allowed, '') : typed;
    if (kept !== value) this.element.value = kept;
    this.isTyping = true;
    this.emit('change');
    this.isTyping = false;
  }
}

/** A field of several lines. */
export class TextArea extends TextInput {
  protected static override readonly css: string = 'd t in area';

  constructor() {
    super('textarea');
  }
}
