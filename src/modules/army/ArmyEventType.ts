/*
 * Names the events that tell views the army models have changed. ArmyProxy writes a reply into the
 * models first and then announces one of these, without a payload, so listeners read the new state
 * from the models.
 */
import type { EventName } from '../../core/GEventDispatcher';
import { noticesOf } from '../../net/messages';
import army from './army.messages';

/** Soldiers of the current city: enlisting, and what the generals lead. */
export class ArmyEventType extends noticesOf(army) {
  /**
   * Unlike the typed events below, this one has windows bound to it, by the types in ArmyWinType.
   */
  static readonly OPEN_ARMY = 'open_army';
  static readonly REFRESH_ARMY_SCENE: EventName<[]> = 'refresh_army_scene';
  static readonly NET_COMM_CAMPQUEUE_REPLAY: EventName<[]> = 'NET_COMM_CAMPQUEUE_REPLAY';
  static readonly NET_COMM_CAMPENLISTRWQUEST_REPLAY: EventName<[]> = 'NET_COMM_CAMPENLISTRWQUEST_REPLAY';
  static readonly NET_COMM_CAMPENLISTCOMPLETE_REPLAY: EventName<[]> = 'NET_COMM_CAMPENLISTCOMPLETE_REPLAY';
  static readonly NET_COMM_CAMPSPEEDUP_REPLAY: EventName<[]> = 'NET_COMM_CAMPSPEEDUP_REPLAY';
  static readonly NET_COMM_CAMPCANCEL_REPLAY: EventName<[]> = 'NET_COMM_CAMPCANCEL_REPLAY';
  static readonly NET_COMM_CAMPDISMISS_REPLAY: EventName<[]> = 'NET_COMM_CAMPDISMISS_REPLAY';
  /**
   * Also announced for supplies in another city.
   */
  static readonly NET_COMM_SOLDIERSUPPLY_REPLAY: EventName<[]> = 'NET_COMM_SOLDIERSUPPLY_REPLAY';
}
