import { BaseMediator } from '../../core/BaseMediator';
import { ChatServer } from '../../net/ChatServer';
import { ChatEventType as E } from './ChatEventType';
import { ChatWinType } from './ChatWinType';

export class ChatMediator extends BaseMediator {
  constructor() {
    super();
    this.bind(E.OPEN_CHAT, { [ChatWinType.Chat_Wnd]: 'ChatWnd', [ChatWinType.Chat_SetName_Wnd]: 'ChatSetNameWnd', [ChatWinType.Chat_FaceWnd]: 'ChatFaceWnd' });
  }

  /** These requests go to the chat's own server. */
  protected override addEvents(): void {
    const chat = ChatServer.instance;
    this.listen(E.NET_COMM_LOGIN_REQUEST, ({ uid }) => chat.send(10, [uid]));
    this.listen(E.NET_COMM_CHATPERSON_SEND_REQUEST, ({ name, uid, content }) => chat.send(11, [name, uid, content]));
    this.listen(E.NET_COMM_CHATUNION_SEND_REQUEST, ({ uid, content }) => chat.send(13, [uid, content]));
    this.listen(E.NET_COMM_CHATWORLD_SEND_REQUEST, ({ uid, content, title }) => chat.send(15, [uid, content, title]));
    this.listen(E.NET_COMM_SYSTEM_LOGNOTICE_REQUEST, ({ uid }) => chat.send(19, [uid]));
    this.listen(E.NET_COMM_SYSTEM_ROLLING_REQUEST, ({ uid }) => chat.send(20, [uid]));
  }
}
