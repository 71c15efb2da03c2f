import type { EventName } from '../../core/GEventDispatcher';
import { noticesOf, request } from '../../net/messages';
import chat from './chat.messages';

/** The chat server and the chat window. */
export class ChatEventType extends noticesOf(chat) {
  static readonly OPEN_CHAT = 'open_chat';
  static readonly MSG_CHANNEL_REFRESH: EventName<[]> = 'MSG_CHANNEL_REFRESH';
  /** `num` is the two-digit code of an emoticon. */
  static readonly MSG_MOVE_FACE: EventName<[param: { num: string }]> = 'MSG_MOVE_FACE';
  static readonly MSG_CHOOSE_FACE: EventName<[param: { num: string }]> = 'MSG_CHOOSE_FACE';
  static readonly MSG_NET_BANNED: EventName<[]> = 'MSG_NET_BANNED';
  static readonly MSG_NET_ERROR: EventName<[]> = 'MSG_NET_ERROR';
  static readonly NET_COMM_CREATEROLE_CHECKNAME_REPLAY: EventName<[result: number]> = 'NET_COMM_CREATEROLE_CHECKNAME_REPLAY';
  static readonly NET_COMM_LOGIN_REQUEST = request('NET_COMM_LOGIN');
  static readonly NET_COMM_CHATPERSON_SEND_REQUEST = request('NET_COMM_CHATPERSON_SEND');
  static readonly NET_COMM_CHATPERSON_SEND_REPLAY: EventName<[param: { result: number }]> = 'NET_COMM_CHATPERSON_SEND_REPLAY';
  static readonly NET_COMM_CHATPERSON_RECEIVE_REPLAY: EventName<[param: { sender: string; msg: string }]> = 'NET_COMM_CHATPERSON_RECEIVE_REPLAY';
  static readonly NET_COMM_CHATUNION_SEND_REQUEST = request('NET_COMM_CHATUNION_SEND');
  static readonly NET_COMM_CHATUNION_SEND_REPLAY: EventName<[param: { result: number }]> = 'NET_COMM_CHATUNION_SEND_REPLAY';
  static readonly NET_COMM_CHATUNION_RECEIVE_REPLAY: EventName<[param: { sender: string; msg: string }]> = 'NET_COMM_CHATUNION_RECEIVE_REPLAY';
  static readonly NET_COMM_CHATWORLD_SEND_REQUEST = request('NET_COMM_CHATWORLD_SEND');
  static readonly NET_COMM_CHATWORLD_SEND_REPLAY: EventName<[param: { result: number }]> = 'NET_COMM_CHATWORLD_SEND_REPLAY';
  static readonly NET_COMM_CHATWORLD_RECEIVE_REPLAY: EventName<[param: { sender: string; msg: string; title: string }]> =
    'NET_COMM_CHATWORLD_RECEIVE_REPLAY';
  static readonly NET_COMM_SYSTEM_RECEIVE_REPLAY: EventName<[param: { type: number; msg: string }]> = 'NET_COMM_SYSTEM_RECEIVE_REPLAY';
  static readonly NET_COMM_SYSTEM_LOGNOTICE_REQUEST = request('NET_COMM_SYSTEM_LOGNOTICE');
  static readonly NET_COMM_SYSTEM_LOGNOTICE_REPLAY: EventName<[param: { msg: string }]> = 'NET_COMM_SYSTEM_LOGNOTICE_REPLAY';
  static readonly NET_COMM_SYSTEM_ROLLING_REQUEST = request('NET_COMM_SYSTEM_ROLLING');
  static readonly NET_COMM_SYSTEM_ROLLING_REPLAY: EventName<[param: { arr: string[] }]> = 'NET_COMM_SYSTEM_ROLLING_REPLAY';
}
