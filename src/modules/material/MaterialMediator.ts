import { BaseMediator } from '../../core/BaseMediator';
import { MaterialEventType } from './MaterialEventType';
import { MaterialProxy } from './MaterialProxy';
import { MaterialWinType } from './MaterialWinType';

export class MaterialMediator extends BaseMediator {
  private static _instance?: MaterialMediator;
  static get instance(): MaterialMediator {
    return (this._instance ??= new MaterialMediator());
  }

  constructor() {
    super();
    this.bind(MaterialEventType.OPEN_MATERIAL, {
      [MaterialWinType.Material_Wnd]: 'MaterialWnd',
      [MaterialWinType.MixEquipSelect_Wnd]: 'MixEquipSelectWnd',
      [MaterialWinType.MixActivator_Wnd]: 'MixActivatorWnd',
      [MaterialWinType.MixHorseEquipSelect_Wnd]: 'MixHorseEquipSelectWnd',
      [MaterialWinType.ProduceSelect_Wnd]: 'ProduceSelectWnd',
      [MaterialWinType.PropVipUse_Wnd]: 'PropVipUseBox',
    });
  }

  protected override addEvents(): void {
    const proxy = MaterialProxy.instance;
    this.listen(MaterialEventType.NET_COMM_EQUIPMENTFORGEBEGIN_REQUEST, proxy.forgetBegin, proxy);
    this.listen(MaterialEventType.NET_COMM_EQUIPMENTFORGECOMPLETE_REQUEST, proxy.forgeComplete, proxy);
    this.listen(MaterialEventType.NET_COMM_EQUIPMENTFORGESPEEDUP_IRON_REQUEST, proxy.forgeSpeedup, proxy);
    this.listen(MaterialEventType.NET_COMM_EQUIPMENTFORGECANCEL_REQUEST, proxy.forgeCancel, proxy);
  }
}
