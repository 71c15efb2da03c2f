import type { WinType } from '../../core/UIParam';
import type { RenameWnd } from '../prop/views/RenameWnd';
import type { GeneralGhostEquipInfoWnd } from './views/GeneralGhostEquipInfoWnd';
import type { GeneralHorseInfoWnd } from './views/GeneralHorseInfoWnd';
import type { GeneralMatchWnd } from './views/GeneralMatchWnd';
import type { GeneralSkillInfoWnd } from './views/GeneralSkillInfoWnd';
import type { GeneralUniqueInfoWnd } from './views/GeneralUniqueInfoWnd';

export class GeneralWinType {
  static readonly General_Scene = 1;
  static readonly General_Wnd = 2;
  static readonly Rename_Wnd: WinType<RenameWnd> = 3;
  static readonly General_Title_Wnd = 4;
  static readonly GeneralMatch_Wnd: WinType<GeneralMatchWnd> = 6;
  static readonly GeneralMatchAtk_Wnd = 7;
  static readonly GeneralHorseInfo_Wnd: WinType<GeneralHorseInfoWnd> = 8;
  static readonly GeneralGhostEquipInfo_Wnd: WinType<GeneralGhostEquipInfoWnd> = 9;
  static readonly GeneralSkill_Wnd = 10;
  static readonly GeneralUniqueInfo_Wnd: WinType<GeneralUniqueInfoWnd> = 11;
  static readonly GeneralSkillInfo_Wnd: WinType<GeneralSkillInfoWnd> = 12;
  static readonly GeneralGoWarChange_Wnd = 13;
  static readonly GeneralAdvance_Wnd = 14;
  static readonly GeneralAdjutant_Wnd = 15;
  static readonly LordsRelieve_Wnd = 16;
}
