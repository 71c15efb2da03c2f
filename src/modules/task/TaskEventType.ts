import type { EventName } from '../../core/GEventDispatcher';

/** Quests. The reward events name the quest as `type`. */
export class TaskEventType {
  static readonly OPEN_TASK = 'open_task';
  /** The current list was built anew, for the kind `type`. */
  static readonly UPDATE_TASK: EventName<[param: { type: number }]> = 'update_task';
  static readonly MSG_TASK_FLAG: EventName<[]> = 'MSG_TASK_FLAG';
  static readonly MSG_TASK_INIT_REQUEST: EventName<[]> = 'MSG_TASK_INIT_REQUEST';
  /** The ladder of enemies changed. */
  static readonly UPDATE_FIGHT_DATA: EventName<[param: { arr: { label: string; data: number; pic: number }[]; index: number }]> = 'UPDATE_FIGHT_DATA';
  static readonly DISPLAY_TASK: EventName = 'display_task';
  /** `type` is the kind of quest. */
  static readonly NET_COMM_TASKINFO_REQUEST: EventName<[param: { type: number }]> = 'NET_COMM_TASKINFO_REQUEST';
  static readonly NET_COMM_TASKINFO_REPLAY: EventName<[]> = 'NET_COMM_TASKINFO_REPLAY';
  static readonly NET_COMM_TASKENCOURAGENEWER_REQUEST: EventName<[param: { type: number }]> = 'NET_COMM_TASKENCOURAGENEWER_REQUEST';
  static readonly NET_COMM_TASKENCOURAGENEWER_REPLAY: EventName<[]> = 'NET_COMM_TASKENCOURAGENEWER_REPLAY';
  static readonly NET_COMM_TASKENCOURAGERIDDLE_REQUEST: EventName<[param: { taskId: number; answer: string }]> =
    'NET_COMM_TASKENCOURAGERIDDLE_REQUEST';
  static readonly NET_COMM_TASKENCOURAGERIDDLE_REPLAY: EventName<[]> = 'NET_COMM_TASKENCOURAGERIDDLE_REPLAY';
  static readonly NET_COMM_TASKENCOURAGENPC_REQUEST: EventName<[param: { type: number }]> = 'NET_COMM_TASKENCOURAGENPC_REQUEST';
  static readonly NET_COMM_TASKENCOURAGENPC_REPLAY: EventName<[]> = 'NET_COMM_TASKENCOURAGENPC_REPLAY';
  static readonly NET_COMM_NOTIFY_TASK_REQUEST: EventName<[]> = 'NET_COMM_NOTIFY_TASK_REQUEST';
  static readonly NET_COMM_NOTIFY_TASK_REPLAY: EventName<[]> = 'NET_COMM_NOTIFY_TASK_REPLAY';
  static readonly NET_COMM_TASKENCOURAGELEVEL_REQUEST: EventName<[param: { type: number }]> = 'NET_COMM_TASKENCOURAGELEVEL_REQUEST';
  static readonly NET_COMM_TASKENCOURAGELEVEL_REPLAY: EventName<[]> = 'NET_COMM_TASKENCOURAGELEVEL_REPLAY';
  /** `type` is the holiday. */
  static readonly NET_COMM_TASKENCOURAGEHOLIDAY_REQUEST: EventName<[param: { type: number }]> = 'NET_COMM_TASKENCOURAGEHOLIDAY_REQUEST';
  static readonly NET_COMM_TASKENCOURAGEHOLIDAY_REPLAY: EventName<[]> = 'NET_COMM_TASKENCOURAGEHOLIDAY_REPLAY';
  static readonly NET_COMM_TASKENCOURAGEHORSE_REQUEST: EventName<[param: { type: number }]> = 'NET_COMM_TASKENCOURAGEHORSE_REQUEST';
  static readonly NET_COMM_TASKENCOURAGEHORSE_REPLAY: EventName<[]> = 'NET_COMM_TASKENCOURAGEHORSE_REPLAY';
  static readonly NET_COMM_TASKENCOURAGEPLAYER_REQUEST: EventName<[param: { type: number }]> = 'NET_COMM_TASKENCOURAGEPLAYER_REQUEST';
  static readonly NET_COMM_TASKENCOURAGEPLAYER_REPLAY: EventName<[]> = 'NET_COMM_TASKENCOURAGEPLAYER_REPLAY';
  static readonly NET_COMM_TASKENCOURAGECOMMEND_REQUEST: EventName<[param: { type: number }]> = 'NET_COMM_TASKENCOURAGECOMMEND_REQUEST';
  static readonly NET_COMM_TASKENCOURAGECOMMEND_REPLAY: EventName<[]> = 'NET_COMM_TASKENCOURAGECOMMEND_REPLAY';
  static readonly NET_COMM_TASKENCOURAGEBECOMMEND_REQUEST: EventName<[param: { type: number }]> = 'NET_COMM_TASKENCOURAGEBECOMMEND_REQUEST';
  static readonly NET_COMM_TASKENCOURAGEBECOMMEND_REPLAY: EventName<[]> = 'NET_COMM_TASKENCOURAGEBECOMMEND_REPLAY';
  static readonly NET_COMM_TASKENCOURAGEBATTLE_REQUEST: EventName<[param: { type: number }]> = 'NET_COMM_TASKENCOURAGEBATTLE_REQUEST';
  static readonly NET_COMM_TASKENCOURAGEBATTLE_REPLAY: EventName<[]> = 'NET_COMM_TASKENCOURAGEBATTLE_REPLAY';
  static readonly NET_COMM_TASKENCOURAGECHARGE_REQUEST: EventName<[param: { type: number }]> = 'NET_COMM_TASKENCOURAGECHARGE_REQUEST';
  static readonly NET_COMM_TASKENCOURAGECHARGE_REPLAY: EventName<[]> = 'NET_COMM_TASKENCOURAGECHARGE_REPLAY';
  static readonly NET_COMM_TASKENCOURAGETREASURE_REQUEST: EventName<[param: { type: number }]> = 'NET_COMM_TASKENCOURAGETREASURE_REQUEST';
  static readonly NET_COMM_TASKENCOURAGETREASURE_REPLAY: EventName<[]> = 'NET_COMM_TASKENCOURAGETREASURE_REPLAY';
  static readonly NET_COMM_TASKENCOURAGEUNIONWAR_REQUEST: EventName<[param: { type: number }]> = 'NET_COMM_TASKENCOURAGEUNIONWAR_REQUEST';
  static readonly NET_COMM_TASKENCOURAGEUNIONWAR_REPLAY: EventName<[]> = 'NET_COMM_TASKENCOURAGEUNIONWAR_REPLAY';
  static readonly NET_COMM_TASKENCOURAGEPUSHMAP_REQUEST: EventName<[param: { type: number }]> = 'NET_COMM_TASKENCOURAGEPUSHMAP_REQUEST';
  static readonly NET_COMM_TASKENCOURAGEPUSHMAP_REPLAY: EventName<[]> = 'NET_COMM_TASKENCOURAGEPUSHMAP_REPLAY';
  static readonly NET_COMM_TASKENCOURAGEMONTHCHARGE_REQUEST: EventName<[param: { type: number }]> = 'NET_COMM_TASKENCOURAGEMONTHCHARGE_REQUEST';
  static readonly NET_COMM_TASKENCOURAGEMONTHCHARGE_REPLAY: EventName<[]> = 'NET_COMM_TASKENCOURAGEMONTHCHARGE_REPLAY';
  static readonly NET_COMM_TASKENCOURAGEMARK_REQUEST: EventName<[param: { type: number }]> = 'NET_COMM_TASKENCOURAGEMARK_REQUEST';
  static readonly NET_COMM_TASKENCOURAGEMARK_REPLAY: EventName<[]> = 'NET_COMM_TASKENCOURAGEMARK_REPLAY';
  static readonly NET_COMM_GENERALTASK_ENCOURAGE_REQUEST: EventName<[param: { type: number }]> = 'NET_COMM_GENERALTASK_ENCOURAGE_REQUEST';
  static readonly NET_COMM_GENERALTASK_ENCOURAGE_REPLAY: EventName<[]> = 'NET_COMM_GENERALTASK_ENCOURAGE_REPLAY';
  static readonly NET_COMM_TASKENCOURAGEDAYMARK_REQUEST: EventName<[param: { type: number }]> = 'NET_COMM_TASKENCOURAGEDAYMARK_REQUEST';
  static readonly NET_COMM_TASKENCOURAGEDAYMARK_REPLAY: EventName<[]> = 'NET_COMM_TASKENCOURAGEDAYMARK_REPLAY';
  static readonly NET_COMM_TASK_HASCOMPLETE_REQUEST: EventName<[]> = 'NET_COMM_TASK_HASCOMPLETE_REQUEST';
  static readonly NET_COMM_TASK_HASCOMPLETE_REPLAY: EventName<[]> = 'NET_COMM_TASK_HASCOMPLETE_REPLAY';
  static readonly NET_COMM_TASKENCOURAGECAPTIVE_REQUEST: EventName<[param: { type: number }]> = 'NET_COMM_TASKENCOURAGECAPTIVE_REQUEST';
  static readonly NET_COMM_TASKENCOURAGECAPTIVE_REPLAY: EventName<[]> = 'NET_COMM_TASKENCOURAGECAPTIVE_REPLAY';
  static readonly NET_COMM_TASKCOMPLETENOTICE_REQUEST: EventName<[]> = 'NET_COMM_TASKCOMPLETENOTICE_REQUEST';
  static readonly NET_COMM_TASKCOMPLETENOTICE_REPLAY: EventName<[]> = 'NET_COMM_TASKCOMPLETENOTICE_REPLAY';
  static readonly NET_COMM_TASKENCOURAGEPET_REQUEST: EventName<[param: { type: number }]> = 'NET_COMM_TASKENCOURAGEPET_REQUEST';
  static readonly NET_COMM_TASKENCOURAGEPET_REPLAY: EventName<[]> = 'NET_COMM_TASKENCOURAGEPET_REPLAY';
}
