import { ask } from '../../../models/ask';
import { TimeUtils } from '../../../models/TimeUtils';
import type { Reply } from '../../../net/messages';
import type { Button } from '../../../platform/controls/Button';
import { TextRow } from '../../../ui/controls/TextRow';
import { UnionEventType } from '../UnionEventType';
import { PagedWnd } from './PagedWnd';

type Application = Reply<'NET_COMM_UNIONAPPLIEDPAGE'>['arr'][number];

/** Who wants to join. */
export class UnionAppliedWnd extends PagedWnd<Application> {
  declare btnCtrl1: Button;
  declare btnCtrl2: Button;

  protected override initView(): void {
    super.initView();
    this.turnBy(this.btnCtrl1, this.btnCtrl2);
    this.listen(UnionEventType.REFRESH_UNION_APPLIED_LIST, this.showPage);
  }

  /** The server counts these pages from 0. */
  protected override ask(page: number): void {
    ask('NET_COMM_UNIONAPPLIEDPAGE', { page: page - 1 });
  }
}

export class UnionAppliedItem extends TextRow<Application> {
  declare btnAccept: Button;
  declare btnReject: Button;
  protected readonly texts = {
    colName: 'strName', colRank: 'nRank', colMark: ({ nMark }: Application) => Math.floor(nMark), colCity: 'nCity',
    colTime: ({ nApplyTime }: Application) => TimeUtils.getTimeFormatShortBySecond(nApplyTime),
  } as const;

  protected override childrenCreated(): void {
    this.btnAccept.on('tap', () => ask('NET_COMM_UNIONAPPLIEDACCEPT', { id: this.data.nApplyId }));
    this.btnReject.on('tap', () => ask('NET_COMM_UNIONAPPLIEDREJECT', { id: this.data.nApplyId }));
  }
}
