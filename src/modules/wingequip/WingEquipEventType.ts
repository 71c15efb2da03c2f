import type { EventName } from '../../core/GEventDispatcher';

/** Wings and god equipment. */
export class WingEquipEventType {
  static readonly OPEN_WINGEQUIP = 'open_wingequip';
  static readonly GENERAL_WING_REFRESH: EventName<[param?: { equipId: number }]> = 'GENERAL_WING_REFRESH';
  static readonly NET_COMM_WING_EQUIP_INFO_REQUEST: EventName<[]> = 'NET_COMM_WING_EQUIP_INFO_REQUEST';
  static readonly NET_COMM_WING_EQUIP_INFO_REPLAY: EventName<[]> = 'NET_COMM_WING_EQUIP_INFO_REPLAY';
  static readonly NET_COMM_GENERAL_TAKEON_WING_REQUEST: EventName<[param: { genId: number; equipId: number }]> =
    'NET_COMM_GENERAL_TAKEON_WING_REQUEST';
  static readonly NET_COMM_GENERAL_TAKEON_WING_REPLAY: EventName<[]> = 'NET_COMM_GENERAL_TAKEON_WING_REPLAY';
  static readonly NET_COMM_GENERAL_REPLACE_WING_REQUEST: EventName<[param: { genId: number; equipId: number }]> =
    'NET_COMM_GENERAL_REPLACE_WING_REQUEST';
  static readonly NET_COMM_GENERAL_REPLACE_WING_REPLAY: EventName<[]> = 'NET_COMM_GENERAL_REPLACE_WING_REPLAY';
  static readonly NET_COMM_HORSE_TAKEON_WING_EQUIP_REQUEST: EventName<[param: { horseId: number; equipId: number }]> =
    'NET_COMM_HORSE_TAKEON_WING_EQUIP_REQUEST';
  static readonly NET_COMM_HORSE_TAKEON_WING_EQUIP_REPLAY: EventName<[]> = 'NET_COMM_HORSE_TAKEON_WING_EQUIP_REPLAY';
  static readonly NET_COMM_HORSE_TAKEOFF_WING_EQUIP_REQUEST: EventName<[param: { horseId: number; equipId: number }]> =
    'NET_COMM_HORSE_TAKEOFF_WING_EQUIP_REQUEST';
  static readonly NET_COMM_HORSE_TAKEOFF_WING_EQUIP_REPLAY: EventName<[]> = 'NET_COMM_HORSE_TAKEOFF_WING_EQUIP_REPLAY';
  static readonly NET_COMM_WING_GOD_EQUIP_UPGRADE_REQUEST: EventName<[param: { id: number }]> = 'NET_COMM_WING_GOD_EQUIP_UPGRADE_REQUEST';
  static readonly NET_COMM_WING_GOD_EQUIP_UPGRADE_REPLAY: EventName<[]> = 'NET_COMM_WING_GOD_EQUIP_UPGRADE_REPLAY';
  static readonly NET_COMM_WING_GOD_EQUIP_UPGRADE_FINISH_REQUEST: EventName<[param: { id: number }]> =
    'NET_COMM_WING_GOD_EQUIP_UPGRADE_FINISH_REQUEST';
  static readonly NET_COMM_WING_GOD_EQUIP_UPGRADE_FINISH_REPLAY: EventName<[]> = 'NET_COMM_WING_GOD_EQUIP_UPGRADE_FINISH_REPLAY';
  static readonly NET_COMM_WING_GOD_EQUIP_UPGRADE_ACC_REQUEST: EventName<[param: { id: number; prop: number; num: number }]> =
    'NET_COMM_WING_GOD_EQUIP_UPGRADE_ACC_REQUEST';
  static readonly NET_COMM_WING_GOD_EQUIP_UPGRADE_ACC_REPLAY: EventName<[]> = 'NET_COMM_WING_GOD_EQUIP_UPGRADE_ACC_REPLAY';
}
