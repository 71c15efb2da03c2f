import type { EventName } from '../../core/GEventDispatcher';
import { request } from '../../net/messages';

/** Meridians of generals. `vein` is the number of an acupoint. */
export class VeinEventType {
  static readonly OPEN_VEIN = 'open_vein';
  static readonly VEIN_SELECT_EQUIPID: EventName<[param: { kind: number; equipId: number }]> = 'VEIN_SELECT_EQUIPID';
  static readonly NET_COMM_VEIN_UPGRADE_REQUEST = request('NET_COMM_VEIN_UPGRADE');
  static readonly NET_COMM_VEIN_UPGRADE_REPLAY: EventName<[param: { gen: number; vein: number }]> = 'NET_COMM_VEIN_UPGRADE_REPLAY';
  static readonly NET_COMM_VEIN_PROPACTIVE_REQUEST = request('NET_COMM_VEIN_PROPACTIVE');
  /** What became of a kind of statue; without a number, nothing: all is still there. */
  static readonly NET_COMM_VEIN_PROPACTIVE_REPLAY: EventName<[param: { statue: number; prop?: number; num?: number }]> = 'NET_COMM_VEIN_PROPACTIVE_REPLAY';
  static readonly NET_COMM_VEIN_WAR_REQUEST = request('NET_COMM_VEIN_WAR');
  static readonly NET_COMM_VEIN_WAR_REPLAY: EventName<[param: { win: boolean; gen: number; vein: number }]> = 'NET_COMM_VEIN_WAR_REPLAY';
}
