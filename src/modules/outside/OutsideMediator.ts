import { BaseMediator } from '../../core/BaseMediator';
import { OutsideEventType } from './OutsideEventType';
import { OutsideProxy } from './OutsideProxy';
import { OutsideWinType } from './OutsideWinType';

export class OutsideMediator extends BaseMediator {
  private static _instance?: OutsideMediator;
  static get instance(): OutsideMediator {
    return (this._instance ??= new OutsideMediator());
  }

  constructor() {
    super();
    this.bind(OutsideEventType.OPEN_OUTSIDE, { [OutsideWinType.Outside_Scene]: 'OutsideScene' }, 'insideResGroup');
  }

  protected override addEvents(): void {
    const proxy = OutsideProxy.instance;
    this.listen(OutsideEventType.NET_COMM_RESOURCECOLLECT_APPOINT_REQUEST, proxy.resourcecollect_appoint, proxy);
    this.listen(OutsideEventType.NET_COMM_RESOURCECOLLECT_ALL_REQUEST, proxy.resourcecollect_all, proxy);
  }
}
