import { cities, type City } from '../world/cities.ts';
import { later, now } from '../world/clock.ts';
import type { Player } from '../world/player.ts';
import { outputOf, stockOf } from './economy.ts';
import { peopleOf } from './works.ts';

/** They complain every four hours. */
const PATIENCE = 4 * 3600;

/** Until when each city has been judged by its people. */
const judged = new WeakMap<City, number>();

/** How the people of a city like their lord, in percent. Hunger takes a point again and again, and so does a quarter of them without work. */
export function loyaltyOf(player: Player, id: number): number {
  const city = cities.get(id);
  if (city?.owner !== player) return 0;
  const since = judged.get(city) ?? now();
  const times = Math.floor((now() - since) / PATIENCE);
  judged.set(city, since + PATIENCE * times);
  const { all, idle } = peopleOf(player, id);
  const complaints = Number(stockOf(player, id).nRice < 1) + Number(idle >= all / 4);
  city.loyal = Math.max(city.loyal - times * complaints, 0);
  return city.loyal;
}

/** Something that their lord has done pleases them, or does not. He hears of it after his reply. */
export function please(player: Player, id: number, points: number): void {
  const loyal = loyaltyOf(player, id);
  const city = cities.get(id);
  if (city?.owner !== player) return;
  city.loyal = Math.min(Math.max(loyal + points, 0), 100);
  tellSupplies(player, city.id);
}

/** Tells a lord what a city has by now. If he has asked for something, he hears the answer first. */
export const tellSupplies = (player: Player, city: number): void => later(0, () => player.push('NET_COMM_SOURCEINFO', suppliesOf(player, city)));

/** What a city has and brings, and how its people are. */
export function suppliesOf(player: Player, city: number) {
  const [output, people] = [outputOf(player, city), peopleOf(player, city)];
  return {
    cityId: city, ...stockOf(player, city), nPopulation: people.all, nPopulatSpare: people.idle, nLoyal: loyaltyOf(player, city),
    nGoldOutput: output.nGold.total, nRiceOutput: output.nRice.total, nWoodOutput: output.nWood.total, nIronOutput: output.nIron.total,
  };
}
