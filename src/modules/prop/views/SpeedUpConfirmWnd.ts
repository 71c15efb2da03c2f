/*
 * Lets the player choose how many of an item to use on a running task; the limit, the text and the
 * use itself come from `speedUpCount`.
 */
import { WndUtils } from '../../../core/WndUtils';
import { CountWnd, type Counting } from '../../../ui/alerts/CountWnd';
import { PropEventType } from '../PropEventType';
import { PropWinType } from '../PropWinType';
import { mostAtOnce, speedUpText, useMany } from '../speedUpCount';
import type { ItemUse } from '../useItem';

/** Asks how many of an item are to be used on a running task. */
export class SpeedUpConfirmWnd extends CountWnd<ItemUse> {
  protected override countingOf(use: ItemUse): Counting {
    return {
      most: mostAtOnce(use.type),
      text: (count) => speedUpText(use.type, count, use.time ?? 0),
      take: (count) => {
        // If the use is refused, both windows stay open. Otherwise this one closes, and the picker
        // behind it too.
        if (!useMany(use, count)) return false;
        this.close();
        WndUtils.closeByEvent(PropEventType.OPEN_PROP, PropWinType.SpeedUp_Wnd);
        return false;
      },
    };
  }
}
