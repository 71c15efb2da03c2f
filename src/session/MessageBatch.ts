import { onePerPage } from '../core/single';
import { UserInfoModel } from '../models/UserInfoModel';
import { NetCmd } from '../net/NetCmd';
import type { BatchEntry } from '../net/ServerSocket';

/** What is asked about the player on entering the game, one thing after the other. */
const FIRST = [
  NetCmd.NET_COMM_BASEINFO, NetCmd.NET_COMM_PROPUSING, NetCmd.NET_COMM_TREASURE_INFO, NetCmd.NET_COMM_GENERAL_SOUL_INFO,
  NetCmd.NET_COMM_EQUIPMENTHOLDINGLIST, NetCmd.NET_COMM_WING_EQUIP_INFO, NetCmd.NET_COMM_GOD_EVIL_NPC_INFO, NetCmd.NET_COMM_UNIQUE,
  NetCmd.NET_COMM_HORSEEQUIP_HOLDING, NetCmd.NET_COMM_PROPHOLDING, NetCmd.NET_COMM_CITYINFO,
];

export class MessageBatch {
  static get instance(): MessageBatch {
    return onePerPage(this);
  }

  readonly reConnectBatch: readonly BatchEntry[] = [];

  /** For the player who is logged in at this moment. */
  get initBatch(): BatchEntry[] {
    return FIRST.map((cmd) => [cmd, [UserInfoModel.nId], true]);
  }
}
