export class KeyboardWinType {
  static readonly Keyboard_VirtualKeyBoardWnd = 1;
}
