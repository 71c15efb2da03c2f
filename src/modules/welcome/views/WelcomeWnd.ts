import { announce } from '../../../core/GEventDispatcher';
import { NormalWnd } from '../../../core/NormalWnd';
import type { Button } from '../../../platform/controls/Button';
import { NewerEventType } from '../../newer/NewerEventType';

/** Greets the player whenever he enters the game. His answer, and only that, lets the newcomer's guide go on. */
export class WelcomeWnd extends NormalWnd<undefined> {
  declare _btnAdopt: Button;

  protected override initView(): void {
    super.initView();
    this._btnAdopt.on('tap', () => {
      this.close();
      announce(NewerEventType.MSG_WELCOME_CLOSE);
    });
  }
}
