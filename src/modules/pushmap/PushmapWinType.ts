import type { WinType } from '../../core/UIParam';
import type { PushmapFieldScene } from './views/PushmapFieldScene';
import type { PushmapResultWnd } from './views/PushmapResultWnd';

export class PushmapWinType {
  static readonly Pushmap_Scene = 1;
  static readonly Pushmap_FieldScene: WinType<PushmapFieldScene> = 2;
  static readonly Pushmap_ResultWnd: WinType<PushmapResultWnd> = 3;
  static readonly Pushmap_IntroWnd = 4;
}
