/*
 * Builds a quest for each general to be captured, taking name and description from the shared list
 * of people.
 */
import { people } from '../generals.ts';
import { goods, quest } from '../quests.ts';

/**
 * Keys into people, in quest order: the place decides the reward and the limit.
 */
const wanted = [118, 119, 120, 28, 98, 117, 99, 55, 56, 57, 105, 106, 107, 43, 65, 29, 14];

/**
 * The limit grows with the square of the place, from 800 to 231200 for the seventeenth. The item
 * count rises by one after every six quests, from 1 to 3.
 */
export default wanted.map((general, i) => ({
  ...quest(i + 1, `抓将·${people[general][0]}`, `${people[general][6]}若能将其擒获，必可震慑四方。`, `俘虏${people[general][0]}`, goods(15000 * (i + 1), 133, 1 + Math.floor(i / 6))),
  nLimit: (i + 1) ** 2 * 800,
}));
