import { NormalWnd } from '../../../core/NormalWnd';
import { ask } from '../../../models/ask';
import type { Button } from '../../../platform/controls/Button';
import type { VirtualTextInput } from '../../../ui/controls/VirtualTextInput';

/** What the player wants to remember of a friend. */
export class FriendRemarkWnd extends NormalWnd<{ id: number }> {
  protected static override readonly css: string = 'd t c window corners sheet silk';
  declare strRemark: VirtualTextInput;
  declare btnOK: Button;
  declare btnCancel: Button;

  protected override initView(): void {
    super.initView();
    this.btnOK.on('tap', this.keep, this);
    this.strRemark.on('enter', this.keep, this);
    this.btnCancel.on('tap', () => this.close());
  }

  protected override updateWindow(): void {
    this.strRemark.askFor();
  }

  private keep(): void {
    const remark = this.strRemark.text;
    if (!remark) return;
    ask('NET_COMM_FRIEND_FRIENDMEMO', { id: this._data.id, remark });
    this.close();
  }
}
