import type { EventName } from '../../core/GEventDispatcher';
import type { GeneralData } from '../../models/GeneralData';
import { request } from '../../net/messages';

/** The training ground. */
export class PracticeEventType {
  static readonly OPEN_PRACTICE = 'open_practice';
  static readonly NET_COMM_PRACTICE_INFO_REQUEST = request('NET_COMM_PRACTICE_INFO');
  static readonly NET_COMM_PRACTICE_UPGRADE_START_REQUEST = request('NET_COMM_PRACTICE_UPGRADE_START');
  static readonly NET_COMM_PRACTICE_UPGRADE_ACC_REQUEST = request('NET_COMM_PRACTICE_UPGRADE_ACC');
  static readonly NET_COMM_PRACTICE_UPGRADE_FINISH_REQUEST = request('NET_COMM_PRACTICE_UPGRADE_FINISH');
  static readonly NET_COMM_RESCUE_UPGRADE_START_REQUEST = request('NET_COMM_RESCUE_UPGRADE_START');
  static readonly NET_COMM_RESCUE_UPGRADE_ACC_REQUEST = request('NET_COMM_RESCUE_UPGRADE_ACC');
  static readonly NET_COMM_RESCUE_UPGRADE_FINISH_REQUEST = request('NET_COMM_RESCUE_UPGRADE_FINISH');
  static readonly NET_COMM_PRACTICE_RESCUE_BREACH_REQUEST = request('NET_COMM_PRACTICE_RESCUE_BREACH');
  static readonly NET_COMM_HEALING_UPGRADE_ACC_REQUEST = request('NET_COMM_HEALING_UPGRADE_ACC');
  static readonly NET_COMM_HEALING_UPGRADE_FINISH_REQUEST = request('NET_COMM_HEALING_UPGRADE_FINISH');
  /** `cost` are the ingots that the player agreed to pay for what is lacking. */
  static readonly NET_COMM_PRACTICE_CUITI_REQUEST = request('NET_COMM_PRACTICE_CUITI');
  static readonly NET_COMM_PRACTICE_SKILL_TIEUP_REQUEST: EventName<[param: { genId: number; pos: number; propType: number }]> =
    'NET_COMM_PRACTICE_SKILL_TIEUP_REQUEST';
  /** Shares its name, and so its listeners, with the event of the awakening. */
  static readonly MSG_SELECT_GEN: EventName<[general: GeneralData]> = 'MSG_SELECT_GEN';
  static readonly MSG_REFRESH_DISPLAY: EventName<[param: { nGenId: number }]> = 'MSG_REFRESH_DISPLAY';
  static readonly MSG_CUITI_SUCCESS_DISPLAY: EventName<[param: { nGenId: number; isAwake: boolean }]> = 'MSG_CUITI_SUCCESS_DISPLAY';
  static readonly MSG_UPGRADE_START_DISPLAY: EventName<[param: { nGenId: number }]> = 'MSG_UPGRADE_START_DISPLAY';
  static readonly MSG_UPGRADE_SUCCESS_DISPLAY: EventName<[param: { nGenId: number }]> = 'MSG_UPGRADE_SUCCESS_DISPLAY';
}
