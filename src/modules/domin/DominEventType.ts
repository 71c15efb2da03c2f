import type { EventName } from '../../core/GEventDispatcher';
import type { Reply } from '../../net/messages';

/** Domination of the world's cities. */
export class DominEventType {
  static readonly OPEN_DOMIN = 'open_domin';
  static readonly NET_COMM_DOMIN_MAP_REQUEST: EventName<[]> = 'NET_COMM_DOMIN_MAP_REQUEST';
  static readonly NET_COMM_DOMIN_MAP_REPLAY: EventName<[reply: Reply<'NET_COMM_DOMIN_MAP'>]> = 'NET_COMM_DOMIN_MAP_REPLAY';
  static readonly NET_COMM_DOMIN_CHANGE_IMAGE_REQUEST: EventName<[param: { image: number }]> = 'NET_COMM_DOMIN_CHANGE_IMAGE_REQUEST';
  static readonly NET_COMM_DOMIN_CHANGE_IMAGE_REPLAY: EventName<[]> = 'NET_COMM_DOMIN_CHANGE_IMAGE_REPLAY';
  static readonly NET_COMM_DOMIN_ATTACK_REQUEST: EventName<[param: { level: number; image: number; gens: number[]; inspire: number }]> =
    'NET_COMM_DOMIN_ATTACK_REQUEST';
  static readonly NET_COMM_DOMIN_ATTACK_REPLAY: EventName<[]> = 'NET_COMM_DOMIN_ATTACK_REPLAY';
  static readonly NET_COMM_DOMIN_HISTORY_REQUEST: EventName<[]> = 'NET_COMM_DOMIN_HISTORY_REQUEST';
  static readonly NET_COMM_DOMIN_HISTORY_REPLAY: EventName<[reply: Reply<'NET_COMM_DOMIN_HISTORY'>]> = 'NET_COMM_DOMIN_HISTORY_REPLAY';
  static readonly NET_COMM_DOMINATE_WORLD_WAR_ADD_REQUEST: EventName<[]> = 'NET_COMM_DOMINATE_WORLD_WAR_ADD_REQUEST';
  static readonly NET_COMM_DOMINATE_WORLD_WAR_ADD_REPLAY: EventName<[]> = 'NET_COMM_DOMINATE_WORLD_WAR_ADD_REPLAY';
  static readonly NET_COMM_DOMINATE_WORLD_RES_GET_REQUEST: EventName<[param: { level: number }]> = 'NET_COMM_DOMINATE_WORLD_RES_GET_REQUEST';
  static readonly NET_COMM_DOMINATE_WORLD_RES_GET_REPLAY: EventName<[]> = 'NET_COMM_DOMINATE_WORLD_RES_GET_REPLAY';
  static readonly NET_COMM_DOMINATE_WORLD_DISERT_CITY_REQUEST: EventName<[param: { level: number }]> = 'NET_COMM_DOMINATE_WORLD_DISERT_CITY_REQUEST';
  static readonly NET_COMM_DOMINATE_WORLD_DISERT_CITY_REPLAY: EventName<[]> = 'NET_COMM_DOMINATE_WORLD_DISERT_CITY_REPLAY';
  static readonly NET_COMM_DOMINATE_WORLD_RES_INFO_REQUEST: EventName<[]> = 'NET_COMM_DOMINATE_WORLD_RES_INFO_REQUEST';
  static readonly NET_COMM_DOMINATE_WORLD_RES_INFO_REPLAY: EventName<[]> = 'NET_COMM_DOMINATE_WORLD_RES_INFO_REPLAY';
  static readonly NET_COMM_DOMINATE_WORLD_FLAG_REQUEST: EventName<[param: { pic: number; txtColor: number; content: string }]> =
    'NET_COMM_DOMINATE_WORLD_FLAG_REQUEST';
  static readonly NET_COMM_DOMINATE_WORLD_FLAG_REPLAY: EventName<[]> = 'NET_COMM_DOMINATE_WORLD_FLAG_REPLAY';
  static readonly NET_COMM_DOMINATE_WORLD_ARM_INFO_REQUEST: EventName<[param: { level: number }]> = 'NET_COMM_DOMINATE_WORLD_ARM_INFO_REQUEST';
  static readonly NET_COMM_DOMINATE_WORLD_ARM_INFO_REPLAY: EventName<[]> = 'NET_COMM_DOMINATE_WORLD_ARM_INFO_REPLAY';
  static readonly NET_COMM_DOMINATE_WORLD_SOUL_INFO_REQUEST: EventName<[]> = 'NET_COMM_DOMINATE_WORLD_SOUL_INFO_REQUEST';
  static readonly NET_COMM_DOMINATE_WORLD_SOUL_INFO_REPLAY: EventName<[reply: Reply<'NET_COMM_DOMINATE_WORLD_SOUL_INFO'>]> =
    'NET_COMM_DOMINATE_WORLD_SOUL_INFO_REPLAY';
  static readonly NET_COMM_DOMINATE_WORLD_NO_WAR_REQUEST: EventName<[param: { level: number; prop: number }]> =
    'NET_COMM_DOMINATE_WORLD_NO_WAR_REQUEST';
  static readonly NET_COMM_DOMINATE_WORLD_NO_WAR_REPLAY: EventName<[]> = 'NET_COMM_DOMINATE_WORLD_NO_WAR_REPLAY';
  static readonly NET_COMM_DOMINATE_WORLD_ALL_NO_WAR_REQUEST: EventName<[param: { prop: number }]> = 'NET_COMM_DOMINATE_WORLD_ALL_NO_WAR_REQUEST';
  static readonly NET_COMM_DOMINATE_WORLD_ALL_NO_WAR_REPLAY: EventName<[]> = 'NET_COMM_DOMINATE_WORLD_ALL_NO_WAR_REPLAY';
  static readonly NET_COMM_DOMIN_MAP_UPGRADE_REQUEST: EventName<[param: { nLevel: number; nPayType: number }]> = 'NET_COMM_DOMIN_MAP_UPGRADE_REQUEST';
  static readonly NET_COMM_DOMIN_MAP_UPGRADE_REPLAY: EventName<[reply: Reply<'NET_COMM_DOMIN_MAP_UPGRADE'>]> = 'NET_COMM_DOMIN_MAP_UPGRADE_REPLAY';
  static readonly NET_COMM_DOMIN_DRAGON_INFO_REQUEST: EventName<[]> = 'NET_COMM_DOMIN_DRAGON_INFO_REQUEST';
  static readonly NET_COMM_DOMIN_DRAGON_INFO_REPLAY: EventName<[reply: Reply<'NET_COMM_DOMIN_DRAGON_INFO'>]> = 'NET_COMM_DOMIN_DRAGON_INFO_REPLAY';
  static readonly NET_COMM_DOMIN_DRAGON_CONTRIBUTE_REQUEST: EventName<[param: { nNum: number }]> = 'NET_COMM_DOMIN_DRAGON_CONTRIBUTE_REQUEST';
  static readonly NET_COMM_DOMIN_DRAGON_CONTRIBUTE_REPLAY: EventName<[reply: Reply<'NET_COMM_DOMIN_DRAGON_CONTRIBUTE'>]> =
    'NET_COMM_DOMIN_DRAGON_CONTRIBUTE_REPLAY';
}
