import type { EventName } from '../../core/GEventDispatcher';

/** Equipment of horses. */
export class HorseEquipEventType {
  static readonly OPEN_HORSEEQUIP = 'open_horseequip';
  static readonly NET_COMM_HORSEEQUIP_HOLDING_REQUEST: EventName<[]> = 'NET_COMM_HORSEEQUIP_HOLDING_REQUEST';
  static readonly NET_COMM_HORSEEQUIP_HOLDING_REPLAY: EventName<[]> = 'NET_COMM_HORSEEQUIP_HOLDING_REPLAY';
  static readonly NET_COMM_HORSEEQUIP_TIEUP_REQUEST: EventName<[param: { equipId: number; horseId: number }]> = 'NET_COMM_HORSEEQUIP_TIEUP_REQUEST';
  static readonly NET_COMM_HORSEEQUIP_TIEUP_REPLAY: EventName<[]> = 'NET_COMM_HORSEEQUIP_TIEUP_REPLAY';
  static readonly NET_COMM_HORSEEQUIP_TIEOFF_REQUEST: EventName<[param: { id: number }]> = 'NET_COMM_HORSEEQUIP_TIEOFF_REQUEST';
  static readonly NET_COMM_HORSEEQUIP_TIEOFF_REPLAY: EventName<[]> = 'NET_COMM_HORSEEQUIP_TIEOFF_REPLAY';
  static readonly NET_COMM_HORSEEQUIP_DURCUT_REQUEST: EventName<[]> = 'NET_COMM_HORSEEQUIP_DURCUT_REQUEST';
  static readonly NET_COMM_HORSEEQUIP_DURCUT_REPLAY: EventName<[]> = 'NET_COMM_HORSEEQUIP_DURCUT_REPLAY';
  static readonly NET_COMM_HORSEEQUIP_REPAIR_REQUEST: EventName<[param: { id: number; prop: number }]> = 'NET_COMM_HORSEEQUIP_REPAIR_REQUEST';
  static readonly NET_COMM_HORSEEQUIP_REPAIR_REPLAY: EventName<[]> = 'NET_COMM_HORSEEQUIP_REPAIR_REPLAY';
  static readonly NET_COMM_HORSEEQUIP_DROP_REQUEST: EventName<[param: { equipId: number; password: string }]> = 'NET_COMM_HORSEEQUIP_DROP_REQUEST';
  static readonly NET_COMM_HORSEEQUIP_DROP_REPLAY: EventName<[]> = 'NET_COMM_HORSEEQUIP_DROP_REPLAY';
  static readonly NET_COMM_HORSEEQUIP_ALLREPAIR_REQUEST: EventName<[param: { assist: number }]> = 'NET_COMM_HORSEEQUIP_ALLREPAIR_REQUEST';
  static readonly NET_COMM_HORSEEQUIP_ALLREPAIR_REPLAY: EventName<[]> = 'NET_COMM_HORSEEQUIP_ALLREPAIR_REPLAY';
  static readonly NET_COMM_HORSEEQUIP_UPGRADE_REQUEST: EventName<[param: { equipId: number }]> = 'NET_COMM_HORSEEQUIP_UPGRADE_REQUEST';
  static readonly NET_COMM_HORSEEQUIP_UPGRADE_REPLAY: EventName<[]> = 'NET_COMM_HORSEEQUIP_UPGRADE_REPLAY';
  static readonly NET_COMM_HORSEEQUIP_SEND_REQUEST: EventName<[param: { equipId: number; nickname: string; password: string }]> =
    'NET_COMM_HORSEEQUIP_SEND_REQUEST';
  static readonly NET_COMM_HORSEEQUIP_SEND_REPLAY: EventName<[]> = 'NET_COMM_HORSEEQUIP_SEND_REPLAY';
  static readonly NET_COMM_HORSEEQUIP_RECEIVED_REQUEST: EventName<[]> = 'NET_COMM_HORSEEQUIP_RECEIVED_REQUEST';
  static readonly NET_COMM_HORSEEQUIP_RECEIVED_REPLAY: EventName<[]> = 'NET_COMM_HORSEEQUIP_RECEIVED_REPLAY';
  static readonly NET_COMM_HORSE_EQUIP_HOLE_REQUEST: EventName<[param: { equipId: number }]> = 'NET_COMM_HORSE_EQUIP_HOLE_REQUEST';
  static readonly NET_COMM_HORSE_EQUIP_HOLE_REPLAY: EventName<[]> = 'NET_COMM_HORSE_EQUIP_HOLE_REPLAY';
  static readonly NET_COMM_HORSE_EQUIP_TAKE_STONE_REQUEST: EventName<[param: { equipId: number; stoneType: number }]> =
    'NET_COMM_HORSE_EQUIP_TAKE_STONE_REQUEST';
  static readonly NET_COMM_HORSE_EQUIP_TAKE_STONE_REPLAY: EventName<[]> = 'NET_COMM_HORSE_EQUIP_TAKE_STONE_REPLAY';
  static readonly NET_COMM_HORSE_EQUIP_TAKEOFF_STONE_REQUEST: EventName<[param: { equipId: number; stoneType: number }]> =
    'NET_COMM_HORSE_EQUIP_TAKEOFF_STONE_REQUEST';
  static readonly NET_COMM_HORSE_EQUIP_TAKEOFF_STONE_REPLAY: EventName<[]> = 'NET_COMM_HORSE_EQUIP_TAKEOFF_STONE_REPLAY';
}
