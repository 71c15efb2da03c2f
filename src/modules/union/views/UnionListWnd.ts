import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import type { Reply } from '../../../net/messages';
import type { Button } from '../../../platform/controls/Button';
import { sentence } from '../../../rules/LangPack2';
import { TextRow } from '../../../ui/controls/TextRow';
import type { VirtualTextInput } from '../../../ui/controls/VirtualTextInput';
import { UnionDataCache } from '../UnionDataCache';
import { UnionEventType } from '../UnionEventType';
import { UnionWinType } from '../UnionWinType';
import { PagedWnd } from './PagedWnd';
import type { UnionBay } from './UnionBanner';

type Entry = Reply<'NET_COMM_UNIONRANKINGLIST'>['arr'][number];

/** All alliances, or those that a name finds. */
export class UnionListWnd extends PagedWnd<Entry> {
  declare bay: UnionBay;
  declare txtName: VirtualTextInput;
  declare txtJump: VirtualTextInput;
  declare btnPageUp: Button;
  declare btnPageDown: Button;
  declare btnNameQuery: Button;
  declare btnJumpPage: Button;

  protected override initView(): void {
    super.initView();
    this._list.on('change', () => this.showBanner());
    this.turnBy(this.btnPageUp, this.btnPageDown);
    this.btnNameQuery.on('tap', () => this.ask(1));
    this.txtName.on('enter', () => this.ask(1));
    const jump = (): void => this.jump(parseInt(this.txtJump.text, 10));
    this.btnJumpPage.on('tap', jump);
    this.txtJump.on('enter', jump);
    this.listen(UnionEventType.REFRESH_UNION_LIST, this.showPage);
  }

  protected override showPage(page: Parameters<PagedWnd<Entry>['showPage']>[0]): void {
    super.showPage(page);
    this.showBanner();
  }

  /** The chosen alliance hangs out its banner. */
  private showBanner(): void {
    this.bay.banner.show(this._list.selectedItem?.strName ?? '');
  }

  protected override ask(page: number): void {
    const { name } = this.txtName;
    if (name) ask('NET_COMM_UNIONRANKINGQUERYBYNAME', { page, name });
    else ask('NET_COMM_UNIONRANKINGLIST', { page });
  }
}

export class UnionListItem extends TextRow<Entry> {
  declare btnDetail: Button;
  protected readonly texts = {
    colRank: 'nRank', colName: 'strName', colLeader: 'strLeader', colMemberNum: 'nMemberNum', colMark: ({ nMark }: Entry) => Math.floor(nMark),
    colIsApplyPass: ({ nIsApplyPass }: Entry) => sentence(nIsApplyPass ? 'Union_strIsApplyPass' : 'Union_Verify_colTip6'),
  } as const;

  protected override childrenCreated(): void {
    this.btnDetail.on('tap', () => {
      const { nId, strName, nIsApplyPass } = this.data;
      UnionDataCache.instance.addSelectUnionInfo(nId, strName, nIsApplyPass);
      ask('NET_COMM_UNIONLISTDETAIL', { id: nId });
      WndUtils.openByEvent(UnionEventType.OPEN_UNION, UnionWinType.UnionInfo_Wnd);
    });
  }
}
