import type { EventName } from '../../core/GEventDispatcher';
import { noticesOf } from '../../net/messages';
import type { RuleRecords } from '../../rules/records';
import general from './general.messages';

/** A general whom the wine bar offers: his rules, the offer's id, and the time left to take him. */
export type WineBarOffer = RuleRecords['general_condition'] & { wineId: string; nTime: number };

/** Generals: recruiting, training, positions, and what shows them. */
export class GeneralEventType extends noticesOf(general) {
  static readonly OPEN_GENERAL = 'open_general';
  static readonly REFRESH_GENERAL_SCENE: EventName<[]> = 'refresh_general_scene';
  static readonly REFRESH_GENERAL_VIEW: EventName<[]> = 'refresh_general_view';
  static readonly UPDATE_GENERAL_TITLE_ITEM: EventName<[]> = 'update_general_title_item';
  static readonly REFRESH_GENERAL_EQUIP: EventName<[]> = 'refresh_general_equip';
  static readonly REFRESH_GENERAL_SKILL_VIEW: EventName<[]> = 'refresh_general_skill_view';
  /** Refreshes the wine bar's offers ten times with the item `id`. */
  static readonly MSG_TEN_WINEBARPROPREFRESH: EventName<[param: { id: number }]> = 'MSG_TEN_WINEBARPROPREFRESH';
  static readonly NET_COMM_WINEBARREFRESH_REPLAY: EventName<[param: { list: WineBarOffer[] }]> = 'NET_COMM_WINEBARREFRESH_REPLAY';
  static readonly NET_COMM_WINEBARPROPREFRESH_REPLAY: EventName<[]> = 'NET_COMM_WINEBARPROPREFRESH_REPLAY';
  static readonly NET_COMM_WINEBAREMPLOY_REPLAY: EventName<[]> = 'NET_COMM_WINEBAREMPLOY_REPLAY';
  static readonly NET_COMM_GENERAL_ARMISTICE_REPLAY: EventName<[]> = 'NET_COMM_GENERAL_ARMISTICE_REPLAY';
  static readonly NET_COMM_GENERAL_STANDBY_EXCHANGE_REPLAY: EventName<[]> = 'NET_COMM_GENERAL_STANDBY_EXCHANGE_REPLAY';
  static readonly NET_COMM_GENERAL_UPGRADE_STAR_REPLAY: EventName<[]> = 'NET_COMM_GENERAL_UPGRADE_STAR_REPLAY';
  static readonly NET_COMM_ADD_GENERAL_SOUL_NOTIFY_REPLAY: EventName<[]> = 'NET_COMM_ADD_GENERAL_SOUL_NOTIFY_REPLAY';
}
