/*
 * Names the notices of the stage campaign, adding to those that `noticesOf` builds from the
 * message table. The declared types tie a name to the arguments that its listeners receive.
 */
import type { EventName } from '../../core/GEventDispatcher';
import { noticesOf, type Reply } from '../../net/messages';
import pushmap from './pushmap.messages';

/** The stage campaign. */
export class PushmapEventType extends noticesOf(pushmap) {
  static readonly OPEN_PUSHMAP = 'open_pushmap';
  static readonly NET_COMM_PUSH_MAP_REPLAY: EventName<[reply: Reply<'NET_COMM_PUSH_MAP'>]> = 'NET_COMM_PUSH_MAP_REPLAY';
  static readonly NET_COMM_PUSHMAP_BEGIN_REPLAY: EventName<[reply: Reply<'NET_COMM_PUSHMAP_BEGIN'>]> = 'NET_COMM_PUSHMAP_BEGIN_REPLAY';
  /** A field was not begun. */
  static readonly PUSHMAP_REFUSED: EventName<[]> = 'PUSHMAP_REFUSED';
  /**
   * Carries a bare result number, unlike its neighbours, which pass on the whole reply.
   */
  static readonly NET_COMM_PUSHMAP_ATTACK_REPLAY: EventName<[result: number]> = 'NET_COMM_PUSHMAP_ATTACK_REPLAY';
  static readonly NET_COMM_PUSHMAP_SOLDIERCHANGE_REPLAY: EventName<[reply: Reply<'NET_COMM_PUSHMAP_SOLDIERCHANGE'>]> =
    'NET_COMM_PUSHMAP_SOLDIERCHANGE_REPLAY';
}
