import type { EventName } from '../../core/GEventDispatcher';
import { request, type Reply } from '../../net/messages';

/** Adjutants, who assist a main general in one of his slots. */
export class AdjutantEventType {
  static readonly OPEN_ADJUTANT = 'open_adjutant';
  /** With the candidates of a city. */
  static readonly UPDATE_ADJUTANT_SELECT_ITEM: EventName<[reply: Reply<'NET_COMM_ADJUTANT_SELECT_CITY'>]> = 'update_adjutant_select_item';
  static readonly REFRESH_ADJUTANT: EventName<[]> = 'refresh_adjutant';
  static readonly NET_COMM_ADJUTANT_SELECT_CITY_REQUEST = request('NET_COMM_ADJUTANT_SELECT_CITY');
  static readonly NET_COMM_ADJUTANT_SELECT_CITY_REPLAY: EventName<[]> = 'NET_COMM_ADJUTANT_SELECT_CITY_REPLAY';
  /** `addType` and `adjutantType` are the bit of a slot. */
  static readonly NET_COMM_ADJUTANT_ADORN_REQUEST = request('NET_COMM_ADJUTANT_ADORN');
  static readonly NET_COMM_ADJUTANT_ADORN_REPLAY: EventName<[]> = 'NET_COMM_ADJUTANT_ADORN_REPLAY';
  static readonly NET_COMM_ADJUTANT_UNLOAD_REQUEST = request('NET_COMM_ADJUTANT_UNLOAD');
  static readonly NET_COMM_ADJUTANT_UNLOAD_REPLAY: EventName<[]> = 'NET_COMM_ADJUTANT_UNLOAD_REPLAY';
  static readonly NET_COMM_ADJUTANT_OPEN_REQUEST = request('NET_COMM_ADJUTANT_OPEN');
  static readonly NET_COMM_ADJUTANT_OPEN_REPLAY: EventName<[]> = 'NET_COMM_ADJUTANT_OPEN_REPLAY';
  static readonly NET_COMM_ADJUTANT_TIEOFF_REQUEST: EventName<[param: { gId: number; cityId: number }]> = 'NET_COMM_ADJUTANT_TIEOFF_REQUEST';
  static readonly NET_COMM_ADJUTANT_TIEOFF_REPLAY: EventName<[]> = 'NET_COMM_ADJUTANT_TIEOFF_REPLAY';
}
