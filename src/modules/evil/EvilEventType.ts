import type { EventName } from '../../core/GEventDispatcher';
import { request, type Reply } from '../../net/messages';

/** Evil items and what is turned in for them. */
export class EvilEventType {
  static readonly NET_COMM_USER_EVIL_PROP_INFO_REQUEST = request('NET_COMM_USER_EVIL_PROP_INFO');
  static readonly NET_COMM_USER_EVIL_PROP_INFO_REPLAY: EventName<[]> = 'NET_COMM_USER_EVIL_PROP_INFO_REPLAY';
  static readonly NET_COMM_USER_EVIL_PROP_EXCHANGE_REQUEST = request('NET_COMM_USER_EVIL_PROP_EXCHANGE');
  static readonly NET_COMM_USER_EVIL_PROP_EXCHANGE_REPLAY: EventName<[]> = 'NET_COMM_USER_EVIL_PROP_EXCHANGE_REPLAY';
  static readonly NET_COMM_USER_EVIL_PROP_AWARD_REQUEST = request('NET_COMM_USER_EVIL_PROP_AWARD');
  static readonly NET_COMM_USER_EVIL_PROP_AWARD_REPLAY: EventName<[reply: Reply<'NET_COMM_USER_EVIL_PROP_AWARD'>]> = 'NET_COMM_USER_EVIL_PROP_AWARD_REPLAY';
}
