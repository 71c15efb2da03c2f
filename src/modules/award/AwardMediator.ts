import { BaseMediator } from '../../core/BaseMediator';
import { AwardEventType } from './AwardEventType';
import { AwardWinType } from './AwardWinType';

export class AwardMediator extends BaseMediator {
  constructor() {
    super();
    this.bind(AwardEventType.OPEN_AWARD, { [AwardWinType.Award_Wnd]: 'AwardWnd' });
  }
}
