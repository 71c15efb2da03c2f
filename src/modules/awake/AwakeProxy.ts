/*
 * Settles the server's reply to an awakening: it works out whether an attempt was charged, takes
 * the items off, updates the general, asks for the stocks anew and then announces the outcome.
 */
import { announce } from '../../core/GEventDispatcher';
import { ask } from '../../models/ask';
import { AwakeUtils } from '../../models/AwakeUtils';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { PropDictModel } from '../../models/PropDictModel';
import { BaseProxy } from '../../net/BaseProxy';
import { hint } from '../../ui/alerts/hints';
import { AwakeEventType } from './AwakeEventType';

/** Takes in how an awakening ended. */
export class AwakeProxy extends BaseProxy {
  constructor() {
    super();
    this.answer({
      NET_COMM_GENERAL_AWAKE: ({ nResult, nGenId, nAwakenLevel, nAwakenNum }) => {
        const general = GeneralArrModel.getGeneralById(nGenId);
        if (!general) return;
        // A refused attempt that was counted has been charged too.
        if (nResult <= 0 && nAwakenNum === general.awakeNum) return hint('quenlor_data_249_3');
        const isAwake = nResult > 0 && nAwakenLevel > general.awakeLevel;
        const level = nResult > 0 ? nAwakenLevel : general.awakeLevel;
        // The level the attempt aimed at, which sets its price. From level 1, a success gives
        // level 2 and a failure leaves 1, but both pay for level 2.
        const tried = isAwake ? level : level + 1;
        PropDictModel.propReduce(AwakeUtils.getAwakePropType(tried), AwakeUtils.getAwakePropNum(tried));
        Object.assign(general, { awakeLevel: level, awakeNum: nAwakenNum });
        // Follows the assignment because the gain in soldiers belongs to the level just reached.
        if (isAwake) general.awakeArmMaxChange();
        ask('NET_COMM_SOURCEINFO');
        announce(AwakeEventType.NET_COMM_GENERAL_AWAKE_REPLAY, { isAwake, nGenId });
      },
    });
  }
}
