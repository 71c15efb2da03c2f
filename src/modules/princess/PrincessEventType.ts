import type { EventName } from '../../core/GEventDispatcher';
import type { Reply } from '../../net/messages';

/** The princess household. */
export class PrincessEventType {
  static readonly OPEN_PRINCESS = 'open_princess';
  static readonly NET_PRINCESS_INFO_REQUEST: EventName<[]> = 'NET_PRINCESS_INFO_REQUEST';
  static readonly NET_PRINCESS_INFO_REPLAY: EventName<[reply: Reply<'NET_COMM_PRINCESS_INFO'>]> = 'NET_PRINCESS_INFO_REPLAY';
  static readonly NET_PRINCESS_SHOW_REQUEST: EventName<[param: { nPayType: number }]> = 'NET_PRINCESS_SHOW_REQUEST';
  static readonly NET_PRINCESS_SHOW_REPLAY: EventName<[reply: Reply<'NET_COMM_PRINCESS_SHOW'>]> = 'NET_PRINCESS_SHOW_REPLAY';
  static readonly NET_PRINCESS_UPGRADE_REQUEST: EventName<[param: { nType: number }]> = 'NET_PRINCESS_UPGRADE_REQUEST';
  static readonly NET_PRINCESS_UPGRADE_REPLAY: EventName<[reply: Reply<'NET_COMM_PRINCESS_UPGRADE'>]> = 'NET_PRINCESS_UPGRADE_REPLAY';
  static readonly NET_PRINCESS_LUCK_REQUEST: EventName<[param: { nType: number; nPayType: number; nPropType: number }]> = 'NET_PRINCESS_LUCK_REQUEST';
  static readonly NET_PRINCESS_LUCK_REPLAY: EventName = 'NET_PRINCESS_LUCK_REPLAY';
  static readonly NET_JEWELRY_BUY_REQUEST: EventName<[param: { nPropType: number; nPropNum: number; nPayType: number }]> = 'NET_JEWELRY_BUY_REQUEST';
  static readonly NET_JEWELRY_BUY_REPLAY: EventName<[reply: Reply<'NET_COMM_PRINCESS_JEWEL_BUY'>]> = 'NET_JEWELRY_BUY_REPLAY';
  static readonly NET_JEWELRY_GIVING_REQUEST: EventName<[param: { nType: number; nPropType: number }]> = 'NET_JEWELRY_GIVING_REQUEST';
  static readonly NET_PRINCESS_GIVING_REPLAY: EventName<[reply: Reply<'NET_COMM_PRINCESS_JEWEL_GIVE'>]> = 'NET_PRINCESS_GIVING_REPLAY';
  static readonly MSG_PRINCESS_SHOW_INFO: EventName<[reply: Reply<'NET_COMM_PRINCESS_INFO'>]> = 'MSG_PRINCESS_SHOW_INFO';
  static readonly MSG_PRINCESS_SHOW_UPGRADE: EventName<[reply: Reply<'NET_COMM_PRINCESS_UPGRADE'>]> = 'MSG_PRINCESS_SHOW_UPGRADE';
  static readonly MSG_PRINCESS_SHOW_BEAUTY: EventName<[reply: Reply<'NET_COMM_PRINCESS_SHOW'>]> = 'MSG_PRINCESS_SHOW_BEAUTY';
  static readonly MSG_PRINCESS_SHOW_LUCK: EventName = 'MSG_PRINCESS_SHOW_LUCK';
  static readonly MSG_PRINCESS_SHOW_LUCK_BLACK: EventName<[]> = 'MSG_PRINCESS_SHOW_LUCK_BLACK';
  static readonly MSG_PRINCESS_SHOW_JEWEL_BUY: EventName<[reply: Reply<'NET_COMM_PRINCESS_JEWEL_BUY'>]> = 'MSG_PRINCESS_SHOW_JEWEL_BUY';
  static readonly MSG_PRINCESS_SHOW_JEWEL_GIVE: EventName<[reply: Reply<'NET_COMM_PRINCESS_JEWEL_GIVE'>]> = 'MSG_PRINCESS_SHOW_JEWEL_GIVE';
  static readonly MSG_PRINCESS_SHOW_CHANGE_PALACE: EventName<[]> = 'MSG_PRINCESS_SHOW_CHANGE_PALACE';
  static readonly MSG_PRINCESS_SHOW_CHANGE_GARDEN: EventName<[]> = 'MSG_PRINCESS_SHOW_CHANGE_GARDEN';
  static readonly WIDGET_NPCTALK_JUMP: EventName<[]> = 'WIDGET_NPCTALK_JUMP';
  static readonly PRINCESS_WIDGETBEAUTY_CLOSE: EventName<[]> = 'PRINCESS_WIDGETBEAUTY_CLOSE';
  static readonly PRINCESS_WIDGETLUCK_CLOSE: EventName<[]> = 'PRINCESS_WIDGETLUCK_CLOSE';
  static readonly PRINCESS_WIDGETMASTER_SEE: EventName<[]> = 'PRINCESS_WIDGETMASTER_SEE';
  static readonly WIDGET_MASTER_CLOSED: EventName<[]> = 'WIDGET_MASTER_CLOSED';
  static readonly PRINCESS_WIDGETCHILD_SEE: EventName<[]> = 'PRINCESS_WIDGETCHILD_SEE';
  static readonly PRINCESS_WIDGETCHILD_CLOSE: EventName<[]> = 'PRINCESS_WIDGETCHILD_CLOSE';
  static readonly WIDGET_JEWELWND_CLOSED: EventName<[]> = 'WIDGET_JEWELWND_CLOSED';
  static readonly PRINCESS_BOOKNPC_TALK: EventName<[param: { pic: number; name: string; talk: string }]> = 'PRINCESS_BOOKNPC_TALK';
}
