import type { EventName } from '../../core/GEventDispatcher';
import type { GeneralData } from '../../models/GeneralData';
import { noticesOf } from '../../net/messages';
import awake from './awake.messages';

/** Awakening of generals. */
export class AwakeEventType extends noticesOf(awake) {
  static readonly OPEN_AWAKE = 'open_awake';
  /** Shares its name, and so its listeners, with the event of the training ground. */
  static readonly MSG_SELECT_GEN: EventName<[general: GeneralData]> = 'MSG_SELECT_GEN';
  static readonly NET_COMM_GENERAL_AWAKE_REPLAY: EventName<[param: { isAwake: boolean; nGenId: number }]> = 'NET_COMM_GENERAL_AWAKE_REPLAY';
}
