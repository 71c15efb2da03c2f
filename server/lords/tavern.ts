import { rules } from '../../data/rules/index.ts';
import { shuffled } from '../world/chance.ts';
import { citiesOf } from '../world/cities.ts';
import { now } from '../world/clock.ts';
import { perPlayer, type Player } from '../world/player.ts';
import { earn } from './economy.ts';
import { find, nextId } from './estate.ts';
import { suppliesOf } from './loyalty.ts';
import { Offers, replace, type Guest } from './offers.ts';

/** Whom a young city can pay, and whom every lord would like to have. */
const [common, famous] = [(price: number) => price <= 100000, (price: number) => price > 200000].map((fits) => rules.general_condition.filter(({ nLengend, nMoney }) => nLengend === 0 && fits(nMoney)));

/** Whom a lord meets who has just settled: those whom he can pay come first. */
const firstGuests = ['刘表', '董白', '袁术', '糜竺', '大乔', '诸葛瑾', '管亥', '兀突骨'].map((name) => find(common, 'strName', name)!);

const drawn = (from: typeof common, count: number) => shuffled(from).slice(0, count);

/** At the tables: six who pass by, and two captives. */
const seated = (all: typeof common): Guest[] => all.slice(0, 8).map(({ nID }, i) => ({ nWineId: nextId(), nType: nID, nStatus: i < 6 ? 0 : 2, nTime: now() - 600 * i }));
export const offersOf = perPlayer(() => new Offers(() => seated(drawn(common, 8))), () => new Offers(() => seated(drawn(common, 8)), seated(firstGuests)));

/** Eight others come at once. Who sends a card finds famous ones among them. */
export function invite(player: Player, withFamous: boolean): void {
  const guests = [...drawn(famous, withFamous ? 3 : 0), ...drawn(common, withFamous ? 5 : 8)];
  offersOf(player).list = replace(offersOf(player).list, guests.map(({ nID }) => ({ nWineId: nextId(), nType: nID, nStatus: 1, nTime: now() })));
}

/** Somebody whom the player has won over waits in the wine bar; status 2 is a captive. */
export const offer = (player: Player, type: number, nStatus = 1): void => void offersOf(player).list.unshift({ nWineId: nextId(), nType: type, nStatus, nTime: now(), won: true });

/** He has paid for a hero, who waits in the wine bar and brings the gold that his host still asks for him. */
export function bring(player: Player, type: number): void {
  const [{ id }] = citiesOf(player);
  offer(player, type);
  earn(player, { nGold: find(rules.general_condition, 'nID', type)!.nMoney }, id);
  player.push('NET_COMM_SOURCEINFO', suppliesOf(player, id));
}
