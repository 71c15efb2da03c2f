import type { EventName } from '../../core/GEventDispatcher';

/** Soldiers of the current city: enlisting, and what the generals lead. */
export class ArmyEventType {
  static readonly OPEN_ARMY = 'open_army';
  static readonly REFRESH_ARMY_SCENE: EventName<[]> = 'refresh_army_scene';
  static readonly REFRESH_ARMY_VIEW: EventName<[]> = 'refresh_army_view';
  static readonly ARMY_REPLACE_EVENT: EventName<[]> = 'army_replace_event';
  static readonly ARMY_REPLACE_DOWN_EVENT: EventName<[param: { pos: number }]> = 'army_replace_down_event';
  static readonly NET_COMM_CAMPENLISTRWQUEST_REQUEST: EventName<[param: { type: number; num: number }]> = 'NET_COMM_CAMPENLISTRWQUEST_REQUEST';
  static readonly NET_COMM_CAMPENLISTRWQUEST_REPLAY: EventName<[]> = 'NET_COMM_CAMPENLISTRWQUEST_REPLAY';
  static readonly NET_COMM_CAMPENLISTCOMPLETE_REQUEST: EventName<[param: { id: number }]> = 'NET_COMM_CAMPENLISTCOMPLETE_REQUEST';
  static readonly NET_COMM_CAMPENLISTCOMPLETE_REPLAY: EventName<[]> = 'NET_COMM_CAMPENLISTCOMPLETE_REPLAY';
  static readonly NET_COMM_CAMPSPEEDUP_REQUEST: EventName<[param: { nArmId: number; nPropId: number; nNum: number }]> =
    'NET_COMM_CAMPSPEEDUP_REQUEST';
  static readonly NET_COMM_CAMPSPEEDUP_REPLAY: EventName<[]> = 'NET_COMM_CAMPSPEEDUP_REPLAY';
  static readonly NET_COMM_CAMPCANCEL_REQUEST: EventName<[param: { DBId: number }]> = 'NET_COMM_CAMPCANCEL_REQUEST';
  static readonly NET_COMM_CAMPCANCEL_REPLAY: EventName<[]> = 'NET_COMM_CAMPCANCEL_REPLAY';
  static readonly NET_COMM_CAMPDISMISS_REQUEST: EventName<[param: { type: number; password: string }]> = 'NET_COMM_CAMPDISMISS_REQUEST';
  static readonly NET_COMM_CAMPDISMISS_REPLAY: EventName<[]> = 'NET_COMM_CAMPDISMISS_REPLAY';
  static readonly NET_COMM_SOLDIERSUPPLY_REQUEST: EventName<[param: { nAssist: number }]> = 'NET_COMM_SOLDIERSUPPLY_REQUEST';
  static readonly NET_COMM_SOLDIERSUPPLY_REPLAY: EventName<[]> = 'NET_COMM_SOLDIERSUPPLY_REPLAY';
  static readonly NET_COMM_SOLDIERDISTRIBUTE_REQUEST: EventName<[param: { id: number; type: number; num: number }]> =
    'NET_COMM_SOLDIERDISTRIBUTE_REQUEST';
  static readonly NET_COMM_SOLDIERDISTRIBUTE_REPLAY: EventName<[]> = 'NET_COMM_SOLDIERDISTRIBUTE_REPLAY';
  static readonly NET_COMM_SOLDIERDISSOLVE_REQUEST: EventName<[param: { id: number }]> = 'NET_COMM_SOLDIERDISSOLVE_REQUEST';
  static readonly NET_COMM_SOLDIERDISSOLVE_REPLAY: EventName<[]> = 'NET_COMM_SOLDIERDISSOLVE_REPLAY';
  static readonly NET_COMM_SOLDIERALLOUT_REQUEST: EventName<[param: { nAssist: number }]> = 'NET_COMM_SOLDIERALLOUT_REQUEST';
  static readonly NET_COMM_SOLDIERALLOUT_REPLAY: EventName<[]> = 'NET_COMM_SOLDIERALLOUT_REPLAY';
}
