import { GlobalMessage } from '../../core/GlobalMessage';
import { PropDictModel } from '../../models/PropDictModel';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { hint } from '../../ui/alerts/hints';
import { muster } from '../worldmap/muster';
import { atTheDoor } from './openings';

/** Says what a reserved place costs, and has the player choose who waits for it. */
export function book(contest: { kind: number; level: number }): void {
  if (!PropDictModel.bHavePorpByType(ConstantGlobal.PROP_CHUANYINFU)) return hint('order_join_prop_msg');
  hint('order_terms');
  const entry = atTheDoor(contest.kind);
  if (entry) GlobalMessage.getInstance().showText(entry);
  muster('NET_COMM_ORDER_USER_JOIN', contest);
}
