import { rules } from '../../data/rules/index.ts';
import { shuffled } from '../world/chance.ts';
import { now } from '../world/clock.ts';
import { perPlayer, type Player } from '../world/player.ts';
import { find, nextId } from './estate.ts';
import { Offers } from './offers.ts';

interface Offer {
  nWineId: number;
  nType: number;
  nStatus: number;
  nTime: number;
}

/** Whom a young city can pay, and whom every lord would like to have. */
const [common, famous] = [(price: number) => price <= 100000, (price: number) => price > 200000].map((fits) => rules.general_condition.filter(({ nLengend, nMoney }) => nLengend === 0 && fits(nMoney)));

/** Whom a lord meets who has just settled: those whom he can pay come first. */
const firstGuests = ['刘表', '董白', '袁术', '糜竺', '大乔', '诸葛瑾', '管亥', '兀突骨'].map((name) => find(common, 'strName', name)!);

/** At the tables: six who pass by, the last two captives. */
const seated = (all: typeof common, status = 0): Offer[] => all.slice(0, 8).map(({ nID }, i) => ({ nWineId: nextId(), nType: nID, nStatus: i < 6 ? status : 2, nTime: now() - 600 * i }));

/** Eight guests. Who sends a card finds famous ones among them. */
export function guests(status = 0, withFamous = false): Offer[] {
  const drawn = (from: typeof common, count: number) => shuffled(from).slice(0, count);
  return seated([...drawn(famous, withFamous ? 3 : 0), ...drawn(common, 8)], status);
}
export const offersOf = perPlayer(() => new Offers(() => guests()), () => new Offers(() => guests(), seated(firstGuests)));
/** Somebody whom the player has won over comes to the wine bar; status 2 is a captive. */
export const offer = (player: Player, type: number, nStatus = 1): void => void offersOf(player).list.unshift({ nWineId: nextId(), nType: type, nStatus, nTime: now() });
