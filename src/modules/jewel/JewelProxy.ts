import { GEventDispatcher } from '../../core/GEventDispatcher';
import { Data_CommandingRoom } from '../../models/Data_CommandingRoom';
import { DataCtrl_Jewel } from '../../models/DataCtrl_Jewel';
import { JewelModel } from '../../models/JewelModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import { NetCmd } from '../../net/NetCmd';
import { Server } from '../../net/Server';
import { JewelEventType } from './JewelEventType';

/** Keeps the attribute stones that the player has set. */
export class JewelProxy extends BaseProxy {
  private static _instance?: JewelProxy;
  static get instance(): JewelProxy {
    return (this._instance ??= new JewelProxy());
  }

  constructor() {
    super();
    this.receive({
      NET_COMM_ATTR_STONE_INFO: ({ arr }) => {
        DataCtrl_Jewel.instance.onStoneInfoReturn(arr);
        JewelModel.instance.setStoneInfo(arr);
        if (JewelModel.instance.stoneUpdateKind > 0) {
          GEventDispatcher.instance.dispatchEvent(JewelEventType.UPDATE_TAKE_VIEW);
          GEventDispatcher.instance.dispatchEvent(JewelEventType.UPDATE_STONE_ITEM);
        }
        Data_CommandingRoom.instance.stoneChangeAll();
      },
    });
  }

  attr_stone_info(): void {
    Server.instance.send(NetCmd.NET_COMM_ATTR_STONE_INFO, [UserInfoModel.nId]);
  }
}
