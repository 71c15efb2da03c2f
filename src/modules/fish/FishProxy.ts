import { announce } from '../../core/GEventDispatcher';
import { ask } from '../../models/ask';
import { PropDictModel } from '../../models/PropDictModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import type { Reply } from '../../net/messages';
import { NetCmd } from '../../net/NetCmd';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { hint } from '../../ui/alerts/hints';
import { FishEventType as E } from './FishEventType';

const GOODS = 1;

/** Takes in what the angler in the garden is told. */
export class FishProxy extends BaseProxy {
  constructor() {
    super();
    this.hand(E.NET_COMM_GARDENFISHINGTIMES_REPLAY, NetCmd.NET_COMM_GARDENFISHINGTIMES);
    this.answer({
      NET_COMM_GARDENFISHINGBEGIN: (result) => {
        if (result > 0) announce(E.NET_COMM_GARDENFISHINGBEGIN_REPLAY);
        else hint(result === -2 ? 'quenlor_data_170_1' : 'quenlor_data_170_2');
      },
      NET_COMM_GARDENFISHINGEXBEGIN: (result) => {
        if (result > 0) announce(E.NET_COMM_GARDENFISHINGEXBEGIN_REPLAY);
        else hint(result === -2 ? 'quenlor_data_172_1' : 'quenlor_data_172_2');
      },
      NET_COMM_GARDENFISHINGEND: (caught) => land(caught, E.NET_COMM_GARDENFISHINGEND_REPLAY),
      NET_COMM_GARDENFISHINGEXEND: (caught) => {
        if (caught.nResult !== -1) PropDictModel.propReduce(C.PROP_DIAOYUGAN);
        land(caught, E.NET_COMM_GARDENFISHINGEXEND_REPLAY);
      },
    });
  }
}

function land({ nCityId, nResult, nFish, nType, nSubType, nNum }: Reply<'NET_COMM_GARDENFISHINGEND'>, event: typeof E.NET_COMM_GARDENFISHINGEND_REPLAY): void {
  if (nResult === -1) return hint('quenlor_data_171');
  if (nCityId !== UserInfoModel.objCity.nId) return;
  if (nType === GOODS) ask('NET_COMM_SOURCEINFO');
  else PropDictModel.propIncrease(nSubType, nNum);
  announce(event, nFish, nType, nSubType, nNum);
}
