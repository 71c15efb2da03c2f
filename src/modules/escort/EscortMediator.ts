import { BaseMediator } from '../../core/BaseMediator';
import { EscortEventType } from './EscortEventType';
import { EscortWinType } from './EscortWinType';

export class EscortMediator extends BaseMediator {
  constructor() {
    super();
    this.bind(EscortEventType.OPEN_ESCORT, {
      [EscortWinType.Escort_Wnd]: 'EscortScene',
      [EscortWinType.Escort_Tips_Wnd]: 'EscortTipsWnd',
      [EscortWinType.EscortInfo_Wnd]: 'EscortInfoWnd',
    });
  }
}
