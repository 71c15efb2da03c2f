/*
 * Ties the window types of the domination module to their view names under one opening event, and
 * registers a check for protecting all cities at once. The check compares the cities held in
 * DominDataCache with the stock of the item, and turns to the shop when the stock is too small.
 */
import { BaseMediator } from '../../core/BaseMediator';
import { PropDictModel } from '../../models/PropDictModel';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { sentence } from '../../rules/LangPack2';
import { ShopUtils } from '../shop/ShopUtils';
import { DominDataCache } from './DominDataCache';
import { DominEventType } from './DominEventType';
import { DominWinType } from './DominWinType';

export class DominMediator extends BaseMediator {
  constructor() {
    super();
    const views = {
      [DominWinType.Domin_Scene]: 'DominScene',
      [DominWinType.Domin_GridWnd]: 'DominGridWnd',
      [DominWinType.Domin_FlagSettingWnd]: 'DominFlagSettingWnd',
      [DominWinType.Domin_MyCityWnd]: 'DominMyCityWnd',
      [DominWinType.Domin_GenSoulWnd]: 'DominGenSoulWnd',
      [DominWinType.Domin_NpcAlertWnd]: 'DominNpcAlertWnd',
      [DominWinType.Domin_GiveUpWnd]: 'DominGiveUpWnd',
      [DominWinType.Domin_DragonWnd]: 'DominDragonWnd',
    };
    this.bind(DominEventType.OPEN_DOMIN, views);
  }

  protected override addEvents(): void {
    // protectAll can be handed over unbound because it does not use this.
    this.check({ NET_COMM_DOMINATE_WORLD_ALL_NO_WAR: this.protectAll });
  }

  /** Each city takes an item of its own. */
  private protectAll({ prop }: { prop: number }): boolean | void {
    const cities = DominDataCache.instance.myDominCity.length;
    // With three cities, a stock of three gives true; a stock of two opens the shop with the
    // number of cities in its text.
    return cities <= PropDictModel.bHavePorpNumByType(prop) || ShopUtils.show(sentence('Domin_NoWar_Prop_2', cities), C.SHOP_JUNZHUBAOWU, prop);
  }
}
