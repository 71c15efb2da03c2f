import { people } from '../generals.ts';
import { goods, quest } from '../quests.ts';

/** Each brings a general: those who can be won over, in the order of their fame. */
const willing = [93, 90, 72, 73, 78, 79, 92, 39, 77, 38, 60, 27, 24, 31, 33, 53, 41, 22, 18, 5, 35, 26, 23, 36, 52, 20, 19, 3, 34, 8];

export default willing.map((nGen, i) => ({
  ...quest(i + 1, `招贤·${people[nGen][0]}`, `${people[nGen][6]}备足厚礼，请孔明先生代为引见。`, `声望达到${(i + 1) ** 2 * 400}`, goods(10000 * (i + 1))),
  nGen,
  nLimit: (i + 1) ** 2 * 400,
}));
