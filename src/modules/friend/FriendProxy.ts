import { ask } from '../../models/ask';
import { BaseProxy } from '../../net/BaseProxy';
import { NetCmd } from '../../net/NetCmd';
import { hint } from '../../ui/alerts/hints';
import { MailEventType } from '../mail/MailEventType';

/** What a change answers: the list that changed is asked for anew, or the player is told why it did not. */
const after = (list: 'NET_COMM_FRIEND_FRIENDINFO' | 'NET_COMM_FRIEND_BLACKLISTINFO', refusals: Readonly<Record<number, string>> = {}) => ({ nResult }: { nResult: number }): void => {
  if (nResult > 0) ask(list, { page: 1 });
  else hint(refusals[nResult] ?? 'quenlor_data_249_3');
};

/** Hands the lists of friends, enemies and the black list on to the window. Nothing is kept. */
export class FriendProxy extends BaseProxy {
  constructor() {
    super();
    this.hand(MailEventType.REFRESH_FRIEND_LIST, NetCmd.NET_COMM_FRIEND_FRIENDINFO);
    this.hand(MailEventType.REFRESH_ENEMY_LIST, NetCmd.NET_COMM_FRIEND_ENEMYINFO);
    this.hand(MailEventType.REFRESH_BLACK_LIST, NetCmd.NET_COMM_FRIEND_BLACKLISTINFO);
    const [friends, blackList] = ['NET_COMM_FRIEND_FRIENDINFO', 'NET_COMM_FRIEND_BLACKLISTINFO'] as const;
    this.answer({
      NET_COMM_FRIEND_FRIENDDELETE: after(friends),
      NET_COMM_FRIEND_FRIENDMEMO: after(friends),
      NET_COMM_FRIEND_FRIENDADD: after(friends, { [-2]: 'quenlor_data_119_3', [-4]: 'quenlor_data_284' }),
      NET_COMM_FRIEND_BLACKLISTDELETE: after(blackList),
      NET_COMM_FRIEND_BLACKLISTADD: after(blackList, { [-2]: 'quenlor_data_119_3', [-4]: 'quenlor_data_288' }),
    });
  }
}
