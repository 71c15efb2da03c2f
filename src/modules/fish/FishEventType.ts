import type { EventName } from '../../core/GEventDispatcher';
import { noticesOf } from '../../net/messages';
import fish from './fish.messages';

type Catch = [fish: number, type: number, subType: number, num: number];

/** Fishing in the garden. */
export class FishEventType extends noticesOf(fish) {
  static readonly NET_COMM_GARDENFISHINGTIMES_REPLAY: EventName<[times: number]> = 'NET_COMM_GARDENFISHINGTIMES_REPLAY';
  static readonly NET_COMM_GARDENFISHINGBEGIN_REPLAY: EventName<[]> = 'NET_COMM_GARDENFISHINGBEGIN_REPLAY';
  static readonly NET_COMM_GARDENFISHINGEND_REPLAY: EventName<Catch> = 'NET_COMM_GARDENFISHINGEND_REPLAY';
  static readonly NET_COMM_GARDENFISHINGEXBEGIN_REPLAY: EventName<[]> = 'NET_COMM_GARDENFISHINGEXBEGIN_REPLAY';
  static readonly NET_COMM_GARDENFISHINGEXEND_REPLAY: EventName<Catch> = 'NET_COMM_GARDENFISHINGEXEND_REPLAY';
}
