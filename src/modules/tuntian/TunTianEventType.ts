import { request } from '../../net/messages';

/** Farming garrisons on the world map. */
export class TunTianEventType {
  static readonly NET_COMM_TUNTIAN_START_REQUEST = request('NET_COMM_TUNTIAN_START');
  static readonly NET_TUNTIAN_RECELL_REQUEST = request('NET_COMM_TUNTIAN_RECALL');
}
