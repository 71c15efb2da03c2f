import { NormalWnd } from '../../../core/NormalWnd';
import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Reply } from '../../../net/messages';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import type { List } from '../../../platform/controls/List';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { TextRow, type Texts } from '../../../ui/controls/TextRow';
import { MailEventType } from '../../mail/MailEventType';
import { MailWinType } from '../../mail/MailWinType';
import { UserInfoUtils } from '../../userinfo/UserInfoUtils';
import { UnionEventType } from '../UnionEventType';
import { UnionUtils } from '../UnionUtils';
import { UnionWinType } from '../UnionWinType';

type Member = Reply<'NET_COMM_UNIONMEMBERLIST'>['arr'][number];

/** A letter to one lord. */
export const writeTo = (tar: string): void => WndUtils.openByEvent(MailEventType.OPEN_MAIL, MailWinType.MailWrite_Wnd, { forUnion: false, tar });

/** Everybody in the alliance. */
export class UnionMemberListWnd extends NormalWnd {
  declare _list: List<Member>;

  protected override initView(): void {
    super.initView();
    this.listen(UnionEventType.REFRESH_UNION_MEMBER_LIST, ({ arr }) => {
      this._list.dataProvider = arr;
      this._list.selectedIndex = 0;
    });
  }

  protected override updateWindow(): void {
    ask('NET_COMM_UNIONMEMBERLIST');
  }
}

/** The same list, for those who give offices. */
export class UnionMemberManagementWnd extends UnionMemberListWnd {
  protected override initView(): void {
    super.initView();
    this._list.itemRenderer = UnionMemberManagementItem;
  }
}

abstract class MemberItem extends TextRow<Member> {
  declare colUnionLv: Label;
  protected readonly texts: Texts<Member> = {
    colName: 'strName', colUnionLv: ({ nUnionLv }) => UnionUtils.getRankName(nUnionLv), colRank: 'nRank', colMark: ({ nMark }) => Math.floor(nMark),
    colMarkLv: ({ nMark }) => Ini_Rules.ruleLevelXml.title[UserInfoUtils.getUserLv(nMark)]?.strTitle ?? '', colCityNum: 'nCityNum',
  };

  protected override dataChanged(): void {
    super.dataChanged();
    this.colUnionLv.element.dataset.state = String(this.data.nUnionLv);
  }
}

export class UnionMemberListItem extends MemberItem {
  declare btnMail: Button;

  protected override childrenCreated(): void {
    this.btnMail.on('tap', () => writeTo(this.data.strName));
  }
}

export class UnionMemberManagementItem extends MemberItem {
  declare btnChange: Button;
  protected override readonly texts: Texts<Member> = { ...this.texts, colMark: 'nMark' };

  protected override childrenCreated(): void {
    this.btnChange.on('tap', () => {
      const { nId: id, strName: name, nUnionLv: lv } = this.data;
      WndUtils.openByEvent(UnionEventType.OPEN_UNION, UnionWinType.UnionMemberAuthority_Wnd, { id, name, lv });
    });
  }

  protected override dataChanged(): void {
    super.dataChanged();
    this.btnChange.enabled = this.data.nUnionLv > UserInfoModel.nUnionLv;
  }
}
