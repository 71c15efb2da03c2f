import { BaseMediator } from '../../core/BaseMediator';
import { PvpEventType } from './PvpEventType';
import { PvpWinType } from './PvpWinType';

export class PvpMediator extends BaseMediator {
  constructor() {
    super();
    this.bind(PvpEventType.OPEN_PVP, {
      [PvpWinType.Pvp_LobbyWnd]: 'PvpLobbyWnd', [PvpWinType.Pvp_RoomScene]: 'PvpRoomScene', [PvpWinType.Pvp_EntrancerInfoWnd]: 'PvpEntrancerInfoWnd',
    });
  }
}
