import { Data_CommandingRoom } from '../../models/Data_CommandingRoom';
import { Data_HorseRoom } from '../../models/Data_HorseRoom';
import { EquipmentDictModel } from '../../models/EquipmentDictModel';
import { HorseEquipData } from '../../models/HorseEquipData';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import { NetCmd } from '../../net/NetCmd';
import { Server } from '../../net/Server';

/** Keeps the equipment of the horses, carried or not. */
export class HorseEquipProxy extends BaseProxy {
  private static _instance?: HorseEquipProxy;
  static get instance(): HorseEquipProxy {
    return (this._instance ??= new HorseEquipProxy());
  }

  constructor() {
    super();
    this.receive({
      NET_COMM_HORSEEQUIP_HOLDING: ({ arr }) => {
        for (const e of arr) {
          EquipmentDictModel.dictHorseEquip[e.nId] = new HorseEquipData(
            e.nId, e.nType, e.nLv, e.nEnduring, e.nDurMax, e.nTieGen, e.nForce, e.nCombine, e.nHoleNum, e.nStoreArr,
          );
        }
        Data_HorseRoom.instance.updateHorseEquipments();
        Data_CommandingRoom.instance.updateHorses();
      },
    });
  }

  horseequip_holding(): void {
    Server.instance.send(NetCmd.NET_COMM_HORSEEQUIP_HOLDING, [UserInfoModel.nId]);
  }
}
