import { BaseMediator } from '../../core/BaseMediator';
import { HejiEventType } from './HejiEventType';
import { HejiWinType } from './HejiWinType';

export class HejiMediator extends BaseMediator {
  private static _instance?: HejiMediator;
  static get instance(): HejiMediator {
    return (this._instance ??= new HejiMediator());
  }

  constructor() {
    super();
    this.bind(HejiEventType.OPEN_HEJI, { [HejiWinType.heji_Wnd]: 'HejiWnd', [HejiWinType.heji_introWnd]: 'HejiIntroWnd' });
  }
}
