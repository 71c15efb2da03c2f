import { announce, type EventName } from '../../../core/GEventDispatcher';
import type { Label } from '../../../platform/controls/Label';
import { ItemRenderer, type List } from '../../../platform/controls/List';
import { Component } from '../../../platform/display/Component';
import type { SavedUser } from '../LoginUtils';

/** The accounts that logged in on this device. */
export class LoginUsersView extends Component {
  declare list: List<SavedUser>;

  showUsers(users: readonly SavedUser[]): void {
    this.list.dataProvider = users;
  }
}

export class LoginUsersItem extends ItemRenderer<SavedUser> {
  static readonly LOGIN_USERITEM_CLICK: EventName<[user: SavedUser]> = 'LOGIN_USERITEM_CLICK';
  declare _txtUser: Label;

  protected override childrenCreated(): void {
    this.on('tap', () => announce(LoginUsersItem.LOGIN_USERITEM_CLICK, this.data));
  }

  protected override dataChanged(): void {
    this._txtUser.text = this.data.user;
  }
}
