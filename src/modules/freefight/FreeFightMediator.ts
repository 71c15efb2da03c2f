import { BaseMediator } from '../../core/BaseMediator';
import { FreeFightEventType } from './FreeFightEventType';
import { FreeFightProxy } from './FreeFightProxy';

export class FreeFightMediator extends BaseMediator {
  private static _instance?: FreeFightMediator;
  static get instance(): FreeFightMediator {
    return (this._instance ??= new FreeFightMediator());
  }

  protected override addEvents(): void {
    const proxy = FreeFightProxy.instance;
    this.listen(FreeFightEventType.NET_COMM_USER_PET_SKILL_INFO_REQUEST, proxy.user_pet_skill_info, proxy);
  }
}
