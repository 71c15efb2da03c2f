import { noticesOf, request } from '../../net/messages';
import tuntian from './tuntian.messages';

/** Farming garrisons on the world map. */
export class TunTianEventType extends noticesOf(tuntian) {
  static readonly NET_TUNTIAN_RECELL_REQUEST = request('NET_COMM_TUNTIAN_RECALL');
}
