import type { EventName } from '../../core/GEventDispatcher';
import { request, type Reply } from '../../net/messages';

/** Adjutants, who assist a main general in one of his slots. */
export class AdjutantEventType {
  static readonly OPEN_ADJUTANT = 'open_adjutant';
  /** With the candidates of a city. */
  static readonly UPDATE_ADJUTANT_SELECT_ITEM: EventName<[reply: Reply<'NET_COMM_ADJUTANT_SELECT_CITY'>]> = 'update_adjutant_select_item';
  static readonly REFRESH_ADJUTANT: EventName<[]> = 'refresh_adjutant';
  static readonly NET_COMM_ADJUTANT_SELECT_CITY_REQUEST = request('NET_COMM_ADJUTANT_SELECT_CITY');
  /** `addType` and `adjutantType` are the bit of a slot. */
  static readonly NET_COMM_ADJUTANT_ADORN_REQUEST = request('NET_COMM_ADJUTANT_ADORN');
  static readonly NET_COMM_ADJUTANT_UNLOAD_REQUEST = request('NET_COMM_ADJUTANT_UNLOAD');
  static readonly NET_COMM_ADJUTANT_OPEN_REQUEST = request('NET_COMM_ADJUTANT_OPEN');
  static readonly NET_COMM_ADJUTANT_TIEOFF_REQUEST: EventName<[param: { gId: number; cityId: number }]> = 'NET_COMM_ADJUTANT_TIEOFF_REQUEST';
}
