import { BaseMediator } from '../../core/BaseMediator';
import { UniqueEventType } from './UniqueEventType';
import { UniqueProxy } from './UniqueProxy';

export class UniqueMediator extends BaseMediator {
  protected override addEvents(): void {
    const proxy = UniqueProxy.instance;
    this.listen(UniqueEventType.NET_COMM_UNIQUE_TIEOFF_REQUEST, proxy.unique_tieoff, proxy);
  }
}
