import type { EventName } from '../../core/GEventDispatcher';
import { noticesOf } from '../../net/messages';
import task from './task.messages';

/** Quests. The reward events name the quest as `type`. */
export class TaskEventType extends noticesOf(task) {
  static readonly OPEN_TASK = 'open_task';
  /** The current list was built anew, for the kind `type`. */
  static readonly UPDATE_TASK: EventName<[param: { type: number }]> = 'update_task';
  static readonly MSG_TASK_FLAG: EventName<[]> = 'MSG_TASK_FLAG';
  static readonly MSG_TASK_INIT_REQUEST: EventName<[]> = 'MSG_TASK_INIT_REQUEST';
  /** The ladder of enemies changed. */
  static readonly UPDATE_FIGHT_DATA: EventName<[param: { arr: { label: string; data: number; pic: number }[]; index: number }]> = 'UPDATE_FIGHT_DATA';
  /** `type` is the kind of quest. */
  static readonly NET_COMM_NOTIFY_TASK_REPLAY: EventName<[]> = 'NET_COMM_NOTIFY_TASK_REPLAY';
  /** `type` is the holiday. */
}
