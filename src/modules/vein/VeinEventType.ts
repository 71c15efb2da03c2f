import type { EventName } from '../../core/GEventDispatcher';

/** Meridians of generals. `vein` is the number of an acupoint. */
export class VeinEventType {
  static readonly OPEN_VEIN = 'open_vein';
  /** Shows another background behind the meridians. */
  static readonly CHANGE_VEIN_BG: EventName<[param: { img: string }]> = 'CHANGE_VEIN_BG';
  static readonly VEIN_SELECT_EQUIPID: EventName<[param: { kind: number; equipId: number }]> = 'VEIN_SELECT_EQUIPID';
  static readonly NET_COMM_VEIN_INFO_REQUEST: EventName<[]> = 'NET_COMM_VEIN_INFO_REQUEST';
  static readonly NET_COMM_VEIN_INFO_REPLAY: EventName<[]> = 'NET_COMM_VEIN_INFO_REPLAY';
  static readonly NET_COMM_VEIN_UPGRADE_REQUEST: EventName<[param: { id: number; vein: number }]> = 'NET_COMM_VEIN_UPGRADE_REQUEST';
  static readonly NET_COMM_VEIN_UPGRADE_REPLAY: EventName<[param: { gen: number; vein: number }]> = 'NET_COMM_VEIN_UPGRADE_REPLAY';
  static readonly NET_COMM_VEIN_PROPACTIVE_REQUEST: EventName<[param: { id: number; prop: number; password: string }]> =
    'NET_COMM_VEIN_PROPACTIVE_REQUEST';
  static readonly NET_COMM_VEIN_PROPACTIVE_REPLAY: EventName<[param: { prop: number; num: number }]> = 'NET_COMM_VEIN_PROPACTIVE_REPLAY';
  static readonly NET_COMM_VEIN_WAR_REQUEST: EventName<[param: { id: number; vein: number; inspire: number; gens: number[] }]> =
    'NET_COMM_VEIN_WAR_REQUEST';
  static readonly NET_COMM_VEIN_WAR_REPLAY: EventName<[param: { win: boolean; gen: number; vein: number }]> = 'NET_COMM_VEIN_WAR_REPLAY';
}
