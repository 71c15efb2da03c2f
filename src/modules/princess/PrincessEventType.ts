import type { EventName } from '../../core/GEventDispatcher';
import { request, type Reply } from '../../net/messages';

/** A date as the server tells it, with what it brought and cost. */
export interface PrincessDate extends Reply<'NET_COMM_PRINCESS_LUCK'> {
  /** The affection gained. */
  addFeel: number;
  /** What a first date took: a gift box, and so many campaign orders. */
  propName: string;
  costCampaign: number;
}

/** The princess household. */
export class PrincessEventType {
  static readonly OPEN_PRINCESS = 'open_princess';
  static readonly NET_PRINCESS_INFO_REQUEST = request('NET_COMM_PRINCESS_INFO');
  static readonly NET_PRINCESS_SHOW_REQUEST = request('NET_COMM_PRINCESS_SHOW');
  static readonly NET_PRINCESS_UPGRADE_REQUEST = request('NET_COMM_PRINCESS_UPGRADE');
  static readonly NET_PRINCESS_LUCK_REQUEST = request('NET_COMM_PRINCESS_LUCK');
  static readonly NET_JEWELRY_BUY_REQUEST = request('NET_COMM_PRINCESS_JEWEL_BUY');
  static readonly NET_JEWELRY_GIVING_REQUEST = request('NET_COMM_PRINCESS_JEWEL_GIVE');

  // What the server has answered, once the household knows it.
  static readonly MSG_PRINCESS_SHOW_INFO: EventName<[]> = 'MSG_PRINCESS_SHOW_INFO';
  static readonly MSG_PRINCESS_SHOW_BEAUTY: EventName<[show: Reply<'NET_COMM_PRINCESS_SHOW'>]> = 'MSG_PRINCESS_SHOW_BEAUTY';
  static readonly MSG_PRINCESS_SHOW_UPGRADE: EventName<[]> = 'MSG_PRINCESS_SHOW_UPGRADE';
  static readonly MSG_PRINCESS_SHOW_LUCK: EventName<[date: PrincessDate]> = 'MSG_PRINCESS_SHOW_LUCK';
  static readonly MSG_PRINCESS_SHOW_JEWEL_BUY: EventName<[bought: Reply<'NET_COMM_PRINCESS_JEWEL_BUY'>]> = 'MSG_PRINCESS_SHOW_JEWEL_BUY';
  static readonly MSG_PRINCESS_SHOW_JEWEL_GIVE: EventName<[]> = 'MSG_PRINCESS_SHOW_JEWEL_GIVE';

  /** The scene moves into the palace or out into the garden; after a date, an hour has passed. */
  static readonly MSG_PRINCESS_SHOW_CHANGE_PALACE: EventName<[]> = 'MSG_PRINCESS_SHOW_CHANGE_PALACE';
  static readonly MSG_PRINCESS_SHOW_CHANGE_GARDEN: EventName<[]> = 'MSG_PRINCESS_SHOW_CHANGE_GARDEN';
  static readonly MSG_PRINCESS_SHOW_LUCK_BLACK: EventName<[]> = 'MSG_PRINCESS_SHOW_LUCK_BLACK';

  /** The figure who spoke has been touched. */
  static readonly WIDGET_NPCTALK_JUMP: EventName<[]> = 'WIDGET_NPCTALK_JUMP';
  /** The princess or the child whom the model names is to be seen. */
  static readonly PRINCESS_WIDGETMASTER_SEE: EventName<[]> = 'PRINCESS_WIDGETMASTER_SEE';
  static readonly PRINCESS_WIDGETCHILD_SEE: EventName<[]> = 'PRINCESS_WIDGETCHILD_SEE';
  static readonly PRINCESS_BOOKNPC_TALK: EventName<[param: { pic: number; name: string; talk: string }]> = 'PRINCESS_BOOKNPC_TALK';
}
