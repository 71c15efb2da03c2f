import { BaseMediator } from '../../core/BaseMediator';
import { GodbeastEventType } from './GodbeastEventType';
import { GodbeastWinType } from './GodbeastWinType';

export class GodbeastMediator extends BaseMediator {
  constructor() {
    super();
    this.bind(GodbeastEventType.OPEN_GODBEAST, { [GodbeastWinType.godbeast_Wnd]: 'GodBeastWnd' });
  }
}
