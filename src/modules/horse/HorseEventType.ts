import type { EventName } from '../../core/GEventDispatcher';
import { request } from '../../net/messages';
import type { RuleRecords } from '../../rules/records';

/** A horse that the market offers: its rules, the offer's id, where it comes from, and the time left to take it. */
export type HorseOffer = RuleRecords['horse_condition'] & { wineId: number; level: string; nTime: string; nStatus: string };

/** The stable, the horse market and the races. */
export class HorseEventType {
  static readonly OPEN_HORSE = 'open_horse';
  static readonly REFRESH_HORSE_SCENE: EventName<[]> = 'refresh_horse_scene';
  static readonly REFRESH_HORSE_VIEW: EventName<[]> = 'refresh_horse_view';
  static readonly REFRESH_HORSE_EQUIP: EventName<[]> = 'refresh_horse_equip';
  /** Whatever can change what is seen of a horse: its place, itself, its gear. */
  static readonly CHANGES = [this.REFRESH_HORSE_SCENE, this.REFRESH_HORSE_VIEW, this.REFRESH_HORSE_EQUIP];
  static readonly NET_COMM_HORSEINFO_REQUEST = request('NET_COMM_HORSEINFO');
  static readonly NET_COMM_HORSEMARKET_LIST_REQUEST = request('NET_COMM_HORSEMARKET_LIST');
  static readonly NET_COMM_HORSEMARKET_LIST_REPLAY: EventName<[offers: HorseOffer[]]> = 'NET_COMM_HORSEMARKET_LIST_REPLAY';
  static readonly NET_COMM_HORSEMARKET_EMPLOY_REQUEST = request('NET_COMM_HORSEMARKET_EMPLOY');
  static readonly NET_COMM_HORSEMARKET_EMPLOY_REPLAY: EventName<[]> = 'NET_COMM_HORSEMARKET_EMPLOY_REPLAY';
  static readonly NET_COMM_HORSEMARKET_PROPREFRESH_REQUEST = request('NET_COMM_HORSEMARKET_PROPREFRESH');
  static readonly NET_COMM_HORSEMARKET_PROPREFRESH_REPLAY: EventName<[]> = 'NET_COMM_HORSEMARKET_PROPREFRESH_REPLAY';
  static readonly NET_COMM_HORSE_UPGRADE_REQUEST = request('NET_COMM_HORSE_UPGRADE');
  static readonly NET_COMM_HORSE_UPCOMPLETE_REQUEST = request('NET_COMM_HORSE_UPCOMPLETE');
  static readonly NET_COMM_HORSE_SPEEDUP_REQUEST = request('NET_COMM_HORSE_SPEEDUP');
  static readonly NET_COMM_HORSE_RENAME_REQUEST = request('NET_COMM_HORSE_RENAME');
  static readonly NET_COMM_HORSE_DROP_REQUEST = request('NET_COMM_HORSE_DROP');
  static readonly NET_COMM_HORSE_DROP_REPLAY: EventName<[]> = 'NET_COMM_HORSE_DROP_REPLAY';
  static readonly NET_COMM_HORSE_TIEUP_REQUEST = request('NET_COMM_HORSE_TIEUP');
  static readonly NET_COMM_HORSE_TIEOFF_REQUEST = request('NET_COMM_HORSE_TIEOFF');
  static readonly NET_COMM_HORSE_DRINKWATER_REQUEST = request('NET_COMM_HORSE_DRINKWATER');
  static readonly NET_COMM_HORSE_MATCH_REQUEST = request('NET_COMM_HORSE_MATCH');
}
