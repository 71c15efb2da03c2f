import { GEventDispatcher, type EventName } from '../../core/GEventDispatcher';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import { NetCmd } from '../../net/NetCmd';
import { Server } from '../../net/Server';
import { RankEventType } from './RankEventType';

interface Page {
  page: number;
}
interface Query extends Page {
  name: string;
}

/** Asks for the leaderboards. Nothing is kept: each reply goes on to the window as it is. */
export class RankProxy extends BaseProxy {
  private static _instance?: RankProxy;
  static get instance(): RankProxy {
    return (this._instance ??= new RankProxy());
  }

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

  /** Announces the replies of some commands under one name. */
  private hand(event: EventName, ...commands: number[]): void {
    for (const command of commands) this.addCmdListener(command, (reply) => GEventDispatcher.instance.dispatchEvent(event, reply), this);
  }

  private get user(): number {
    return UserInfoModel.nId;
  }

  rankinginfo({ page }: Page): void {
    Server.instance.send(NetCmd.NET_COMM_RANKINGINFO, [this.user, page]);
  }

  rankingquery({ name, page }: Query): void {
    Server.instance.send(NetCmd.NET_COMM_RANKINGQUERY, [this.user, name, page]);
  }

  ranginguserpage(): void {
    Server.instance.send(NetCmd.NET_COMM_RANGINGUSERPAGE, [this.user]);
  }

  generalrankinglist({ page }: Page): void {
    Server.instance.send(NetCmd.NET_COMM_GENERALRANKINGLIST, [this.user, page]);
  }

  generalrankinguserpage(): void {
    Server.instance.send(NetCmd.NET_COMM_GENERALRANKINGUSERPAGE, [this.user]);
  }

  generalrankingquerybyname({ name, page }: Query): void {
    Server.instance.send(NetCmd.NET_COMM_GENERALRANKINGQUERYBYNAME, [this.user, name, page]);
  }

  armyrankinglist({ page }: Page): void {
    Server.instance.send(NetCmd.NET_COMM_ARMYRANKINGLIST, [this.user, page]);
  }

  armyrankinguserpage(): void {
    Server.instance.send(NetCmd.NET_COMM_ARMYRANKINGUSERPAGE, [this.user]);
  }

  armyrankingquerybyname({ name, page }: Query): void {
    Server.instance.send(NetCmd.NET_COMM_ARMYRANKINGQUERYBYNAME, [this.user, name, page]);
  }

  npcrankinglist(): void {
    Server.instance.send(NetCmd.NET_COMM_NPCRANKINGLIST, [this.user]);
  }

  horserankinglist(): void {
    Server.instance.send(NetCmd.NET_COMM_HORSERANKINGLIST, [this.user]);
  }

  forcerankinglist(): void {
    Server.instance.send(NetCmd.NET_COMM_FORCERANKINGLIST, [this.user]);
  }

  field_rankinglist(): void {
    Server.instance.send(NetCmd.NET_COMM_FIELD_RANKINGLIST, [this.user]);
  }

  compete_rank(): void {
    Server.instance.send(NetCmd.NET_COMM_COMPETE_RANK, [this.user]);
  }
}
