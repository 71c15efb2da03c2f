import { rules } from '../../data/rules/index.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { shuffled } from '../world/chance.ts';
import { citiesOf } from '../world/cities.ts';
import { perPlayer, type Player } from '../world/player.ts';
import { earn } from './economy.ts';
import { find } from './estate.ts';
import { deliver, sumOf } from './letters.ts';
import { suppliesOf } from './loyalty.ts';
import { guest, Offers, replace } from './offers.ts';
import { addSoul } from './souls.ts';
import { highestOf } from './works.ts';

const people = rules.general_condition.filter(({ nLengend }) => nLengend === 0);
/** Whom a young city can pay, how much dearer are those whom each level of a tavern draws, and whom every lord would like to have. */
const [CHEAP, DEARER, FAMOUS] = [100_000, 5_000, 200_000];
const famous = people.filter(({ nMoney }) => nMoney > FAMOUS);
const common = (player: Player) => people.filter(({ nMoney }) => nMoney <= CHEAP + DEARER * highestOf(player, C.BUILDING_BAR));

/** Whom a lord meets who has just settled: those whom he can pay come first. */
const firstGuests = ['刘表', '董白', '袁术', '糜竺', '大乔', '诸葛瑾', '管亥', '兀突骨'].map((name) => find(people, 'strName', name)!);

const drawn = (from: typeof people, count: number) => shuffled(from).slice(0, count);

/** At the tables: six who pass by, and two captives. */
const seated = (all: typeof people) => all.slice(0, 8).map(({ nID }, i) => guest(nID, i < 6 ? 0 : 2, 600 * i));
const passing = (player: Player) => () => seated(drawn(common(player), 8));
export const offersOf = perPlayer((player) => new Offers(passing(player)), (player) => new Offers(passing(player), seated(firstGuests)));

/** Eight others come at once. Who sends a card finds famous ones among them. */
export function invite(player: Player, withFamous: boolean): void {
  const guests = [...drawn(famous, withFamous ? 3 : 0), ...drawn(common(player), withFamous ? 5 : 8)];
  offersOf(player).list = replace(offersOf(player).list, guests.map(({ nID }) => guest(nID, 1)));
}

/** Somebody whom the player has won over waits in the wine bar; status 2 is a captive. */
export const offer = (player: Player, type: number, nStatus = 1): void => offersOf(player).win(guest(type, nStatus));

/** How the answers call the places where he finds what he has won. */
export const [IN_TAVERN, AS_SOUL] = [2, 3];

/** He has paid for a hero, who waits in the wine bar and brings the gold that his host still asks for him, as a letter tells; of one whom he has won already, and who still waits, comes the soul. Tells which. */
export function bring(player: Player, type: number): number {
  if (find(offersOf(player).list, 'nType', type)?.won) {
    addSoul(player, type);
    return AS_SOUL;
  }
  const [{ id, name: home }] = citiesOf(player);
  const { strName, nMoney: nGold } = find(rules.general_condition, 'nID', type)!;
  offer(player, type);
  earn(player, { nGold }, id);
  deliver(player, { from: '酒馆', title: `${strName}来投`, text: `${strName}已在酒馆等候。招募他要${sumOf(nGold)}黄金，这笔钱已替您存入${home}的府库，请先留给他。`, city: -1 });
  player.push('NET_COMM_SOURCEINFO', suppliesOf(player, id));
  return IN_TAVERN;
}
