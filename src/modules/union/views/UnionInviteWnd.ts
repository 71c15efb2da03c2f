import { NormalWnd } from '../../../core/NormalWnd';
import { ask } from '../../../models/ask';
import { TimeUtils } from '../../../models/TimeUtils';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Reply } from '../../../net/messages';
import type { Button } from '../../../platform/controls/Button';
import type { List } from '../../../platform/controls/List';
import { tell } from '../../../ui/alerts/hints';
import { TextRow } from '../../../ui/controls/TextRow';
import type { VirtualTextInput } from '../../../ui/controls/VirtualTextInput';
import { UnionEventType } from '../UnionEventType';

type Invitation = Reply<'NET_COMM_UNIONINVITELIST'>['arr'][number];

/** Whom the alliance has invited. */
export class UnionInviteWnd extends NormalWnd {
  declare _list: List<Invitation>;
  declare txtName: VirtualTextInput;
  declare btnInvite: Button;
  private invitations: readonly Invitation[] = [];

  protected override initView(): void {
    super.initView();
    this.btnInvite.on('tap', this.invite, this);
    this.txtName.on('enter', this.invite, this);
    this.listen(UnionEventType.REFRESH_UNION_INVITE_LIST, ({ arr }) => this.showAll(arr));
    this.listen(UnionEventType.REFRESH_UNION_INVITE_ADD, (added) => this.showAll([...this.invitations, { ...added, strInviteFrom: UserInfoModel.strNickName }]));
  }

  protected override updateWindow(): void {
    ask('NET_COMM_UNIONINVITELIST');
  }

  private showAll(invitations: readonly Invitation[]): void {
    this.invitations = invitations;
    this._list.dataProvider = invitations;
    this._list.selectedIndex = 0;
  }

  private invite(): void {
    const { name } = this.txtName;
    if (!name) return tell('Union_Invite_onInvite');
    ask('NET_COMM_UNIONINVITESEND', { name });
  }
}

export class UnionInviteItem extends TextRow<Invitation> {
  declare btnCancel: Button;
  protected readonly texts = {
    colName: 'strName', colRank: 'nRank', colMark: ({ nMark }: Invitation) => Math.floor(nMark), colInviteFrom: 'strInviteFrom',
    colServerTime: ({ time }: Invitation) => TimeUtils.getTimeFormatShortBySecond(time),
  } as const;

  protected override childrenCreated(): void {
    this.btnCancel.on('tap', () => ask('NET_COMM_UNIONINVITECANCEL', { id: this.data.nId }));
  }
}
