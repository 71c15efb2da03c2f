import { WndUtils } from '../../../core/WndUtils';
import { LianDanModel } from '../../../models/LianDanModel';
import { PropDictModel } from '../../../models/PropDictModel';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { ItemRenderer, type List } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import { ConstantGlobal as C } from '../../../rules/ConstantGlobal';
import { elixirs } from '../../../rules/elixirs';
import { itemName } from '../../../rules/names';
import { hint } from '../../../ui/alerts/hints';
import { whenStocksChange } from '../../../ui/utils/whenStocksChange';
import { ShopUtils } from '../../shop/ShopUtils';
import { LiandanEventType } from '../LiandanEventType';
import { LiandanWinType } from '../LiandanWinType';

/** One of the elixirs, with how many the player has. */
export class LiandanSelectItem extends ItemRenderer<(typeof elixirs)[number]> {
  declare imgProp: Picture;
  declare lblName: Label;
  declare lblNum: Label;

  protected override childrenCreated(): void {
    this.on('tap', () => {
      const { type } = this.data;
      if (LianDanModel.instance.isCanForgeByType(type)) WndUtils.openByEvent(LiandanEventType.OPEN_LIANDAN, LiandanWinType.Liandan_propUseBoxWnd, { prop: type });
      else hint('liandan_8', this.lblName.text);
    });
  }

  protected override dataChanged(): void {
    const { type } = this.data;
    this.imgProp.source = `prop_${type}`;
    this.lblName.text = itemName(type);
    this.lblNum.text = PropDictModel.bHavePorpNumByType(type);
    this.element.classList.toggle('beyond', !LianDanModel.instance.isCanForgeByType(type));
  }
}

/** The tray from which the player chooses what shall be made. */
export class LiandanSelectView extends Component {
  declare items: List<(typeof elixirs)[number]>;
  declare btnBuy: Button;
  declare btnClose: Button;

  protected override childrenCreated(): void {
    this.items.selectable = false;
    this.btnBuy.on('tap', () => ShopUtils.open(C.SHOP_ZENGCHANJIASU));
    this.btnClose.on('tap', () => (this.visible = false));
    whenStocksChange(this, () => this.items.dataProvider?.refresh());
  }

  display(): void {
    this.visible = true;
    this.items.dataProvider = elixirs;
  }
}
