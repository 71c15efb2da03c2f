export class MailWinType {
  static readonly Mail_Wnd = 1;
  static readonly MailWrite_Wnd = 2;
  static readonly MailDetail_Wnd = 3;
  static readonly FriendRemark_Wnd = 4;
}
