import { BaseMediator } from '../../core/BaseMediator';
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
}
