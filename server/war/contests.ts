import { rules } from '../../data/rules/index.ts';
import { OrderDefine } from '../../src/modules/order/OrderDefine.ts';
import { sentence } from '../../src/rules/LangPack2.ts';
import { earn } from '../lords/economy.ts';
import { find, give } from '../lords/estate.ts';
import { secondOfDay } from '../world/clock.ts';
import type { Player } from '../world/player.ts';
import { rivals } from '../world/rivals.ts';
import { missing } from './aftermath.ts';
import { fight, type Side } from './battle.ts';
import type { Combatant } from './melee.ts';
import { contestNews, fileReport } from './reports.ts';
import { wildArmy } from './wild.ts';

/** A row of a schedule: the hour at which a contest begins, its length in seconds, and whether it is held. */
export interface Contest {
  nOpen: number;
  nBegin: number;
  nDelay: number;
}

const STRONGEST = 41;

const { JUNTUAN_KIND, BIWU_KIND, ZHANYI_KIND, ZHENGBA_KIND, ZHANSHEN_KIND, LINGSHOU_KIND } = OrderDefine.orderkind;
/** By the kinds under which places are reserved. */
export const NAMES: Readonly<Record<number, string>> = {
  [JUNTUAN_KIND]: '军团争霸', [BIWU_KIND]: '新比武大会', [ZHANYI_KIND]: '战役', [ZHENGBA_KIND]: '名城争霸', [ZHANSHEN_KIND]: '战神大赛', [LINGSHOU_KIND]: '灵兽大战',
};

/** The contest that is on by the server's clock, and how many seconds ago it began. */
export function underWay<T extends Contest>(schedule: readonly T[]): { contest: T; passed: number } | undefined {
  const second = secondOfDay();
  const contest = schedule.find(({ nOpen, nBegin, nDelay }) => nOpen === 1 && second >= nBegin * 3600 && second < nBegin * 3600 + nDelay);
  return contest && { contest, passed: second - contest.nBegin * 3600 };
}

/** The generals whom a lord sends, and what he has chosen for them, 0 for none: the kind of their inspiration, and another city from which a legion shoots along. */
export interface Troop {
  ids: readonly number[];
  inspiration: number;
  second: number;
}

/** A lord reads how his army fares in a contest: it may be there without him. */
export const tellOf = (player: Player, kind: number, subject: string, text: string): void => fileReport(player, contestNews(player, `${NAMES[kind]}：${subject}`, text));

/** A lord gets what his army's place is worth; the computer's have no use for it. */
export function award(army: Combatant, kind: number, place: number, points: number, item?: number): void {
  const { player } = army;
  if (!player) return;
  earn(player, { points });
  if (item) give(player, item);
  const won = `${points}积分${item ? `和【${find(rules.prop, 'nType', item)!.strName}】` : ''}`;
  tellOf(player, kind, `第${place}名`, `获得${won}。${missing(army.fallen)}`);
}

/** A lord whose army has not fought reads why. */
export const turnAway = (player: Player, kind: number, why: string): void => tellOf(player, kind, '未能参战', sentence(why));

/** A lord of the computer's who has come to a contest. */
export interface Challenger {
  name: string;
  /** The troop under whose picture he marches. */
  kind: number;
  side: Side;
}

/** Lords who have come with their armies, the most famous first: he is as strong as asked, the last half as strong. */
export function company(count: number, strength: number, lords: readonly { name: string }[] = rivals): Challenger[] {
  return lords.slice(0, count).map(({ name }, i) => {
    const side = wildArmy(name, Math.max(Math.round(strength * (1 - i / 2 / count)), 1));
    return { name, kind: kindOf(side), side };
  });
}

/** How strong an army of the computer's has to be to stand up to a side. */
export function strengthOf(side: Side): number {
  let strength = 1;
  while (strength < STRONGEST && fight(side, wildArmy('', strength)).winner === 1) strength++;
  return strength;
}

/** The troop of which a side has most. */
export function kindOf({ generals }: Side): number {
  const soldiers = new Map<number, number>();
  for (const { nArmType, nArmsNum } of generals) soldiers.set(nArmType, (soldiers.get(nArmType) ?? 0) + nArmsNum);
  return [...soldiers].sort(([, a], [, b]) => b - a)[0]?.[0] ?? 0;
}

export const soldiersOf = ({ generals }: Pick<Side, 'generals'>): number => generals.reduce((sum, { nArmsNum }) => sum + nArmsNum, 0);
