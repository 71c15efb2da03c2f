import { BaseMediator } from '../../core/BaseMediator';
import { HelpEventType } from './HelpEventType';
import { HelpWinType } from './HelpWinType';

export class HelpMediator extends BaseMediator {
  constructor() {
    super();
    this.bind(HelpEventType.OPEN_HELP, { [HelpWinType.Help_Wnd]: 'HelpWnd', [HelpWinType.Sprite_Wnd]: 'SpriteWnd' });
  }
}
