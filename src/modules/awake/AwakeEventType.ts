import type { EventName } from '../../core/GEventDispatcher';
import type { GeneralData } from '../../models/GeneralData';
import { request } from '../../net/messages';

/** Awakening of generals. */
export class AwakeEventType {
  static readonly OPEN_AWAKE = 'open_awake';
  /** Shares its name, and so its listeners, with the event of the training ground. */
  static readonly MSG_SELECT_GEN: EventName<[general: GeneralData]> = 'MSG_SELECT_GEN';
  static readonly NET_COMM_GENERAL_AWAKE_REQUEST = request('NET_COMM_GENERAL_AWAKE');
  static readonly NET_COMM_GENERAL_AWAKE_REPLAY: EventName<[param: { isAwake: boolean; nGenId: number }]> = 'NET_COMM_GENERAL_AWAKE_REPLAY';
}
