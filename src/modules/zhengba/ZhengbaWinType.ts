import type { WinType } from '../../core/UIParam';
import type { ZhengbaEncourageWnd } from './views/ZhengbaEncourageWnd';
import type { ZhengbaEntrancerInfoWnd } from './views/ZhengbaEntrancerInfoWnd';
import type { ZhengbaLobbyWnd } from './views/ZhengbaLobbyWnd';
import type { ZhengbaRoomScene } from './views/ZhengbaRoomScene';

export class ZhengbaWinType {
  static readonly Zhengba_LobbyWnd: WinType<ZhengbaLobbyWnd> = 1;
  static readonly Zhengba_RoomScene: WinType<ZhengbaRoomScene> = 2;
  static readonly Zhengba_EntrancerInfoWnd: WinType<ZhengbaEntrancerInfoWnd> = 3;
  static readonly Zhengba_Scene = 4;
  static readonly Zhengba_EncourageWnd: WinType<ZhengbaEncourageWnd> = 5;
}
