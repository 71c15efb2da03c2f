import type { WindowBase } from '../../core/WindowBase';
import { WndUtils } from '../../core/WndUtils';
import { getClassByName } from '../../platform/registry';
import { ChatDataCache, type ChatLine } from './ChatDataCache';

/** The window comes with a script of its own, which may not be there yet. */
export function isChatOpen(): boolean {
  const chat = getClassByName<WindowBase>('ChatWnd');
  return !!chat && WndUtils.hasWindow(chat);
}

/** A line waits for the window, unless that is open. */
export function keepLine(line: ChatLine): void {
  if (!isChatOpen()) ChatDataCache.instance.keep(line);
}
