import type { WinType } from '../../core/UIParam';
import type { DominGenSoulWnd } from './views/DominGenSoulWnd';
import type { DominGiveUpWnd } from './views/DominGiveUpWnd';
import type { DominMyCityWnd } from './views/DominMyCityWnd';
import type { DominNpcAlertWnd } from './views/DominNpcAlertWnd';

export class DominWinType {
  static readonly Domin_Scene = 1;
  static readonly Domin_GridWnd = 2;
  static readonly Domin_FlagSettingWnd = 3;
  static readonly Domin_MyCityWnd: WinType<DominMyCityWnd> = 4;
  static readonly Domin_GenSoulWnd: WinType<DominGenSoulWnd> = 5;
  static readonly Domin_NpcAlertWnd: WinType<DominNpcAlertWnd> = 6;
  static readonly Domin_GiveUpWnd: WinType<DominGiveUpWnd> = 7;
  static readonly Domin_DragonWnd = 8;
}
