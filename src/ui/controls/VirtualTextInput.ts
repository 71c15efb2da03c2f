import { listen } from '../../core/listen';
import { WndUtils } from '../../core/WndUtils';
import { KeyboardDataCache } from '../../modules/keyboard/KeyboardDataCache';
import { KeyboardEventType } from '../../modules/keyboard/KeyboardEventType';
import { KeyboardWinType } from '../../modules/keyboard/KeyboardWinType';
import { TextInput } from '../../platform/controls/TextInput';
import { onPhone, shell } from '../../platform/host';

/** A field for which a phone's web page opens the game's own keyboard, until the player asks for the system's. */
export class VirtualTextInput extends TextInput {
  private static count = 0;

  /** By this the keys of the keyboard find their field. */
  readonly key = ++VirtualTextInput.count;
  private distance = 290;
  /** The next click marks the number, and the one after it sets the caret. */
  private isNew = false;
  private offered?: string;
  private marking?: ReturnType<typeof setTimeout>;

  constructor() {
    super();
    this.on('added', this.onAdded, this).on('tap', onPhone() ? this.openKeyboard : this.markNumber, this);
    for (const event of ['focusIn', 'enter']) this.on(event, () => (this.isNew = true));
    this.on('enter', () => this.isNumeric && this.element.select()).on('focusIn', () => this.isNumeric && this.isOffered && this.element.select());
    this.on('change', () => {
      clearTimeout(this.marking);
      this.marking = this.offered = undefined;
    });
    // On a slow device the key may come before the mark.
    this.element.addEventListener('keydown', () => this.markLate());
    listen(this, KeyboardEventType.MSG_KEYBOARD_ADD_ITEM, ({ key, label }) => key === this.key && this.type(this.kept + label));
    listen(this, KeyboardEventType.MSG_KEYBOARD_DELETE_ITEM, ({ key }) => key === this.key && this.type([...this.kept].slice(0, -1).join('')));
    listen(this, KeyboardEventType.MSG_KEYBOARD_SYSTEM, this.useSystemKeyboard);
  }

  /** Windows and scenes move up for the keyboard as far as the field needs it; 0 leaves them in their place. */
  set followDistance(units: number) {
    this.distance = units;
    KeyboardDataCache.instance.followKeyBoardDistance = units;
  }

  override get text(): string {
    return super.text;
  }

  /** A number that the game itself writes is an offer. */
  override set text(value: string) {
    const isNews = value !== super.text && !this.isTyping;
    super.text = value;
    if (!isNews || !this.isNumeric) return;
    this.offered = value;
    if (document.activeElement === this.element) this.element.select();
  }

  /** What a key leaves there: nothing of an offer, nor while all of it is marked. */
  get kept(): string {
    const { selectionStart, selectionEnd } = this.element;
    return this.isOffered || (selectionStart === 0 && selectionEnd === this.text.length) ? '' : this.text;
  }

  /** Whoever touches it writes in place of this, as long as he has not changed it. */
  offer(text: string): void {
    this.text = this.offered = text;
  }

  /** What stands there was offered, and nobody has changed it. */
  get isOffered(): boolean {
    return this.text === this.offered;
  }

  /** At a real keyboard the player answers at once, in place of what stands there. */
  askFor(text = ''): void {
    if (this.isNumeric) this.offer(text);
    else this.text = text;
    if (onPhone()) return;
    this.setFocus();
    this.element.select();
  }

  private get hasKeyboard(): boolean {
    return onPhone() && !shell.exists && !KeyboardDataCache.instance.isSystemKeyboard;
  }

  private onAdded(): void {
    KeyboardDataCache.instance.followKeyBoardDistance = this.distance;
    this.chooseKeyboard();
  }

  /** The system's keyboard stays away while the game offers its own. */
  private chooseKeyboard(): void {
    this.element.inputMode = this.hasKeyboard ? 'none' : this.isNumeric ? 'numeric' : '';
  }

  /** Who clicks into a number wants another one, as on a phone. A single digit that he has not typed himself is never added to, however often he clicks. */
  private markNumber(): void {
    if (this.isNew || (this.isOffered && this.text.length < 2)) this.mark();
    this.isNew = false;
  }

  /** Some browsers set their caret only after the click. */
  private mark(): void {
    const { element } = this;
    if (!this.isNumeric && !this.isOffered) return;
    element.select();
    this.marking = setTimeout(() => this.markLate());
  }

  private markLate(): void {
    const { element, marking } = this;
    clearTimeout(marking);
    this.marking = undefined;
    if (marking && element.selectionStart === element.selectionEnd) element.select();
  }

  private openKeyboard(): void {
    if (!this.hasKeyboard || !this.enabled) return this.markNumber();
    // Who touches a number wants another one.
    this.mark();
    KeyboardDataCache.instance.followKeyBoardDistance = this.distance;
    WndUtils.openByEvent(KeyboardEventType.OPEN_KEYBOARD, KeyboardWinType.Keyboard_VirtualKeyBoardWnd, { key: this.key, field: this }, { isModal: false });
  }

  private useSystemKeyboard(): void {
    KeyboardDataCache.instance.isSystemKeyboard = true;
    this.chooseKeyboard();
    WndUtils.closeByEvent(KeyboardEventType.OPEN_KEYBOARD, KeyboardWinType.Keyboard_VirtualKeyBoardWnd);
    if (document.activeElement !== this.element) return;
    // Only a field that gets the focus anew brings the system's keyboard.
    this.element.blur();
    this.element.focus();
  }
}
