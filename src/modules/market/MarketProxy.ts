import { announce } from '../../core/GEventDispatcher';
import { ask } from '../../models/ask';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import { hint } from '../../ui/alerts/hints';
import { ShopEventType } from '../shop/ShopEventType';
import { MarketEventType } from './MarketEventType';

/** The deals of the market. What they bring to the stores, the next look at the city shows. */
export class MarketProxy extends BaseProxy {
  constructor() {
    super();
    this.answer({
      NET_COMM_MARKETBUY: ({ nCityId, nMoney, nResult }) => {
        if (nCityId !== UserInfoModel.objCity.nId) return;
        if (nResult <= 0) return hint(nResult === -100 ? 'quenlor_data_LockerPw' : 'quenlor_data_24');
        UserInfoModel.nMoney = nMoney;
        announce(MarketEventType.NET_COMM_MARKETBUY_REPLAY);
        ask('NET_COMM_SOURCEINFO');
        announce(ShopEventType.REFRESH_MONEY);
      },
      NET_COMM_MARKETSELL: ({ nCityId, nResult }) => {
        if (nCityId !== UserInfoModel.objCity.nId) return;
        if (nResult <= 0) return hint(nResult === -100 ? 'quenlor_data_LockerPw' : 'quenlor_data_25');
        announce(MarketEventType.NET_COMM_MARKETSELL_REPLAY);
        ask('NET_COMM_SOURCEINFO');
      },
    });
  }
}
