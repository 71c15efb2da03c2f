import { SelectList } from '../../models/SelectList';

/** The letters, or the entries of a friend list, that are ticked. */
export class MailDataCache extends SelectList {
  private static _instance?: MailDataCache;
  static get instance(): MailDataCache {
    return (this._instance ??= new MailDataCache());
  }
}
