import type { EventName } from '../../core/GEventDispatcher';

/** Joint attacks. */
export class HejiEventType {
  static readonly OPEN_HEJI = 'open_heji';
  static readonly NET_COMM_ATTACK_INFO_REQUEST: EventName<[]> = 'NET_COMM_ATTACK_INFO_REQUEST';
  static readonly NET_COMM_ATTACK_INFO_REPLAY: EventName = 'NET_COMM_ATTACK_INFO_REPLAY';
  static readonly NET_COMM_ATTACK_UPGRADE_REQUEST: EventName<[]> = 'NET_COMM_ATTACK_UPGRADE_REQUEST';
  static readonly NET_COMM_ATTACK_UPGRADE_REPLAY: EventName = 'NET_COMM_ATTACK_UPGRADE_REPLAY';
}
