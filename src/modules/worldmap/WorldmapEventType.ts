import type { EventName } from '../../core/GEventDispatcher';
import type { Reply } from '../../net/messages';
import type { DlgData_Campaign } from './DlgData_Campaign';

/** A place on the overview of the whole map. */
export interface MapPoint {
  x: number;
  y: number;
  name: string;
  /** 0 the player's first city, 1 his others, 2 an ally's, 3 an enemy's, from 4 on the kinds of NPC. */
  type: number;
}

/** The world map, marches and campaigns. */
export class WorldmapEventType {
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
  static readonly MSG_CAMPAIGN_END: EventName<[]> = 'MSG_CAMPAIGN_END';
  static readonly NET_COMM_MAPDATA_REQUEST: EventName<[param: { xPos: number; yPos: number }]> = 'NET_COMM_MAPDATA_REQUEST';
  static readonly NET_COMM_MAPDATA_REPLAY: EventName<[reply: Reply<'NET_COMM_MAPDATA'>]> = 'NET_COMM_MAPDATA_REPLAY';
  static readonly NET_COMM_MAPMOVE_REQUEST: EventName<[param: { xPos: number; yPos: number; direction: number }]> = 'NET_COMM_MAPMOVE_REQUEST';
  static readonly NET_COMM_MAPMOVE_REPLAY: EventName<[reply: Reply<'NET_COMM_MAPMOVE'>]> = 'NET_COMM_MAPMOVE_REPLAY';
  static readonly NET_COMM_SKILL_UNCOLD_REQUEST: EventName<[]> = 'NET_COMM_SKILL_UNCOLD_REQUEST';
  static readonly NET_COMM_SKILL_UNCOLD_REPLAY: EventName<[]> = 'NET_COMM_SKILL_UNCOLD_REPLAY';
  static readonly NET_COMM_PET_UNCOLD_REQUEST: EventName<[]> = 'NET_COMM_PET_UNCOLD_REQUEST';
  static readonly NET_COMM_PET_UNCOLD_REPLAY: EventName<[]> = 'NET_COMM_PET_UNCOLD_REPLAY';
  static readonly NET_COMM_WARSPYCAMPAIGN_REQUEST: EventName<[param: { nGid: number; nDestCity: number }]> = 'NET_COMM_WARSPYCAMPAIGN_REQUEST';
  static readonly NET_COMM_WARSPYCAMPAIGN_REPLAY: EventName<[]> = 'NET_COMM_WARSPYCAMPAIGN_REPLAY';
  static readonly NET_COMM_WARDISPATCHCAMPAIGN_REQUEST: EventName<[param: { nDestcity: number; arrGens: number[] }]> =
    'NET_COMM_WARDISPATCHCAMPAIGN_REQUEST';
  static readonly NET_COMM_WARDISPATCHCAMPAIGN_REPLAY: EventName<[]> = 'NET_COMM_WARDISPATCHCAMPAIGN_REPLAY';
  static readonly NET_COMM_WARTRANSPORTCAMPAIGN_REQUEST: EventName<[param: {
    nGid: number; nDestCity: number; nTransportTeam: number; nRice: number; nWood: number; nIron: number; nGold: number;
  }]> = 'NET_COMM_WARTRANSPORTCAMPAIGN_REQUEST';
  static readonly NET_COMM_WARTRANSPORTCAMPAIGN_REPLAY: EventName<[]> = 'NET_COMM_WARTRANSPORTCAMPAIGN_REPLAY';
  static readonly NET_COMM_WARROBCAMPAIGN_REQUEST: EventName<[param: {
    nTarCityId: number; arrGens: number[]; arrSchemes: number[]; nInspire: number;
  }]> = 'NET_COMM_WARROBCAMPAIGN_REQUEST';
  static readonly NET_COMM_WARROBCAMPAIGN_REPLAY: EventName<[]> = 'NET_COMM_WARROBCAMPAIGN_REPLAY';
  static readonly NET_COMM_WARCREATCAMPAIGN_REQUEST: EventName<[param: { xPos: number; yPos: number; strCityName: string; arrGens: number[] }]> =
    'NET_COMM_WARCREATCAMPAIGN_REQUEST';
  static readonly NET_COMM_WARCREATCAMPAIGN_REPLAY: EventName<[]> = 'NET_COMM_WARCREATCAMPAIGN_REPLAY';
  static readonly NET_COMM_WARGARRISONCAMPAIGN_REQUEST: EventName<[param: { nTarCityId: number; arrGens: number[] }]> =
    'NET_COMM_WARGARRISONCAMPAIGN_REQUEST';
  static readonly NET_COMM_WARGARRISONCAMPAIGN_REPLAY: EventName<[]> = 'NET_COMM_WARGARRISONCAMPAIGN_REPLAY';
  static readonly NET_COMM_WARSOLDIERTRANSCAMPAIGN_REQUEST: EventName<[param: {
    nTarCityId: number; nGid: number; nSoldierType: number; nSoldierNum: number;
  }]> = 'NET_COMM_WARSOLDIERTRANSCAMPAIGN_REQUEST';
  static readonly NET_COMM_WARSOLDIERTRANSCAMPAIGN_REPLAY: EventName<[]> = 'NET_COMM_WARSOLDIERTRANSCAMPAIGN_REPLAY';
  static readonly NET_COMM_MICROMAPINFO_REQUEST: EventName<[]> = 'NET_COMM_MICROMAPINFO_REQUEST';
  static readonly NET_COMM_MICROMAPINFO_REPLAY: EventName<[points: MapPoint[]]> = 'NET_COMM_MICROMAPINFO_REPLAY';
  static readonly NET_COMM_EVENTINFO_REQUEST: EventName<[]> = 'NET_COMM_EVENTINFO_REQUEST';
  static readonly NET_COMM_EVENTINFO_REPLAY: EventName<[]> = 'NET_COMM_EVENTINFO_REPLAY';
  static readonly NET_COMM_EVENTGARRISON_REQUEST: EventName<[]> = 'NET_COMM_EVENTGARRISON_REQUEST';
  static readonly NET_COMM_EVENTGARRISON_REPLAY: EventName<[]> = 'NET_COMM_EVENTGARRISON_REPLAY';
  static readonly NET_COMM_WARCAMPAIGNARRIVE_REQUEST: EventName<[param: { nDBId: number; nStatus: number }]> = 'NET_COMM_WARCAMPAIGNARRIVE_REQUEST';
  static readonly NET_COMM_WARCAMPAIGNARRIVE_REPLAY: EventName<[]> = 'NET_COMM_WARCAMPAIGNARRIVE_REPLAY';
  static readonly NET_COMM_WARROBRESULT_REQUEST: EventName<[param: { city: number; arr: number[] }]> = 'NET_COMM_WARROBRESULT_REQUEST';
  static readonly NET_COMM_WARROBRESULT_REPLAY: EventName<[]> = 'NET_COMM_WARROBRESULT_REPLAY';
  static readonly NET_COMM_WARDISPATCHGENINFO_REQUEST: EventName<[param: { city: number; arr: number[] }]> = 'NET_COMM_WARDISPATCHGENINFO_REQUEST';
  static readonly NET_COMM_WARDISPATCHGENINFO_REPLAY: EventName<[]> = 'NET_COMM_WARDISPATCHGENINFO_REPLAY';
  static readonly NET_COMM_EVENTDETAIL_REQUEST: EventName<[param: { id: number }]> = 'NET_COMM_EVENTDETAIL_REQUEST';
  static readonly NET_COMM_EVENTDETAIL_REPLAY: EventName<[reply: Reply<'NET_COMM_EVENTDETAIL'>]> = 'NET_COMM_EVENTDETAIL_REPLAY';
  static readonly NET_COMM_EVENTWITHDRAW_REQUEST: EventName<[param: { id: number }]> = 'NET_COMM_EVENTWITHDRAW_REQUEST';
  static readonly NET_COMM_EVENTWITHDRAW_REPLAY: EventName<[]> = 'NET_COMM_EVENTWITHDRAW_REPLAY';
  static readonly NET_COMM_WAR_ARRIVENOW_REQUEST: EventName<[param: { id: number }]> = 'NET_COMM_WAR_ARRIVENOW_REQUEST';
  static readonly NET_COMM_WAR_ARRIVENOW_REPLAY: EventName<[]> = 'NET_COMM_WAR_ARRIVENOW_REPLAY';
  static readonly NET_COMM_PROPUSE_WITHDRAW_REQUEST: EventName<[param: { id: number }]> = 'NET_COMM_PROPUSE_WITHDRAW_REQUEST';
  static readonly NET_COMM_PROPUSE_WITHDRAW_REPLAY: EventName<[]> = 'NET_COMM_PROPUSE_WITHDRAW_REPLAY';
  static readonly NET_COMM_PROPUSE_ENEMYINFO_REQUEST: EventName<[param: { id: number }]> = 'NET_COMM_PROPUSE_ENEMYINFO_REQUEST';
  static readonly NET_COMM_PROPUSE_ENEMYINFO_REPLAY: EventName<[]> = 'NET_COMM_PROPUSE_ENEMYINFO_REPLAY';
  static readonly NET_COMM_EVENTWITHDRAWGARRISON_REQUEST: EventName<[param: { id: number }]> = 'NET_COMM_EVENTWITHDRAWGARRISON_REQUEST';
  static readonly NET_COMM_EVENTWITHDRAWGARRISON_REPLAY: EventName<[]> = 'NET_COMM_EVENTWITHDRAWGARRISON_REPLAY';
  static readonly NET_COMM_GETGARRISONBYEVENT_REQUEST: EventName<[param: { id: number }]> = 'NET_COMM_GETGARRISONBYEVENT_REQUEST';
  static readonly NET_COMM_GETGARRISONBYEVENT_REPLAY: EventName<[]> = 'NET_COMM_GETGARRISONBYEVENT_REPLAY';
  static readonly NET_COMM_WARWARNINGINFO_REQUEST: EventName<[]> = 'NET_COMM_WARWARNINGINFO_REQUEST';
  static readonly NET_COMM_WARWARNINGINFO_REPLAY: EventName<[]> = 'NET_COMM_WARWARNINGINFO_REPLAY';
  static readonly NET_COMM_GARRISONCOMENOTICE_REQUEST: EventName<[]> = 'NET_COMM_GARRISONCOMENOTICE_REQUEST';
  static readonly NET_COMM_GARRISONCOMENOTICE_REPLAY: EventName<[]> = 'NET_COMM_GARRISONCOMENOTICE_REPLAY';
  static readonly NET_COMM_WAR_TASK_ARMTYPE_REQUEST: EventName<[param: { arr: number[] }]> = 'NET_COMM_WAR_TASK_ARMTYPE_REQUEST';
  static readonly NET_COMM_WAR_TASK_ARMTYPE_REPLAY: EventName<[]> = 'NET_COMM_WAR_TASK_ARMTYPE_REPLAY';
  static readonly NET_COMM_MAP_AUTO_FIGHT_START_REQUEST: EventName<[param: { level: number; kind: number }]> =
    'NET_COMM_MAP_AUTO_FIGHT_START_REQUEST';
  static readonly NET_COMM_MAP_AUTO_FIGHT_START_REPLAY: EventName<[]> = 'NET_COMM_MAP_AUTO_FIGHT_START_REPLAY';
  static readonly NET_COMM_MAP_AUTO_FIGHT_FINISH_REQUEST: EventName<[]> = 'NET_COMM_MAP_AUTO_FIGHT_FINISH_REQUEST';
  static readonly NET_COMM_MAP_AUTO_FIGHT_FINISH_REPLAY: EventName<[]> = 'NET_COMM_MAP_AUTO_FIGHT_FINISH_REPLAY';
}
