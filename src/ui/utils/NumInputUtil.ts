import { ExMath } from '../../core/utils/ExMath';
import type { EventDispatcher } from '../../platform/EventDispatcher';

type NumberField = EventDispatcher & { text: string; restrict: string };

/** A number field with a button to add one and a button to take one away, kept within its bounds. */
export class NumInputUtil {
  constructor(
    private readonly btnAdd: EventDispatcher,
    private readonly btnReduce: EventDispatcher,
    private readonly txtInput: NumberField,
    private readonly onChange?: (value: number) => void,
    value = 1,
    private readonly maxNum = 9999,
    private readonly minNum = 0,
  ) {
    txtInput.restrict = '0-9';
    txtInput.on('change', this.onNumChange, this);
    btnAdd.on('tap', this.onClickBtnAdd, this);
    btnReduce.on('tap', this.onClickBtnReduce, this);
    this.write(value);
  }

  /** An empty field counts as the minimum, but stays empty, so that another number can be typed. */
  get currNum(): number {
    const value = parseInt(this.txtInput.text, 10);
    return Number.isNaN(value) ? this.minNum : value;
  }

  dispose(): void {
    this.txtInput.off('change', this.onNumChange, this);
    this.btnAdd.off('tap', this.onClickBtnAdd, this);
    this.btnReduce.off('tap', this.onClickBtnReduce, this);
  }

  private onClickBtnAdd(): void {
    if (this.currNum < this.maxNum) this.write(this.currNum + 1);
  }

  private onClickBtnReduce(): void {
    if (this.currNum > this.minNum) this.write(this.currNum - 1);
  }

  private write(value: number): void {
    this.txtInput.text = String(value);
    this.onNumChange();
  }

  private onNumChange(): void {
    const value = ExMath.clamp(this.currNum, this.minNum, this.maxNum);
    if (this.txtInput.text && value !== this.currNum) this.txtInput.text = String(value);
    this.onChange?.(value);
  }
}
