import type { EventName } from '../../core/GEventDispatcher';
import { request } from '../../net/messages';

/** Divine beasts and divine mounts. */
export class GodpetEventType {
  static readonly OPEN_GODPET = 'open_godpet';
  static readonly NET_COMM_PET_FLY_REQUEST = request('NET_COMM_PET_FLY');
  /** A beast has become another, with a new id. */
  static readonly NET_COMM_PET_FLY_REPLAY: EventName<[flown: { oldId: number; nId: number; nPetType: number }]> = 'NET_COMM_PET_FLY_REPLAY';
  static readonly NET_COMM_PET_ADOPT_INFO_REQUEST = request('NET_COMM_PET_ADOPT_INFO');
  static readonly NET_COMM_PET_ADOPT_INFO_REPLAY: EventName<[]> = 'NET_COMM_PET_ADOPT_INFO_REPLAY';
  static readonly NET_COMM_PET_ADOPT_ADD_REQUEST = request('NET_COMM_PET_ADOPT_ADD');
  /** The stage, and the item with the beast that it brought. */
  static readonly NET_COMM_PET_ADOPT_ADD_REPLAY: EventName<[adopted: { stage: number; nPetType: number }]> = 'NET_COMM_PET_ADOPT_ADD_REPLAY';
  static readonly NET_COMM_GOD_HORSE_BUY_REQUEST = request('NET_COMM_GOD_HORSE_BUY');
  static readonly NET_COMM_GOD_HORSE_BUY_REPLAY: EventName<[]> = 'NET_COMM_GOD_HORSE_BUY_REPLAY';
}
