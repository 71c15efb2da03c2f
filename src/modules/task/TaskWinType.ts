/*
 * Numbers the quest windows; the detail number also carries its window's type.
 */
import type { WinType } from '../../core/UIParam';
import type { TaskDetailWnd } from './views/TaskDetailWnd';

export class TaskWinType {
  static readonly Task_Wnd = 1;
  static readonly TaskDetail_Wnd: WinType<TaskDetailWnd> = 2;
}
