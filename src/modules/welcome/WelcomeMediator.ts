import { BaseMediator } from '../../core/BaseMediator';
import { WelcomeEventType } from './WelcomeEventType';
import { WelcomeWinType } from './WelcomeWinType';

export class WelcomeMediator extends BaseMediator {
  private static _instance?: WelcomeMediator;
  static get instance(): WelcomeMediator {
    return (this._instance ??= new WelcomeMediator());
  }

  constructor() {
    super();
    this.bind(WelcomeEventType.OPEN_WELCOME, { [WelcomeWinType.Welcome_Wnd]: 'WelcomeWnd' });
  }
}
