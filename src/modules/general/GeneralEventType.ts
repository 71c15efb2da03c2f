import type { EventName } from '../../core/GEventDispatcher';
import { request } from '../../net/messages';
import type { RuleRecords } from '../../rules/records';

/** A general whom the wine bar offers: his rules, the offer's id, and the time left to take him. */
export type WineBarOffer = RuleRecords['general_condition'] & { wineId: string; nTime: number };

/** Generals: recruiting, training, positions, and what shows them. */
export class GeneralEventType {
  static readonly OPEN_GENERAL = 'open_general';
  static readonly REFRESH_GENERAL_SCENE: EventName<[]> = 'refresh_general_scene';
  static readonly REFRESH_GENERAL_VIEW: EventName<[]> = 'refresh_general_view';
  static readonly UPDATE_GENERAL_TITLE_ITEM: EventName<[]> = 'update_general_title_item';
  static readonly REFRESH_GENERAL_EQUIP: EventName<[]> = 'refresh_general_equip';
  static readonly REFRESH_GENERAL_SKILL_VIEW: EventName<[]> = 'refresh_general_skill_view';
  /** Refreshes the wine bar's offers ten times with the item `id`. */
  static readonly MSG_TEN_WINEBARPROPREFRESH: EventName<[param: { id: number }]> = 'MSG_TEN_WINEBARPROPREFRESH';
  static readonly NET_COMM_GENERALINFO_REQUEST = request('NET_COMM_GENERALINFO');
  static readonly NET_COMM_WINEBARREFRESH_REQUEST = request('NET_COMM_WINEBARREFRESH');
  static readonly NET_COMM_WINEBARREFRESH_REPLAY: EventName<[param: { list: WineBarOffer[] }]> = 'NET_COMM_WINEBARREFRESH_REPLAY';
  static readonly NET_COMM_WINEBARPROPREFRESH_REQUEST = request('NET_COMM_WINEBARPROPREFRESH');
  static readonly NET_COMM_WINEBARPROPREFRESH_REPLAY: EventName<[]> = 'NET_COMM_WINEBARPROPREFRESH_REPLAY';
  static readonly NET_COMM_WINEBAREMPLOY_REQUEST = request('NET_COMM_WINEBAREMPLOY');
  static readonly NET_COMM_WINEBAREMPLOY_REPLAY: EventName<[]> = 'NET_COMM_WINEBAREMPLOY_REPLAY';
  static readonly NET_COMM_GENERAL_REBORN_REQUEST = request('NET_COMM_GENERAL_REBORN');
  static readonly NET_COMM_GENERAL_EXPBALL_REQUEST = request('NET_COMM_GENERAL_EXPBALL');
  static readonly NET_COMM_GENERAL_DEMON_REQUEST = request('NET_COMM_GENERAL_DEMON');
  static readonly NET_COMM_GENERAL_SKILL_HOLE_REQUEST = request('NET_COMM_GENERAL_SKILL_HOLE');
  static readonly NET_COMM_GENERAL_PET_HOLE_REQUEST = request('NET_COMM_GENERAL_PET_HOLE');
  static readonly NET_COMM_GENERAL_EXCHANGE_REQUEST = request('NET_COMM_GENERAL_EXCHANGE');
  static readonly NET_COMM_GENERAL_ARMISTICE_REQUEST = request('NET_COMM_GENERAL_ARMISTICE');
  static readonly NET_COMM_GENERAL_ARMISTICE_REPLAY: EventName<[]> = 'NET_COMM_GENERAL_ARMISTICE_REPLAY';
  static readonly NET_COMM_GENERAL_STANDBY_REQUEST = request('NET_COMM_GENERAL_STANDBY');
  static readonly NET_COMM_GENERAL_STANDBY_EXCHANGE_REQUEST = request('NET_COMM_GENERAL_STANDBY_EXCHANGE');
  static readonly NET_COMM_GENERAL_STANDBY_EXCHANGE_REPLAY: EventName<[]> = 'NET_COMM_GENERAL_STANDBY_EXCHANGE_REPLAY';
  static readonly NET_COMM_GENERAL_UPGRADE_STAR_REQUEST = request('NET_COMM_GENERAL_UPGRADE_STAR');
  static readonly NET_COMM_GENERAL_UPGRADE_STAR_REPLAY: EventName<[]> = 'NET_COMM_GENERAL_UPGRADE_STAR_REPLAY';
  static readonly NET_COMM_GENERAL_SKY_REQUEST = request('NET_COMM_GENERAL_SKY');
  static readonly NET_COMM_GENERAL_MAIN_INFO_REQUEST = request('NET_COMM_GENERAL_MAIN_INFO');
  static readonly NET_COMM_GENERALTITLE_UPGRADE_REQUEST = request('NET_COMM_GENERALTITLE_UPGRADE');
  static readonly NET_COMM_GENERALUPGRADE_REQUEST = request('NET_COMM_GENERALUPGRADE');
  static readonly NET_COMM_GENERALUPCOMPLETE_REQUEST = request('NET_COMM_GENERALUPCOMPLETE');
  static readonly NET_COMM_GENERALSPEEDUP_REQUEST = request('NET_COMM_GENERALSPEEDUP');
  static readonly NET_COMM_GENERALRENAME_REQUEST = request('NET_COMM_GENERALRENAME');
  static readonly NET_COMM_GENERALDISMANTLE_REQUEST = request('NET_COMM_GENERALDISMANTLE');
  static readonly NET_COMM_JIONMATCH_REQUEST = request('NET_COMM_JIONMATCH');
  static readonly NET_COMM_ADD_GENERAL_SOUL_NOTIFY_REPLAY: EventName<[]> = 'NET_COMM_ADD_GENERAL_SOUL_NOTIFY_REPLAY';
}
