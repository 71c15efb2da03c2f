import { announce } from '../../../core/GEventDispatcher';
import { ask } from '../../../models/ask';
import { DataCtrl_Jewel } from '../../../models/DataCtrl_Jewel';
import { PropDictModel } from '../../../models/PropDictModel';
import type { Label } from '../../../platform/controls/Label';
import { ItemRenderer } from '../../../platform/controls/List';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { hint } from '../../../ui/alerts/hints';
import { itemGood } from '../../../ui/controls/goods';
import type { Slot } from '../../../ui/controls/Slot';
import { JewelDataCache } from '../JewelDataCache';
import { JewelEventType } from '../JewelEventType';
import { stoneLevel } from '../stones';

/** A kind and level of stones with how many the player holds. A touch sets one, or chooses it to be merged. */
export class JewelStoneItem extends ItemRenderer<number> {
  declare slot: Slot;
  declare lblLevel: Label;

  protected override childrenCreated(): void {
    this.on('tap', () => (JewelDataCache.instance.currentOptionType === 1 ? this.chooseForMerge() : this.set()));
  }

  protected override dataChanged(): void {
    const held = PropDictModel.bHavePorpNumByType(this.data);
    this.slot.good = { ...itemGood(this.data, held ? `×${held}` : ''), lacking: !held, quality: Math.ceil(stoneLevel(this.data) / 2) };
    this.lblLevel.text = stoneLevel(this.data);
  }

  private chooseForMerge(): void {
    if (stoneLevel(this.data) >= ConstantGlobal.ATTRSTONE_MAX_LEVEL) return hint('AttrStone_describe15');
    JewelDataCache.instance.currentMergeStoneType = this.data;
    announce(JewelEventType.UPDATE_MERGE_VIEW);
  }

  private set(): void {
    const kind = JewelDataCache.instance.currentStoneType;
    const pos = DataCtrl_Jewel.instance.getCurrentPos(kind);
    if (!PropDictModel.bHavePorpByType(this.data)) hint('AttrStone_describe7');
    else if (pos < 0) hint('AttrStone_describe8');
    else ask('NET_COMM_ATTR_STONE_TAKEON', { kind, type: this.data, pos });
  }
}
