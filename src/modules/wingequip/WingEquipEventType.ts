import type { EventName } from '../../core/GEventDispatcher';
import { request } from '../../net/messages';

/** Wings and god equipment. */
export class WingEquipEventType {
  /** A general has another wing, which is named where it took the place of one. */
  static readonly GENERAL_WING_REFRESH: EventName<[param?: { equipId: number }]> = 'GENERAL_WING_REFRESH';
  static readonly NET_COMM_GENERAL_TAKEON_WING_REQUEST = request('NET_COMM_GENERAL_TAKEON_WING');
  static readonly NET_COMM_GENERAL_REPLACE_WING_REQUEST = request('NET_COMM_GENERAL_REPLACE_WING');
  static readonly NET_COMM_HORSE_TAKEON_WING_EQUIP_REQUEST = request('NET_COMM_HORSE_TAKEON_WING_EQUIP');
  static readonly NET_COMM_HORSE_TAKEOFF_WING_EQUIP_REQUEST = request('NET_COMM_HORSE_TAKEOFF_WING_EQUIP');
  static readonly NET_COMM_WING_GOD_EQUIP_UPGRADE_REQUEST = request('NET_COMM_WING_GOD_EQUIP_UPGRADE');
  static readonly NET_COMM_WING_GOD_EQUIP_UPGRADE_FINISH_REQUEST = request('NET_COMM_WING_GOD_EQUIP_UPGRADE_FINISH');
  static readonly NET_COMM_WING_GOD_EQUIP_UPGRADE_ACC_REQUEST = request('NET_COMM_WING_GOD_EQUIP_UPGRADE_ACC');
}
