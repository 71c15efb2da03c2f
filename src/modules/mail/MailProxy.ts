import { announce } from '../../core/GEventDispatcher';
import { ask } from '../../models/ask';
import { PropDictModel } from '../../models/PropDictModel';
import { BaseProxy } from '../../net/BaseProxy';
import type { Reply } from '../../net/messages';
import { NetCmd } from '../../net/NetCmd';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { hint, tell } from '../../ui/alerts/hints';
import { MailDataCache } from './MailDataCache';
import { MailEventType } from './MailEventType';

const UNREAD = 3;
const refusals: Readonly<Record<number, string>> = { [-1]: 'quenlor_data_88_2', [-2]: 'quenlor_data_88_3', [-3]: 'quenlor_data_88_2' };

/** Hands letters on to their windows. Nothing is kept. */
export class MailProxy extends BaseProxy {
  constructor() {
    super();
    this.hand(MailEventType.REFRESH_MAIL_LIST, NetCmd.NET_COMM_LETTERINFO, NetCmd.NET_COMM_LETTER_UNREAD);
    this.hand(MailEventType.UPDATE_MAIL_DETAIL, NetCmd.NET_COMM_LETTERDETAIL);
    this.answer({ NET_COMM_LETTERDELETE: (reply, { password }) => this.onDelete(reply, password) });
    this.answer({
      NET_COMM_LETTERSEND: ({ nResult }, letter) => {
        if (nResult > 0) {
          PropDictModel.propReduce(ConstantGlobal.PROP_CHUANYINFU);
          MailDataCache.instance.letGo(letter);
        }
        const text = nResult > 0 ? 'quenlor_data_88' : refusals[nResult];
        if (text) hint(text);
      },
      NET_COMM_NOTIFY_LETTER: () => announce(MailEventType.NET_COMM_NOTIFY_LETTER_REPLAY),
    });
  }

  /** The page is asked for again. A refusal is the fault of the lock password only where one was given. */
  private onDelete({ nPage: page, nType: type, nResult }: Reply<'NET_COMM_LETTERDELETE'>, password?: string): void {
    if (nResult <= 0) return tell(password ? 'quenlor_data_LockerPw' : 'quenlor_data_249_3');
    if (type === UNREAD) ask('NET_COMM_LETTER_UNREAD', { page });
    if (type === 1 || type === 2) ask('NET_COMM_LETTERINFO', { page, type });
  }
}
