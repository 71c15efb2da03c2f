import { rules } from '../../data/rules/index.ts';
import { escapeMarkup } from '../../src/platform/markup.ts';
import { cellAt } from '../../src/rules/cells.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { find, generalOf, generalsOf, isRunning, type General } from '../lords/estate.ts';
import { knowledge } from '../lords/works.ts';
import { cities } from '../world/cities.ts';
import { placeAt } from '../world/map.ts';
import type { Player } from '../world/player.ts';
import { alliesAt } from './garrisons.ts';
import { armiesOf } from './melee.ts';
import { waiting } from './reservations.ts';
import { idsOf, stayOf } from './rooms.ts';
import { guardsOf, wealthOf } from './wild.ts';

type Troop = Pick<General, 'strName' | 'nArmType' | 'nArmsNum'>;

/** Generals with their men, a line for each. */
export const ranksOf = (generals: readonly Troop[]): string =>
  generals.map(({ strName, nArmType, nArmsNum }) => `${escapeMarkup(strName)}  ${find(rules.arms, 'nType', nArmType)?.strName ?? ''} ${nArmsNum}`).join('\n');

/** Generals whom a lord has sent to a contest, or who fight where they like. */
interface Sent {
  ids: readonly number[];
  /** They can't be called home any more. */
  isFighting?: boolean;
  /** He has chosen the moment himself. */
  isSudden?: boolean;
  /** The others there hear that so many of their men are missing. */
  miss?(fallen: number): void;
}

/** Who keeps others near their city tells here. */
export const outposts = new Set<(player: Player) => Sent | undefined>();

function sentBy(player: Player): Sent[] {
  const stay = stayOf(player);
  return [
    ...[...outposts].flatMap((outpost) => outpost(player) ?? []),
    ...waiting(player).map((ids) => ({ ids })),
    ...[...armiesOf(player)].map((army) => ({ ids: army.generals.map(({ nId }) => nId), isFighting: army.field.takesPart(army), isSudden: army.isLate, miss: () => army.field.miss(army) })),
    ...(stay ? [{ ids: idsOf(stay.guest), isFighting: !!stay.room.isFighting, isSudden: true, miss: (fallen: number) => stay.hall.miss(stay.room, stay.guest, fallen) }] : []),
  ];
}

/** Whether an army of a lord's fights in a contest: he can't call it home. */
export const isInBattle = (player: Player): boolean => sentBy(player).some(({ isFighting }) => !!isFighting);
/** Whether one does so since the hour of its contest, whoever was on his way to him. */
export const isHeldByHour = (player: Player): boolean => sentBy(player).some(({ isFighting, isSudden }) => isFighting && !isSudden);

/** Who can defend a city: the generals in its formation, also those who still wait for a contest. */
export function defendersOf(player: Player, city: number): General[] {
  const near = sentBy(player).flatMap(({ ids, isFighting }) => (isFighting ? [] : ids));
  return generalsOf(player).filter(({ nId, nCity, nState, nPos, nArmsNum }) => nCity === city && (!nState || near.includes(nId)) && nPos >= 0 && nArmsNum > 0);
}

/** Who has fallen at home is missing in the contest for which he has waited. Tells everybody there, given how many men each general had before. */
export function tellContests(player: Player, before: ReadonlyMap<number, number>): void {
  for (const { ids, miss } of sentBy(player)) {
    const fallen = ids.reduce((sum, id) => sum + (before.get(id) ?? 0) - (before.has(id) ? generalOf(player, id)!.nArmsNum : 0), 0);
    if (fallen) miss?.(fallen);
  }
}

/** Behind every bush there seems to stand another soldier. */
const BUSHES = 3;

/** Whom a scout sees at a place, in the order in which they fight for it: allies first. Its lord may have seen to it that he sees nobody, or too many. */
function seenAt(target: number): Troop[] {
  const [owner, place] = [cities.get(target)?.owner, placeAt(...cellAt(target))];
  if (owner && isRunning(owner, C.PROP_KONGCHENGJI)) return [];
  const guards = owner ? defendersOf(owner, target) : place ? guardsOf(place).generals : [];
  const men = owner && isRunning(owner, C.PROP_CAOMUJIEBING) ? BUSHES : 1;
  return [...alliesAt(target).flatMap(({ generals }) => generals), ...guards].map((general) => ({ ...general, nArmsNum: men * general.nArmsNum }));
}

/** What a scout tells of a place. */
export function scouted(target: number): string {
  const { nRice, nWood, nIron, nGold } = wealthOf(target);
  const goods = [['粮食', nRice], ['木材', nWood], ['铁锭', nIron], ['黄金', nGold]].map(([name, amount]) => `${name} ${Math.floor(Number(amount))}`);
  return `<b>守军</b>\n${ranksOf(seenAt(target)) || '无人把守'}\n\n<b>物资</b>\n${goods.join('\n')}`;
}

/** Who knows more of scouting than his enemy catches some of his scouts. */
export function isCaught(scout: Player, target: number): boolean {
  const owner = cities.get(target)?.owner;
  return !!owner && 100 * Math.random() < knowledge(owner, C.SCIENCE_SPY) - knowledge(scout, C.SCIENCE_SPY);
}
