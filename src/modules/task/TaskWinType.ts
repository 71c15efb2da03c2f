export class TaskWinType {
  static readonly Task_Wnd = 1;
  static readonly TaskDetail_Wnd = 2;
}
