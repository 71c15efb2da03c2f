import { BaseMediator } from '../../core/BaseMediator';
import { KingCityEventType } from './KingCityEventType';
import { KingCityProxy } from './KingCityProxy';
import { KingCityWinType } from './KingCityWinType';

export class KingCityMediator extends BaseMediator {
  constructor() {
    super();
    this.bind(KingCityEventType.OPEN_KINGCITY, {
      [KingCityWinType.KingCity_Wnd]: 'KingCityWnd',
      [KingCityWinType.KingCity_flywnd]: 'KingCityFlyWnd',
      [KingCityWinType.KingCity_petWnd]: 'KingCityPetWnd',
      [KingCityWinType.KingCity_skyWnd]: 'KingCitySkyWnd',
      [KingCityWinType.KingCity_equipWnd]: 'KingCityEquipWnd',
      [KingCityWinType.KingCity_horseWnd]: 'KingCityHorseWnd',
      [KingCityWinType.KingCity_talkWnd]: 'KingCityTalkWnd',
      [KingCityWinType.KingCity_upgradeWnd]: 'KingCityUpgradeWnd',
      [KingCityWinType.KingCity_marvelWnd]: 'KingCityMarvelWnd',
      [KingCityWinType.KingCity_marvelUpgradeWnd]: 'KingCityMarvelUpgradeWnd',
    });
  }

  protected override addEvents(): void {
    this.listen(KingCityEventType.NET_COMM_KINGCITY_UPGRADE_REQUEST, KingCityProxy.instance.kingcity_upgrade);
  }
}
