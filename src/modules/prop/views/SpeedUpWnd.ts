import { TimerManager } from '../../../core/TimerManager';
import { WndUtils } from '../../../core/WndUtils';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { sentence } from '../../../rules/LangPack2';
import { itemGood } from '../../../ui/controls/goods';
import { PickerWnd, type Choice, type Tray } from '../../../ui/picker/PickerWnd';
import { ShopUtils } from '../../shop/ShopUtils';
import { PropEventType } from '../PropEventType';
import { PropWinType } from '../PropWinType';
import { useItem, usesFor, type ItemUse, type SpeedUp } from '../useItem';

/** The tray stays until the item is really used. */
export const choiceOf = (use: ItemUse): Choice => {
  const good = itemGood(use.type);
  return { good: { ...good, lacking: !good.count }, pick: () => (useItem(use), true) };
};

/** The items that shorten a running task, or start an effect. With the task it ends. */
export class SpeedUpWnd extends PickerWnd<SpeedUp> {
  protected override updateWindow(): void {
    super.updateWindow();
    TimerManager.instance.clearAllTimer(this);
    if (this._data.time) TimerManager.instance.doOnce(this._data.time * 1000, this.taskEnds, this);
  }

  protected override removeEvents(): void {
    super.removeEvents();
    TimerManager.instance.clearAllTimer(this);
  }

  private taskEnds(): void {
    this.close();
    WndUtils.closeByEvent(PropEventType.OPEN_PROP, PropWinType.SpeedUpConfirm_Wnd);
  }

  protected override trayOf(data: SpeedUp): Tray {
    return {
      title: sentence('Dlg_PropConsume_lblTip'), cancelLabel: sentence('command_1'),
      choices: usesFor(data).map(choiceOf), buy: () => ShopUtils.open(ConstantGlobal.SHOP_ZENGCHANJIASU),
    };
  }
}
