import type { EventName } from '../../core/GEventDispatcher';
import { noticesOf, type Reply } from '../../net/messages';
import browse from './browse.messages';

/** The overview of all cities. The refresh events carry the reply. */
export class BrowseEventType extends noticesOf(browse) {
  static readonly OPEN_BROWSE = 'open_browse';
  static readonly REFRESH_BROWSE_RESOURCE_LIST: EventName<[reply: Reply<'NET_COMM_BROWSE_RESOURCE'>]> = 'refresh_browse_resource_list';
  static readonly REFRESH_BROWSE_ARMQUEUE_LIST: EventName<[reply: Reply<'NET_COMM_BROWSE_ARMQUEUE'>]> = 'refresh_browse_armqueue_list';
  static readonly REFRESH_BROWSE_BUILDING_LIST: EventName<[reply: Reply<'NET_COMM_BROWSE_BUILDING'>]> = 'refresh_browse_building_list';
  static readonly REFRESH_BROWSE_GENERAL_LIST: EventName<[reply: Reply<'NET_COMM_BROWSE_GENERAL'>]> = 'refresh_browse_general_list';
  static readonly REFRESH_BROWSE_HORSE_LIST: EventName<[reply: Reply<'NET_COMM_BROWSE_HORSE'>]> = 'refresh_browse_horse_list';
  static readonly REFRESH_BROWSE_ARMY_LIST: EventName<[reply: Reply<'NET_COMM_BROWSE_ARMY'>]> = 'refresh_browse_army_list';
  static readonly REFRESH_BROWSE_PET_LIST: EventName<[reply: Reply<'NET_COMM_BROWSE_PET'>]> = 'refresh_browse_pet_list';
  static readonly REFRESH_BROWSE_SKILL_LIST: EventName<[reply: Reply<'NET_COMM_BROWSE_SKILL'>]> = 'refresh_browse_skill_list';
}
