import type { EventName } from '../../core/GEventDispatcher';
import { request } from '../../net/messages';

/** Soldiers of the current city: enlisting, and what the generals lead. */
export class ArmyEventType {
  static readonly OPEN_ARMY = 'open_army';
  static readonly REFRESH_ARMY_SCENE: EventName<[]> = 'refresh_army_scene';
  static readonly NET_COMM_CAMPENLISTRWQUEST_REQUEST = request('NET_COMM_CAMPENLISTRWQUEST');
  static readonly NET_COMM_CAMPENLISTRWQUEST_REPLAY: EventName<[]> = 'NET_COMM_CAMPENLISTRWQUEST_REPLAY';
  static readonly NET_COMM_CAMPENLISTCOMPLETE_REQUEST = request('NET_COMM_CAMPENLISTCOMPLETE');
  static readonly NET_COMM_CAMPENLISTCOMPLETE_REPLAY: EventName<[]> = 'NET_COMM_CAMPENLISTCOMPLETE_REPLAY';
  static readonly NET_COMM_CAMPSPEEDUP_REQUEST = request('NET_COMM_CAMPSPEEDUP');
  static readonly NET_COMM_CAMPSPEEDUP_REPLAY: EventName<[]> = 'NET_COMM_CAMPSPEEDUP_REPLAY';
  static readonly NET_COMM_CAMPCANCEL_REQUEST = request('NET_COMM_CAMPCANCEL');
  static readonly NET_COMM_CAMPCANCEL_REPLAY: EventName<[]> = 'NET_COMM_CAMPCANCEL_REPLAY';
  static readonly NET_COMM_CAMPDISMISS_REQUEST = request('NET_COMM_CAMPDISMISS');
  static readonly NET_COMM_CAMPDISMISS_REPLAY: EventName<[]> = 'NET_COMM_CAMPDISMISS_REPLAY';
  static readonly NET_COMM_SOLDIERSUPPLY_REQUEST = request('NET_COMM_SOLDIERSUPPLY');
  static readonly NET_COMM_SOLDIERSUPPLY_REPLAY: EventName<[]> = 'NET_COMM_SOLDIERSUPPLY_REPLAY';
  static readonly NET_COMM_SOLDIERDISTRIBUTE_REQUEST = request('NET_COMM_SOLDIERDISTRIBUTE');
  static readonly NET_COMM_SOLDIERDISSOLVE_REQUEST = request('NET_COMM_SOLDIERDISSOLVE');
  static readonly NET_COMM_SOLDIERALLOUT_REQUEST = request('NET_COMM_SOLDIERALLOUT');
}
