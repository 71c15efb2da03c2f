import { NormalWnd } from '../../../core/NormalWnd';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import { hint } from '../../../ui/alerts/hints';
import { AS_SOUL, IN_TAVERN, KingCityModel } from '../KingCityModel';
import type { KingCityPropItem } from './KingCityPropItem';

/** What was won: gifts have a number, the awards of a draw a place to which they went. */
interface Won {
  nAwardType: number;
  nAwardNum?: number;
  nAwardPos?: number;
}

interface Winnings {
  msg: string;
  arr?: readonly Won[];
  /** The kind of draw, or `GIFTS`. */
  kind?: number;
}

const GIFTS = 0;

/** Tells what a draw or a gift bag has brought. */
export class KingCityTalkWnd extends NormalWnd<Winnings> {
  declare label1: Label;
  declare cv1: Group;
  declare cv2: Group;
  declare p11: KingCityPropItem;
  declare btnClose: Button;

  protected override initView(): void {
    super.initView();
    this.btnClose.on('tap', () => this.close());
  }

  protected override updateWindow({ msg, arr, kind }: Winnings): void {
    this.showMsg(msg, arr, kind);
  }

  private showMsg(msg: string, arr: readonly Won[] = [], kind = KingCityModel.REFRESH_SKY_KIND): void {
    this.label1.text = msg;
    const many = this.cv1.children as readonly KingCityPropItem[];
    const cells = kind === GIFTS || arr.length === many.length ? many : arr.length === 1 ? [this.p11] : [];
    this.cv1.included = cells === many;
    this.cv2.included = cells[0] === this.p11;
    // They are turned up one after the other.
    cells.forEach((cell, i) => cell.element.animate([{ scale: '0 1' }, { scale: '1 1' }], { duration: 260, delay: 90 * i, fill: 'backwards', easing: 'ease-out' }));
    if (kind === GIFTS) return cells.forEach((cell, i) => cell.setGift(arr[i]?.nAwardType ?? 0, arr[i]?.nAwardNum ?? 0));

    cells.forEach((cell, i) => cell.setData(arr[i].nAwardType, kind, arr[i].nAwardPos === AS_SOUL));
    const forGenerals = kind === KingCityModel.REFRESH_SKY_KIND || kind === KingCityModel.REFRESH_FLY_KIND;
    if (forGenerals && cells.some((_, i) => arr[i].nAwardPos === IN_TAVERN)) hint('Dlg_Task_onTaskDetail_18');
  }
}
