import { NormalWnd } from '../../../core/NormalWnd';
import { ask } from '../../../models/ask';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button } from '../../../platform/controls/Button';
import { sentence } from '../../../rules/LangPack2';
import { Alert } from '../../../ui/alerts/Alert';
import type { ComboBox } from '../../../ui/controls/ComboBox';
import { ranksBelow } from '../offices';
import type { UnionBanner } from './UnionBanner';

/** Gives a member another office, or puts him out. */
export class UnionMemberAuthorityWnd extends NormalWnd<{ id: number; name: string; lv: number }> {
  protected static override readonly css: string = 'd t c window corners sheet silk';
  declare banner: UnionBanner;
  declare comboAuthority: ComboBox<{ label: string; level: number }>;
  declare btnChange: Button;
  declare btnFire: Button;

  protected override initView(): void {
    super.initView();
    this.btnChange.on('tap', this.change, this);
    this.btnFire.on('tap', this.dismiss, this);
  }

  protected override updateWindow({ name, lv }: { name: string; lv: number }): void {
    this._title!.text = name;
    this.banner.show(name);
    const ranks = ranksBelow(UserInfoModel.nUnionLv);
    this.comboAuthority.dataProvider = ranks;
    this.comboAuthority.selectedIndex = ranks.findIndex(({ level }) => level === lv);
  }

  private change(): void {
    const right = this.comboAuthority.selectedItem?.level;
    if (right) ask('NET_COMM_UNIONAUTHORITYCHANGE', { id: this._data.id, right });
    this.close();
  }

  private dismiss(): void {
    const { id } = this._data;
    Alert.confirm(sentence('Union_MemberAuthority_onDismiss'), () => {
      ask('NET_COMM_UNIONAUTHORITYDISMISS', { id });
      this.close();
    }, { title: sentence('Union_MemberAuthority_onDismiss2') });
  }
}
