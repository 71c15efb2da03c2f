import { PropDictModel } from '../../../models/PropDictModel';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { sentence } from '../../../rules/LangPack2';
import { itemGood } from '../../../ui/controls/goods';
import { TipsUtils } from '../../../ui/tips/TipsUtils';
import { ShopUtils } from '../../shop/ShopUtils';

/** An item that is asked for, and how many. A tap leads to where it is sold. */
export class WantedItem extends Component {
  protected static override readonly css: string = 'd t c wanted';
  declare icon: Picture;
  declare what: Label;
  private type = 0;

  constructor() {
    super();
    this.touchEnabled = true;
    this.touchChildren = false;
    this.on('tap', () => ShopUtils.open(ConstantGlobal.SHOP_JUNZHUBAOWU, this.type));
  }

  show(item?: { type: number; num: number }): void {
    this.visible = !!item;
    if (!item) return;
    const { type, num } = item;
    const { picture, name, about } = itemGood(type);
    this.type = type;
    this.icon.source = picture;
    TipsUtils.explain(this, about);
    this.what.text = `${name}(${sentence('command_5')}${num})`;
    this.what.element.classList.toggle('lacking', !PropDictModel.bHavePorpByType(type, num));
  }
}
