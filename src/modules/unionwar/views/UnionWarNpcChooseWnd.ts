import { NormalWnd } from '../../../core/NormalWnd';
import type { Label } from '../../../platform/controls/Label';
import { ItemRenderer, type List } from '../../../platform/controls/List';
import type { Slot } from '../../../ui/controls/Slot';
import { Shiner } from '../../../ui/effects/Shiner';
import { moveRoom } from '../moveRoom';
import type { UnionWarData } from '../UnionWarData';
import { UnionWarDataCache } from '../UnionWarDataCache';
import { UnionWarEventType } from '../UnionWarEventType';
import { UnionWarUtils } from '../UnionWarUtils';

/** The stages to which the captain can lead his room. */
export class UnionWarNpcChooseWnd extends NormalWnd {
  declare _list: List<UnionWarData>;

  protected override initView(): void {
    super.initView();
    this._list.selectable = false;
    this._list.on('itemTap', (e) => this.onChoose(e.data!.item as UnionWarData));
    this.listen(UnionWarEventType.MSG_CLOSE_CHOOSELV, () => this.close());
    this.listen(UnionWarEventType.MSG_CLOSE_ROOM, () => this.close());
  }

  protected override updateWindow(): void {
    this._list.dataProvider = UnionWarDataCache.instance.npcData;
  }

  private onChoose({ nLevel }: UnionWarData): void {
    const { maxLevel, currLevel } = UnionWarDataCache.instance;
    if (nLevel === currLevel) this.close();
    else if (nLevel <= maxLevel) moveRoom(nLevel);
  }
}

/** A stage. The one of the room glows; nobody knows who waits beyond the next. */
export class UnionWarNpcChooseItem extends ItemRenderer<UnionWarData> {
  declare borderImg: Slot;
  declare stateImg: Label;
  declare npcName: Label;

  protected override dataChanged(): void {
    const { nLevel, nOpen } = this.data;
    const { maxLevel, currLevel } = UnionWarDataCache.instance;
    const isKnown = nLevel <= maxLevel;
    const name = UnionWarUtils.getProName(nLevel);
    this.borderImg.good = { picture: `head_${isKnown ? UnionWarUtils.generalOf(nLevel)?.nHeadPic : 0}`, name, lacking: !isKnown };
    this.npcName.text = name;
    this.stateImg.visible = isKnown && nOpen === 1;
    if (nLevel === currLevel) Shiner.start(this.borderImg, 30, 0x00ff00, 1, 10, 10);
    else Shiner.stop(this.borderImg);
  }
}
