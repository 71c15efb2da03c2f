import { NormalWnd } from '../../../core/NormalWnd';
import { ask } from '../../../models/ask';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button } from '../../../platform/controls/Button';
import { hint } from '../../../ui/alerts/hints';
import type { VirtualTextInput } from '../../../ui/controls/VirtualTextInput';
import { foundingRefusal } from '../founding';
import type { UnionBanner } from './UnionBanner';

/** Names a new alliance; its banner shows the name as it is typed. */
export class UnionCreateWnd extends NormalWnd {
  protected static override readonly css: string = 'd t c window corners sheet silk';
  declare banner: UnionBanner;
  declare txtName: VirtualTextInput;
  declare btnCreat: Button;
  declare btnCancel: Button;

  protected override initView(): void {
    super.initView();
    this.txtName.on('change', () => this.banner.show(this.txtName.text));
    this.txtName.on('enter', this.found, this);
    this.btnCreat.on('tap', this.found, this);
    this.btnCancel.on('tap', () => this.close());
  }

  protected override updateWindow(): void {
    this.txtName.askFor();
    this.banner.show('');
  }

  private found(): void {
    const { name } = this.txtName;
    const refusal = foundingRefusal(name, UserInfoModel.objCity.nGold);
    if (refusal) hint(refusal);
    else ask('NET_COMM_UNIONCREATNEW', { name });
  }
}
