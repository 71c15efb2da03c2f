import { Accounts } from '../world/accounts';
import { passTime, until } from '../world/clock';
import type { Player } from '../world/player';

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
