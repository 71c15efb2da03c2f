import { BaseMediator } from '../../core/BaseMediator';
import { KeyboardEventType } from './KeyboardEventType';
import { KeyboardWinType } from './KeyboardWinType';

export class KeyboardMediator extends BaseMediator {
  constructor() {
    super();
    this.bind(KeyboardEventType.OPEN_KEYBOARD, { [KeyboardWinType.Keyboard_VirtualKeyBoardWnd]: 'VirtualKeyBoardWnd' });
  }
}
