/*
 * Shows the picture and introduction of one item, looked up by its type number, and has a button
 * to close it.
 */
import { NormalWnd } from '../../../core/NormalWnd';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import type { Exhibit } from '../../../ui/controls/Exhibit';
import { itemGood } from '../../../ui/controls/goods';

/** An item and what it is for. */
export class PropInfoWnd extends NormalWnd<{ type: number }> {
  declare exhibit: Exhibit;
  declare lblTxt: Label;
  declare btnClose: Button;

  protected override initView(): void {
    super.initView();
    this.btnClose.on('tap', () => this.close());
  }

  protected override updateWindow({ type }: { type: number }): void {
    this.exhibit.good = itemGood(type);
    // A type without a rule gives an empty text. Line breaks in the introduction stay as they are.
    this.lblTxt.text = Ini_Rules.rulePropDict[type]?.strIntro ?? '';
  }
}
