import { GEvent } from '../../core/GEvent';
import { GEventDispatcher } from '../../core/GEventDispatcher';
import { GlobalModel } from '../../core/GlobalModel';
import { ask } from '../../models/ask';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { request, type Asked, type RequestWith } from '../../net/messages';
import { NetCmd } from '../../net/NetCmd';
import { Server } from '../../net/Server';
import type { DisplayObject } from '../../platform/display/DisplayObject';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { hint } from '../../ui/alerts/hints';

type Entry = 'NET_COMM_FIELD_JOIN' | 'NET_COMM_COMPETE_JOIN' | 'NET_COMM_WORLD_COMPETE_JOIN' | 'NET_COMM_FREEFIGHT_JOIN';

/** Whether any of them is still where the player has sent him. */
export const areOut = (generals: readonly number[]): boolean =>
  generals.some((id) => GeneralArrModel.getGeneralById(id)?.nState === ConstantGlobal.GEN_STATE_CAMPAIGN);

/** Whether those whom he has sent to a contest are home again. Who was there before he came to this page is unknown here: then it is over once nobody is away. */
export function areBack(sent: readonly number[], isVisitor: boolean): boolean {
  const generals = isVisitor ? GeneralArrModel.arrGenerals.map(({ nId }) => nId) : sent;
  return generals.length > 0 && !areOut(generals);
}

/** The player gives up his place, and is told: he may think that it waits for him. */
function giveUp(leave: RequestWith<object>): void {
  hint('contest_left');
  ask(leave);
}

/** The generals come home, unless the fight is on: that would cost the player points, so they come home after it. */
function callBack(leave: RequestWith<object>, generals: readonly number[], isFight: () => boolean): void {
  if (!areOut(generals)) return;
  if (isFight()) hint('contest_on');
  else giveUp(leave);
}

/** The player leaves a contest, and his generals come home. Whoever has lost the line leaves it once he is back in the game. */
export function leaveContest(leave: RequestWith<object>, generals: readonly number[], isFight: () => boolean): void {
  if (Server.instance.connected) return isFight() ? ask(leave) : giveUp(leave);
  const [bus, player] = [GEventDispatcher.instance, UserInfoModel.nId];
  const onBack = (): void => {
    bus.removeEventListener(GEvent.MSG_ENTER_GAME, onBack, leaveContest);
    if (UserInfoModel.nId === player) callBack(leave, generals, isFight);
  };
  bus.addEventListener(GEvent.MSG_ENTER_GAME, onBack, leaveContest);
}

/** Who has asked for a place in a contest and never hears that he has it, since the line broke or he has gone on, gets his generals back. */
export function followEntry(join: Entry, leave: RequestWith<object>, isFight: () => boolean): void {
  const bus = GEventDispatcher.instance;
  let entry: { player: number; gens: readonly number[]; scene: DisplayObject | null } | undefined;
  const end = (): typeof entry => {
    const ended = entry;
    entry = undefined;
    return ended;
  };
  bus.addEventListener(request(join), ({ gens }: Asked<Entry>) => {
    entry = { player: UserInfoModel.nId, gens, scene: GlobalModel.instance.theScene as DisplayObject | null };
  }, followEntry);
  Server.instance.addCmdListener(NetCmd[join], () => {
    const ended = end();
    // By then they are on their way.
    if (ended && !ended.scene?.stage) queueMicrotask(() => callBack(leave, ended.gens, isFight));
  }, followEntry);
  bus.addEventListener(GEvent.MSG_ENTER_GAME, () => {
    const lost = end();
    if (lost?.player === UserInfoModel.nId) callBack(leave, lost.gens, isFight);
  }, followEntry);
}
