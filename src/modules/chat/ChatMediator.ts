import { BaseMediator } from '../../core/BaseMediator';
import { ChatDataCache } from './ChatDataCache';
import { ChatEventType as E } from './ChatEventType';
import { ChatWinType } from './ChatWinType';
import { keepLine } from './keepLine';
import { hearChat } from './lines';

export class ChatMediator extends BaseMediator {
  constructor() {
    super();
    this.bind(E.OPEN_CHAT, { [ChatWinType.Chat_Wnd]: 'ChatWnd', [ChatWinType.Chat_SetName_Wnd]: 'ChatSetNameWnd', [ChatWinType.Chat_FaceWnd]: 'ChatFaceWnd' });
  }

  /** Lines may come before anything is there that shows them. */
  protected override addEvents(): void {
    hearChat((type, handler) => this.listen(type, handler), keepLine);
    this.listen(E.NET_COMM_SYSTEM_ROLLING_REPLAY, ({ arr }) => (ChatDataCache.instance.rolling = arr));
  }
}
