import type { EventName } from '../../core/GEventDispatcher';
import { request, type Reply } from '../../net/messages';

/** The divine beasts. */
export class GodbeastEventType {
  static readonly OPEN_GODBEAST = 'open_godbeast';
  static readonly NET_COMM_GOD_BEAST_INFO_REQUEST = request('NET_COMM_GOD_BEAST_INFO');
  static readonly NET_COMM_GOD_BEAST_INFO_REPLAY: EventName<[reply: Reply<'NET_COMM_GOD_BEAST_INFO'>]> = 'NET_COMM_GOD_BEAST_INFO_REPLAY';
  static readonly NET_COMM_GOD_BEAST_UPGRADE_REQUEST = request('NET_COMM_GOD_BEAST_UPGRADE');
  static readonly NET_COMM_GOD_BEAST_UPGRADE_REPLAY: EventName<[reply: Reply<'NET_COMM_GOD_BEAST_UPGRADE'>]> = 'NET_COMM_GOD_BEAST_UPGRADE_REPLAY';
}
