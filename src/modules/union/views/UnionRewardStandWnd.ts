import { NormalWnd } from '../../../core/NormalWnd';
import type { List } from '../../../platform/controls/List';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { ItemRenderer } from '../../../platform/controls/List';
import { sentence } from '../../../rules/LangPack2';
import { rewards } from '../donations';

type Reward = (typeof rewards)[number];

/** What a gift to the sciences earns, by its size. */
export class UnionRewardStandWnd extends NormalWnd {
  protected static override readonly css: string = 'd t c window unrolled';
  declare _list: List<Reward>;

  protected override updateWindow(): void {
    this._list.dataProvider = rewards;
  }
}

export class UnionRewardStandItem extends ItemRenderer<Reward> {
  declare prize: Picture;
  declare colStandard: Label;
  declare colReward: Label;

  protected override dataChanged(): void {
    const [amount, item, type] = this.data;
    this.prize.source = `prop_${type}`;
    this.colStandard.text = sentence(amount);
    this.colReward.text = sentence(item);
  }
}
