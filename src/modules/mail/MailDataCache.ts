import { onePerLord } from '../../core/single';
import { SelectList } from '../../models/SelectList';

/** The letters, or the entries of a friend list, that are ticked. */
export class MailDataCache extends SelectList {
  static get instance(): MailDataCache {
    return onePerLord(this);
  }
}
