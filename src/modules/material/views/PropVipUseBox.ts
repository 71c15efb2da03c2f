import { announce, type EventName } from '../../../core/GEventDispatcher';
import { NormalWnd } from '../../../core/NormalWnd';
import { WndUtils } from '../../../core/WndUtils';
import { hasGoldCard } from '../../../models/goldCard';
import { PropDictModel } from '../../../models/PropDictModel';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { hint } from '../../../ui/alerts/hints';
import type { ComboBox } from '../../../ui/controls/ComboBox';
import type { Exhibit } from '../../../ui/controls/Exhibit';
import { itemGood } from '../../../ui/controls/goods';
import { MaterialEventType } from '../MaterialEventType';
import { MaterialWinType } from '../MaterialWinType';

export interface Batch {
  /** Announced with `param` and the number that the player chose. */
  event: EventName<[param: any]>;
  param: { id: number; makeid: number; meterialNum: number; num?: number };
}

const TIMES = [1, 2, 3, 4, 5, 8, 10, 15, 20];

/** Asks how many times something is to be made at once. More than once is for gold lords. */
export class PropVipUseBox extends NormalWnd<Batch> {
  protected static override readonly css: string = 'd t c window corners sheet silk';
  declare exhibit: Exhibit;
  declare _label1: Label;
  declare _label2: Label;
  declare _combo: ComboBox<number>;
  declare _btnOk: Button;
  declare _btnCancel: Button;

  protected override initView(): void {
    super.initView();
    this._btnOk.on('tap', this.confirm, this);
    this._btnCancel.on('tap', () => this.close());
  }

  protected override updateWindow({ param }: Batch): void {
    this.exhibit.good = itemGood(param.id);
    this._combo.dataProvider = TIMES;
    this._combo.selectedIndex = 0;
  }

  private confirm(): void {
    const { event, param } = this._data;
    const num = TIMES[this._combo.selectedIndex];
    const enough = num === 1 || param.makeid === 1 || PropDictModel.bHavePorpNumByType(param.id) >= num * param.meterialNum;
    if (num > 1 && !hasGoldCard()) return hint('Prop_BoxBatchType_1');
    if (!enough) return hint('Prop_To_Blend_1', itemGood(param.id).name, num);
    announce(event, { ...param, num });
    WndUtils.closeByEvent(MaterialEventType.OPEN_MATERIAL, MaterialWinType.Material_Wnd);
    this.close();
  }
}
