import { BaseMediator } from '../../core/BaseMediator';
import { GodEvilProxy } from './GodEvilProxy';
import { TownEventType } from './TownEventType';

export class GodEvilMediator extends BaseMediator {
  private static _instance?: GodEvilMediator;
  static get instance(): GodEvilMediator {
    return (this._instance ??= new GodEvilMediator());
  }

  protected override addEvents(): void {
    const proxy = GodEvilProxy.instance;
    this.listen(TownEventType.NET_COMM_GOD_EVIL_NPC_INFO_REQUEST, proxy._info, proxy);
  }
}
