import { announce } from '../../../core/GEventDispatcher';
import { ConstantGlobal as C } from '../../../rules/ConstantGlobal';
import { sentence } from '../../../rules/LangPack2';
import { Alert } from '../../../ui/alerts/Alert';
import { itemGood } from '../../../ui/controls/goods';
import { PickerWnd, type Tray } from '../../../ui/picker/PickerWnd';
import { ShopUtils } from '../../shop/ShopUtils';
import { MaterialEventType } from '../MaterialEventType';

/** The stones that help a mix, `num` of one kind. */
export class MixActivatorWnd extends PickerWnd<{ num: number }> {
  protected override trayOf({ num }: { num: number }): Tray {
    return {
      title: sentence('Widget_MaterialCanvas_lab'),
      buy: () => ShopUtils.open(C.SHOP_JUNZHUBAOWU),
      choices: [C.PROP_LIANHUASHI, C.PROP_LIANHUAMOSHI, C.PROP_LIANHUASHENSHI].map((type) => {
        const good = itemGood(type);
        const lacking = Number(good.count) < num;
        return {
          good: { ...good, lacking },
          pick: () => {
            if (lacking) Alert.confirm(sentence('Widget_MixActivatorItem', good.name), () => ShopUtils.open(C.SHOP_WUJIANGZHUANGBEI, type));
            else announce(MaterialEventType.MIXEQUIP_SELECT_ACTIVATOR, { type });
          },
        };
      }),
    };
  }
}
