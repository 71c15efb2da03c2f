import type { EventName } from '../../core/GEventDispatcher';
import { noticesOf, type Reply } from '../../net/messages';
import town from './town.messages';

/** The town, its workshops and the temple. */
export class TownEventType extends noticesOf(town) {
  static readonly OPEN_TOWN = 'open_town';
  static readonly NET_COMM_GOD_EVIL_NPC_INFO_REPLAY: EventName<[]> = 'NET_COMM_GOD_EVIL_NPC_INFO_REPLAY';
  static readonly NET_COMM_GOD_EVIL_NPC_WAR_REPLAY: EventName<[]> = 'NET_COMM_GOD_EVIL_NPC_WAR_REPLAY';
  static readonly NET_COMM_GOD_EVIL_BUY_GENERAL_REPLAY: EventName<[]> = 'NET_COMM_GOD_EVIL_BUY_GENERAL_REPLAY';
  static readonly NET_COMM_GOD_EVIL_BUY_EQUIP_REPLAY: EventName<[]> = 'NET_COMM_GOD_EVIL_BUY_EQUIP_REPLAY';
  static readonly MSG_MIXSTONE_MAIN_SELECT: EventName<[param: { stoneType: number }]> = 'MSG_MIXSTONE_MAIN_SELECT';
  static readonly MSG_MIXSTONE_SUB_SELECT: EventName<[param: { stoneType: number }]> = 'MSG_MIXSTONE_SUB_SELECT';
  static readonly NET_COMM_STONE_MIX_REPLAY: EventName<[param: { stoneType: number }]> = 'NET_COMM_STONE_MIX_REPLAY';
  /** `makeid` is 0 for a material, 1 for a product. */
  static readonly MSG_MAKE_SELECT: EventName<[param: { id: number; num: number; kindId: number; makeid: number }]> = 'MSG_MAKE_SELECT';
  static readonly NET_COMM_SKILL_MIX_REPLAY: EventName<[reply: Reply<'NET_COMM_SKILL_MIX'>]> = 'NET_COMM_SKILL_MIX_REPLAY';
  static readonly NET_COMM_PET_MIX_REPLAY: EventName<[reply: Reply<'NET_COMM_PET_MIX'>]> = 'NET_COMM_PET_MIX_REPLAY';
  static readonly NET_COMM_MYSTERY_TOBLEND_REPLAY: EventName<[reply: Reply<'NET_COMM_MYSTERY_TOBLEND'>]> = 'NET_COMM_MYSTERY_TOBLEND_REPLAY';
}
