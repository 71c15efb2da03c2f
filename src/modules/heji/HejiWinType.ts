import type { WinType } from '../../core/UIParam';
import type { HejiIntroWnd } from './views/HejiIntroWnd';
import type { HejiWnd } from './views/HejiWnd';

export class HejiWinType {
  static readonly heji_Wnd: WinType<HejiWnd> = 1;
  static readonly heji_introWnd: WinType<HejiIntroWnd> = 2;
}
