import { BaseMediator } from '../../core/BaseMediator';
import { Logger } from '../../platform/Logger';
import { MaterialEventType } from './MaterialEventType';
import { MaterialWinType } from './MaterialWinType';

export class MaterialMediator extends BaseMediator {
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
    this.listen(MaterialEventType.NET_COMM_EQUIPMENTTOBLEND_REQUEST, ({ material, nNum }) => Logger.trace(`toBlend ${material} _nNum${nNum}`));
    this.listen(MaterialEventType.NET_COMM_EQUIPMENTFORGEBEGIN_REQUEST, ({ material, num }) => Logger.debug(`material_${material}_${num}`));
  }
}
