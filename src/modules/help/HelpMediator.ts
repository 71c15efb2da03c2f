import { BaseMediator } from '../../core/BaseMediator';
import { HelpEventType } from './HelpEventType';
import { HelpWinType } from './HelpWinType';

export class HelpMediator extends BaseMediator {
  private static _instance?: HelpMediator;
  static get instance(): HelpMediator {
    return (this._instance ??= new HelpMediator());
  }

  constructor() {
    super();
    this.bind(HelpEventType.OPEN_HELP, { [HelpWinType.Help_Wnd]: 'HelpWnd', [HelpWinType.Sprite_Wnd]: 'SpriteWnd' });
  }
}
