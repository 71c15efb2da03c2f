/*
 * Ties the event that opens quest windows to the list and detail windows, by window number.
 */
import { BaseMediator } from '../../core/BaseMediator';
import { TaskEventType } from './TaskEventType';
import { TaskWinType } from './TaskWinType';

export class TaskMediator extends BaseMediator {
  constructor() {
    super();
    this.bind(TaskEventType.OPEN_TASK, { [TaskWinType.Task_Wnd]: 'TaskWnd', [TaskWinType.TaskDetail_Wnd]: 'TaskDetailWnd' });
  }
}
