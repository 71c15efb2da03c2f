import { everySecond } from '../../core/everySecond';
import { listen } from '../../core/listen';
import { WorldTimer } from '../../core/WorldTimer';
import { TimeUtils } from '../../models/TimeUtils';
import { UserInfoModel } from '../../models/UserInfoModel';
import type { DisplayObject } from '../../platform/display/DisplayObject';
import { SIGN_UP } from '../../rules/contests';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';
import { NumberUtils } from '../../ui/utils/NumberUtils';
import { arena } from '../compete/arena';
import { entryFee } from '../compete/contest';
import { contestAt, type Stage } from '../compete/signUp';
import { FieldCosnt } from '../field/FieldCosnt';
import { nextTournament } from '../freefight/hours';
import { allServers, GOLD } from '../worldcompete/allServers';
import { OrderDefine } from './OrderDefine';
import { OrderEventType } from './OrderEventType';

const { JUNTUAN_KIND, BIWU_KIND, ZHANSHEN_KIND, LINGSHOU_KIND } = OrderDefine.orderkind;

/** When the contest opens that takes lords in at a moment, or else the next one. */
const opening = (stageAt: (time: number) => Stage | undefined) => (time: number): number | undefined => {
  const stage = stageAt(time);
  if (stage?.phase === 'fight') return opening(stageAt)(time + 1000 * stage.left);
  return stage && time + 1000 * (stage.phase === 'before' ? stage.left : stage.left - SIGN_UP);
};

/** By the kinds of contests that have hours. */
const openings: Readonly<Record<number, (time: number) => number | undefined>> = {
  [JUNTUAN_KIND]: opening((time) => contestAt(Object.values(Ini_Rules.ruleFieldDict), time)),
  [BIWU_KIND]: opening(arena.now),
  [ZHANSHEN_KIND]: opening(allServers.now),
  [LINGSHOU_KIND]: (time) => nextTournament(time, Ini_Rules.ruleConfigXml.version === 'test'),
};

/** When the contest begins for which a place is reserved now, in words. The battle instances take everybody in within a minute. */
export function whenOpens(kind: number): string {
  if (!openings[kind]) return sentence('order_soon');
  const time = openings[kind](WorldTimer.getTime());
  return time === undefined ? '' : TimeUtils.getTimeFormatWeek(time);
}

/** A server may need so long to let everybody in, in milliseconds. */
const DOORS = 3000;

/** Changes when a contest opens, and when its fights begin; each minute for one without hours. */
function chapterOf(kind: number): string {
  const time = 1000 * Math.floor((WorldTimer.getTime() - DOORS) / 1000);
  const opens = openings[kind]?.(time);
  return openings[kind] ? `${opens} ${time >= opens!}` : String(Math.floor(time / 60_000));
}

/** As long as a view stands there, it hears of each contest that takes in who has waited for it, or lets nobody go any more. Whoever reserves his place while the doors are open is let in at once. */
export function whenContestsTurn(view: DisplayObject, kinds: () => readonly number[], hear: (kinds: readonly number[]) => void): void {
  const known = new Map<number, string>();
  const reserved = new Map<number, number>();
  listen(view, OrderEventType.NET_COMM_ORDER_USER_JOIN_REPLAY, (_, kind) => reserved.set(kind, WorldTimer.getTime()));
  view.on('added', () => {
    known.clear();
    everySecond(view, () => {
      const now = WorldTimer.getTime();
      const turned = kinds().filter((kind) => (known.has(kind) && known.get(kind) !== chapterOf(kind)) || now - reserved.get(kind)! >= DOORS);
      for (const kind of kinds()) known.set(kind, chapterOf(kind));
      for (const kind of turned) reserved.delete(kind);
      if (turned.length) hear(turned);
    });
  });
}

/** The gold that a contest takes at its door, by the player's repute. */
const fees: Readonly<Record<number, (repute: number) => number>> = { [JUNTUAN_KIND]: FieldCosnt.joinCost, [BIWU_KIND]: entryFee, [ZHANSHEN_KIND]: () => GOLD };

/** What a contest takes from those who have waited for it, in words. The battle instances take nothing. */
export function atTheDoor(kind: number): string {
  if (kind === LINGSHOU_KIND) return sentence('order_door_beasts');
  return fees[kind] ? sentence('order_door', NumberUtils.numToDotString(fees[kind](UserInfoModel.nMark), true)) : '';
}
