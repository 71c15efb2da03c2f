import type { EventName } from '../../core/GEventDispatcher';

/** The on-screen keyboard. Its items carry the `key` of the input that they are meant for. */
export class KeyboardEventType {
  static readonly OPEN_KEYBOARD = 'open_keyboard';
  static readonly MSG_KEYBOARD_ADD_ITEM: EventName<[item: { type: string; label: string; key: number }]> = 'MSG_KEYBOARD_ADD_ITEM';
  static readonly MSG_KEYBOARD_DELETE_ITEM: EventName<[item: { type: string; label: string; key: number }]> = 'MSG_KEYBOARD_DELETE_ITEM';
  static readonly MSG_KEYBOARD_OK: EventName<[item: { type: string; label: string; key: number }]> = 'MSG_KEYBOARD_OK';
  /** The player switched to the system's own keyboard. */
  static readonly MSG_KEYBOARD_SYSTEM: EventName<[]> = 'MSG_KEYBOARD_SYSTEM';
  static readonly MSG_KEYBOARD_SHOW: EventName<[]> = 'MSG_KEYBOARD_SHOW';
  static readonly MSG_KEYBOARD_HIDE: EventName<[]> = 'MSG_KEYBOARD_HIDE';
}
