import { GEventDispatcher } from '../../../core/GEventDispatcher';
import { WndUtils } from '../../../core/WndUtils';
import { ConstantGlobal as C } from '../../../rules/ConstantGlobal';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { LangPack2 } from '../../../rules/LangPack2';
import { Alert } from '../../../ui/alerts/Alert';
import { hint } from '../../../ui/alerts/hints';
import { itemGood } from '../../../ui/controls/goods';
import { PickerWnd, type Tray } from '../../../ui/picker/PickerWnd';
import { ShopUtils } from '../../shop/ShopUtils';
import { sourcesOf } from '../blending';
import { MaterialEventType } from '../MaterialEventType';
import { MaterialWinType } from '../MaterialWinType';

interface Blending {
  buildingType: number;
  /** How many of a kind a blend takes. */
  meterialNum: number;
}

/** All that a house can blend. What is lacking can be bought. */
export class MaterialWnd extends PickerWnd<Blending> {
  protected override trayOf({ buildingType, meterialNum: needed }: Blending): Tray {
    return {
      title: LangPack2.sentence('Widget_MaterialCanvas_lab'),
      buy: () => ShopUtils.open(C.SHOP_HECHENGCAILIAO),
      choices: sourcesOf(buildingType).map((type) => {
        const good = itemGood(type);
        const lacking = Number(good.count) < needed;
        return { good: { ...good, lacking }, pick: () => (lacking ? this.lack(type, good.name, needed) : this.choose(type, good.name, needed), true) };
      }),
    };
  }

  private lack(type: number, name: string, needed: number): void {
    if (Number(Ini_Rules.rulePropDict[type]?.nCanBuy) > 0) ShopUtils.show(LangPack2.sentence('Widget_MaterialItem_onClick', name), C.SHOP_HECHENGCAILIAO, type);
    else hint('itemSecretMake_5', name, name, needed);
  }

  private choose(id: number, name: string, meterialNum: number): void {
    if (!C.mainPropArr.includes(id)) {
      const data = { event: MaterialEventType.MATERIAL_SELECT, param: { id, makeid: -1, meterialNum } };
      return WndUtils.openByEvent(MaterialEventType.OPEN_MATERIAL, MaterialWinType.PropVipUse_Wnd, data);
    }
    Alert.show(LangPack2.sentence('Widget_MaterialItem_onClick_1', name), (answer) => {
      if (answer !== Alert.YES) return;
      GEventDispatcher.instance.dispatchEvent(MaterialEventType.MATERIAL_SELECT, { id, num: 1 });
      this.close();
    });
  }
}
