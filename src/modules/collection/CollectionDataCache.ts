import { onePerLord } from '../../core/single';
import { SelectList } from '../../models/SelectList';

/** The marked places that are ticked. */
export class CollectionDataCache extends SelectList {
  static get instance(): CollectionDataCache {
    return onePerLord(this);
  }

  /** The order was changed and the server does not know it yet. */
  isSorted = false;
}
