import type { WinType } from '../../core/UIParam';
import type { MaterialWnd } from './views/MaterialWnd';
import type { MixActivatorWnd } from './views/MixActivatorWnd';
import type { MixEquipSelectWnd } from './views/MixEquipSelectWnd';
import type { MixHorseEquipSelectWnd } from './views/MixHorseEquipSelectWnd';
import type { ProduceSelectWnd } from './views/ProduceSelectWnd';
import type { PropVipUseBox } from './views/PropVipUseBox';

export class MaterialWinType {
  static readonly Material_Wnd: WinType<MaterialWnd> = 1;
  static readonly MixEquipSelect_Wnd: WinType<MixEquipSelectWnd> = 2;
  static readonly MixActivator_Wnd: WinType<MixActivatorWnd> = 3;
  static readonly MixHorseEquipSelect_Wnd: WinType<MixHorseEquipSelectWnd> = 4;
  static readonly ProduceSelect_Wnd: WinType<ProduceSelectWnd> = 5;
  static readonly PropVipUse_Wnd: WinType<PropVipUseBox> = 6;
}
