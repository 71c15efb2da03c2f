import { BaseProxy } from '../../net/BaseProxy';
import { NetCmd } from '../../net/NetCmd';
import { RankEventType } from './RankEventType';

/** Hands the leaderboards on to the window. Nothing is kept. */
export class RankProxy extends BaseProxy {
  constructor() {
    super();
    this.hand(RankEventType.REFRESH_USER_LIST, NetCmd.NET_COMM_RANKINGINFO, NetCmd.NET_COMM_RANKINGQUERY, NetCmd.NET_COMM_RANGINGUSERPAGE);
    this.hand(RankEventType.REFRESH_GENERAL_LIST, NetCmd.NET_COMM_GENERALRANKINGLIST, NetCmd.NET_COMM_GENERALRANKINGUSERPAGE, NetCmd.NET_COMM_GENERALRANKINGQUERYBYNAME);
    this.hand(RankEventType.REFRESH_ARM_LIST, NetCmd.NET_COMM_ARMYRANKINGLIST, NetCmd.NET_COMM_ARMYRANKINGUSERPAGE, NetCmd.NET_COMM_ARMYRANKINGQUERYBYNAME);
    this.hand(RankEventType.REFRESH_STATE_LIST, NetCmd.NET_COMM_NPCRANKINGLIST);
    this.hand(RankEventType.REFRESH_HORSE_LIST, NetCmd.NET_COMM_HORSERANKINGLIST);
    this.hand(RankEventType.REFRESH_FORCE_LIST, NetCmd.NET_COMM_FORCERANKINGLIST);
    this.hand(RankEventType.REFRESH_FIELD_LIST, NetCmd.NET_COMM_FIELD_RANKINGLIST);
    this.hand(RankEventType.REFRESH_COMPETE_LIST, NetCmd.NET_COMM_COMPETE_RANK);
  }
}
