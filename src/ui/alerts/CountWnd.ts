import { NormalWnd } from '../../core/NormalWnd';
import { onePerPage } from '../../core/single';
import { WndOpenUtils } from '../../core/WndOpenUtils';
import type { Slider } from '../../platform/controls/bars';
import type { Button } from '../../platform/controls/Button';
import type { Group } from '../../platform/controls/Group';
import type { Label } from '../../platform/controls/Label';
import { whenStocksChange } from '../utils/whenStocksChange';

export interface Counting {
  most: number;
  /** What so many of it mean. */
  text(count: number): string;
  /** The player has chosen. The box stays where this answers false. */
  take(count: number): unknown;
}

/** Asks how many. A window with a name of its own extends it and says of what. */
export class CountWnd<D = Counting> extends NormalWnd<D> {
  protected static override readonly css: string = 'd t c window corners sheet silk';

  declare _txtInfo: Label;
  declare _choice: Group;
  declare _slider: Slider;
  declare btnLess: Button;
  declare btnMore: Button;
  declare _lblCount: Label;
  declare _btnOk: Button;
  declare _btnCacel: Button;
  private counting!: Counting;

  static ask(counting: Counting): void {
    WndOpenUtils.showWindow(onePerPage(CountWnd), counting);
  }

  protected countingOf(data: D): Counting {
    return data as Counting;
  }

  protected override initView(): void {
    super.initView();
    this._slider.minimum = 1;
    this._slider.on('change', this.write, this);
    // A finger hardly finds one of fifty on the slider.
    this.btnLess.on('tap', () => this.step(-1));
    this.btnMore.on('tap', () => this.step(1));
    this._btnOk.on('tap', () => this.counting.take(this._slider.value) !== false && this.close());
    this._btnCacel.on('tap', () => this.close());
    whenStocksChange(this, this.limit);
  }

  protected override updateWindow(): void {
    this._slider.value = 1;
    this.limit();
  }

  /** What the player has set stays, as far as there are so many. */
  private limit(): void {
    this.counting = this.countingOf(this._data);
    const { most } = this.counting;
    this._slider.maximum = Math.max(1, most);
    this._choice.visible = most > 1;
    this.write();
  }

  private step(by: number): void {
    this._slider.value += by;
    this.write();
  }

  private write(): void {
    this._txtInfo.text = this.counting.text(this._slider.value);
    this._lblCount.text = this._slider.value;
  }
}
