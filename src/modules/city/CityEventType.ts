import type { EventName } from '../../core/GEventDispatcher';
import { noticesOf } from '../../net/messages';
import city from './city.messages';

/** The player's cities. */
export class CityEventType extends noticesOf(city) {
  static readonly OPEN_CITY = 'open_city';
  static readonly MSG_SWITCH_CITY: EventName<[param: { id: number }]> = 'MSG_SWITCH_CITY';
}
