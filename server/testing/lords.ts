import { rules } from '../../data/rules';
import { earn, outputOf } from '../lords/economy';
import { bestFor, newPiece, piecesOf } from '../lords/equipment';
import { find, generalsOf, newGeneral, nextId } from '../lords/estate';
import { horsesOf, newHorse } from '../lords/horses';
import { armsOf } from '../lords/strength';
import { buildingsOf, sciencesOf } from '../lords/works';
import { Accounts } from '../world/accounts';
import { citiesOf } from '../world/cities';
import { passTime, until } from '../world/clock';
import { isNew, type Player } from '../world/player';

// They play from the morning on, and meet midnight only where they want to.
passTime(until(9));

/** Everybody who plays in a test. */
export const accounts = new Accounts();

/** A lord who has been here for a while; one without a name is another every time. */
export function newLord(nickname = `将${accounts.lords.length}`): Player {
  accounts.register(nickname, 'x');
  accounts.createRole(nickname, 'x', { nickname, cityname: nickname, picture: 1, sex: 0, province: 0, firstGeneral: 11 });
  return Object.assign(accounts.byNickname(nickname)!, { logins: 9 });
}

/** What a lord who began from nothing has at each age: the levels of his generals, of all that stands in his city, and of his sciences. */
const ages = {
  evening: { levels: [10, 5, 5], title: 2, soldiers: 2, works: 3, farms: 9, science: 1 },
  month: { levels: [40, 40, 38, 36, 34, 32, 28, 24], title: 9, soldiers: 5, works: 12, farms: 25, science: 8 },
  grown: { levels: Array<number>(12).fill(80), title: 20, soldiers: 12, works: 20, farms: 25, science: 14 },
};
export type Age = keyof typeof ages;

const HEROES = [34, 3, 18, 8, 46, 20, 52, 31, 65, 10, 73, 27];
/** Two houses, then the rest in the order in which lords build it. */
const WORKS = [16, 17, 17, 18, 22, 28, 19, 21, 20, 17, 17, 23, 27, 30, 31, 32, 33, 34, 35, 37, 38, 48, 50];

/** Brings somebody who has never been here to an age. */
export function grow(player: Player, age: Age): Player {
  const { levels, title, soldiers, works, farms, science } = ages[age];
  player.logins = 1;
  if (!isNew(player)) throw new Error(`${player.nickname} has been here`);
  const [{ id }] = citiesOf(player);
  const generals = levels.map((level, pos) => newGeneral(id, HEROES[pos], pos, level, title));
  generalsOf(player).splice(0, Infinity, ...generals);
  for (const { nId, nLevel } of generals) {
    piecesOf(player).push(...[1, 2, 3, 4, 5].map((kind) => newPiece(bestFor(kind, nLevel), nId)));
    if (nLevel > 10) horsesOf(player).push(newHorse(6, Math.floor(nLevel / 2), nId));
  }
  for (const entry of sciencesOf(player)) entry.nLevel = Math.min(science, find(rules.science_condition, 'nType', entry.nType)!.nTopLv);
  for (const general of generals) Object.assign(general, { nArmType: soldiers, lastArm: soldiers, nArmsNum: armsOf(player, general) });
  const lands = [...WORKS.slice(0, 3 * works).map((type, land) => ({ type, land })), ...Array.from({ length: farms }, (_, i) => ({ type: i % 3, land: 100 + i })), { type: 3, land: 125 }];
  buildingsOf(player, id).splice(0, Infinity, ...lands.map((place) => ({ ...place, id: nextId(), level: works, done: 0 })));
  // What his city has brought in a day.
  const { nRice, nWood, nIron, nGold } = outputOf(player, id);
  earn(player, { nRice: 24 * nRice.total, nWood: 24 * nWood.total, nIron: 24 * nIron.total, nGold: 24 * nGold.total }, id);
  return Object.assign(player, { logins: 9 });
}
