import { announce } from '../../../core/GEventDispatcher';
import { WndUtils } from '../../../core/WndUtils';
import { ConstantGlobal as C } from '../../../rules/ConstantGlobal';
import { sentence } from '../../../rules/LangPack2';
import { Alert } from '../../../ui/alerts/Alert';
import { itemGood } from '../../../ui/controls/goods';
import { PickerWnd, type Tray } from '../../../ui/picker/PickerWnd';
import { ShopUtils } from '../../shop/ShopUtils';
import { sourcesOf } from '../blending';
import { MaterialEventType } from '../MaterialEventType';
import { MaterialWinType } from '../MaterialWinType';
import { offerMaterial } from '../offerMaterial';

interface Blending {
  buildingType: number;
  /** How many of a kind a blend takes. */
  meterialNum: number;
}

/** All that a house can blend. What is lacking can be bought. */
export class MaterialWnd extends PickerWnd<Blending> {
  protected override trayOf({ buildingType, meterialNum: needed }: Blending): Tray {
    return {
      title: sentence('Widget_MaterialCanvas_lab'),
      buy: () => ShopUtils.open(C.SHOP_HECHENGCAILIAO),
      choices: sourcesOf(buildingType).map((type) => {
        const good = itemGood(type);
        const lacking = Number(good.count) < needed;
        return { good: { ...good, lacking }, pick: () => (lacking ? offerMaterial(type, needed) : this.choose(type, good.name, needed), true) };
      }),
    };
  }

  private choose(id: number, name: string, meterialNum: number): void {
    if (!C.mainPropArr.includes(id)) {
      const data = { event: MaterialEventType.MATERIAL_SELECT, param: { id, makeid: -1, meterialNum } };
      return WndUtils.openByEvent(MaterialEventType.OPEN_MATERIAL, MaterialWinType.PropVipUse_Wnd, data);
    }
    Alert.confirm(sentence('Widget_MaterialItem_onClick_1', name), () => {
      announce(MaterialEventType.MATERIAL_SELECT, { id, num: 1 });
      this.close();
    });
  }
}
