import { BaseMediator } from '../../core/BaseMediator';
import { TaskEventType } from './TaskEventType';
import { TaskWinType } from './TaskWinType';

export class TaskMediator extends BaseMediator {
  private static _instance?: TaskMediator;
  static get instance(): TaskMediator {
    return (this._instance ??= new TaskMediator());
  }

  constructor() {
    super();
    this.bind(TaskEventType.OPEN_TASK, { [TaskWinType.Task_Wnd]: 'TaskWnd', [TaskWinType.TaskDetail_Wnd]: 'TaskDetailWnd' });
  }
}
