export class ChatWinType {
  static readonly Chat_Wnd = 1;
  static readonly Chat_SetName_Wnd = 2;
  static readonly Chat_FaceWnd = 3;
}
