import { BaseMediator } from '../../core/BaseMediator';
import { HejiEventType } from './HejiEventType';
import { HejiWinType } from './HejiWinType';

export class HejiMediator extends BaseMediator {
  constructor() {
    super();
    this.bind(HejiEventType.OPEN_HEJI, { [HejiWinType.heji_Wnd]: 'HejiWnd', [HejiWinType.heji_introWnd]: 'HejiIntroWnd' });
  }
}
