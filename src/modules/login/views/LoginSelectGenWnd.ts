import { announce } from '../../../core/GEventDispatcher';
import type { Button } from '../../../platform/controls/Button';
import type { DisplayObject } from '../../../platform/display/DisplayObject';
import { firstGenerals } from '../firstGenerals';
import { LoginEventType, type NewRole } from '../LoginEventType';
import { LoginScene } from './LoginScene';

/** The lord's names stand already; he chooses his first general from five pictures. */
export class LoginSelectGenWnd extends LoginScene<Omit<NewRole, 'pic' | 'gtype'>> {
  declare _btnStart: Button;

  constructor() {
    super();
    this.skinName = 'login.LoginSelectGenWndSkin';
  }

  protected override initView(): void {
    firstGenerals.forEach((general, i) => {
      const name = this.partNamed<DisplayObject>(`roleName${i + 1}`);
      const area = this.partNamed<DisplayObject>(`_rect${i + 1}`);
      area.on('over', () => (name.visible = true)).on('out', () => (name.visible = false));
      area.on('tap', () => this.choose(general));
    });
    this._btnStart.on('tap', () => this.choose(firstGenerals[2]));
  }

  private choose(general: (typeof firstGenerals)[number]): void {
    announce(LoginEventType.MSG_CREATE_ROLE, { ...this.data, ...general });
  }
}
