import type { EventName } from '../../core/GEventDispatcher';
import { noticesOf } from '../../net/messages';
import newer from './newer.messages';

/** How far a newcomer has come, as the server keeps it. */
export interface SavePoint {
  nPoint: number;
  nStep1: number;
  nStep2: number;
}

/** The newcomer's first steps. */
export class NewerEventType extends noticesOf(newer) {
  static readonly OPEN_NEWER = 'open_newer';
  static readonly MSG_WELCOME_CLOSE: EventName<[]> = 'msg_welcome_close';
  /** A step or a first-time flag changed: views look again which button glows. */
  static readonly NEWER_SHINER: EventName<[]> = 'newer_shiner';
}
