import { BaseMediator } from '../../core/BaseMediator';
import { UnionEventType } from './UnionEventType';
import { UnionProxy } from './UnionProxy';

export class UnionMediator extends BaseMediator {
  private static _instance?: UnionMediator;
  static get instance(): UnionMediator {
    return (this._instance ??= new UnionMediator());
  }

  protected override addEvents(): void {
    const proxy = UnionProxy.instance;
    this.listen(UnionEventType.NET_COMM_UNIONSCIENCEINFO_REQUEST, proxy.unionscienceinfo, proxy);
    this.listen(UnionEventType.NET_COMM_UNIONRANKINGLIST_REQUEST, proxy.unionrankinglist, proxy);
    this.listen(UnionEventType.NET_COMM_UNIONRANKINGUSERPAGE_REQUEST, proxy.unionrankinguserpage, proxy);
    this.listen(UnionEventType.NET_COMM_UNIONRANKINGQUERYBYNAME_REQUEST, proxy.unionrankingquerybyname, proxy);
  }
}
