import { BaseMediator } from '../../core/BaseMediator';
import { RankEventType } from './RankEventType';
import { RankProxy } from './RankProxy';
import { RankWinType } from './RankWinType';

export class RankMediator extends BaseMediator {
  private static _instance?: RankMediator;
  static get instance(): RankMediator {
    return (this._instance ??= new RankMediator());
  }

  constructor() {
    super();
    this.bind(RankEventType.OPEN_RANK, { [RankWinType.Rank_Wnd]: 'RankWnd' });
  }

  protected override addEvents(): void {
    const proxy = RankProxy.instance;
    this.listen(RankEventType.NET_COMM_RANKINGINFO_REQUEST, proxy.rankinginfo, proxy);
    this.listen(RankEventType.NET_COMM_RANKINGQUERY_REQUEST, proxy.rankingquery, proxy);
    this.listen(RankEventType.NET_COMM_RANGINGUSERPAGE_REQUEST, proxy.ranginguserpage, proxy);
    this.listen(RankEventType.NET_COMM_GENERALRANKINGLIST_REQUEST, proxy.generalrankinglist, proxy);
    this.listen(RankEventType.NET_COMM_GENERALRANKINGUSERPAGE_REQUEST, proxy.generalrankinguserpage, proxy);
    this.listen(RankEventType.NET_COMM_GENERALRANKINGQUERYBYNAME_REQUEST, proxy.generalrankingquerybyname, proxy);
    this.listen(RankEventType.NET_COMM_ARMYRANKINGLIST_REQUEST, proxy.armyrankinglist, proxy);
    this.listen(RankEventType.NET_COMM_ARMYRANKINGUSERPAGE_REQUEST, proxy.armyrankinguserpage, proxy);
    this.listen(RankEventType.NET_COMM_ARMYRANKINGQUERYBYNAME_REQUEST, proxy.armyrankingquerybyname, proxy);
    this.listen(RankEventType.NET_COMM_NPCRANKINGLIST_REQUEST, proxy.npcrankinglist, proxy);
    this.listen(RankEventType.NET_COMM_HORSERANKINGLIST_REQUEST, proxy.horserankinglist, proxy);
    this.listen(RankEventType.NET_COMM_FORCERANKINGLIST_REQUEST, proxy.forcerankinglist, proxy);
    this.listen(RankEventType.NET_COMM_FIELD_RANKINGLIST_REQUEST, proxy.field_rankinglist, proxy);
    this.listen(RankEventType.NET_COMM_COMPETE_RANK_REQUEST, proxy.compete_rank, proxy);
  }
}
