import type { WinType } from '../../core/UIParam';
import type { ChatSetNameWnd } from './views/ChatSetNameWnd';

export class ChatWinType {
  static readonly Chat_Wnd = 1;
  static readonly Chat_SetName_Wnd: WinType<ChatSetNameWnd> = 2;
  static readonly Chat_FaceWnd = 3;
}
