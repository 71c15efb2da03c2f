import { onePerPage } from '../core/single';
import { inBatch } from '../models/ask';
import type { RequestWith } from '../net/messages';
import type { BatchEntry } from '../net/ServerSocket';

/** What is asked about the player on entering the game, one thing after the other. */
const FIRST: readonly RequestWith<object>[] = [
  'NET_COMM_BASEINFO', 'NET_COMM_PROPUSING', 'NET_COMM_TREASURE_INFO', 'NET_COMM_GENERAL_SOUL_INFO',
  'NET_COMM_EQUIPMENTHOLDINGLIST', 'NET_COMM_WING_EQUIP_INFO', 'NET_COMM_GOD_EVIL_NPC_INFO', 'NET_COMM_UNIQUE',
  'NET_COMM_HORSEEQUIP_HOLDING', 'NET_COMM_PROPHOLDING', 'NET_COMM_CITYINFO',
];

export class MessageBatch {
  static get instance(): MessageBatch {
    return onePerPage(this);
  }

  readonly reConnectBatch: readonly BatchEntry[] = [];

  /** For the player who is logged in at this moment. */
  get initBatch(): BatchEntry[] {
    return FIRST.map((name) => inBatch(name, true));
  }
}
