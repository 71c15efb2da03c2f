import type { EventName } from '../../core/GEventDispatcher';
import { noticesOf } from '../../net/messages';
import godpet from './godpet.messages';

/** Divine beasts and divine mounts. */
export class GodpetEventType extends noticesOf(godpet) {
  static readonly OPEN_GODPET = 'open_godpet';
  /** A beast has become another, with a new id. */
  static readonly NET_COMM_PET_FLY_REPLAY: EventName<[flown: { oldId: number; nId: number; nPetType: number }]> = 'NET_COMM_PET_FLY_REPLAY';
  static readonly NET_COMM_PET_ADOPT_INFO_REPLAY: EventName<[]> = 'NET_COMM_PET_ADOPT_INFO_REPLAY';
  /** The stage, and the item with the beast that it brought. */
  static readonly NET_COMM_PET_ADOPT_ADD_REPLAY: EventName<[adopted: { stage: number; nPetType: number }]> = 'NET_COMM_PET_ADOPT_ADD_REPLAY';
  static readonly NET_COMM_GOD_HORSE_BUY_REPLAY: EventName<[]> = 'NET_COMM_GOD_HORSE_BUY_REPLAY';
}
