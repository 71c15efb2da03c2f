import { ask } from '../../../models/ask';
import { TimeUtils } from '../../../models/TimeUtils';
import type { Reply } from '../../../net/messages';
import type { Button } from '../../../platform/controls/Button';
import { TextRow } from '../../../ui/controls/TextRow';
import { UnionEventType } from '../UnionEventType';
import { PagedWnd } from './PagedWnd';

type Event = Reply<'NET_COMM_UNIONEVENTLIST'>['arr'][number];

/** The chronicle of the alliance, the latest first. */
export class UnionEventWnd extends PagedWnd<Event> {
  protected static override readonly css: string = 'd t c window unrolled';
  declare btnPageUp: Button;
  declare btnPageDown: Button;

  protected override initView(): void {
    super.initView();
    this.turnBy(this.btnPageUp, this.btnPageDown);
    this.listen(UnionEventType.REFRESH_UNION_EVENT_LIST, this.showPage);
  }

  protected override ask(page: number): void {
    ask('NET_COMM_UNIONEVENTLIST', { page });
  }
}

export class UnionEventItem extends TextRow<Event> {
  protected readonly texts = { colName: 'strName', colTime: ({ time }: Event) => TimeUtils.getTimeFormatShortBySecond(time) } as const;
}
