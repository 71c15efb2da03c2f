import type { EventName } from '../../core/GEventDispatcher';
import { noticesOf, type Reply } from '../../net/messages';
import godbeast from './godbeast.messages';

/** The divine beasts. */
export class GodbeastEventType extends noticesOf(godbeast) {
  static readonly OPEN_GODBEAST = 'open_godbeast';
  static readonly NET_COMM_GOD_BEAST_INFO_REPLAY: EventName<[reply: Reply<'NET_COMM_GOD_BEAST_INFO'>]> = 'NET_COMM_GOD_BEAST_INFO_REPLAY';
  static readonly NET_COMM_GOD_BEAST_UPGRADE_REPLAY: EventName<[reply: Reply<'NET_COMM_GOD_BEAST_UPGRADE'>]> = 'NET_COMM_GOD_BEAST_UPGRADE_REPLAY';
}
