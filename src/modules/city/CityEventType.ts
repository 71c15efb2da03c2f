import type { EventName } from '../../core/GEventDispatcher';
import { request } from '../../net/messages';

/** The player's cities. */
export class CityEventType {
  static readonly OPEN_CITY = 'open_city';
  static readonly MSG_SWITCH_CITY: EventName<[param: { id: number }]> = 'MSG_SWITCH_CITY';
  static readonly NET_COMM_MAPCREATCITY_REQUEST = request('NET_COMM_MAPCREATCITY');
}
