/*
 * Offers three tabs: asking for a code of one's own, entering a friend's code, and entering a
 * newcomer's card. Each button leads to one request, and the two that take typed text go through
 * send, which stops an empty entry. On opening, the window asks how many codes are left, and
 * UPDATE_COMMEND_NUM later adds that number to the text.
 */
import { NormalWnd } from '../../../core/NormalWnd';
import { ask } from '../../../models/ask';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import type { TabBar } from '../../../platform/controls/List';
import { sentence } from '../../../rules/LangPack2';
import { hint } from '../../../ui/alerts/hints';
import type { VirtualTextInput } from '../../../ui/controls/VirtualTextInput';
import { UserInfoEventType } from '../UserInfoEventType';

/** Codes by which friends bring friends, and the newcomer's card. */
export class WelfareWnd extends NormalWnd {
  declare barType: TabBar;
  declare _commend: Group;
  declare _tieCommend: Group;
  declare _newer: Group;
  declare lblCommend2: Label;
  declare txtTieCommend: VirtualTextInput;
  declare txtNewCard: VirtualTextInput;
  declare btnCommend: Button;
  declare btnTieCommend: Button;
  declare btnNewCard: Button;

  protected override initView(): void {
    super.initView();
    this.barType.on('change', this.showTab, this);
    this.btnCommend.on('tap', () => ask('NET_COMM_WELFARE_COMMEND'));
    this.btnTieCommend.on('tap', () => this.send('NET_COMM_WELFARE_TIECOMMEND', this.txtTieCommend.text, 'Dlg_Welfare_11'));
    this.btnNewCard.on('tap', () => this.send('NET_COMM_WELFARE_NEWERCARD', this.txtNewCard.text, 'Dlg_Welfare_10'));
    this.listen(UserInfoEventType.UPDATE_COMMEND_NUM, ({ num }) => {
      // The whole text is built anew with the first line included, so repeated notices replace the
      // number instead of piling up lines.
      this.lblCommend2.text = `${sentence('Dlg_Welfare_7')}\n${sentence('Dlg_Welfare_LeftCode', num)}`;
    });
  }

  protected override updateWindow(): void {
    this.barType.selectedIndex = 0;
    // Called directly, so the groups fit the first tab even if setting the index raises no change
    // event.
    this.showTab();
    this.lblCommend2.text = sentence('Dlg_Welfare_7');
    ask('NET_COMM_LEFTCOMMENDCODE');
  }

  private showTab(): void {
    // The groups stand in the order of the tabs, since a group is visible only when its place
    // equals selectedIndex.
    [this._commend, this._tieCommend, this._newer].forEach((group, i) => (group.visible = i === this.barType.selectedIndex));
  }

  private send(request: 'NET_COMM_WELFARE_TIECOMMEND' | 'NET_COMM_WELFARE_NEWERCARD', code: string, empty: string): void {
    // Both requests take the same field, code. An empty string sends nothing and shows the hint
    // whose key was passed as empty.
    if (code) ask(request, { code });
    else hint(empty);
  }
}
