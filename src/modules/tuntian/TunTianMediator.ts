import { BaseMediator } from '../../core/BaseMediator';
import { TunTianEventType } from './TunTianEventType';
import { TunTianProxy } from './TunTianProxy';

export class TunTianMediator extends BaseMediator {
  protected override addEvents(): void {
    const proxy = TunTianProxy.instance;
    this.listen(TunTianEventType.NET_COMM_TUNTIAN_START_REQUEST, proxy.tuntian_war, proxy);
    this.listen(TunTianEventType.NET_TUNTIAN_RECELL_REQUEST, proxy.tuntian_recell, proxy);
  }
}
