import type { EventName } from '../../core/GEventDispatcher';

/** Marked places of the map. */
export class CollectionEventType {
  static readonly OPEN_COLLECTION = 'open_collection';
  static readonly REFRESH_COLLECTION_LIST: EventName<[]> = 'refresh_collection_list';
  static readonly NET_COMM_COLLECTIONINFO_REQUEST: EventName<[]> = 'NET_COMM_COLLECTIONINFO_REQUEST';
  static readonly NET_COMM_COLLECTIONINFO_REPLAY: EventName<[]> = 'NET_COMM_COLLECTIONINFO_REPLAY';
  static readonly NET_COMM_COLLECT_REQUEST: EventName<[param: { xPos: number; yPos: number }]> = 'NET_COMM_COLLECT_REQUEST';
  static readonly NET_COMM_COLLECT_REPLAY: EventName<[]> = 'NET_COMM_COLLECT_REPLAY';
  static readonly NET_COMM_COLLECTIONMEMOEDIT_REQUEST: EventName<[param: { id: number; memo: string }]> = 'NET_COMM_COLLECTIONMEMOEDIT_REQUEST';
  static readonly NET_COMM_COLLECTIONMEMOEDIT_REPLAY: EventName<[]> = 'NET_COMM_COLLECTIONMEMOEDIT_REPLAY';
  static readonly NET_COMM_COLLECTIONDELETE_REQUEST: EventName<[param: { ids: number[] }]> = 'NET_COMM_COLLECTIONDELETE_REQUEST';
  static readonly NET_COMM_COLLECTIONDELETE_REPLAY: EventName<[]> = 'NET_COMM_COLLECTIONDELETE_REPLAY';
  static readonly NET_COMM_COLLECTIONSORT_REQUEST: EventName<[param: { ids: number[] }]> = 'NET_COMM_COLLECTIONSORT_REQUEST';
  static readonly NET_COMM_COLLECTIONSORT_REPLAY: EventName<[]> = 'NET_COMM_COLLECTIONSORT_REPLAY';
}
