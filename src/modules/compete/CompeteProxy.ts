import { announce } from '../../core/GEventDispatcher';
import { ArmyDictModel } from '../../models/ArmyDictModel';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { NetCmd } from '../../net/NetCmd';
import { hint } from '../../ui/alerts/hints';
import { OrderDefine } from '../order/OrderDefine';
import { CompeteDataCache } from './CompeteDataCache';
import { CompeteEventType as E } from './CompeteEventType';
import { ContestProxy } from './ContestProxy';

/** The army arena. */
export class CompeteProxy extends ContestProxy {
  protected readonly kind = OrderDefine.orderkind.BIWU_KIND;
  protected readonly talismans = CompeteDataCache.TALISMANS;
  protected readonly refusals = {
    join: {
      [-2]: ['FieldModule8'], [-3]: ['FieldModule5'], [-4]: ['FieldModule10'], [-5]: ['FieldModule6'], [-6]: ['FieldModule11'], [-7]: ['FieldModule7'], [-8]: ['FieldModule4'],
      [-9]: ['quenlor_complete_1'], [-10]: ['quenlor_complete_2'], [-11]: ['FieldModule1', 50000], [-12]: ['competeIntroPanel_3'], [-21]: ['FieldModule9'], [-24]: ['competeIntroPanel_3'],
      [-84]: ['quenlor_data_inspire'], [-85]: ['Dlg_Campaign_onInspire'], [-86]: ['quenlor_data_inspire_2'], [-88]: ['quenlor_data_inspire_3'],
    },
    watch: { [-9]: ['quenlor_complete_1'], [-10]: ['quenlor_data_359'] },
  } as const;

  protected get cache(): CompeteDataCache {
    return CompeteDataCache.instance;
  }

  constructor() {
    super({
      join: ['NET_COMM_COMPETE_JOIN', E.NET_COMM_COMPETE_JOIN_REPLAY], see: ['NET_COMM_COMPETE_SEE', E.NET_COMM_COMPETE_SEE_REPLAY],
      came: ['NET_COMM_COMPETE_OTHER_NEW', E.NET_COMM_COMPETE_OTHER_NEW_REPLAY], went: ['NET_COMM_COMPETE_OTHER_LEAVE', E.NET_COMM_COMPETE_OTHER_LEAVE_REPLAY],
      team: ['NET_COMM_COMPETE_TEAM', E.NET_COMM_COMPETE_TEAM_REPLAY], round: ['NET_COMM_COMPETE_SETOVER', E.NET_COMM_COMPETE_SETOVER_REPLAY],
      ranking: ['NET_COMM_COMPETE_RANKING', E.NET_COMM_COMPETE_RANKING_REPLAY], cancelled: ['NET_COMM_COMPETE_NOTOPEN', E.NET_COMM_COMPETE_NOTOPEN_REPLAY],
      leave: ['NET_COMM_COMPETE_LEAVE', E.NET_COMM_COMPETE_LEAVE_REPLAY],
    });
    this.hand(E.NET_COMM_COMPETE_SUPPLY_REPLAY, NetCmd.NET_COMM_COMPETE_SUPPLY);
    this.answer({
      /** Free soldiers of the city fill the player's ranks up. */
      NET_COMM_COMPETE_OWNERSUPPLY: ({ arr }) => {
        let added = 0;
        for (const { nGenID, nArmNum } of arr) {
          const general = GeneralArrModel.getGeneralById(nGenID);
          if (!general) continue;
          const army = ArmyDictModel.dictArmy[general.nArmType];
          if (army) army.nFree -= nArmNum;
          general.nArmsNum += nArmNum;
          added += nArmNum;
        }
        if (added <= 0) return hint('unionWarRoom_23');
        announce(E.NET_COMM_COMPETE_OWNERSUPPLY_REPLAY, added);
      },
    });
  }
}
