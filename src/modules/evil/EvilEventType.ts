import type { EventName } from '../../core/GEventDispatcher';
import { noticesOf, type Reply } from '../../net/messages';
import evil from './evil.messages';

/** Evil items and what is turned in for them. */
export class EvilEventType extends noticesOf(evil) {
  static readonly NET_COMM_USER_EVIL_PROP_INFO_REPLAY: EventName<[]> = 'NET_COMM_USER_EVIL_PROP_INFO_REPLAY';
  static readonly NET_COMM_USER_EVIL_PROP_EXCHANGE_REPLAY: EventName<[]> = 'NET_COMM_USER_EVIL_PROP_EXCHANGE_REPLAY';
  static readonly NET_COMM_USER_EVIL_PROP_AWARD_REPLAY: EventName<[reply: Reply<'NET_COMM_USER_EVIL_PROP_AWARD'>]> = 'NET_COMM_USER_EVIL_PROP_AWARD_REPLAY';
}
