/**
 * Gives the number under which NewerMediator binds the window 'NewerWnd' to its opening event.
 */
export class NewerWinType {
  static readonly Newer_Wnd = 1;
}
