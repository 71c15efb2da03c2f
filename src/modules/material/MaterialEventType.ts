import type { EventName } from '../../core/GEventDispatcher';
import { noticesOf } from '../../net/messages';
import material from './material.messages';

/** Blending, forging and refining. */
export class MaterialEventType extends noticesOf(material) {
  static readonly OPEN_MATERIAL = 'open_material';
  static readonly MIXEQUIP_SELECT_MAIN: EventName<[param: { id: number }]> = 'MIXEQUIP_SELECT_MAIN';
  static readonly MIXEQUIP_SELECT_SUB: EventName<[param: { id: number }]> = 'MIXEQUIP_SELECT_SUB';
  static readonly MIXEQUIP_SELECT_ACTIVATOR: EventName<[param: { type: number }]> = 'MIXEQUIP_SELECT_ACTIVATOR';
  static readonly MIXHORSEEQUIP_SELECT_MAIN: EventName<[param: { id: number }]> = 'MIXHORSEEQUIP_SELECT_MAIN';
  static readonly MIXHORSEEQUIP_SELECT_SUB: EventName<[param: { id: number }]> = 'MIXHORSEEQUIP_SELECT_SUB';
  /** A guide book was chosen. */
  static readonly PRODUCE_SELECT: EventName<[param: { id: number }]> = 'PRODUCE_SELECT';
  /** The source of a blend was chosen, and how many to make. */
  static readonly MATERIAL_SELECT: EventName<[param: { id: number; num: number }]> = 'MATERIAL_SELECT';
  static readonly NET_COMM_EQUIPMENTMIX_REPLAY: EventName<[param: { id: number }]> = 'NET_COMM_EQUIPMENTMIX_REPLAY';
  static readonly NET_COMM_ARTIFICE_EQUIP_REPLAY: EventName<[param: { id: number }]> = 'NET_COMM_ARTIFICE_EQUIP_REPLAY';
  static readonly NET_COMM_EQUIPMENTTOBLEND_REPLAY: EventName<[param: { id: number; successNum: number; failureNum: number }]> = 'NET_COMM_EQUIPMENTTOBLEND_REPLAY';
  static readonly NET_COMM_EQUIPMENTTOMAKEUP_REPLAY: EventName<[param: { id: number }]> = 'NET_COMM_EQUIPMENTTOMAKEUP_REPLAY';
  static readonly NET_COMM_EQUIPMENTFORGINGLIST_REPLAY: EventName<[]> = 'NET_COMM_EQUIPMENTFORGINGLIST_REPLAY';
  static readonly NET_COMM_EQUIPMENTFORGEBEGIN_REPLAY: EventName<[]> = 'NET_COMM_EQUIPMENTFORGEBEGIN_REPLAY';
  static readonly NET_COMM_EQUIPMENTFORGECOMPLETE_REPLAY: EventName<[]> = 'NET_COMM_EQUIPMENTFORGECOMPLETE_REPLAY';
  static readonly NET_COMM_EQUIPMENTFORGESPEEDUP_IRON_REPLAY: EventName<[]> = 'NET_COMM_EQUIPMENTFORGESPEEDUP_IRON_REPLAY';
  static readonly NET_COMM_EQUIPMENTFORGECANCEL_REPLAY: EventName<[]> = 'NET_COMM_EQUIPMENTFORGECANCEL_REPLAY';
  /** The queues of the forges and of the elixir furnace are not as they were. */
  static readonly QUEUES = [
    this.NET_COMM_EQUIPMENTFORGINGLIST_REPLAY, this.NET_COMM_EQUIPMENTFORGEBEGIN_REPLAY, this.NET_COMM_EQUIPMENTFORGECOMPLETE_REPLAY,
    this.NET_COMM_EQUIPMENTFORGESPEEDUP_IRON_REPLAY, this.NET_COMM_EQUIPMENTFORGECANCEL_REPLAY,
  ];
}
