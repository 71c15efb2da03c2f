import { announce } from '../../../core/GEventDispatcher';
import { NormalWnd } from '../../../core/NormalWnd';
import { Server } from '../../../net/Server';
import type { Button } from '../../../platform/controls/Button';
import { NewerEventType } from '../../newer/NewerEventType';

/** Greets the player whenever he enters the game. However he leaves it, the newcomer's guide goes on. */
export class WelcomeWnd extends NormalWnd<undefined> {
  declare _btnAdopt: Button;

  protected override initView(): void {
    super.initView();
    this._btnAdopt.on('tap', this.onCloseBtnClickHandle, this);
  }

  override close(): void {
    super.close();
    // With the connection lost it goes by itself, and comes back.
    if (Server.instance.connected) announce(NewerEventType.MSG_WELCOME_CLOSE);
  }
}
