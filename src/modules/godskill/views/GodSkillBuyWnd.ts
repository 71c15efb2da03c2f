import { NormalWnd } from '../../../core/NormalWnd';
import { ask } from '../../../models/ask';
import type { Label } from '../../../platform/controls/Label';
import type { List } from '../../../platform/controls/List';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { GodSkillEventType } from '../GodSkillEventType';
import { stockText } from '../stock';

/** A seer sells the books of the gods; of the highest there is one each. */
export class GodSkillBuyWnd extends NormalWnd {
  declare lblStock: Label;
  declare _list: List<{ nType: number }>;

  protected override initView(): void {
    super.initView();
    this._list.selectable = false;
    this.listen(GodSkillEventType.NET_COMM_GOD_SKILL_INFO_REPLAY, ({ stockInfo }) => {
      this.lblStock.text = stockText(stockInfo);
      this._list.dataProvider = ConstantGlobal.GOD_SKILL_SELL.map((nType) => ({ nType }));
    });
  }

  protected override updateWindow(): void {
    this.lblStock.text = '';
    ask('NET_COMM_GOD_SKILL_INFO');
  }
}
