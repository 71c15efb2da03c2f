import { BaseMediator } from '../../core/BaseMediator';
import { KingCityEventType } from './KingCityEventType';
import { KingCityProxy } from './KingCityProxy';
import { KingCityWinType } from './KingCityWinType';

export class KingCityMediator extends BaseMediator {
  private static _instance?: KingCityMediator;
  static get instance(): KingCityMediator {
    return (this._instance ??= new KingCityMediator());
  }

  constructor() {
    super();
    this.bind(KingCityEventType.OPEN_KINGCITY, { [KingCityWinType.KingCity_talkWnd]: 'KingCityTalkWnd' });
  }

  protected override addEvents(): void {
    const proxy = KingCityProxy.instance;
    this.listen(KingCityEventType.NET_COMM_MIRACLE_CITY_INFO_REQUEST, proxy.miracle_city_info, proxy);
  }
}
