import { BaseMediator } from '../../core/BaseMediator';
import { MailEventType } from './MailEventType';
import { MailWinType } from './MailWinType';

export class MailMediator extends BaseMediator {
  constructor() {
    super();
    this.bind(MailEventType.OPEN_MAIL, {
      [MailWinType.Mail_Wnd]: 'MailWnd', [MailWinType.MailWrite_Wnd]: 'MailWriteWnd', [MailWinType.MailDetail_Wnd]: 'MailDetailWnd',
      [MailWinType.FriendRemark_Wnd]: 'FriendRemarkWnd',
    });
  }
}
