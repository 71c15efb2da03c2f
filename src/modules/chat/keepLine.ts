import type { WindowBase } from '../../core/WindowBase';
import { WndUtils } from '../../core/WndUtils';
import { getClassByName } from '../../platform/registry';
import { ChatDataCache, type ChatLine } from './ChatDataCache';

/** A line waits for the window, unless that is open. */
export function keepLine(line: ChatLine): void {
  // The window comes with a script of its own, which may not be there yet.
  const chat = getClassByName<WindowBase>('ChatWnd');
  if (!chat || !WndUtils.hasWindow(chat)) ChatDataCache.instance.keep(line);
}
