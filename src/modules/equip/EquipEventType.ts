import type { EventName } from '../../core/GEventDispatcher';
import { request } from '../../net/messages';

/** What the equipment master gave: nothing where there was no room for it. */
export interface Draw {
  result: number;
  tmp?: { nEquipType: number; nEquipId: number }[];
}

/** Equipment of generals. */
export class EquipEventType {
  static readonly OPEN_EQUIP = 'open_equip';
  static readonly NET_COMM_EQUIPMENTTIEUP_REQUEST = request('NET_COMM_EQUIPMENTTIEUP');
  static readonly NET_COMM_EQUIPMENTTIEOFF_REQUEST = request('NET_COMM_EQUIPMENTTIEOFF');
  static readonly NET_COMM_EQUIPMENTREPAIR_REQUEST = request('NET_COMM_EQUIPMENTREPAIR');
  static readonly NET_COMM_EQUIPMENTDROP_REQUEST = request('NET_COMM_EQUIPMENTDROP');
  static readonly NET_COMM_EQUIP_ALLREPAIR_REQUEST = request('NET_COMM_EQUIP_ALLREPAIR');
  static readonly NET_COMM_EQUIPMENT_UPGRADE_REQUEST = request('NET_COMM_EQUIPMENT_UPGRADE');
  static readonly NET_COMM_EQUIP_SEND_REQUEST = request('NET_COMM_EQUIP_SEND');
  static readonly NET_COMM_EQUIP_HOLE_REQUEST = request('NET_COMM_EQUIP_HOLE');
  static readonly NET_COMM_EQUIP_TAKE_STONE_REQUEST = request('NET_COMM_EQUIP_TAKE_STONE');
  static readonly NET_COMM_EQUIP_TAKEOFF_STONE_REQUEST = request('NET_COMM_EQUIP_TAKEOFF_STONE');
  static readonly NET_COMM_FREE_MASTER_REQUEST = request('NET_COMM_FREE_MASTER');
  static readonly NET_COMM_FREE_MASTER_REPLAY: EventName<[draw: Draw]> = 'NET_COMM_FREE_MASTER_REPLAY';
  static readonly NET_COMM_MASTER_REQUEST = request('NET_COMM_MASTER');
  static readonly NET_COMM_MASTER_REPLAY: EventName<[draw: Draw]> = 'NET_COMM_MASTER_REPLAY';
}
