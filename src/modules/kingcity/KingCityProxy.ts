import { GEventDispatcher } from '../../core/GEventDispatcher';
import { MarvelModel } from '../../models/MarvelModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import { NetCmd } from '../../net/NetCmd';
import { Server } from '../../net/Server';
import { KingCityEventType } from './KingCityEventType';

/** Keeps the player's miracles. */
export class KingCityProxy extends BaseProxy {
  private static _instance?: KingCityProxy;
  static get instance(): KingCityProxy {
    return (this._instance ??= new KingCityProxy());
  }

  constructor() {
    super();
    this.receive({
      NET_COMM_MIRACLE_CITY_INFO: ({ arr }) => {
        const model = MarvelModel.instance;
        model.miracleMap = new Map(arr.map(({ nKind, nLevel, nCity }) => [nKind, { level: nLevel, city: nCity, posX: nCity & 4095, posY: nCity >> 12 }]));
        model.setMarvelGenAdd();
        model.setKingCityGenAdd();
        GEventDispatcher.instance.dispatchEvent(KingCityEventType.MSG_SHOW_MIRACLE);
      },
    });
  }

  miracle_city_info(): void {
    Server.instance.send(NetCmd.NET_COMM_MIRACLE_CITY_INFO, [UserInfoModel.nId]);
  }
}
