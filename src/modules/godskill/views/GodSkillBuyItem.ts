import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import { GodSkillBuyModel } from '../../../models/GodSkillBuyModel';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { ItemRenderer } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { sentence } from '../../../rules/LangPack2';
import { Alert } from '../../../ui/alerts/Alert';
import { hint } from '../../../ui/alerts/hints';
import { itemGood } from '../../../ui/controls/goods';
import type { PictureFrame } from '../../../ui/controls/PictureFrame';
import { PropEventType } from '../../prop/PropEventType';
import { PropWinType } from '../../prop/PropWinType';

/** A book on sale. */
export class GodSkillBuyItem extends ItemRenderer<{ nType: number }> {
  declare cover: Picture;
  declare _imgProp: PictureFrame;
  declare lblName: Label;
  declare lblPrice: Label;
  declare btnBuy: Button;

  protected override childrenCreated(): void {
    this.btnBuy.on('tap', this.buy, this);
    this._imgProp.touchEnabled = true;
    this._imgProp.on('tap', () => WndUtils.openByEvent(PropEventType.OPEN_PROP, PropWinType.PropInfo_Wnd, { type: this.data.nType }));
  }

  private get price(): number {
    return ConstantGlobal.GOD_SKILL_PRICE[this.data.nType] ?? 0;
  }

  protected override dataChanged(): void {
    const { nType } = this.data;
    const isLimited = ConstantGlobal.GOD_SKILL_SUPER.includes(nType);
    const good = itemGood(nType, '');
    this.cover.source = isLimited ? 'ui_manual_red' : 'ui_manual_blue';
    this._imgProp.good = { ...good, quality: isLimited ? 5 : 3 };
    this.lblName.text = good.name;
    this.lblPrice.text = this.price;
    this.btnBuy.label = sentence(isLimited ? 'godskill_2' : 'Widget_TradeEquipMark_3');
    this.btnBuy.enabled = GodSkillBuyModel.instance.getPropVoByType(nType)?.nIsBuy === 1;
  }

  private buy(): void {
    const { nType } = this.data;
    Alert.confirm(sentence('Widget_EquipInterfaceItem_wing_25', this.price), () => {
      if (UserInfoModel.nMoney < this.price) hint('godhorse_3');
      else ask('NET_COMM_GOD_SKILL_BUY', { nType });
    });
  }
}
