import type { WinType } from '../../core/UIParam';
import type { FriendRemarkWnd } from './views/FriendRemarkWnd';
import type { MailDetailWnd } from './views/MailDetailWnd';
import type { MailWriteWnd } from './views/MailWriteWnd';

export class MailWinType {
  static readonly Mail_Wnd = 1;
  static readonly MailWrite_Wnd: WinType<MailWriteWnd> = 2;
  static readonly MailDetail_Wnd: WinType<MailDetailWnd> = 3;
  static readonly FriendRemark_Wnd: WinType<FriendRemarkWnd> = 4;
}
