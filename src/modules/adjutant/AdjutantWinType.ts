import type { WinType } from '../../core/UIParam';
import type { AdjutantInfoWnd } from './views/AdjutantInfoWnd';
import type { AdjutantSelectWnd } from './views/AdjutantSelectWnd';

export class AdjutantWinType {
  static readonly Adjutant_wnd: WinType<AdjutantSelectWnd> = 1;
  static readonly AdjutantInfo_Wnd: WinType<AdjutantInfoWnd> = 2;
}
