import { MarchState } from '../../models/EventData';
import { PropDictModel } from '../../models/PropDictModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import type { Answers } from '../../net/BaseProxy';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { hint } from '../../ui/alerts/hints';

/** The replies to items that are used on marches under way. */
export const marchItems: Answers = {
  /** A march is there at once. Everybody who sees it hears that; what it has cost is told where it was asked for. */
  NET_COMM_WAR_ARRIVENOW: ({ nResult, nWarid, nPropNum }, { id }) => {
    if (nResult < 0) return hint('Widget_EventStatus4');
    PropDictModel.propReduce(C.PROP_CHUANYINFU, nPropNum);
    if (id) hint('Widget_EventStatus3', nPropNum);
    for (const march of UserInfoModel.arrTimerEvents) if (march.nDBId === nWarid) march.nRestTime = 0;
  },
  /** A maze of stones turns an enemy back, or he finds his way through. */
  NET_COMM_PROPUSE_WITHDRAW: ({ nResult, nEvent }) => {
    if (nResult > 0 || nResult === -3) PropDictModel.propReduce(C.PROP_BAGUAZHEN);
    const march = nResult > 0 && UserInfoModel.arrTimerEvents.find(({ nDBId }) => nDBId === nEvent);
    if (march) march.nCountState = MarchState.ENDED;
    hint(nResult > 0 ? 'quenlor_data_226' : ({ [-3]: 'quenlor_data_226_1', [-2]: 'quenlor_data_226_2' }[nResult] ?? 'quenlor_data_72'));
  },
  /** What the scout saw comes as a report. */
  NET_COMM_PROPUSE_ENEMYINFO: ({ nResult }) => {
    if (nResult > 0) PropDictModel.propReduce(C.PROP_TANMA);
    hint(nResult > 0 ? 'quenlor_data_224_1' : nResult === -2 ? 'Dlg_PropConsume_onPropClick_2' : 'quenlor_data_72');
  },
};
