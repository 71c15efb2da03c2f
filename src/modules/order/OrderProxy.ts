import { announce } from '../../core/GEventDispatcher';
import { ask } from '../../models/ask';
import { bringHome, sendOut } from '../../models/duty';
import { PropDictModel } from '../../models/PropDictModel';
import { BaseProxy } from '../../net/BaseProxy';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { hint } from '../../ui/alerts/hints';
import { OrderDataCache } from './OrderDataCache';
import { OrderEventType } from './OrderEventType';

const REFUSALS: Readonly<Record<number, string>> = {
  [-2]: 'FieldModule8', [-3]: 'FieldModule5', [-5]: 'FieldModule6', [-7]: 'FieldModule7', [-11]: 'FieldModule1', [-12]: 'competeIntroPanel_3', [-21]: 'FieldModule9',
  [-84]: 'quenlor_data_inspire', [-85]: 'Dlg_Campaign_onInspire', [-86]: 'quenlor_data_inspire_2',
};
/** So many soldiers must go along at least. */
const LEAST = 100000;

/** Reserves places in contests: whoever is sent there is away from then on. */
export class OrderProxy extends BaseProxy {
  constructor() {
    super();
    this.answer({
      NET_COMM_ORDER_USER_INFO: ({ nResult }, { kind = 0 }) => {
        OrderDataCache.instance.addOrderKind(kind, nResult);
        announce(OrderEventType.NET_COMM_ORDER_USER_INFO_REPLAY, nResult, kind);
      },
      NET_COMM_ORDER_USER_JOIN: ({ nResult, nKind, arrGen }) => {
        if (nResult <= 0) return hint(REFUSALS[nResult] ?? 'order_join_prop_msg', ...(nResult === -11 ? [LEAST] : []));
        PropDictModel.propReduce(ConstantGlobal.PROP_CHUANYINFU);
        hint('order_join_success');
        sendOut(arrGen);
        OrderDataCache.instance.addOrderKind(nKind, 1);
        OrderDataCache.instance.send(nKind, arrGen);
        ask('NET_COMM_SOURCEINFO');
        announce(OrderEventType.NET_COMM_ORDER_USER_JOIN_REPLAY, nResult, nKind);
      },
      NET_COMM_ORDER_USER_RECALL: ({ nResult, nKind, arrGen }) => {
        if (nResult <= 0) return hint('order_recall_fail');
        hint('order_recall_success');
        bringHome(arrGen);
        OrderDataCache.instance.release(nKind);
        announce(OrderEventType.NET_COMM_ORDER_USER_RECALL_REPLAY, nResult, nKind);
      },
    });
  }
}
