import { announce } from '../../core/GEventDispatcher';
import { WndUtils } from '../../core/WndUtils';
import { HelpDataCache } from './HelpDataCache';
import { HelpEventType } from './HelpEventType';
import { HelpWinType } from './HelpWinType';

export class HelpUtils {
  /** Opens the help book, on one of the pages of HelpDataCache if one is given. */
  static open(page = 0): void {
    WndUtils.openByEvent(HelpEventType.OPEN_HELP, HelpWinType.Help_Wnd);
    if (page <= 0) return;
    HelpDataCache.instance.currentType = page;
    announce(HelpEventType.REFRESH_VIEW);
  }
}
