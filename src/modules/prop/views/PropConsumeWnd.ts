import { sentence } from '../../../rules/LangPack2';
import { PickerWnd, type Tray } from '../../../ui/picker/PickerWnd';
import { ShopUtils } from '../../shop/ShopUtils';
import { shopKindOf, usesOf, type ItemChoice } from '../useItem';
import { choiceOf } from './SpeedUpWnd';

/** The items between which the caller lets the player choose. */
export class PropConsumeWnd extends PickerWnd<{ arrs?: readonly ItemChoice[] }> {
  protected override trayOf({ arrs }: { arrs?: readonly ItemChoice[] }): Tray {
    return {
      title: sentence('Dlg_PropConsume_lblTip'), cancelLabel: sentence('command_1'),
      choices: usesOf(arrs).map(choiceOf), buy: () => ShopUtils.open(shopKindOf(arrs?.at(-1)?.command)),
    };
  }
}
