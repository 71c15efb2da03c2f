import type { WinType } from '../../core/UIParam';
import type { BattleGenWnd } from './views/BattleGenWnd';
import type { BattleRoomScene } from './views/BattleRoomScene';
import type { BattleShopIntroWnd } from './views/BattleShopIntroWnd';
import type { BattleWnd } from './views/BattleWnd';
import type { EntranceInfoWnd } from './views/EntranceInfoWnd';

export class BattleWinType {
  static readonly Battle_Scene = 1;
  static readonly Battle_Wnd: WinType<BattleWnd> = 2;
  static readonly Battle_RoomScene: WinType<BattleRoomScene> = 3;
  static readonly Battle_EntranceInfoWnd: WinType<EntranceInfoWnd> = 4;
  static readonly Battle_ChooseNpcWnd = 5;
  static readonly Battle_GenWnd: WinType<BattleGenWnd> = 6;
  static readonly Battle_ShopIntroWnd: WinType<BattleShopIntroWnd> = 7;
}
