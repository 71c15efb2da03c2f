import type { EventName } from '../../core/GEventDispatcher';
import { noticesOf } from '../../net/messages';
import collection from './collection.messages';

/** Marked places of the map. */
export class CollectionEventType extends noticesOf(collection) {
  static readonly OPEN_COLLECTION = 'open_collection';
  static readonly REFRESH_COLLECTION_LIST: EventName<[]> = 'refresh_collection_list';
}
