import { noticesOf } from '../../net/messages';
import friend from './friend.messages';

/** Friends, enemies and the black list, which stand in the window of the letters. `ids` are those of list entries. */
export class FriendEventType extends noticesOf(friend) {
}
