import { announce } from '../../core/GEventDispatcher';
import { ask } from '../../models/ask';
import { GodSkillBuyModel } from '../../models/GodSkillBuyModel';
import { PropDictModel } from '../../models/PropDictModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { hint } from '../../ui/alerts/hints';
import { ShopEventType } from '../shop/ShopEventType';
import { GodSkillEventType } from './GodSkillEventType';

/** The shop of god skills: what may be bought now, and what was. */
export class GodSkillProxy extends BaseProxy {
  constructor() {
    super();
    this.answer({
      NET_COMM_GOD_SKILL_INFO: (reply) => {
        GodSkillBuyModel.instance.upData(reply);
        announce(GodSkillEventType.NET_COMM_GOD_SKILL_INFO_REPLAY, GodSkillBuyModel.instance);
      },
      NET_COMM_GOD_SKILL_BUY: ({ nResult, nType }) => {
        if (nResult !== 1) return;
        PropDictModel.propIncrease(nType);
        UserInfoModel.nMoney -= ConstantGlobal.GOD_SKILL_PRICE[nType] ?? 0;
        ask('NET_COMM_GOD_SKILL_INFO');
        announce(ShopEventType.REFRESH_MONEY);
        hint('Widget_EquipInterfaceItem_wing_10');
      },
    });
  }
}
