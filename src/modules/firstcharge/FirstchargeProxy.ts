import { announce } from '../../core/GEventDispatcher';
import { Data_HorseRoom } from '../../models/Data_HorseRoom';
import { EquipmentDictModel } from '../../models/EquipmentDictModel';
import { FirstChargeModel } from '../../models/FirstChargeModel';
import { PropDictModel } from '../../models/PropDictModel';
import { BaseProxy } from '../../net/BaseProxy';
import { FirstchargeEventType } from './FirstchargeEventType';

const AS_SOUL = 3;

/** Takes in what the first payments bring. */
export class FirstchargeProxy extends BaseProxy {
  constructor() {
    super();
    this.answer({
      NET_COMM_FIRSTCHARGE_INFO: ({ nFirstMoney, nMonthMoney, arr }) => {
        Object.assign(FirstChargeModel.instance, { nFirstMoney, nMonthMoney, nAwardInfoArr: arr });
        announce(FirstchargeEventType.NET_COMM_FIRSTCHARGE_INFO_REPLAY);
      },
      NET_COMM_FIRSTCHARGE_ENCOURAGE: (reply) => {
        const { nResult, nKind, nGenType, nAdd, nId } = reply;
        if (nResult <= 0) return;
        FirstChargeModel.instance.onEncourage(nKind);
        announce(FirstchargeEventType.NET_COMM_FIRSTCHARGE_ENCOURAGE_REPLAY, reply);
        if (nAdd === AS_SOUL) PropDictModel.soulIncrease(nGenType);
        if (nKind === FirstChargeModel.FIRSTCHARGE_EQUIP) EquipmentDictModel.equipmentIncrease(nId, nGenType);
        if (nKind === FirstChargeModel.FIRSTCHARGE_HORSE) Data_HorseRoom.instance.newHorse(nId, nGenType);
        if (nKind === FirstChargeModel.FIRSTCHARGE_PET) PropDictModel.propIncrease(nGenType);
      },
    });
  }
}
