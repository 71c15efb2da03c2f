import type { EventName } from '../../core/GEventDispatcher';

/** Farming garrisons on the world map. */
export class TunTianEventType {
  static readonly NET_COMM_TUNTIAN_START_REQUEST: EventName<[param: { nTarCityId: number; arrGens: number[]; nType: number }]> =
    'NET_COMM_TUNTIAN_START_REQUEST';
  static readonly NET_TUNTIAN_RECELL_REQUEST: EventName<[param: { tarX: number; tarY: number }]> = 'NET_TUNTIAN_RECELL_REQUEST';
}
