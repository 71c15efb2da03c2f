import { BaseMediator } from '../../core/BaseMediator';
import type { WindowBase } from '../../core/WindowBase';
import { WndUtils } from '../../core/WndUtils';
import { getClassByName } from '../../platform/registry';
import { ChatDataCache, type ChatLine } from './ChatDataCache';
import { ChatEventType as E } from './ChatEventType';
import { ChatWinType } from './ChatWinType';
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

/** A line waits for the window, unless that is open. */
export function keepLine(line: ChatLine): void {
  // The window comes with a script of its own, which may not be there yet.
  const chat = getClassByName<WindowBase>('ChatWnd');
  if (!chat || !WndUtils.hasWindow(chat)) ChatDataCache.instance.keep(line);
}
