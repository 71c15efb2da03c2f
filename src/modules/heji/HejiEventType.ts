import type { EventName } from '../../core/GEventDispatcher';
import { request, type Reply } from '../../net/messages';

/** Joint attacks. */
export class HejiEventType {
  static readonly OPEN_HEJI = 'open_heji';
  static readonly NET_COMM_ATTACK_INFO_REQUEST = request('NET_COMM_ATTACK_INFO');
  static readonly NET_COMM_ATTACK_INFO_REPLAY: EventName<[reply: Reply<'NET_COMM_ATTACK_INFO'>]> = 'NET_COMM_ATTACK_INFO_REPLAY';
  static readonly NET_COMM_ATTACK_UPGRADE_REQUEST = request('NET_COMM_ATTACK_UPGRADE');
  static readonly NET_COMM_ATTACK_UPGRADE_REPLAY: EventName<[reply: Reply<'NET_COMM_ATTACK_UPGRADE'>]> = 'NET_COMM_ATTACK_UPGRADE_REPLAY';
}
