import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { sentence } from '../../../rules/LangPack2';
import { itemGood } from '../../../ui/controls/goods';
import { PickerWnd, type Choice, type Tray } from '../../../ui/picker/PickerWnd';
import { ShopUtils } from '../../shop/ShopUtils';
import { useItem, usesFor, type ItemUse, type SpeedUp } from '../useItem';

/** The tray stays until the item is really used. */
export const choiceOf = (use: ItemUse): Choice => {
  const good = itemGood(use.type);
  return { good: { ...good, lacking: !good.count }, pick: () => (useItem(use), true) };
};

/** The items that shorten a running task, or start an effect. */
export class SpeedUpWnd extends PickerWnd<SpeedUp> {
  protected override trayOf(data: SpeedUp): Tray {
    return {
      title: sentence('Dlg_PropConsume_lblTip'), cancelLabel: sentence('command_1'),
      choices: usesFor(data).map(choiceOf), buy: () => ShopUtils.open(ConstantGlobal.SHOP_ZENGCHANJIASU),
    };
  }
}
