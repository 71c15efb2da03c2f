import { announce } from '../../core/GEventDispatcher';
import { WndUtils } from '../../core/WndUtils';
import { PropDictModel } from '../../models/PropDictModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';
import { Alert } from '../../ui/alerts/Alert';
import { lineOn, tabOf } from './goodsOnSale';
import { ShopEventType } from './ShopEventType';
import { ShopWinType } from './ShopWinType';

/** The way into the shop from all the places where something is lacking. */
export class ShopUtils {
  /** Opens the shop at a tab and, where an item is named, the window in which it is bought. */
  static open(type: number, propType = 0): void {
    const tab = propType > 0 ? tabOf(propType, type) : type;
    WndUtils.openByEvent(ShopEventType.OPEN_SHOP, ShopWinType.Shop_Wnd, { type: tab });
    if (propType > 0) WndUtils.openByEvent(ShopEventType.OPEN_SHOP, ShopWinType.Buy_Wnd, lineOn(tab, propType));
  }

  /** Offers to buy what is lacking. */
  static show(text: string, type: number, propType = 0): void {
    Alert.confirm(text, () => this.open(type, propType), {
      yesLabel: sentence('Widget_TradeEquipMark_3'), noLabel: sentence('command_1'),
    });
  }

  /** Something was used up that the server also sells at once: an item of the bag, else its price in ingots. */
  static spend(item: number): void {
    if (PropDictModel.bHavePorpByType(item)) return PropDictModel.propReduce(item);
    UserInfoModel.nMoney -= Number(Ini_Rules.rulePropDict[item]?.nPrice ?? 0);
    announce(ShopEventType.REFRESH_MONEY);
  }

  /** Whether the bag holds so many of an item. Where it does not, the player is asked whether to buy it. */
  static has(propType: number, num = 1, question?: string, type?: number): boolean {
    if (PropDictModel.bHavePorpNumByType(propType) >= num) return true;
    const rule = Ini_Rules.rulePropDict[propType];
    this.show(question ?? sentence('prop_use_num', rule?.strName ?? ''), type ?? Number(rule?.nKind), propType);
    return false;
  }
}
