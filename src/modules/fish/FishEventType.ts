import type { EventName } from '../../core/GEventDispatcher';

/** Fishing in the garden. */
export class FishEventType {
  static readonly OPEN_FISH = 'open_fish';
  static readonly NET_COMM_GARDENFISHINGTIMES_REQUEST: EventName<[]> = 'NET_COMM_GARDENFISHINGTIMES_REQUEST';
  static readonly NET_COMM_GARDENFISHINGTIMES_REPLAY: EventName<[times: number]> = 'NET_COMM_GARDENFISHINGTIMES_REPLAY';
  static readonly NET_COMM_GARDENFISHINGBEGIN_REQUEST: EventName<[]> = 'NET_COMM_GARDENFISHINGBEGIN_REQUEST';
  static readonly NET_COMM_GARDENFISHINGBEGIN_REPLAY: EventName<[]> = 'NET_COMM_GARDENFISHINGBEGIN_REPLAY';
  static readonly NET_COMM_GARDENFISHINGEND_REQUEST: EventName<[]> = 'NET_COMM_GARDENFISHINGEND_REQUEST';
  static readonly NET_COMM_GARDENFISHINGEND_REPLAY: EventName<[fish: number, type: number, subType: number, num: number]> =
    'NET_COMM_GARDENFISHINGEND_REPLAY';
  static readonly NET_COMM_GARDENFISHINGEXBEGIN_REQUEST: EventName<[]> = 'NET_COMM_GARDENFISHINGEXBEGIN_REQUEST';
  static readonly NET_COMM_GARDENFISHINGEXBEGIN_REPLAY: EventName<[]> = 'NET_COMM_GARDENFISHINGEXBEGIN_REPLAY';
  static readonly NET_COMM_GARDENFISHINGEXEND_REQUEST: EventName<[]> = 'NET_COMM_GARDENFISHINGEXEND_REQUEST';
  static readonly NET_COMM_GARDENFISHINGEXEND_REPLAY: EventName<[fish: number, type: number, subType: number, num: number]> =
    'NET_COMM_GARDENFISHINGEXEND_REPLAY';
}
