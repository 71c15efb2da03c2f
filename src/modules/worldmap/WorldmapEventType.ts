import type { EventName } from '../../core/GEventDispatcher';
import { noticesOf, request, type Reply } from '../../net/messages';
import type { EventData } from '../../models/EventData';
import type { DlgData_Campaign } from './DlgData_Campaign';
import worldmap from './worldmap.messages';

/** A place on the overview of the whole map. */
export interface MapPoint {
  x: number;
  y: number;
  name: string;
  /** 0 the player's first city, 1 his others, 2 an ally's, 3 an enemy's, from 4 on the kinds of NPC. */
  type: number;
}

/** The world map, marches and campaigns. */
export class WorldmapEventType extends noticesOf(worldmap) {
  static readonly OPEN_WORLDMAP = 'open_worldmap';
  /** `from` is 1 in the campaign window, 2 in the picker for battles. */
  static readonly MSG_CAMPAIGNGENITEM_SELECTED: EventName<[param: { from: number; gId: number; pos: number; selected: boolean }]> =
    'MSG_CAMPAIGNGENITEM_SELECTED';
  /** Selects or clears all generals of a picker. */
  static readonly MSG_CHECK_ALL: EventName<[selected: boolean]> = 'MSG_CHECK_ALL';
  static readonly MSG_REFRESH_INSPIRE: EventName<[]> = 'MSG_REFRESH_INSPIRE';
  static readonly MSG_CAMPAIGN_USE_PROP: EventName<[id: number]> = 'MSG_CAMPAIGN_USE_PROP';
  static readonly MSG_CAMPAIGN_DELETE_PROP: EventName<[id: number]> = 'MSG_CAMPAIGN_DELETE_PROP';
  static readonly MSG_CAMPAIGN_REFRESH_TARGET: EventName<[param: { tarX: number; tarY: number }]> = 'MSG_CAMPAIGN_REFRESH_TARGET';
  static readonly MSG_CAMPAIGN_REFRESH_TYPE: EventName<[param: { type: number }]> = 'MSG_CAMPAIGN_REFRESH_TYPE';
  static readonly MSG_CAMPAIGN_REFRESH_SOLDIER: EventName<[param: { soldierType: number; soldierNum: number }]> = 'MSG_CAMPAIGN_REFRESH_SOLDIER';
  static readonly MSG_CAMPAIGN_REFRESH_TRANSPORT: EventName<[param: { transGold: number; transRice: number; transWood: number; transIron: number }]> =
    'MSG_CAMPAIGN_REFRESH_TRANSPORT';
  /** A confirmed campaign of the kind `type`. */
  static readonly MSG_CAMPAIGN: EventName<[param: { type: number; data: DlgData_Campaign }]> = 'MSG_CAMPAIGN';
  /** A march turned back or a garrison ended. */
  static readonly MSG_CAMPAIGN_REFRESH: EventName<[]> = 'MSG_CAMPAIGN_REFRESH';
  /** A march left the list. */
  static readonly MSG_CAMPAIGN_END: EventName<[march: EventData]> = 'MSG_CAMPAIGN_END';
  static readonly NET_COMM_MAPDATA_REPLAY: EventName<[reply: Reply<'NET_COMM_MAPDATA'>]> = 'NET_COMM_MAPDATA_REPLAY';
  static readonly NET_COMM_MAPMOVE_REPLAY: EventName<[reply: Reply<'NET_COMM_MAPMOVE'>]> = 'NET_COMM_MAPMOVE_REPLAY';
  static readonly NET_COMM_SKILL_UNCOLD_REQUEST = request('NET_COMM_SKILL_UNCOLD');
  static readonly NET_COMM_SKILL_UNCOLD_REPLAY: EventName<[]> = 'NET_COMM_SKILL_UNCOLD_REPLAY';
  static readonly NET_COMM_PET_UNCOLD_REQUEST = request('NET_COMM_PET_UNCOLD');
  static readonly NET_COMM_PET_UNCOLD_REPLAY: EventName<[]> = 'NET_COMM_PET_UNCOLD_REPLAY';
  static readonly NET_COMM_WARROBCAMPAIGN_REPLAY: EventName<[]> = 'NET_COMM_WARROBCAMPAIGN_REPLAY';
  static readonly NET_COMM_MICROMAPINFO_REPLAY: EventName<[points: MapPoint[]]> = 'NET_COMM_MICROMAPINFO_REPLAY';
  static readonly NET_COMM_WARCAMPAIGNARRIVE_REPLAY: EventName<[]> = 'NET_COMM_WARCAMPAIGNARRIVE_REPLAY';
  static readonly NET_COMM_EVENTDETAIL_REPLAY: EventName<[reply: Reply<'NET_COMM_EVENTDETAIL'>]> = 'NET_COMM_EVENTDETAIL_REPLAY';
  static readonly NET_COMM_EVENTWITHDRAW_REPLAY: EventName<[]> = 'NET_COMM_EVENTWITHDRAW_REPLAY';
  static readonly NET_COMM_WAR_TASK_ARMTYPE_REPLAY: EventName<[]> = 'NET_COMM_WAR_TASK_ARMTYPE_REPLAY';
}
