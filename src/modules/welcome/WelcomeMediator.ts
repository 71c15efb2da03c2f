/*
 * Ties the opening event to the welcome window, which is named here by a string.
 */
import { BaseMediator } from '../../core/BaseMediator';
import { WelcomeEventType } from './WelcomeEventType';
import { WelcomeWinType } from './WelcomeWinType';

export class WelcomeMediator extends BaseMediator {
  constructor() {
    super();
    this.bind(WelcomeEventType.OPEN_WELCOME, { [WelcomeWinType.Welcome_Wnd]: 'WelcomeWnd' });
  }
}
