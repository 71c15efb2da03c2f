import { buildTime, type Need } from '../../../models/needs';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import type { List } from '../../../platform/controls/List';
import { TextRow } from '../../../ui/controls/TextRow';
import { sentence } from '../../../rules/LangPack2';
import { needsOf } from '../needs';

export class NeedItem extends TextRow<Need> {
  declare value: Label;
  protected readonly texts = { caption: 'caption', value: 'text' } as const;

  protected override dataChanged(): void {
    super.dataChanged();
    this.value.style = this.data.met ? 'defaultsy_10' : 'defaultsy_33';
  }
}

/** One of the goods, with its picture. */
export class GoodsItem extends TextRow<Need> {
  declare icon: Picture;
  declare value: Label;
  protected readonly texts = { caption: 'caption', value: 'text' } as const;

  protected override dataChanged(): void {
    super.dataChanged();
    this.icon.source = `icon_buy_${this.data.name}`;
    this.value.element.classList.toggle('lack', !this.data.met);
  }
}

const GOODS = ['rice', 'wood', 'iron', 'gold'];
export const isGoods = ({ name }: Need): boolean => GOODS.includes(name);

/** What a building's next level takes: what is met stands in green, what is lacking in red. */
export class NeedsView extends Component {
  declare action: Label;
  declare goods: List<Need>;
  declare needs: List<Need>;
  declare topLv: Label;
  /** How long the work takes; empty at the highest level. */
  time = '';

  /** Fills itself; answers whether nothing is lacking. */
  show(type: number, level: number): boolean {
    const needs = needsOf(type, level);
    this.action.text = needs ? sentence(level ? 'Widget_BuiltCondition_fillAndCheck_1' : 'Widget_BuiltCondition_fillAndCheck') : '';
    this.goods.dataProvider = needs?.filter(isGoods) ?? [];
    this.needs.dataProvider = needs?.filter((need) => !isGoods(need)) ?? [];
    this.time = needs ? buildTime(type, level) : '';
    this.topLv.text = needs ? '' : sentence('Widget_BuiltCondition_lblTip4');
    return !!needs?.every(({ met }) => met);
  }
}
