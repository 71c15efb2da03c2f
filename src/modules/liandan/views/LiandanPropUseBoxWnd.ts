import { NormalWnd } from '../../../core/NormalWnd';
import { ask } from '../../../models/ask';
import { LianDanModel } from '../../../models/LianDanModel';
import type { Slider } from '../../../platform/controls/bars';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import type { Exhibit } from '../../../ui/controls/Exhibit';
import { itemGood } from '../../../ui/controls/goods';

/** How many of an elixir are made at once. */
export class LiandanPropUseBoxWnd extends NormalWnd<{ prop: number }> {
  protected static override readonly css: string = 'd t c window corners sheet silk';
  declare exhibit: Exhibit;
  declare lblNum: Label;
  declare _txtInfo: Label;
  declare _slider: Slider;
  declare _btnOk: Button;
  declare _btnCacel: Button;

  protected override initView(): void {
    super.initView();
    this._slider.minimum = 1;
    this._slider.on('change', this.reckon, this);
    this._btnCacel.on('tap', () => this.close());
    this._btnOk.on('tap', () => {
      ask('NET_COMM_EQUIPMENTFORGEBEGIN', { material: this._data.prop, num: this._slider.value });
      this.close();
    });
  }

  protected override updateWindow({ prop }: { prop: number }): void {
    this.exhibit.good = itemGood(prop);
    this._slider.maximum = LianDanModel.instance.getMaxForgeNum();
    this._slider.value = 1;
    this.reckon();
  }

  private reckon(): void {
    this.lblNum.text = `×${this._slider.value}`;
    this._txtInfo.text = LianDanModel.instance.getForgeCostStr(this._data.prop, this._slider.value);
  }
}
