import type { EventName } from '../../core/GEventDispatcher';
import type { Reply } from '../../net/messages';

/** Pets of generals. */
export class PetEventType {
  static readonly OPEN_PET = 'open_pet';
  /** Shows the pet chosen in PetDataCache. */
  static readonly OPEN_PET_VIEW: EventName<[]> = 'open_pet_view';
  static readonly NET_COMM_PET_INFO_REQUEST: EventName<[]> = 'NET_COMM_PET_INFO_REQUEST';
  static readonly NET_COMM_PET_INFO_REPLAY: EventName<[]> = 'NET_COMM_PET_INFO_REPLAY';
  static readonly NET_COMM_PET_UPGRADE_REQUEST: EventName<[param: { genId: number; petId: number }]> = 'NET_COMM_PET_UPGRADE_REQUEST';
  static readonly NET_COMM_PET_UPGRADE_REPLAY: EventName<[]> = 'NET_COMM_PET_UPGRADE_REPLAY';
  static readonly NET_COMM_PET_TIEUP_REQUEST: EventName<[param: { genId: number; pos: number; propType: number }]> = 'NET_COMM_PET_TIEUP_REQUEST';
  static readonly NET_COMM_PET_TIEUP_REPLAY: EventName<[reply: Reply<'NET_COMM_PET_TIEUP'>]> = 'NET_COMM_PET_TIEUP_REPLAY';
  static readonly NET_COMM_PET_TAKEOFF_REQUEST: EventName<[param: { gid: number; petId: number }]> = 'NET_COMM_PET_TAKEOFF_REQUEST';
  static readonly NET_COMM_PET_TAKEOFF_REPLAY: EventName<[reply: Reply<'NET_COMM_PET_TAKEOFF'>]> = 'NET_COMM_PET_TAKEOFF_REPLAY';
  static readonly NET_COMM_PET_TIEOFF_REQUEST: EventName<[param: { gid: number; petId: number; password: string }]> = 'NET_COMM_PET_TIEOFF_REQUEST';
  static readonly NET_COMM_PET_TIEOFF_REPLAY: EventName<[reply: Reply<'NET_COMM_PET_TIEOFF'>]> = 'NET_COMM_PET_TIEOFF_REPLAY';
  static readonly NET_COMM_PET_UNCOLD_REQUEST: EventName<[]> = 'NET_COMM_PET_UNCOLD_REQUEST';
  static readonly NET_COMM_PET_UNCOLD_REPLAY: EventName<[]> = 'NET_COMM_PET_UNCOLD_REPLAY';
}
