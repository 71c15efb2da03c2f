import { BaseMediator } from '../../core/BaseMediator';
import { AwardEventType } from './AwardEventType';
import { AwardWinType } from './AwardWinType';

export class AwardMediator extends BaseMediator {
  private static _instance?: AwardMediator;
  static get instance(): AwardMediator {
    return (this._instance ??= new AwardMediator());
  }

  constructor() {
    super();
    this.bind(AwardEventType.OPEN_AWARD, { [AwardWinType.Award_Wnd]: 'AwardWnd' });
  }
}
