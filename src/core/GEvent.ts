import type { EventName } from './GEventDispatcher';

/** What the core itself announces. */
export class GEvent {
  static readonly MSG_STAGE_RESIZE: EventName<[]> = 'MSG_STAGE_RESIZE';
  static readonly MSG_WINDOWS_SHOW_OR_CLOSE: EventName<[shown: boolean]> = 'MSG_WINDOWS_SHOW_OR_CLOSE';
  static readonly MSG_SERVER_TIME_CROSS_DAY: EventName<[]> = 'MSG_SERVER_TIME_CROSS_DAY';
  static readonly MSG_SEND_LOG_MESSAGE: EventName<[]> = 'MSG_SEND_LOG_MESSAGE';
  static readonly MSG_RECEIVE_HERT_JUMP: EventName<[]> = 'MSG_RECEIVE_HERT_JUMP';
  static readonly MSG_CLEAR_MODULE_DATA_CACHE: EventName<[]> = 'MSG_CLEAR_MODULE_DATA_CACHE';
  static readonly MSG_RECONNECT_COMPLETE: EventName<[]> = 'MSG_RECONNECT_COMPLETE';
  static readonly MSG_NOTIFY_CURRENT_SCENE_CHANGE: EventName<[]> = 'MSG_NOTIFY_CURRENT_SCENE_CHANGE';
  static readonly MSG_RECORD_TIME_STAMP: EventName<[]> = 'MSG_RECORD_TIMESTAMP';
  static readonly MSG_ENTER_GAME: EventName<[]> = 'MSG_ENTER_GAME';
  /** Another lord has logged in on the same page. */
  static readonly MSG_PLAYER_CHANGED: EventName<[]> = 'MSG_PLAYER_CHANGED';
  /** A reply has been handled; with its command. */
  static readonly NET_LOADING: EventName<[command: number]> = 'netloading';
}
