import { BaseMediator } from '../../core/BaseMediator';
import { DominEventType } from './DominEventType';
import { DominProxy } from './DominProxy';

export class DominMediator extends BaseMediator {
  private static _instance?: DominMediator;
  static get instance(): DominMediator {
    return (this._instance ??= new DominMediator());
  }

  protected override addEvents(): void {
    const proxy = DominProxy.instance;
    this.listen(DominEventType.NET_COMM_DOMIN_MAP_REQUEST, proxy.domin_map, proxy);
  }
}
