import { GEventDispatcher } from '../../core/GEventDispatcher';
import { UserInfoModel } from '../../models/UserInfoModel';
import { WingEquipData } from '../../models/WingEquipData';
import { WingEquipDictModel } from '../../models/WingEquipDictModel';
import { BaseProxy } from '../../net/BaseProxy';
import { NetCmd } from '../../net/NetCmd';
import { Server } from '../../net/Server';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { WingEquipEventType } from './WingEquipEventType';

/** Keeps the wings and the god equipment. */
export class WingEquipProxy extends BaseProxy {
  private static _instance?: WingEquipProxy;
  static get instance(): WingEquipProxy {
    return (this._instance ??= new WingEquipProxy());
  }

  constructor() {
    super();
    this.receive({
      NET_COMM_WING_EQUIP_INFO: ({ arr }) => {
        for (const { nId, nType, nLevel, nGenId, nHorseId, nStatus, nDelay } of arr) {
          const piece = new WingEquipData(nId, nType, nLevel, nGenId, nHorseId, nStatus, nDelay);
          const ofHorse = Number(Ini_Rules.rulePropDict[nType]?.nKind) === WingEquipData.PROP_KIND_GOD_EQUIP;
          WingEquipDictModel[ofHorse ? 'dictHorseWing' : 'dictWing'][nId] = piece;
          if (nStatus !== 1) continue;
          if (nDelay > 0) UserInfoModel.dictTimerHorseSpecialEquip[nId] = piece;
          else GEventDispatcher.instance.dispatchEvent(WingEquipEventType.NET_COMM_WING_GOD_EQUIP_UPGRADE_FINISH_REQUEST, { id: nId });
        }
      },
    });
  }

  wing_equip_info(): void {
    Server.instance.send(NetCmd.NET_COMM_WING_EQUIP_INFO, [UserInfoModel.nId]);
  }
}
