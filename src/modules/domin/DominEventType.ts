/*
 * Names the events of the domination module and types what their listeners receive, on top of what
 * noticesOf derives from the module's messages. DominProxy announces the replies under these
 * names, and DominMediator binds its windows to the opening event.
 */
import type { EventName } from '../../core/GEventDispatcher';
import { noticesOf, type Reply } from '../../net/messages';
import domin from './domin.messages';

/** Domination of the world's cities. */
export class DominEventType extends noticesOf(domin) {
  static readonly OPEN_DOMIN = 'open_domin';
  static readonly NET_COMM_DOMIN_MAP_REPLAY: EventName<[reply: Reply<'NET_COMM_DOMIN_MAP'>]> = 'NET_COMM_DOMIN_MAP_REPLAY';
  static readonly NET_COMM_DOMIN_HISTORY_REPLAY: EventName<[reply: Reply<'NET_COMM_DOMIN_HISTORY'>]> = 'NET_COMM_DOMIN_HISTORY_REPLAY';
  /**
   * The empty tuple means that listeners get no arguments. DominProxy updates DominDataCache
   * before announcing, so they can read the new attack counts there; the flag event below works
   * the same way.
   */
  static readonly NET_COMM_DOMINATE_WORLD_WAR_ADD_REPLAY: EventName<[]> = 'NET_COMM_DOMINATE_WORLD_WAR_ADD_REPLAY';
  static readonly NET_COMM_DOMINATE_WORLD_FLAG_REPLAY: EventName<[]> = 'NET_COMM_DOMINATE_WORLD_FLAG_REPLAY';
  static readonly NET_COMM_DOMINATE_WORLD_SOUL_INFO_REPLAY: EventName<[reply: Reply<'NET_COMM_DOMINATE_WORLD_SOUL_INFO'>]> =
    'NET_COMM_DOMINATE_WORLD_SOUL_INFO_REPLAY';
  static readonly NET_COMM_DOMIN_MAP_UPGRADE_REPLAY: EventName<[reply: Reply<'NET_COMM_DOMIN_MAP_UPGRADE'>]> = 'NET_COMM_DOMIN_MAP_UPGRADE_REPLAY';
  static readonly NET_COMM_DOMIN_DRAGON_INFO_REPLAY: EventName<[reply: Reply<'NET_COMM_DOMIN_DRAGON_INFO'>]> = 'NET_COMM_DOMIN_DRAGON_INFO_REPLAY';
  static readonly NET_COMM_DOMIN_DRAGON_CONTRIBUTE_REPLAY: EventName<[reply: Reply<'NET_COMM_DOMIN_DRAGON_CONTRIBUTE'>]> =
    'NET_COMM_DOMIN_DRAGON_CONTRIBUTE_REPLAY';
}
