import type { EventName } from '../../core/GEventDispatcher';
import { noticesOf, request, type Reply } from '../../net/messages';
import inside from './inside.messages';

/** Building work in the city, asked for and announced. */
export class InsideEventType extends noticesOf(inside) {
  static readonly OPEN_INSIDE = 'open_inside';
  /** Asks for the current city's resources. */
  static readonly NET_COMM_SOURCEINFO_REPLAY: EventName<[]> = 'NET_COMM_SOURCEINFO_REPLAY';
  static readonly NET_COMM_BUILDINGINFO_REPLAY: EventName<[]> = 'NET_COMM_BUILDINGINFO_REPLAY';
  static readonly NET_COMM_NEWBUILDING_REPLAY: EventName<[reply: Reply<'NET_COMM_NEWBUILDING'>]> = 'NET_COMM_NEWBUILDING_REPLAY';
  /** The first level completes like every further one. */
  static readonly NET_COMM_NEWCOMPLETE_REQUEST = request('NET_COMM_UPGRADCOMPLETE');
  static readonly NET_COMM_NEWCOMPLETE_REPLAY: EventName<[nDBId: number]> = 'NET_COMM_NEWCOMPLETE_REPLAY';
  static readonly NET_COMM_UPGRADEBUILDING_REPLAY: EventName<[nDBId: number]> = 'NET_COMM_UPGRADEBUILDING_REPLAY';
  static readonly NET_COMM_DISMANTLEBUILDING_REPLAY: EventName<[reply: Reply<'NET_COMM_DISMANTLEBUILDING'> | Reply<'NET_COMM_BUILTCANCEL'>]> =
    'NET_COMM_DISMANTLEBUILDING_REPLAY';
  static readonly NET_COMM_BUILTSPEEDUP_REPLAY: EventName<[nDBId: number]> = 'NET_COMM_BUILTSPEEDUP_REPLAY';
  static readonly NET_COMM_BUILTCANCEL_REPLAY: EventName<[nDBId: number]> = 'NET_COMM_BUILTCANCEL_REPLAY';
  static readonly NET_COMM_BUILDING_EXCHANGE_REPLAY: EventName<[]> = 'NET_COMM_BUILDING_EXCHANGE_REPLAY';
  /** The player looks for a place for a building of this type. */
  static readonly MSG_START_MOVE_BUILDING: EventName<[buildingType: number]> = 'MSG_START_MOVE_BUILDING';
  static readonly MSG_END_MOVE_BUILDING: EventName<[]> = 'MSG_END_MOVE_BUILDING';
}
