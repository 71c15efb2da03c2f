import { announce, type EventName } from '../../../core/GEventDispatcher';
import { listen } from '../../../core/listen';
import type { Group } from '../../../platform/controls/Group';
import { Component } from '../../../platform/display/Component';
import { sentence } from '../../../rules/LangPack2';
import type { KeyItem } from '../KeyBoardDefine';
import { englishSymbols, Keys, type Board } from './Keys';
import { LoginKeyBoardItem } from './LoginKeyBoardItem';

/** A keyboard for a skin to place among other parts. It announces each key; the screen that holds it knows what to do. */
export class LoginKeyBoard extends Component implements Board {
  static readonly KEYBOARD_OK: EventName<[item: KeyItem]> = 'KEYBOARD_OK';
  static readonly KEYBOARD_ADD_ITEM: EventName<[item: KeyItem]> = 'KEYBOARD_ADD_ITEM';
  static readonly KEYBOARD_DELETE_ITEM: EventName<[item: KeyItem]> = 'KEYBOARD_DELETE_ITEM';
  static readonly KEYBOARD_SYSTEM: EventName<[]> = 'KEYBOARD_SYSTEM';

  declare letter1: Group;
  declare letter2: Group;
  declare letter3: Group;
  declare num1: Group;
  declare symbol1: Group;
  declare symbol2: Group;
  declare symbol3: Group;
  declare symbol4: Group;
  declare btnMode: LoginKeyBoardItem;
  declare btnSymbol: LoginKeyBoardItem;
  declare btnNormal: LoginKeyBoardItem;
  declare btnOk: LoginKeyBoardItem;
  declare btnDelete: LoginKeyBoardItem;
  declare btnSpace: LoginKeyBoardItem;
  private keys!: Keys;

  constructor() {
    super();
    listen(this, LoginKeyBoardItem.TOUCH_KEYBOARD_ITEM, this.onKey);
    this.on('added', this.reset, this);
  }

  protected override childrenCreated(): void {
    this.keys = new Keys(this, LoginKeyBoardItem);
    this.btnOk.display('ok', sentence('tipOk'));
    this.btnDelete.display('delete', sentence('command_12'));
    this.btnSpace.display('space', ' ');
  }

  private reset(): void {
    this.keys.setCase(false);
    // Its symbols are letters like others, and it has no backtick.
    this.keys.setSymbols('letter', englishSymbols.map((symbol) => (symbol === '`' ? "'" : symbol)));
    this.keys.showSymbols(false);
  }

  private onKey(item: KeyItem): void {
    switch (item.type) {
      case 'smallmode':
      case 'bigmode':
        return this.keys.setCase(item.type === 'smallmode');
      case 'symbolmode':
      case 'normalmode':
        return this.keys.showSymbols(item.type === 'symbolmode');
      case 'ok':
        return announce(LoginKeyBoard.KEYBOARD_OK, item);
      case 'delete':
        return announce(LoginKeyBoard.KEYBOARD_DELETE_ITEM, item);
      case 'systemkeyboard':
        return announce(LoginKeyBoard.KEYBOARD_SYSTEM);
      case 'space':
      case 'symbol':
      case 'letter':
      case 'num':
        return announce(LoginKeyBoard.KEYBOARD_ADD_ITEM, item);
    }
  }
}
