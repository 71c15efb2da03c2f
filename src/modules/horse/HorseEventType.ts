import type { EventName } from '../../core/GEventDispatcher';
import { noticesOf } from '../../net/messages';
import type { RuleRecords } from '../../rules/records';
import horse from './horse.messages';

/** A horse that the market offers: its rules, the offer's id, where it comes from, and the time left to take it. */
export type HorseOffer = RuleRecords['horse_condition'] & { wineId: number; level: string; nTime: string; nStatus: string };

/** The stable, the horse market and the races. */
export class HorseEventType extends noticesOf(horse) {
  static readonly OPEN_HORSE = 'open_horse';
  static readonly REFRESH_HORSE_SCENE: EventName<[]> = 'refresh_horse_scene';
  static readonly REFRESH_HORSE_VIEW: EventName<[]> = 'refresh_horse_view';
  static readonly REFRESH_HORSE_EQUIP: EventName<[]> = 'refresh_horse_equip';
  /** Whatever can change what is seen of a horse: its place, itself, its gear. */
  static readonly CHANGES = [this.REFRESH_HORSE_SCENE, this.REFRESH_HORSE_VIEW, this.REFRESH_HORSE_EQUIP];
  static readonly NET_COMM_HORSEMARKET_LIST_REPLAY: EventName<[offers: HorseOffer[]]> = 'NET_COMM_HORSEMARKET_LIST_REPLAY';
  static readonly NET_COMM_HORSEMARKET_EMPLOY_REPLAY: EventName<[]> = 'NET_COMM_HORSEMARKET_EMPLOY_REPLAY';
  static readonly NET_COMM_HORSEMARKET_PROPREFRESH_REPLAY: EventName<[]> = 'NET_COMM_HORSEMARKET_PROPREFRESH_REPLAY';
  static readonly NET_COMM_HORSE_DROP_REPLAY: EventName<[]> = 'NET_COMM_HORSE_DROP_REPLAY';
}
