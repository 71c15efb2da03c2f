import type { WinType } from '../../core/UIParam';
import type { EarlyMorningAutoWarResultWnd } from './views/EarlyMorningAutoWarResultWnd';

export class EarlyMorningWinType {
  static readonly earlymorning_Wnd = 1;
  static readonly earlymorning_autowar_Wnd: WinType<EarlyMorningAutoWarResultWnd> = 2;
}
