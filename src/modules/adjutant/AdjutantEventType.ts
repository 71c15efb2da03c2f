import type { EventName } from '../../core/GEventDispatcher';
import type { Reply } from '../../net/messages';

/** Adjutants, who assist a main general in one of his slots. */
export class AdjutantEventType {
  static readonly OPEN_ADJUTANT = 'open_adjutant';
  /** With the candidates of a city. */
  static readonly UPDATE_ADJUTANT_SELECT_ITEM: EventName<[reply: Reply<'NET_COMM_ADJUTANT_SELECT_CITY'>]> = 'update_adjutant_select_item';
  static readonly REFRESH_ADJUTANT: EventName<[]> = 'refresh_adjutant';
  static readonly NET_COMM_ADJUTANT_SELECT_CITY_REQUEST: EventName<[param: { id: number }]> = 'NET_COMM_ADJUTANT_SELECT_CITY_REQUEST';
  static readonly NET_COMM_ADJUTANT_SELECT_CITY_REPLAY: EventName<[]> = 'NET_COMM_ADJUTANT_SELECT_CITY_REPLAY';
  /** `addType` and `adjutantType` are the bit of a slot. */
  static readonly NET_COMM_ADJUTANT_ADORN_REQUEST: EventName<[param: { tieGen: number; assistCity: number; assistId: number; addType: number }]> =
    'NET_COMM_ADJUTANT_ADORN_REQUEST';
  static readonly NET_COMM_ADJUTANT_ADORN_REPLAY: EventName<[]> = 'NET_COMM_ADJUTANT_ADORN_REPLAY';
  static readonly NET_COMM_ADJUTANT_UNLOAD_REQUEST: EventName<[param: { tieGen: number; adjutantType: number }]> = 'NET_COMM_ADJUTANT_UNLOAD_REQUEST';
  static readonly NET_COMM_ADJUTANT_UNLOAD_REPLAY: EventName<[]> = 'NET_COMM_ADJUTANT_UNLOAD_REPLAY';
  static readonly NET_COMM_ADJUTANT_OPEN_REQUEST: EventName<[param: { tieGen: number; adjutantType: number }]> = 'NET_COMM_ADJUTANT_OPEN_REQUEST';
  static readonly NET_COMM_ADJUTANT_OPEN_REPLAY: EventName<[]> = 'NET_COMM_ADJUTANT_OPEN_REPLAY';
  static readonly NET_COMM_ADJUTANT_TIEOFF_REQUEST: EventName<[param: { gId: number; cityId: number }]> = 'NET_COMM_ADJUTANT_TIEOFF_REQUEST';
  static readonly NET_COMM_ADJUTANT_TIEOFF_REPLAY: EventName<[]> = 'NET_COMM_ADJUTANT_TIEOFF_REPLAY';
  static readonly NET_COMM_ADJUTANT_INFO_REQUEST: EventName<[]> = 'NET_COMM_ADJUTANT_INFO_REQUEST';
  static readonly NET_COMM_ADJUTANT_INFO_REPLAY: EventName<[]> = 'NET_COMM_ADJUTANT_INFO_REPLAY';
}
