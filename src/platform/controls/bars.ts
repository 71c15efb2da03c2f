import { DisplayObject } from '../display/DisplayObject';

/** Shows how much of a whole is there. Its look names the colour: "blood", "attacker", "defender". */
export class ProgressBar extends DisplayObject {
  protected static override readonly css: string = 'd pb';
  protected readonly bar = document.createElement('i');
  private readonly number = document.createElement('b');
  private _value = 0;
  private _minimum = 0;
  private _maximum = 100;
  /** The text on the bar; without it the bar shows none. */
  labelFunction?: (value: number, maximum: number) => string;

  constructor() {
    super();
    this.element.append(this.bar, this.number);
  }

  get value(): number {
    return this._value;
  }

  set value(value: number) {
    this._value = value;
    this.draw();
  }

  get maximum(): number {
    return this._maximum;
  }

  set maximum(value: number) {
    this._maximum = value;
    this.draw();
  }

  set minimum(value: number) {
    this._minimum = value;
    this.draw();
  }

  private draw(): void {
    const whole = this._maximum - this._minimum;
    const part = whole > 0 ? Math.min(1, Math.max(0, (this._value - this._minimum) / whole)) : 0;
    this.element.style.setProperty('--part', String(part));
    this.number.textContent = this.labelFunction?.(this._value, this._maximum) ?? '';
  }
}

/** The width of its handle, whose middle follows the finger. */
const HANDLE = 24;

/** A value that the player sets by dragging. */
export class Slider extends DisplayObject {
  protected static override readonly css: string = 'd t sl';
  declare readonly element: HTMLInputElement;

  constructor() {
    super('input');
    this.element.type = 'range';
    this.element.min = '0';
    this.element.max = '100';
    this.touchEnabled = true;
    this.element.addEventListener('input', () => {
      this.fill();
      this.emit('change');
    });
    // The browser's own reckoning goes wrong in a stage that is turned.
    for (const type of ['touchstart', 'touchmove'] as const) this.element.addEventListener(type, (e) => this.follow(e), { passive: false });
  }

  private follow(e: TouchEvent): void {
    e.preventDefault();
    const [{ clientX, clientY }] = e.targetTouches;
    const finger = this.stage!.toStagePoint(clientX, clientY);
    const part = (this.globalToLocal(finger.x, finger.y).x - HANDLE / 2) / (this.width - HANDLE);
    const { minimum, maximum, value } = this;
    // The field keeps it whole, and within its bounds.
    this.value = minimum + part * (maximum - minimum);
    if (this.value !== value) this.emit('change');
  }

  get value(): number {
    return this.element.valueAsNumber;
  }

  set value(value: number) {
    this.element.valueAsNumber = value;
    this.fill();
  }

  get minimum(): number {
    return Number(this.element.min);
  }

  set minimum(value: number) {
    this.element.min = String(value);
    this.fill();
  }

  get maximum(): number {
    return Number(this.element.max);
  }

  set maximum(value: number) {
    this.element.max = String(value);
    this.fill();
  }

  private fill(): void {
    const { minimum, maximum, value } = this;
    this.element.style.setProperty('--part', String(maximum > minimum ? (value - minimum) / (maximum - minimum) : 0));
  }
}
