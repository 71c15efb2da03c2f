import type { EventName } from '../../core/GEventDispatcher';
import { noticesOf, type Reply } from '../../net/messages';
import pet from './pet.messages';

/** Pets of generals. */
export class PetEventType extends noticesOf(pet) {
  static readonly OPEN_PET = 'open_pet';
  /** Shows the pet chosen in PetDataCache. */
  static readonly OPEN_PET_VIEW: EventName<[]> = 'open_pet_view';
  static readonly NET_COMM_PET_UPGRADE_REPLAY: EventName<[]> = 'NET_COMM_PET_UPGRADE_REPLAY';
  static readonly NET_COMM_PET_TIEUP_REPLAY: EventName<[reply: Reply<'NET_COMM_PET_TIEUP'>]> = 'NET_COMM_PET_TIEUP_REPLAY';
  static readonly NET_COMM_PET_TAKEOFF_REPLAY: EventName<[reply: Reply<'NET_COMM_PET_TAKEOFF'>]> = 'NET_COMM_PET_TAKEOFF_REPLAY';
  static readonly NET_COMM_PET_TIEOFF_REPLAY: EventName<[reply: Reply<'NET_COMM_PET_TIEOFF'>]> = 'NET_COMM_PET_TIEOFF_REPLAY';
  static readonly NET_COMM_PET_UNCOLD_REPLAY: EventName<[]> = 'NET_COMM_PET_UNCOLD_REPLAY';
}
