import { NormalWnd } from '../../../core/NormalWnd';
import { ask } from '../../../models/ask';
import { CollectionArrModel } from '../../../models/CollectionArrModel';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import type { VirtualTextInput } from '../../../ui/controls/VirtualTextInput';

/** What the player notes about a marked place. */
export class CollectionMemoEditWnd extends NormalWnd<{ id: number; name: string; pos: string; memo: string }> {
  declare lblName: Label;
  declare lblPos: Label;
  declare txtNewMemo: VirtualTextInput;
  declare btnConsume: Button;
  declare btnCancel: Button;

  protected override initView(): void {
    super.initView();
    this.btnConsume.on('tap', this.write, this);
    this.txtNewMemo.on('enter', this.write, this);
    this.btnCancel.on('tap', () => this.close());
  }

  protected override updateWindow(): void {
    const { name, pos, memo } = this.data;
    this.lblName.text = name;
    this.lblPos.text = pos;
    this.txtNewMemo.askFor(memo);
  }

  private write(): void {
    const [{ id }, memo] = [this.data, this.txtNewMemo.text];
    if (CollectionArrModel.getItemById(id)) {
      CollectionArrModel.writeMemo(id, memo);
      ask('NET_COMM_COLLECTIONMEMOEDIT', { id, memo });
    }
    this.close();
  }
}
