import { GEventDispatcher } from '../../../core/GEventDispatcher';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Picture } from '../../../platform/controls/Picture';
import { firstGenerals } from '../firstGenerals';
import { LoginEventType, type NewRole } from '../LoginEventType';
import { LoginScene } from './LoginScene';

type Part<Name extends string, T> = Record<`${Name}${1 | 2 | 3 | 4 | 5}`, T>;
export interface LoginSelectGenWnd extends Part<'_rect', Group>, Part<'roleName', Picture> {}

/** The lord's names stand already; he chooses his first general from five pictures. */
export class LoginSelectGenWnd extends LoginScene<Omit<NewRole, 'pic' | 'gtype'>> {
  declare _btnStart: Button;

  constructor() {
    super();
    this.skinName = 'login.LoginSelectGenWndSkin';
  }

  protected override initView(): void {
    for (const number of [1, 2, 3, 4, 5] as const) {
      const area = this[`_rect${number}`];
      const name = this[`roleName${number}`];
      area.on('over', () => (name.visible = true)).on('out', () => (name.visible = false));
      area.on('tap', () => this.choose(number));
    }
    this._btnStart.on('tap', () => this.choose(3));
  }

  private choose(number: number): void {
    GEventDispatcher.instance.dispatchEvent(LoginEventType.MSG_CREATE_ROLE, { ...this.data, ...firstGenerals[number - 1] });
  }
}
