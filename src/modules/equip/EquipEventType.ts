import type { EventName } from '../../core/GEventDispatcher';

/** Equipment of generals. */
export class EquipEventType {
  static readonly OPEN_EQUIP = 'open_equip';
  static readonly EQUIP_TIEUP: EventName = 'EQUIP_TIEUP';
  static readonly NET_COMM_EQUIPMENTHOLDINGLIST_REQUEST: EventName<[]> = 'NET_COMM_EQUIPMENTHOLDINGLIST_REQUEST';
  static readonly NET_COMM_EQUIPMENTHOLDINGLIST_REPLAY: EventName<[]> = 'NET_COMM_EQUIPMENTHOLDINGLIST_REPLAY';
  static readonly NET_COMM_EQUIPMENTTIEUP_REQUEST: EventName<[param: { equipId: number; genId: number; pos?: number }]> =
    'NET_COMM_EQUIPMENTTIEUP_REQUEST';
  static readonly NET_COMM_EQUIPMENTTIEUP_REPLAY: EventName<[]> = 'NET_COMM_EQUIPMENTTIEUP_REPLAY';
  static readonly NET_COMM_EQUIPMENTTIEOFF_REQUEST: EventName<[param: { equipId: number }]> = 'NET_COMM_EQUIPMENTTIEOFF_REQUEST';
  static readonly NET_COMM_EQUIPMENTTIEOFF_REPLAY: EventName<[]> = 'NET_COMM_EQUIPMENTTIEOFF_REPLAY';
  static readonly NET_COMM_EQUIPMENTDURCUT_REQUEST: EventName<[]> = 'NET_COMM_EQUIPMENTDURCUT_REQUEST';
  static readonly NET_COMM_EQUIPMENTDURCUT_REPLAY: EventName<[]> = 'NET_COMM_EQUIPMENTDURCUT_REPLAY';
  static readonly NET_COMM_EQUIPMENTREPAIR_REQUEST: EventName<[param: { equipId: number; propType: number }]> = 'NET_COMM_EQUIPMENTREPAIR_REQUEST';
  static readonly NET_COMM_EQUIPMENTREPAIR_REPLAY: EventName<[]> = 'NET_COMM_EQUIPMENTREPAIR_REPLAY';
  static readonly NET_COMM_EQUIPMENTDROP_REQUEST: EventName<[param: { equipId: number; password: string }]> = 'NET_COMM_EQUIPMENTDROP_REQUEST';
  static readonly NET_COMM_EQUIPMENTDROP_REPLAY: EventName<[]> = 'NET_COMM_EQUIPMENTDROP_REPLAY';
  static readonly NET_COMM_EQUIP_ALLREPAIR_REQUEST: EventName<[param: { assist: number }]> = 'NET_COMM_EQUIP_ALLREPAIR_REQUEST';
  static readonly NET_COMM_EQUIP_ALLREPAIR_REPLAY: EventName<[]> = 'NET_COMM_EQUIP_ALLREPAIR_REPLAY';
  static readonly NET_COMM_EQUIPMENT_UPGRADE_REQUEST: EventName<[param: { equipId: number }]> = 'NET_COMM_EQUIPMENT_UPGRADE_REQUEST';
  static readonly NET_COMM_EQUIPMENT_UPGRADE_REPLAY: EventName<[]> = 'NET_COMM_EQUIPMENT_UPGRADE_REPLAY';
  static readonly NET_COMM_EQUIP_SEND_REQUEST: EventName<[param: { equipId: number; nickname: string; password: string }]> =
    'NET_COMM_EQUIP_SEND_REQUEST';
  static readonly NET_COMM_EQUIP_SEND_REPLAY: EventName<[]> = 'NET_COMM_EQUIP_SEND_REPLAY';
  static readonly NET_COMM_EQUIP_RECEIVED_REQUEST: EventName<[]> = 'NET_COMM_EQUIP_RECEIVED_REQUEST';
  static readonly NET_COMM_EQUIP_RECEIVED_REPLAY: EventName<[]> = 'NET_COMM_EQUIP_RECEIVED_REPLAY';
  static readonly NET_COMM_EQUIP_HOLE_REQUEST: EventName<[param: { equipId: number }]> = 'NET_COMM_EQUIP_HOLE_REQUEST';
  static readonly NET_COMM_EQUIP_HOLE_REPLAY: EventName<[]> = 'NET_COMM_EQUIP_HOLE_REPLAY';
  static readonly NET_COMM_EQUIP_TAKE_STONE_REQUEST: EventName<[param: { equipId: number; stoneType: number }]> = 'NET_COMM_EQUIP_TAKE_STONE_REQUEST';
  static readonly NET_COMM_EQUIP_TAKE_STONE_REPLAY: EventName<[]> = 'NET_COMM_EQUIP_TAKE_STONE_REPLAY';
  static readonly NET_COMM_EQUIP_TAKEOFF_STONE_REQUEST: EventName<[param: { equipId: number; stoneType: number }]> =
    'NET_COMM_EQUIP_TAKEOFF_STONE_REQUEST';
  static readonly NET_COMM_EQUIP_TAKEOFF_STONE_REPLAY: EventName<[]> = 'NET_COMM_EQUIP_TAKEOFF_STONE_REPLAY';
  static readonly NET_COMM_FREE_MASTER_REQUEST: EventName<[]> = 'NET_COMM_FREE_MASTER_REQUEST';
  static readonly NET_COMM_FREE_MASTER_REPLAY: EventName<[param: { result: number; tmp?: { nEquipType: number; nEquipId: number }[] }]> =
    'NET_COMM_FREE_MASTER_REPLAY';
  static readonly NET_COMM_MASTER_REQUEST: EventName<[param: { nNum: number }]> = 'NET_COMM_MASTER_REQUEST';
  static readonly NET_COMM_MASTER_REPLAY: EventName<[param: { result: number; tmp?: { nEquipType: number; nEquipId: number }[] }]> =
    'NET_COMM_MASTER_REPLAY';
}
