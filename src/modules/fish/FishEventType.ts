import type { EventName } from '../../core/GEventDispatcher';
import { request } from '../../net/messages';

type Catch = [fish: number, type: number, subType: number, num: number];

/** Fishing in the garden. */
export class FishEventType {
  static readonly NET_COMM_GARDENFISHINGTIMES_REQUEST = request('NET_COMM_GARDENFISHINGTIMES');
  static readonly NET_COMM_GARDENFISHINGTIMES_REPLAY: EventName<[times: number]> = 'NET_COMM_GARDENFISHINGTIMES_REPLAY';
  static readonly NET_COMM_GARDENFISHINGBEGIN_REQUEST = request('NET_COMM_GARDENFISHINGBEGIN');
  static readonly NET_COMM_GARDENFISHINGBEGIN_REPLAY: EventName<[]> = 'NET_COMM_GARDENFISHINGBEGIN_REPLAY';
  static readonly NET_COMM_GARDENFISHINGEND_REQUEST = request('NET_COMM_GARDENFISHINGEND');
  static readonly NET_COMM_GARDENFISHINGEND_REPLAY: EventName<Catch> = 'NET_COMM_GARDENFISHINGEND_REPLAY';
  static readonly NET_COMM_GARDENFISHINGEXBEGIN_REQUEST = request('NET_COMM_GARDENFISHINGEXBEGIN');
  static readonly NET_COMM_GARDENFISHINGEXBEGIN_REPLAY: EventName<[]> = 'NET_COMM_GARDENFISHINGEXBEGIN_REPLAY';
  static readonly NET_COMM_GARDENFISHINGEXEND_REQUEST = request('NET_COMM_GARDENFISHINGEXEND');
  static readonly NET_COMM_GARDENFISHINGEXEND_REPLAY: EventName<Catch> = 'NET_COMM_GARDENFISHINGEXEND_REPLAY';
}
