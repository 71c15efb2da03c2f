import type { WinType } from '../../core/UIParam';
import type { EscortInfoWnd } from './views/EscortInfoWnd';
import type { EscortTipsWnd } from './views/EscortTipsWnd';

export class EscortWinType {
  static readonly Escort_Wnd = 1;
  static readonly Escort_Tips_Wnd: WinType<EscortTipsWnd> = 2;
  static readonly EscortInfo_Wnd: WinType<EscortInfoWnd> = 3;
  static readonly Escort_Tips_Intro = 1;
  static readonly Escort_Tips_BeRob = 2;
  static readonly Escort_Tips_Rob_Result = 3;
  static readonly Escort_Tips_Escort_Result = 4;
}
