import { GEvent } from '../../core/GEvent';
import { GEventDispatcher } from '../../core/GEventDispatcher';
import { ask } from '../../models/ask';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import type { RequestWith } from '../../net/messages';
import { Server } from '../../net/Server';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { hint } from '../../ui/alerts/hints';

/** Whether any of them is still where the player has sent him. */
export const areOut = (generals: readonly number[]): boolean =>
  generals.some((id) => GeneralArrModel.getGeneralById(id)?.nState === ConstantGlobal.GEN_STATE_CAMPAIGN);

/**
 * The player leaves a contest, and his generals come home. Whoever has lost the line leaves it once he is back in the
 * game, unless the fight is on by then: that would cost him points, so they come home after it.
 */
export function leaveContest(leave: RequestWith<object>, generals: readonly number[], isFight: () => boolean): void {
  if (Server.instance.connected) return ask(leave);
  const [bus, player] = [GEventDispatcher.instance, UserInfoModel.nId];
  const onBack = (): void => {
    bus.removeEventListener(GEvent.MSG_ENTER_GAME, onBack, leaveContest);
    if (UserInfoModel.nId !== player || !areOut(generals)) return;
    if (isFight()) hint('contest_on');
    else ask(leave);
  };
  bus.addEventListener(GEvent.MSG_ENTER_GAME, onBack, leaveContest);
}
