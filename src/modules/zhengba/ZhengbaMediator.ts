import { BaseMediator } from '../../core/BaseMediator';
import { ZhengbaEventType } from './ZhengbaEventType';
import { ZhengbaWinType as W } from './ZhengbaWinType';

export class ZhengbaMediator extends BaseMediator {
  constructor() {
    super();
    const views = {
      [W.Zhengba_LobbyWnd]: 'ZhengbaLobbyWnd',
      [W.Zhengba_RoomScene]: 'ZhengbaRoomScene',
      [W.Zhengba_EntrancerInfoWnd]: 'ZhengbaEntrancerInfoWnd',
      [W.Zhengba_Scene]: 'ZhengbaScene',
      [W.Zhengba_EncourageWnd]: 'ZhengbaEncourageWnd',
    };
    this.bind(ZhengbaEventType.OPEN_ZHENGBA, views, 'battleResGroup');
  }
}
