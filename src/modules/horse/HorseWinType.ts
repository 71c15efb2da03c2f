import type { WinType } from '../../core/UIParam';
import type { RenameWnd } from '../prop/views/RenameWnd';
import type { HorseGhostEquipInfoWnd } from './views/HorseGhostEquipInfoWnd';
import type { MathGenSelectWnd } from './views/MathGenSelectWnd';

export class HorseWinType {
  static readonly Horse_Scene = 1;
  static readonly Horse_Wnd = 2;
  static readonly Horse_Match_Wnd = 3;
  static readonly Rename_Wnd: WinType<RenameWnd> = 4;
  static readonly MathGenSelect_Wnd: WinType<MathGenSelectWnd> = 5;
  static readonly HorseGhostEquipInfo_Wnd: WinType<HorseGhostEquipInfoWnd> = 6;
}
