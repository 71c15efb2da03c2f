import { announce } from '../../core/GEventDispatcher';
import { WorldTimer } from '../../core/WorldTimer';
import { ask } from '../../models/ask';
import { bringHome, sendOut } from '../../models/duty';
import { PropDictModel } from '../../models/PropDictModel';
import { BaseProxy } from '../../net/BaseProxy';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { coming } from '../../rules/contests';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { hint } from '../../ui/alerts/hints';
import { OrderDataCache } from './OrderDataCache';
import { OrderDefine } from './OrderDefine';
import { OrderEventType } from './OrderEventType';
import { refusalOf } from './refusals';

/** So many soldiers must go along at least; the next battle of the legions has a rule of its own. */
const leastFor = (kind: number): number => {
  const next = coming(Object.values(Ini_Rules.ruleFieldDict), Math.floor(WorldTimer.getTime() / 1000) % 86400);
  return (kind === OrderDefine.orderkind.JUNTUAN_KIND && next?.nArmNum) || 100000;
};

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
        if (nResult <= 0) return hint(refusalOf(nKind, nResult), ...(nResult === -11 ? [leastFor(nKind)] : []));
        PropDictModel.propReduce(ConstantGlobal.PROP_CHUANYINFU);
        hint('order_join_success');
        sendOut(arrGen);
        OrderDataCache.instance.addOrderKind(nKind, 1);
        OrderDataCache.instance.send(nKind, arrGen);
        ask('NET_COMM_SOURCEINFO');
        announce(OrderEventType.NET_COMM_ORDER_USER_JOIN_REPLAY, nResult, nKind);
      },
      NET_COMM_ORDER_USER_RECALL: ({ nResult, nKind, arrGen }) => {
        if (nResult <= 0) return hint(OrderDataCache.instance.hasArmy(nKind, false) ? 'contest_on' : 'order_recall_fail');
        hint('order_recall_success');
        bringHome(arrGen);
        OrderDataCache.instance.release(nKind);
        announce(OrderEventType.NET_COMM_ORDER_USER_RECALL_REPLAY, nResult, nKind);
      },
    });
  }
}
