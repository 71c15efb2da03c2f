import { rules } from '../../data/rules/index.ts';
import { escapeMarkup } from '../../src/platform/markup.ts';
import { cellAt } from '../../src/rules/cells.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { find, generalsOf, isRunning, type General } from '../lords/estate.ts';
import { knowledge } from '../lords/works.ts';
import { cities } from '../world/cities.ts';
import { placeAt } from '../world/map.ts';
import type { Player } from '../world/player.ts';
import { alliesAt } from './garrisons.ts';
import { guardsOf, wealthOf } from './wild.ts';

type Troop = Pick<General, 'strName' | 'nArmType' | 'nArmsNum'>;

/** Generals with their men, a line for each. */
export const ranksOf = (generals: readonly Troop[]): string =>
  generals.map(({ strName, nArmType, nArmsNum }) => `${escapeMarkup(strName)}  ${find(rules.arms, 'nType', nArmType)?.strName ?? ''} ${nArmsNum}`).join('\n');

/** Who can defend a city: the generals in its formation. */
export const defendersOf = (player: Player, city: number): General[] =>
  generalsOf(player).filter((general) => general.nCity === city && !general.nState && general.nPos >= 0 && general.nArmsNum > 0);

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
