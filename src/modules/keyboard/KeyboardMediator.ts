import { BaseMediator } from '../../core/BaseMediator';
import { KeyboardEventType } from './KeyboardEventType';
import { KeyboardWinType } from './KeyboardWinType';

export class KeyboardMediator extends BaseMediator {
  private static _instance?: KeyboardMediator;
  static get instance(): KeyboardMediator {
    return (this._instance ??= new KeyboardMediator());
  }

  constructor() {
    super();
    this.bind(KeyboardEventType.OPEN_KEYBOARD, { [KeyboardWinType.Keyboard_VirtualKeyBoardWnd]: 'VirtualKeyBoardWnd' });
  }
}
