import type { EventName } from '../../core/GEventDispatcher';
import { noticesOf, type Reply } from '../../net/messages';
import heji from './heji.messages';

/** Joint attacks. */
export class HejiEventType extends noticesOf(heji) {
  static readonly OPEN_HEJI = 'open_heji';
  static readonly NET_COMM_ATTACK_INFO_REPLAY: EventName<[reply: Reply<'NET_COMM_ATTACK_INFO'>]> = 'NET_COMM_ATTACK_INFO_REPLAY';
  static readonly NET_COMM_ATTACK_UPGRADE_REPLAY: EventName<[reply: Reply<'NET_COMM_ATTACK_UPGRADE'>]> = 'NET_COMM_ATTACK_UPGRADE_REPLAY';
}
