import type { WinType } from '../../core/UIParam';
import type { GodEvilGeneralWnd } from './views/GodEvilGeneralWnd';
import type { MakeSelectWnd } from './views/MakeSelectWnd';
import type { MixStoneSelectWnd } from './views/MixStoneSelectWnd';
import type { TownScene } from './views/TownScene';

export class TownWinType {
  static readonly TOWN_SCENE: WinType<TownScene> = 1;
  static readonly GODEVILGENERALWND: WinType<GodEvilGeneralWnd> = 2;
  static readonly Temple_Scene = 3;
  static readonly NewTown_Scene = 4;
  static readonly MixStone_Wnd = 5;
  static readonly MixStoneSelect_Wnd: WinType<MixStoneSelectWnd> = 6;
  static readonly SkillMake_Wnd = 7;
  static readonly MakeSelect_Wnd: WinType<MakeSelectWnd> = 8;
  static readonly PetMake_Wnd = 9;
  static readonly SecretMake_Wnd = 10;
}
