import { BaseMediator } from '../../core/BaseMediator';

/** The lists of friends have no window of their own. */
export class FriendMediator extends BaseMediator {
}
