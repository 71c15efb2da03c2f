import { rules } from '../../data/rules/index.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { shuffled } from '../world/chance.ts';
import { perPlayer, type Player } from '../world/player.ts';
import { guest, Offers, replace } from './offers.ts';
import { highestOf } from './works.ts';

const onSale = () => [12, 13, 14, 15, 9, 18].map((type, i) => guest(type, i < 5 ? 0 : 2, 900 * i));

/** All that a lord can buy or catch: god horses come in other ways. */
export const commonHorses = rules.horse_condition.filter(({ nID }) => nID < C.GODHORSE_PIXIU);

/** Six horses, all but the noblest: the higher a lord's markets, the dearer. */
function brought(player: Player, nStatus: number) {
  const market = Math.max(1, highestOf(player, C.BUILDING_HORSEMARKET));
  const fit = commonHorses.filter(({ nMoney }) => nMoney <= CHEAP + DEARER * market);
  return shuffled(fit).slice(0, 6).map(({ nID }) => guest(nID, nStatus));
}
const [CHEAP, DEARER] = [100_000, 200_000];
export const marketOf = perPlayer((player) => new Offers(() => brought(player, 0), onSale()));

/** Six others come at once. */
export const restock = (player: Player): void => void (marketOf(player).list = replace(marketOf(player).list, brought(player, 1)));

/** A horse that a lord has caught waits there until he takes it. */
export const lead = (player: Player, type: number): void => marketOf(player).win(guest(type, 2));
