import { BaseMediator } from '../../core/BaseMediator';
import { GodbeastEventType } from './GodbeastEventType';
import { GodbeastWinType } from './GodbeastWinType';

export class GodbeastMediator extends BaseMediator {
  private static _instance?: GodbeastMediator;
  static get instance(): GodbeastMediator {
    return (this._instance ??= new GodbeastMediator());
  }

  constructor() {
    super();
    this.bind(GodbeastEventType.OPEN_GODBEAST, { [GodbeastWinType.godbeast_Wnd]: 'GodBeastWnd' });
  }
}
