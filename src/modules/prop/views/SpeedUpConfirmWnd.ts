import { NormalWnd } from '../../../core/NormalWnd';
import { WndUtils } from '../../../core/WndUtils';
import type { Slider } from '../../../platform/controls/bars';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import { LangPack2 } from '../../../rules/LangPack2';
import { PropEventType } from '../PropEventType';
import { PropWinType } from '../PropWinType';
import { mostAtOnce, speedUpText, useMany } from '../speedUpCount';
import type { ItemUse } from '../useItem';

/** Asks how many of an item are to be used on a running task. */
export class SpeedUpConfirmWnd extends NormalWnd<ItemUse> {
  protected static override readonly css: string = 'd t c window corners sheet silk';
  declare _txtInfo: Label;
  declare _choice: Group;
  declare _slider: Slider;
  declare _lblCount: Label;
  declare _btnOk: Button;
  declare _btnCacel: Button;

  protected override initView(): void {
    super.initView();
    this._title!.text = LangPack2.sentence('Dlg_PropConsume_onPropClick_1');
    this._slider.minimum = 1;
    this._slider.on('change', this.write, this);
    this._btnOk.on('tap', this.confirm, this);
    this._btnCacel.on('tap', () => this.close());
  }

  protected override updateWindow({ type }: ItemUse): void {
    const most = mostAtOnce(type);
    this._slider.maximum = Math.max(1, most);
    this._slider.value = 1;
    this._choice.visible = most > 1;
    this.write();
  }

  private write(): void {
    const { type, time = 0 } = this._data;
    this._txtInfo.text = speedUpText(type, this._slider.value, time);
    this._lblCount.text = this._slider.value;
  }

  private confirm(): void {
    if (!useMany(this._data, this._slider.value)) return;
    this.close();
    WndUtils.closeByEvent(PropEventType.OPEN_PROP, PropWinType.SpeedUp_Wnd);
  }
}
