import type { EventName } from '../../core/GEventDispatcher';
import { noticesOf } from '../../net/messages';
import vein from './vein.messages';

/** Meridians of generals. `vein` is the number of an acupoint. */
export class VeinEventType extends noticesOf(vein) {
  static readonly OPEN_VEIN = 'open_vein';
  static readonly VEIN_SELECT_EQUIPID: EventName<[param: { kind: number; equipId: number }]> = 'VEIN_SELECT_EQUIPID';
  static readonly NET_COMM_VEIN_UPGRADE_REPLAY: EventName<[param: { gen: number; vein: number }]> = 'NET_COMM_VEIN_UPGRADE_REPLAY';
  /** What became of a kind of statue; without a number, nothing: all is still there. */
  static readonly NET_COMM_VEIN_PROPACTIVE_REPLAY: EventName<[param: { statue: number; prop?: number; num?: number }]> = 'NET_COMM_VEIN_PROPACTIVE_REPLAY';
  static readonly NET_COMM_VEIN_WAR_REPLAY: EventName<[param: { win: boolean; gen: number; vein: number }]> = 'NET_COMM_VEIN_WAR_REPLAY';
}
