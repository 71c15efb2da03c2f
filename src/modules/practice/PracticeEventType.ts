import type { EventName } from '../../core/GEventDispatcher';
import type { GeneralData } from '../../models/GeneralData';
import { noticesOf } from '../../net/messages';
import practice from './practice.messages';

/** The training ground. */
export class PracticeEventType extends noticesOf(practice) {
  static readonly OPEN_PRACTICE = 'open_practice';
  /** `cost` are the ingots that the player agreed to pay for what is lacking. */
  static readonly NET_COMM_PRACTICE_SKILL_TIEUP_REQUEST: EventName<[param: { genId: number; pos: number; propType: number }]> =
    'NET_COMM_PRACTICE_SKILL_TIEUP_REQUEST';
  /** Shares its name, and so its listeners, with the event of the awakening. */
  static readonly MSG_SELECT_GEN: EventName<[general: GeneralData]> = 'MSG_SELECT_GEN';
  static readonly MSG_REFRESH_DISPLAY: EventName<[param: { nGenId: number }]> = 'MSG_REFRESH_DISPLAY';
  static readonly MSG_CUITI_SUCCESS_DISPLAY: EventName<[param: { nGenId: number; isAwake: boolean }]> = 'MSG_CUITI_SUCCESS_DISPLAY';
  static readonly MSG_UPGRADE_START_DISPLAY: EventName<[param: { nGenId: number }]> = 'MSG_UPGRADE_START_DISPLAY';
  static readonly MSG_UPGRADE_SUCCESS_DISPLAY: EventName<[param: { nGenId: number }]> = 'MSG_UPGRADE_SUCCESS_DISPLAY';
}
