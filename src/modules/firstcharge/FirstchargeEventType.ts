import type { EventName } from '../../core/GEventDispatcher';
import { noticesOf, type Reply } from '../../net/messages';
import firstcharge from './firstcharge.messages';

/** Rewards of the first payment. */
export class FirstchargeEventType extends noticesOf(firstcharge) {
  static readonly OPEN_FIRSTCHARGE = 'open_firstcharge';
  static readonly NET_COMM_FIRSTCHARGE_INFO_REPLAY: EventName<[]> = 'NET_COMM_FIRSTCHARGE_INFO_REPLAY';
  static readonly NET_COMM_FIRSTCHARGE_ENCOURAGE_REPLAY: EventName<[reply: Reply<'NET_COMM_FIRSTCHARGE_ENCOURAGE'>]> =
    'NET_COMM_FIRSTCHARGE_ENCOURAGE_REPLAY';
  /** The player took the card that was revealed. */
  static readonly MSG_ANIMATE_END: EventName<[]> = 'MSG_ANIMATE_END';
  /** Opens the payment page. */
  static readonly OPEN_CHARGE: EventName<[]> = 'open_charge';
}
