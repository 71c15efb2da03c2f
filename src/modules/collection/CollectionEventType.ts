import type { EventName } from '../../core/GEventDispatcher';
import { request } from '../../net/messages';

/** Marked places of the map. */
export class CollectionEventType {
  static readonly OPEN_COLLECTION = 'open_collection';
  static readonly REFRESH_COLLECTION_LIST: EventName<[]> = 'refresh_collection_list';
  static readonly NET_COMM_COLLECT_REQUEST = request('NET_COMM_COLLECT');
  static readonly NET_COMM_COLLECTIONMEMOEDIT_REQUEST = request('NET_COMM_COLLECTIONMEMOEDIT');
  static readonly NET_COMM_COLLECTIONDELETE_REQUEST = request('NET_COMM_COLLECTIONDELETE');
  static readonly NET_COMM_COLLECTIONSORT_REQUEST = request('NET_COMM_COLLECTIONSORT');
}
