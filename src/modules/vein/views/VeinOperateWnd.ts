/*
 * Shows one acupoint by the general, number and state that VeinHole passes on opening, and sends
 * the request to light it or to fight for it. The state is the one from the moment of the tap and
 * is not read again while the window is open. Both buttons close the window at once; the reply to
 * an upgrade is taken up by VeinWnd, which redraws the chart.
 */
import { NormalWnd } from '../../../core/NormalWnd';
import { ask } from '../../../models/ask';
import { parsePropObj } from '../../../models/parsePropObj';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { whenStocksChange } from '../../../ui/utils/whenStocksChange';
import { ShopUtils } from '../../shop/ShopUtils';
import { muster } from '../../worldmap/muster';
import { HoleState } from '../meridians';
import { pointText } from '../pointText';
import { VeinDataCache } from '../VeinDataCache';

/** An acupoint: its demon can be challenged, and bronze men light it. */
export class VeinOperateWnd extends NormalWnd<{ genId: number; vein: number; state: number }> {
  protected static override readonly css: string = 'd t c window corners sheet silk';
  declare imgHole: Picture;
  declare _txtMsg: Label;
  declare _btnActive: Button;
  declare _btnWar: Button;
  declare _btnCancel: Button;

  protected override initView(): void {
    super.initView();
    this._btnActive.on('tap', this.activate, this);
    this._btnWar.on('tap', this.challenge, this);
    this._btnCancel.on('tap', () => this.close());
    // The window is drawn again from the same data when stocks change, so that what depends on
    // them is told afresh.
    whenStocksChange(this, () => this.updateWindow(this._data));
  }

  protected override updateWindow({ vein, state }: { vein: number; state: number }): void {
    const rule = Ini_Rules.ruleVeinDict[vein];
    this._title!.text = rule?.strName ?? sentence('tipTitle');
    this.imgHole.source = VeinDataCache.instance.HOLE_SOURCE[state];
    this._txtMsg.markup = pointText(state, rule);
    // Lighting is offered in this one state; the button for the battle is not touched here.
    this._btnActive.included = state === HoleState.FIRST_THROUGH;
  }

  private activate(): void {
    // The data are read before close(), so the request does not depend on what closing does to
    // them.
    const { genId: id, vein } = this._data;
    const cost = parsePropObj(Ini_Rules.ruleVeinDict[vein]?.nProp);
    this.close();
    // Without a parsed cost the request goes out unchecked. With one, has() must agree first; if
    // it does not, nothing is sent, though the window is already closed.
    if (cost && !ShopUtils.has(cost.type, cost.num, sentence('HandleWindow12'), ConstantGlobal.SHOP_WUJIANGZHUANGBEI)) return;
    ask('NET_COMM_VEIN_UPGRADE', { id, vein });
  }

  private challenge(): void {
    const { genId: id, vein } = this._data;
    this.close();
    // The battle is not asked for here: muster gets the name of the message together with the
    // fields it needs.
    muster('NET_COMM_VEIN_WAR', { id, vein });
  }
}
