import { listen } from '../../../core/listen';
import { ask } from '../../../models/ask';
import { JewelModel } from '../../../models/JewelModel';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { Component } from '../../../platform/display/Component';
import { sentence } from '../../../rules/LangPack2';
import type { Exhibit } from '../../../ui/controls/Exhibit';
import { itemGood } from '../../../ui/controls/goods';
import { whenStocksChange } from '../../../ui/utils/whenStocksChange';
import { JewelDataCache } from '../JewelDataCache';
import { JewelEventType } from '../JewelEventType';
import { mergeOf, stoneLevel } from '../stones';

/** Three stones become one of the next level. */
export class JewelMergeView extends Component {
  declare source: Exhibit;
  declare target: Exhibit;
  declare lblHeld: Label;
  declare lblGot: Label;
  declare btnMerge: Button;
  declare btnMergeAll: Button;

  protected override childrenCreated(): void {
    this.btnMerge.on('tap', () => this.merge(1));
    this.btnMergeAll.on('tap', () => this.merge(mergeOf(JewelDataCache.instance.currentMergeStoneType).times));
    listen(this, JewelEventType.UPDATE_MERGE_VIEW, () => this.refresh());
    whenStocksChange(this, this.refresh);
  }

  refresh(): void {
    const { currentMergeStoneType: type } = JewelDataCache.instance;
    const { next, held, times } = mergeOf(type);
    const caption = sentence('AttrStone_describe17');
    this.source.good = { ...itemGood(type), quality: Math.ceil(stoneLevel(type) / 2) };
    this.target.good = { ...itemGood(next), quality: Math.ceil(stoneLevel(next) / 2) };
    this.lblHeld.text = `${caption}${held}/${JewelModel.MERGECONSUMESTONE}`;
    this.lblGot.text = `${caption}${mergeOf(next).held}   ×1`;
    this.btnMerge.enabled = this.btnMergeAll.enabled = times > 0;
  }

  private merge(num: number): void {
    this.btnMerge.enabled = this.btnMergeAll.enabled = false;
    ask('NET_COMM_ATTR_STONE_MERGE', { type: JewelDataCache.instance.currentMergeStoneType, num });
  }
}
