import { announce, type EventName } from '../../../core/GEventDispatcher';
import type { Button } from '../../../platform/controls/Button';
import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import { firstGenerals } from '../firstGenerals';

/** The first generals, one at a time. */
export class LoginCreateRoleGenView extends Component {
  declare _btnLeft: Button;
  declare _btnRight: Button;
  declare _role: LoginCreateRoleGenItem;
  private number = 1;

  constructor() {
    super();
    this.on('added', () => this.turn(1));
  }

  protected override childrenCreated(): void {
    this._btnLeft.on('tap', () => this.turn(this.number - 1));
    this._btnRight.on('tap', () => this.turn(this.number + 1));
  }

  getPic(): number {
    return firstGenerals[this.number - 1].pic;
  }

  getGtype(): number {
    return firstGenerals[this.number - 1].gtype;
  }

  private turn(number: number): void {
    this.number = number < 1 ? firstGenerals.length : number > firstGenerals.length ? 1 : number;
    this._role.changeRole(this.number);
  }
}

export class LoginCreateRoleGenItem extends Component {
  /** Another general stands there. */
  static readonly CREATEROLE_CHANGEROLEGEN: EventName<[]> = 'CREATEROLE_CHANGEROLEGEN';
  declare _imgRole: Picture;
  declare _imgName: Picture;

  changeRole(number: number): void {
    this._imgRole.source = `role_${number}`;
    this._imgName.source = `role_name${number}`;
    announce(LoginCreateRoleGenItem.CREATEROLE_CHANGEROLEGEN);
  }
}
