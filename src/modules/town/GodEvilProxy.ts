import { GEventDispatcher } from '../../core/GEventDispatcher';
import { GodEvilVo } from '../../models/GodEvilVo';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import { NetCmd } from '../../net/NetCmd';
import { Server } from '../../net/Server';
import { GodEvilArrModel } from './GodEvilArrModel';
import { TownEventType } from './TownEventType';

/** The server counts the temple's levels from here. */
const FIRST_LEVEL = 1500;

/** Keeps how far the player has come in the temple of gods and demons. */
export class GodEvilProxy extends BaseProxy {
  private static _instance?: GodEvilProxy;
  static get instance(): GodEvilProxy {
    return (this._instance ??= new GodEvilProxy());
  }

  constructor() {
    super();
    this.receive({
      NET_COMM_GOD_EVIL_NPC_INFO: ({ nPassLevel, npcArr }) => {
        GodEvilArrModel.instance.nPassLevel = nPassLevel && nPassLevel - FIRST_LEVEL + 1;
        GodEvilArrModel.instance.npcArr = npcArr.sort((a, b) => a.nLevel - b.nLevel).map((npc) => Object.assign(new GodEvilVo(), npc));
        GEventDispatcher.instance.dispatchEvent(TownEventType.NET_COMM_GOD_EVIL_NPC_INFO_REPLAY);
      },
    });
  }

  _info(): void {
    Server.instance.send(NetCmd.NET_COMM_GOD_EVIL_NPC_INFO, [UserInfoModel.nId]);
  }
}
