import type { EventName } from '../../core/GEventDispatcher';
import type { Reply } from '../../net/messages';

/** Divine pets and divine horses. */
export class GodpetEventType {
  static readonly OPEN_GODPET = 'open_godpet';
  static readonly NET_COMM_PET_FLY_REQUEST: EventName<[param: { genId: number; petId: number }]> = 'NET_COMM_PET_FLY_REQUEST';
  static readonly NET_COMM_PET_FLY_REPLAY: EventName<[param: { nId: number; nPetType: number }]> = 'NET_COMM_PET_FLY_REPLAY';
  static readonly NET_COMM_PET_ADOPT_INFO_REQUEST: EventName<[]> = 'NET_COMM_PET_ADOPT_INFO_REQUEST';
  static readonly NET_COMM_PET_ADOPT_INFO_REPLAY: EventName<[reply: Reply<'NET_COMM_PET_ADOPT_INFO'>]> = 'NET_COMM_PET_ADOPT_INFO_REPLAY';
  static readonly NET_COMM_PET_ADOPT_ADD_REQUEST: EventName<[param: { kind: number }]> = 'NET_COMM_PET_ADOPT_ADD_REQUEST';
  static readonly NET_COMM_PET_ADOPT_ADD_REPLAY: EventName<[param: { nPetType: number }]> = 'NET_COMM_PET_ADOPT_ADD_REPLAY';
  static readonly NET_COMM_GOD_HORSE_BUY_REQUEST: EventName<[param: { nType: number }]> = 'NET_COMM_GOD_HORSE_BUY_REQUEST';
  static readonly NET_COMM_GOD_HORSE_BUY_REPLAY: EventName<[]> = 'NET_COMM_GOD_HORSE_BUY_REPLAY';
}
