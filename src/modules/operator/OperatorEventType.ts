import type { EventName } from '../../core/GEventDispatcher';

/** What the bars around the scene hear. */
export class OperatorEventType {
  static readonly OPEN_OPERATOR = 'open_operator';
  /** Seconds until the next online gift: 0 when it is due, -1 when there is none. */
  static readonly UPDATE_AWARD_TIME: EventName<[seconds: number]> = 'update_award_time';
  /** Goods that the city was given fly from where they were seen up to its stocks. */
  static readonly SHOW_GAINS: EventName<[gains: { goods: readonly ('nGold' | 'nRice' | 'nWood' | 'nIron')[]; from: { x: number; y: number } }]> = 'show_gains';
  /** Reserved for movements in the bars: so far nothing moves there. */
  static readonly ANIMATE_REPORT_EVENT: EventName<[]> = 'ANIMATE_REPORT_EVENT';
  static readonly ANIMATE_EVENT_EVENT: EventName<[]> = 'ANIMATE_EVENT_EVENT';
  static readonly ANIMATE_TASK_EVENT: EventName<[]> = 'ANIMATE_TASK_EVENT';
  /** A full-screen scene of a module was closed. */
  static readonly CLOSE_WINDOW_EVENT: EventName<[]> = 'CLOSE_WINDOW_EVENT';
  /** A registered button was pressed; `define` is its name in OperatorDefine. */
  static readonly OPERATOR_BUTTON_CLICK: EventName<[param: { define: string }]> = 'OPERATOR_BUTTON_CLICK';
  static readonly OPERATOR_SHOW_RED: EventName<[button: string]> = 'OPERATOR_SHOW_RED';
  static readonly OPERATOR_HIDE_RED: EventName<[button: string]> = 'OPERATOR_HIDE_RED';
  static readonly OPERATOR_REFRESH_LV: EventName<[]> = 'OPERATOR_REFRESH_LV';
  static readonly OPERATOR_SHOW_NOTICE: EventName<[notice?: { item: string; lvType: boolean }]> = 'OPERATOR_SHOW_NOTICE';
}
