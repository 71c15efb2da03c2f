import { BaseMediator } from '../../core/BaseMediator';
import { ScienceEventType } from './ScienceEventType';
import { ScienceProxy } from './ScienceProxy';

export class ScienceMediator extends BaseMediator {
  private static _instance?: ScienceMediator;
  static get instance(): ScienceMediator {
    return (this._instance ??= new ScienceMediator());
  }

  protected override addEvents(): void {
    const proxy = ScienceProxy.instance;
    this.listen(ScienceEventType.NET_COMM_SCIENCEINFO_REQUEST, proxy.onScienceInfo, proxy);
    this.listen(ScienceEventType.NET_COMM_SCIENCEUPGRADE_REQUEST, proxy.onScienceUpgrade, proxy);
    this.listen(ScienceEventType.NET_COMM_SCIENCEUPCOMPLETE_REQUEST, proxy.onScienceComplete, proxy);
    this.listen(ScienceEventType.NET_COMM_SCIENCECANCEL_REQUEST, proxy.onScienceCancel, proxy);
    this.listen(ScienceEventType.NET_COMM_SCIENCESPEEDUP_REQUEST, proxy.onScienceSpeedUp, proxy);
  }
}
