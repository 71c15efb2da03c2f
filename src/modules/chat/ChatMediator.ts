import { BaseMediator } from '../../core/BaseMediator';
import { ChatEventType as E } from './ChatEventType';
import { ChatWinType } from './ChatWinType';

export class ChatMediator extends BaseMediator {
  constructor() {
    super();
    this.bind(E.OPEN_CHAT, { [ChatWinType.Chat_Wnd]: 'ChatWnd', [ChatWinType.Chat_SetName_Wnd]: 'ChatSetNameWnd', [ChatWinType.Chat_FaceWnd]: 'ChatFaceWnd' });
  }
}
