import { BaseMediator } from '../../core/BaseMediator';
import { CityArrModel } from '../../models/CityArrModel';
import type { Asked } from '../../net/messages';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { sentence } from '../../rules/LangPack2';
import { itemName } from '../../rules/names';
import { ShopUtils } from '../shop/ShopUtils';
import { KingCityEventType } from './KingCityEventType';
import { KingCityModel } from './KingCityModel';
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
    this.check({ NET_COMM_KINGCITY_UPGRADE: this.mayUpgrade });
  }

  /** The main city becomes the king city, or the king city rises by a grade. */
  private mayUpgrade(asked: Asked<'NET_COMM_KINGCITY_UPGRADE'>): boolean | void {
    const model = KingCityModel.instance;
    if (model.isUpgradeEnoughProp()) return !!(asked.city = CityArrModel.getMainCity()!.nId);
    const { type, num } = model.nextItem!;
    ShopUtils.show(sentence('kingcity_5', num, itemName(type)), ConstantGlobal.SHOP_CHENGCHIJIANSHE, type);
  }
}
