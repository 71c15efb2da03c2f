import { NormalWnd } from '../../core/NormalWnd';
import { onePerPage } from '../../core/single';
import { StringUtils } from '../../core/utils/StringUtils';
import { WndOpenUtils } from '../../core/WndOpenUtils';
import type { Label } from '../../platform/controls/Label';

/** The one window that shows a longer text with markup. */
export class GlobalTips extends NormalWnd<string> {
  declare _txtMsg: Label;

  static show(text: string): void {
    WndOpenUtils.showWindow(onePerPage(GlobalTips), text, { touchClose: false });
  }

  protected override updateWindow(text: string): void {
    this._txtMsg.textFlow = StringUtils.getTextFlow(text);
  }
}
