import { NormalWnd } from '../../../core/NormalWnd';
import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import type { Button } from '../../../platform/controls/Button';
import { tell } from '../../../ui/alerts/hints';
import type { VirtualTextInput } from '../../../ui/controls/VirtualTextInput';
import { UnionEventType } from '../UnionEventType';
import { UnionWinType } from '../UnionWinType';

/** Hands the leadership to another member. */
export class UnionLeaderChangeWnd extends NormalWnd {
  protected static override readonly css: string = 'd t c window corners sheet silk';
  declare txtName: VirtualTextInput;
  declare btnOk: Button;
  declare btnClose: Button;

  protected override initView(): void {
    super.initView();
    this.btnOk.on('tap', this.handOver, this);
    this.btnClose.on('tap', () => this.close());
  }

  protected override updateWindow(): void {
    this.txtName.text = '';
  }

  private handOver(): void {
    const { name } = this.txtName;
    if (!name) return tell('Union_LeaderChange_onLeaderChange');
    ask('NET_COMM_UNIONLEADERCHANGE', { name });
    this.close();
    WndUtils.closeByEvent(UnionEventType.OPEN_UNION, UnionWinType.Union_Wnd);
  }
}
