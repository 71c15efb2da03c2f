import type { WinType } from '../../core/UIParam';
import type { PvpEntrancerInfoWnd } from './views/PvpEntrancerInfoWnd';
import type { PvpRoomScene } from './views/PvpRoomScene';

export class PvpWinType {
  static readonly Pvp_LobbyWnd = 1;
  static readonly Pvp_RoomScene: WinType<PvpRoomScene> = 2;
  static readonly Pvp_EntrancerInfoWnd: WinType<PvpEntrancerInfoWnd> = 3;
}
