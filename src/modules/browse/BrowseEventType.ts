import type { EventName } from '../../core/GEventDispatcher';
import type { Reply } from '../../net/messages';

/** The overview of all cities. The refresh events carry the reply. */
export class BrowseEventType {
  static readonly OPEN_BROWSE = 'open_browse';
  static readonly NET_COMM_BROWSE_RESOURCE_REQUEST: EventName<[]> = 'NET_COMM_BROWSE_RESOURCE_REQUEST';
  static readonly NET_COMM_BROWSE_RESOURCE_REPLAY: EventName<[]> = 'NET_COMM_BROWSE_RESOURCE_REPLAY';
  static readonly NET_COMM_BROWSE_ARMQUEUE_REQUEST: EventName<[]> = 'NET_COMM_BROWSE_ARMQUEUE_REQUEST';
  static readonly NET_COMM_BROWSE_ARMQUEUE_REPLAY: EventName<[]> = 'NET_COMM_BROWSE_ARMQUEUE_REPLAY';
  static readonly NET_COMM_BROWSE_BUILDING_REQUEST: EventName<[]> = 'NET_COMM_BROWSE_BUILDING_REQUEST';
  static readonly NET_COMM_BROWSE_BUILDING_REPLAY: EventName<[]> = 'NET_COMM_BROWSE_BUILDING_REPLAY';
  static readonly NET_COMM_BROWSE_GENERAL_REQUEST: EventName<[]> = 'NET_COMM_BROWSE_GENERAL_REQUEST';
  static readonly NET_COMM_BROWSE_GENERAL_REPLAY: EventName<[]> = 'NET_COMM_BROWSE_GENERAL_REPLAY';
  static readonly NET_COMM_BROWSE_HORSE_REQUEST: EventName<[]> = 'NET_COMM_BROWSE_HORSE_REQUEST';
  static readonly NET_COMM_BROWSE_HORSE_REPLAY: EventName<[]> = 'NET_COMM_BROWSE_HORSE_REPLAY';
  static readonly NET_COMM_BROWSE_ARMY_REQUEST: EventName<[]> = 'NET_COMM_BROWSE_ARMY_REQUEST';
  static readonly NET_COMM_BROWSE_ARMY_REPLAY: EventName<[]> = 'NET_COMM_BROWSE_ARMY_REPLAY';
  static readonly NET_COMM_BROWSE_PET_REQUEST: EventName<[]> = 'NET_COMM_BROWSE_PET_REQUEST';
  static readonly NET_COMM_BROWSE_PET_REPLAY: EventName<[]> = 'NET_COMM_BROWSE_PET_REPLAY';
  static readonly NET_COMM_BROWSE_SKILL_REQUEST: EventName<[]> = 'NET_COMM_BROWSE_SKILL_REQUEST';
  static readonly NET_COMM_BROWSE_SKILL_REPLAY: EventName<[]> = 'NET_COMM_BROWSE_SKILL_REPLAY';
  static readonly REFRESH_BROWSE_RESOURCE_LIST: EventName<[reply: Reply<'NET_COMM_BROWSE_RESOURCE'>]> = 'refresh_browse_resource_list';
  static readonly REFRESH_BROWSE_ARMQUEUE_LIST: EventName<[reply: Reply<'NET_COMM_BROWSE_ARMQUEUE'>]> = 'refresh_browse_armqueue_list';
  static readonly REFRESH_BROWSE_BUILDING_LIST: EventName<[reply: Reply<'NET_COMM_BROWSE_BUILDING'>]> = 'refresh_browse_building_list';
  static readonly REFRESH_BROWSE_GENERAL_LIST: EventName<[reply: Reply<'NET_COMM_BROWSE_GENERAL'>]> = 'refresh_browse_general_list';
  static readonly REFRESH_BROWSE_HORSE_LIST: EventName<[reply: Reply<'NET_COMM_BROWSE_HORSE'>]> = 'refresh_browse_horse_list';
  static readonly REFRESH_BROWSE_ARMY_LIST: EventName<[reply: Reply<'NET_COMM_BROWSE_ARMY'>]> = 'refresh_browse_army_list';
  static readonly REFRESH_BROWSE_PET_LIST: EventName<[reply: Reply<'NET_COMM_BROWSE_PET'>]> = 'refresh_browse_pet_list';
  static readonly REFRESH_BROWSE_SKILL_LIST: EventName<[reply: Reply<'NET_COMM_BROWSE_SKILL'>]> = 'refresh_browse_skill_list';
}
