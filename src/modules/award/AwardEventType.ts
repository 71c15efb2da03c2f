import type { EventName } from '../../core/GEventDispatcher';
import { request } from '../../net/messages';

/** Online, daily and holiday gifts. */
export class AwardEventType {
  static readonly OPEN_AWARD = 'open_award';
  static readonly UPDATE_AWARD: EventName<[]> = 'update_award';
  /** A daily gift or the holiday gift was taken. */
  static readonly UPDATE_CELL: EventName<[]> = 'update_cell';
  static readonly NET_COMM_ONLINEGIFT_INFO_REQUEST = request('NET_COMM_ONLINEGIFT_INFO');
  static readonly NET_COMM_ONLINEGIFT_TAKEGIFT_REQUEST = request('NET_COMM_ONLINEGIFT_TAKEGIFT');
  static readonly NET_COMM_ONLINEGIFT_TAKESCRET_REQUEST = request('NET_COMM_ONLINEGIFT_TAKESCRET');
}
