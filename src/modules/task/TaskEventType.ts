import type { EventName } from '../../core/GEventDispatcher';
import { request } from '../../net/messages';

/** Quests. The reward events name the quest as `type`. */
export class TaskEventType {
  static readonly OPEN_TASK = 'open_task';
  /** The current list was built anew, for the kind `type`. */
  static readonly UPDATE_TASK: EventName<[param: { type: number }]> = 'update_task';
  static readonly MSG_TASK_FLAG: EventName<[]> = 'MSG_TASK_FLAG';
  static readonly MSG_TASK_INIT_REQUEST: EventName<[]> = 'MSG_TASK_INIT_REQUEST';
  /** The ladder of enemies changed. */
  static readonly UPDATE_FIGHT_DATA: EventName<[param: { arr: { label: string; data: number; pic: number }[]; index: number }]> = 'UPDATE_FIGHT_DATA';
  /** `type` is the kind of quest. */
  static readonly NET_COMM_TASKINFO_REQUEST = request('NET_COMM_TASKINFO');
  static readonly NET_COMM_TASKENCOURAGENEWER_REQUEST = request('NET_COMM_TASKENCOURAGENEWER');
  static readonly NET_COMM_TASKENCOURAGERIDDLE_REQUEST = request('NET_COMM_TASKENCOURAGERIDDLE');
  static readonly NET_COMM_TASKENCOURAGENPC_REQUEST = request('NET_COMM_TASKENCOURAGENPC');
  static readonly NET_COMM_NOTIFY_TASK_REQUEST = request('NET_COMM_NOTIFY_TASK');
  static readonly NET_COMM_NOTIFY_TASK_REPLAY: EventName<[]> = 'NET_COMM_NOTIFY_TASK_REPLAY';
  static readonly NET_COMM_TASKENCOURAGELEVEL_REQUEST = request('NET_COMM_TASKENCOURAGELEVEL');
  /** `type` is the holiday. */
  static readonly NET_COMM_TASKENCOURAGEHOLIDAY_REQUEST = request('NET_COMM_TASKENCOURAGEHOLIDAY');
  static readonly NET_COMM_TASKENCOURAGEHORSE_REQUEST = request('NET_COMM_TASKENCOURAGEHORSE');
  static readonly NET_COMM_TASKENCOURAGEPLAYER_REQUEST = request('NET_COMM_TASKENCOURAGEPLAYER');
  static readonly NET_COMM_TASKENCOURAGECOMMEND_REQUEST = request('NET_COMM_TASKENCOURAGECOMMEND');
  static readonly NET_COMM_TASKENCOURAGEBECOMMEND_REQUEST = request('NET_COMM_TASKENCOURAGEBECOMMEND');
  static readonly NET_COMM_TASKENCOURAGEBATTLE_REQUEST = request('NET_COMM_TASKENCOURAGEBATTLE');
  static readonly NET_COMM_TASKENCOURAGECHARGE_REQUEST = request('NET_COMM_TASKENCOURAGECHARGE');
  static readonly NET_COMM_TASKENCOURAGETREASURE_REQUEST = request('NET_COMM_TASKENCOURAGETREASURE');
  static readonly NET_COMM_TASKENCOURAGEUNIONWAR_REQUEST = request('NET_COMM_TASKENCOURAGEUNIONWAR');
  static readonly NET_COMM_TASKENCOURAGEPUSHMAP_REQUEST = request('NET_COMM_TASKENCOURAGEPUSHMAP');
  static readonly NET_COMM_TASKENCOURAGEMONTHCHARGE_REQUEST = request('NET_COMM_TASKENCOURAGEMONTHCHARGE');
  static readonly NET_COMM_TASKENCOURAGEMARK_REQUEST = request('NET_COMM_TASKENCOURAGEMARK');
  static readonly NET_COMM_GENERALTASK_ENCOURAGE_REQUEST = request('NET_COMM_GENERALTASK_ENCOURAGE');
  static readonly NET_COMM_TASKENCOURAGEDAYMARK_REQUEST = request('NET_COMM_TASKENCOURAGEDAYMARK');
  static readonly NET_COMM_TASK_HASCOMPLETE_REQUEST = request('NET_COMM_TASK_HASCOMPLETE');
  static readonly NET_COMM_TASKENCOURAGECAPTIVE_REQUEST = request('NET_COMM_TASKENCOURAGECAPTIVE');
  static readonly NET_COMM_TASKENCOURAGEPET_REQUEST = request('NET_COMM_TASKENCOURAGEPET');
}
