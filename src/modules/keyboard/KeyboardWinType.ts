import type { WinType } from '../../core/UIParam';
import type { VirtualKeyBoardWnd } from './views/VirtualKeyBoardWnd';

export class KeyboardWinType {
  static readonly Keyboard_VirtualKeyBoardWnd: WinType<VirtualKeyBoardWnd> = 1;
}
