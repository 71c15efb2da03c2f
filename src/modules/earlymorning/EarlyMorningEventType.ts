import type { EventName } from '../../core/GEventDispatcher';
import type { EarlymorningAwardVo } from '../../models/EarlymorningAwardVo';
import type { EarlymorningModel } from '../../models/EarlymorningModel';
import type { EarlymorningReportVo } from '../../models/EarlymorningReportVo';
import { noticesOf, request, type Reply } from '../../net/messages';
import earlymorning from './earlymorning.messages';

/** The morning court and its automatic war. */
export class EarlyMorningEventType extends noticesOf(earlymorning) {
  static readonly OPEN_EARLYMORNING = 'open_earlymorning';
  /** The next attack of the automatic war is due. */
  static readonly AUTO_WAR: EventName<[]> = 'auto_war';
  static readonly NET_COMM_MORNING_EVENT_INFO_REPLAY: EventName<[court: EarlymorningModel]> = 'NET_COMM_MORNING_EVENT_INFO_REPLAY';
  static readonly NET_COMM_MORNING_EVENT_REPORT_REPLAY: EventName<[report: EarlymorningReportVo]> = 'NET_COMM_MORNING_EVENT_REPORT_REPLAY';
  static readonly NET_COMM_MORNING_EVENT_AWARD_REPLAY: EventName<[award: EarlymorningAwardVo]> = 'NET_COMM_MORNING_EVENT_AWARD_REPLAY';
  /** Goes out after the court's information, with the court's model. */
  static readonly NET_EARLYMORNING_WAR_REPLAY: EventName<[court: EarlymorningModel]> = 'NET_EARLYMORNING_WAR_REPLAY';
  static readonly NET_EARLYMORNING_WAR_SETUP_REQUEST = request('NET_COMM_EARLYMORNING_EVENT_WAR_SETUP');
  static readonly NET_EARLYMORNING_WAR_SETUP_REPLAY: EventName<[param: { autowarCity: number; autowarLevel: number }]> =
    'NET_EARLYMORNING_WAR_SETUP_REPLAY';
  static readonly NET_EARLYMORNING_WAR_START_REQUEST = request('NET_COMM_EARLYMORNING_EVENT_WAR_START');
  static readonly NET_EARLYMORNING_WAR_START_REPLAY: EventName<[]> = 'NET_EARLYMORNING_WAR_START_REPLAY';
  static readonly NET_EARLYMORNING_WAR_FINISH_REQUEST = request('NET_COMM_EARLYMORNING_EVENT_WAR_FINISH');
  static readonly NET_EARLYMORNING_WAR_FINISH_REPLAY: EventName<[reply: Reply<'NET_COMM_EARLYMORNING_EVENT_WAR_FINISH'>]> =
    'NET_EARLYMORNING_WAR_FINISH_REPLAY';
}
