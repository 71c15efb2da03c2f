import { BaseMediator } from '../../core/BaseMediator';
import { PrincessEventType } from './PrincessEventType';
import { PrincessProxy } from './PrincessProxy';

export class PrincessMediator extends BaseMediator {
  private static _instance?: PrincessMediator;
  static get instance(): PrincessMediator {
    return (this._instance ??= new PrincessMediator());
  }

  protected override addEvents(): void {
    const proxy = PrincessProxy.instance;
    this.listen(PrincessEventType.NET_PRINCESS_INFO_REQUEST, proxy.princess_info, proxy);
  }
}
