import type { EventName } from '../../core/GEventDispatcher';
import { noticesOf, type Reply } from '../../net/messages';
import adjutant from './adjutant.messages';

/** Adjutants, who assist a main general in one of his slots. */
export class AdjutantEventType extends noticesOf(adjutant) {
  static readonly OPEN_ADJUTANT = 'open_adjutant';
  /** With the candidates of a city. */
  static readonly UPDATE_ADJUTANT_SELECT_ITEM: EventName<[reply: Reply<'NET_COMM_ADJUTANT_SELECT_CITY'>]> = 'update_adjutant_select_item';
  static readonly REFRESH_ADJUTANT: EventName<[]> = 'refresh_adjutant';
  /** `addType` and `adjutantType` are the bit of a slot. */
  static readonly NET_COMM_ADJUTANT_TIEOFF_REQUEST: EventName<[param: { gId: number; cityId: number }]> = 'NET_COMM_ADJUTANT_TIEOFF_REQUEST';
}
