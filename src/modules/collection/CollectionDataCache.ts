import { SelectList } from '../../models/SelectList';

/** The marked places that are ticked. */
export class CollectionDataCache extends SelectList {
  private static _instance?: CollectionDataCache;
  static get instance(): CollectionDataCache {
    return (this._instance ??= new CollectionDataCache());
  }

  /** The order was changed and the server does not know it yet. */
  isSorted = false;
}
