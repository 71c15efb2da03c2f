import { announce } from '../../../core/GEventDispatcher';
import { NormalWnd } from '../../../core/NormalWnd';
import type { Button } from '../../../platform/controls/Button';
import { NewerEventType } from '../../newer/NewerEventType';

/** Greets the player whenever he enters the game. Once he has read it, the newcomer's guide goes on. */
export class WelcomeWnd extends NormalWnd<undefined> {
  declare _btnAdopt: Button;

  protected override initView(): void {
    super.initView();
    this._btnAdopt.on('tap', this.onCloseBtnClickHandle, this);
  }

  protected override onCloseBtnClickHandle(): void {
    super.onCloseBtnClickHandle();
    announce(NewerEventType.MSG_WELCOME_CLOSE);
  }
}
