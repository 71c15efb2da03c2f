import { NormalWnd } from '../../../core/NormalWnd';
import { ask } from '../../../models/ask';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { sentence } from '../../../rules/LangPack2';
import { book } from '../book';
import { OrderDataCache } from '../OrderDataCache';
import { OrderDefine } from '../OrderDefine';
import { atTheDoor, whenContestsTurn, whenOpens } from '../openings';
import { OrderEventType } from '../OrderEventType';

const { JUNTUAN_KIND, BIWU_KIND, ZHANYI_KIND, ZHANSHEN_KIND, LINGSHOU_KIND } = OrderDefine.orderkind;
/** From this window on any of the battle instances may be the one. */
const ZHANYI_LEVEL = 100;
const CONTESTS = { btnJuntuan: JUNTUAN_KIND, btnBiwu: BIWU_KIND, btnZhanyi: ZHANYI_KIND, btnZhanshen: ZHANSHEN_KIND, btnLingShou: LINGSHOU_KIND } as const;
type Contest = keyof typeof CONTESTS;
const contests = Object.keys(CONTESTS) as Contest[];

const requestFor = (contest: Contest) => ({ kind: CONTESTS[contest], level: CONTESTS[contest] === ZHANYI_KIND ? ZHANYI_LEVEL : 0 });

/** Whoever waits for a contest, or has just come there, can be called back. */
const hasPlace = (contest: Contest): boolean => OrderDataCache.instance.hasArmy(CONTESTS[contest], true);

/** Reserves places in the contests that are still to come. */
export class OrderWnd extends NormalWnd {
  declare btnJuntuan: Button;
  declare btnBiwu: Button;
  declare btnZhanyi: Button;
  declare btnZhanshen: Button;
  declare btnLingShou: Button;

  protected override initView(): void {
    super.initView();
    for (const contest of contests) this[contest].on('tap', () => this.onTouch(contest));
    const changes = [OrderEventType.NET_COMM_ORDER_USER_INFO_REPLAY, OrderEventType.NET_COMM_ORDER_USER_JOIN_REPLAY, OrderEventType.NET_COMM_ORDER_USER_RECALL_REPLAY];
    for (const event of changes) this.listen(event, this.showOrders);
    whenContestsTurn(this, () => Object.values(CONTESTS), (kinds) => this.askFor(contests.filter((contest) => kinds.includes(CONTESTS[contest]))));
  }

  protected override updateWindow(): void {
    this.showOrders();
    this.askFor(contests);
  }

  private askFor(some: readonly Contest[]): void {
    for (const contest of some) ask('NET_COMM_ORDER_USER_INFO', requestFor(contest));
  }

  /** A reserved place is marked, and its generals can be called back. */
  private showOrders(): void {
    for (const contest of contests) {
      const reserved = hasPlace(contest);
      this[contest].label = sentence(reserved ? 'command_39' : 'soul_pet_34');
      const isThere = OrderDataCache.instance.hasArmy(CONTESTS[contest], false);
      const terms = isThere ? [sentence('order_there')] : [whenOpens(CONTESTS[contest]), sentence(reserved ? 'order_waits' : 'order_price'), atTheDoor(CONTESTS[contest])];
      this.partNamed<Label>(contest.replace('btn', 'lbl')).text = terms.join('\n');
      this[contest].parent!.element.classList.toggle('reserved', reserved);
    }
  }

  private onTouch(contest: Contest): void {
    const request = requestFor(contest);
    if (hasPlace(contest)) return ask('NET_COMM_ORDER_USER_RECALL', request);
    book(request);
  }
}
