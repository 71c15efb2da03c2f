import { announce } from '../../../core/GEventDispatcher';
import { NormalWnd } from '../../../core/NormalWnd';
import type { Button } from '../../../platform/controls/Button';
import { NewerEventType } from '../../newer/NewerEventType';

/** Greets the player whenever he enters the game. Its button alone sets the newcomer's guide going. */
export class WelcomeWnd extends NormalWnd {
  declare _btnAdopt: Button;

  protected override initView(): void {
    super.initView();
    this._btnAdopt.on('tap', () => {
      this.close();
      announce(NewerEventType.MSG_WELCOME_CLOSE);
    });
  }
}
