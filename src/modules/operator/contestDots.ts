import { announce } from '../../core/GEventDispatcher';
import { TimerManager } from '../../core/TimerManager';
import { GameLoop } from '../../models/GameLoop';
import { OperatorDefine } from './OperatorDefine';
import { OperatorEventType } from './OperatorEventType';

const MINUTE = 60_000;

/** The contests, by their buttons in the hall, whose red dots are lit. */
export const litContests = new Set<string>();

/** A contest was announced as open. Its dot stays until a look some time after the last announcement. */
export function lightContest(button: string): void {
  litContests.add(button);
  TimerManager.instance.doLoop((button === OperatorDefine.button.btnLingshou ? 30 : 10) * MINUTE, checkContests, litContests);
}

function checkContests(): void {
  for (const button of litContests) {
    if (GameLoop.openContests.get(button)?.(GameLoop.newServerTime)) continue;
    litContests.delete(button);
    announce(OperatorEventType.OPERATOR_HIDE_RED, button);
  }
  if (litContests.size) return;
  TimerManager.instance.clearTimer(checkContests, litContests);
  announce(OperatorEventType.OPERATOR_HIDE_RED, OperatorDefine.button.btnZhengting);
}
