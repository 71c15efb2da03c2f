import { GEvent } from '../../../core/GEvent';
import { listen } from '../../../core/listen';
import { ask } from '../../../models/ask';
import { Button } from '../../../platform/controls/Button';
import { book } from '../book';
import { whenContestsTurn } from '../openings';
import { OrderDataCache } from '../OrderDataCache';
import { OrderEventType as E } from '../OrderEventType';

/** Reserves a place in a contest, or calls back those who wait for it. */
export class OrderButton extends Button {
  /** One of `OrderDefine.orderkind`, with the level of the contest where it has levels. */
  kind = 0;
  private _level = 0;
  private isAsking = false;
  private words = ['', ''];

  constructor() {
    super();
    this.on('tap', this.onOrder, this);
    this.on('added', this.ask, this);
    // The contest may have taken them in meanwhile.
    listen(this, GEvent.MSG_RECONNECT_COMPLETE, this.ask);
    whenContestsTurn(this, () => [this.kind], () => this.ask());
    for (const event of [E.NET_COMM_ORDER_USER_INFO_REPLAY, E.NET_COMM_ORDER_USER_JOIN_REPLAY, E.NET_COMM_ORDER_USER_RECALL_REPLAY]) listen(this, event, this.show);
  }

  get level(): number {
    return this._level;
  }

  set level(level: number) {
    if (level === this._level) return;
    this._level = level;
    if (this.stage) this.ask();
  }

  /** Asks what he has in the contest. A window that opens names its level a moment after the button has come on the stage. */
  ask(): void {
    if (this.isAsking) return;
    this.isAsking = true;
    queueMicrotask(() => {
      this.isAsking = false;
      ask('NET_COMM_ORDER_USER_INFO', this.contest);
    });
  }

  /** What it says before a place is reserved, and then: "预约参加|召回军团". */
  set labels(words: string) {
    this.words = words.split('|');
    this.show();
  }

  private get contest(): { kind: number; level: number } {
    return { kind: this.kind, level: this.level };
  }

  private get isReserved(): boolean {
    return OrderDataCache.instance.hasOrderKind(this.kind);
  }

  private show(): void {
    this.label = this.words[Number(this.isReserved)];
  }

  private onOrder(): void {
    if (this.isReserved) ask('NET_COMM_ORDER_USER_RECALL', this.contest);
    else book(this.contest);
  }
}
