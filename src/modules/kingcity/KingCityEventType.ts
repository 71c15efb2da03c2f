import type { EventName } from '../../core/GEventDispatcher';
import { noticesOf, type Reply } from '../../net/messages';
import kingcity from './kingcity.messages';

/** The king city, the lord's lands and the miracles. */
export class KingCityEventType extends noticesOf(kingcity) {
  static readonly OPEN_KINGCITY = 'open_kingcity';
  static readonly NET_COMM_KINGCITY_BUILD_INFO_REPLAY: EventName<[]> = 'NET_COMM_KINGCITY_BUILD_INFO_REPLAY';
  static readonly NET_COMM_KINGCITY_BUILD_REFRESH_REPLAY: EventName<[reply: Reply<'NET_COMM_KINGCITY_BUILD_REFRESH'>]> =
    'NET_COMM_KINGCITY_BUILD_REFRESH_REPLAY';
  static readonly NET_COMM_LORDS_CITY_INFO_REPLAY: EventName<[]> = 'NET_COMM_LORDS_CITY_INFO_REPLAY';
  static readonly NET_COMM_LORDS_CITY_COLLECT_REPLAY: EventName<[]> = 'NET_COMM_LORDS_CITY_COLLECT_REPLAY';
  static readonly NET_COMM_LORDS_CITY_UPDATE_REPLAY: EventName<[reply: Reply<'NET_COMM_LORDS_CITY_UPDATE'>]> = 'NET_COMM_LORDS_CITY_UPDATE_REPLAY';
  static readonly NET_COMM_LORDS_CITY_RELIEVE_REPLAY: EventName<[]> = 'NET_COMM_LORDS_CITY_RELIEVE_REPLAY';
  static readonly NET_COMM_LORDS_NPC_RELIEVE_REPLAY: EventName<[param: { nXpos: number; nYpos: number }]> = 'NET_COMM_LORDS_NPC_RELIEVE_REPLAY';
  static readonly MSG_SHOW_MIRACLE: EventName<[]> = 'MSG_SHOW_MIRACLE';
  static readonly MSG_SHOW_UPGRADE: EventName<[]> = 'MSG_SHOW_UPGRADE';
  /** A row of the fief window asks to give up its land. */
  static readonly WID_COLLECTION_RELIEVE: EventName<[param: { xPos: number; yPos: number }]> = 'WID_COLLECTION_RELIEVE';
}
