import type { WinType } from '../../core/UIParam';
import type { LiandanPropUseBoxWnd } from './views/LiandanPropUseBoxWnd';
import type { LiandanScene } from './views/LiandanScene';

export class LiandanWinType {
  static readonly Liandan_Scene: WinType<LiandanScene> = 1;
  static readonly Liandan_propUseBoxWnd: WinType<LiandanPropUseBoxWnd> = 2;
}
