/*
 * Shows a rare treasure with its introduction and, once the player agrees, sends the request to
 * place it. The type number is all it needs, both for the display and for the request.
 */
import { ask } from '../../../models/ask';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { Alert } from '../../../ui/alerts/Alert';
import type { Exhibit } from '../../../ui/controls/Exhibit';
import { itemGood } from '../../../ui/controls/goods';
import { NicheWnd } from './NicheWnd';

/** A rare treasure, which can go into the pavilion. */
export class PropTreasureOperate extends NicheWnd<{ type: number }> {
  declare exhibit: Exhibit;
  declare _txtMsg: Label;
  declare _btnPlace: Button;
  declare _btnCancel: Button;

  protected override initView(): void {
    super.initView();
    this._btnPlace.on('tap', this.place, this);
    this._btnCancel.on('tap', () => this.close());
  }

  protected override updateWindow({ type }: { type: number }): void {
    this.exhibit.good = itemGood(type);
    this._txtMsg.text = Ini_Rules.rulePropDict[type]?.strIntro ?? '';
  }

  private place(): void {
    const { type } = this._data;
    // The window closes inside the answer, so it stays open when the player declines. It does not
    // wait for a reply to the request before closing.
    Alert.confirm(sentence('PropTreasure_Tips'), () => {
      ask('NET_COMM_TREASURE_ADD', { type });
      this.close();
    });
  }
}
