import { WorldTimer } from '../../core/WorldTimer';
import { TimeUtils } from '../../models/TimeUtils';
import { SIGN_UP } from '../../rules/contests';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';
import { arena } from '../compete/arena';
import { contestAt, type Stage } from '../compete/signUp';
import { nextTournament } from '../freefight/hours';
import { allServers } from '../worldcompete/allServers';
import { OrderDefine } from './OrderDefine';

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
