import { GEventDispatcher } from '../../../core/GEventDispatcher';
import { listen } from '../../../core/listen';
import { TimerManager } from '../../../core/TimerManager';
import { GameLoop } from '../../../models/GameLoop';
import { DisplayObject } from '../../../platform/display/DisplayObject';
import { OperatorDefine } from '../OperatorDefine';
import { OperatorEventType } from '../OperatorEventType';

const MINUTE = 60_000;

/** The dots that are lit in the hall: when the last goes out, so does the one on the hall's own door. */
const lit = new Set<string>();

/** The red dot of a contest in the hall. It stays a while after the contest was last announced as open. */
export class ZhengTingRedView extends DisplayObject {
  protected static override readonly css: string = 'd dot';

  constructor(private readonly contest: string) {
    super();
    this.included = false;
    listen(this, OperatorEventType.OPERATOR_SHOW_RED, this.light);
  }

  private light(button: string): void {
    if (button !== this.contest) return;
    lit.add(button);
    this.included = true;
    TimerManager.instance.doOnce((button === OperatorDefine.button.btnLingshou ? 30 : 10) * MINUTE, this.check, this);
  }

  private check(): void {
    if (GameLoop.openContests.get(this.contest)?.(GameLoop.newServerTime)) return;
    lit.delete(this.contest);
    this.included = false;
    if (!lit.size) GEventDispatcher.instance.dispatchEvent(OperatorEventType.OPERATOR_HIDE_RED, OperatorDefine.button.btnZhengting);
  }
}
