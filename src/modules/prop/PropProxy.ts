import { PropDictModel } from '../../models/PropDictModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import { NetCmd } from '../../net/NetCmd';
import { Server } from '../../net/Server';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { hint } from '../../ui/alerts/hints';
import { refreshPropItem, refreshResoureInfo, tellUsed } from './bag';
import { boxes } from './boxes';
import { timedItems } from './timedItems';

interface Item {
  type: number;
}
interface Count {
  num: number;
}
interface Lock extends Item {
  locker: number;
}

/** Takes in the bag and uses what is in it. Nothing leaves the bag before the server says so. */
export class PropProxy extends BaseProxy {
  private static _instance?: PropProxy;
  static get instance(): PropProxy {
    return (this._instance ??= new PropProxy());
  }

  constructor() {
    super();
    this.receive({
      NET_COMM_PROPHOLDING: ({ arr }) => {
        for (const { nType, nNum, nLockType } of arr) {
          if (nNum > 0) PropDictModel.dictProp[nType] = nNum;
          if (nType > 0 && nLockType > 0) PropDictModel.dictPropLock[nType] = nLockType;
        }
      },
      NET_COMM_GENERAL_SOUL_INFO: ({ arr }) => {
        for (const { nGenSoulType, nGenSoulNum, nGenSoulLock } of arr) {
          PropDictModel.soulIncrease(nGenSoulType, nGenSoulNum);
          PropDictModel.dictSoulLock[nGenSoulType] = nGenSoulLock;
        }
      },

      NET_COMM_PROPUSE_RESPACK: ({ nCity, nType, nResult }) => {
        if (nResult < 0) return hint('quenlor_data_72');
        if (nCity === city()) refreshResoureInfo();
        useUp(nType);
      },
      NET_COMM_PROPUSE_RESSPEEDUP: ({ nType, nResult }) => {
        if (nResult < 0) return hint('quenlor_data_72');
        refreshResoureInfo();
        useUp(nType);
      },
      NET_COMM_PROPUSE_ADDNPCCAMPAIGN: ({ nProp, nResult }) => {
        if (nResult <= 0) return hint(nResult === -2 ? 'quenlor_data_233' : 'quenlor_data_72');
        useUp(nProp);
      },
      NET_COMM_PROPUSE_SKIN: ({ nPropId, nResult }) => {
        if (nResult <= 0) return hint(nResult === -2 ? 'quenlor_data_234_1' : 'quenlor_data_72');
        hint('quenlor_data_234');
        takeItem(nPropId);
      },
      NET_COMM_PROPUSE_USERNPCCAMPAIGN: ({ nPropId, nResult }) => {
        if (nResult <= 0) return hint(nResult === -2 ? 'quenlor_data_233' : nResult === -3 ? 'quenlor_data_232_1' : 'quenlor_data_72');
        PropDictModel.propReduce(nPropId);
        hint('quenlor_data_232');
      },
      /** At -2 the spies set out, but found nothing. */
      NET_COMM_PROPUSE_SPYCITIES: ({ nResult }) => {
        if (nResult < 0 && nResult !== -2) return hint('quenlor_data_72');
        PropDictModel.propReduce(ConstantGlobal.PROP_QIANLIYAN);
        hint(nResult === -2 ? 'quenlor_data_224' : 'quenlor_data_224_1');
      },
      NET_COMM_GENERAL_SOUL_LOCK_ON: ({ nType, nLocker, nResult }) => {
        if (nResult > 0) lock(PropDictModel.dictSoulLock, nType, nLocker);
      },
      NET_COMM_USER_PROP_LOCK_ON: ({ nType, nLocker, nResult }) => {
        if (nResult > 0) lock(PropDictModel.dictPropLock, nType, nLocker);
      },
    });
    this.receive(timedItems);
    this.receive(boxes);
  }

  propholding(): void {
    Server.instance.send(NetCmd.NET_COMM_PROPHOLDING, [user()]);
  }

  propusing(): void {
    Server.instance.send(NetCmd.NET_COMM_PROPUSING, [user()]);
  }

  general_soul_info(): void {
    Server.instance.send(NetCmd.NET_COMM_GENERAL_SOUL_INFO, [user()]);
  }

  propuse_respack({ type }: Item): void {
    Server.instance.send(NetCmd.NET_COMM_PROPUSE_RESPACK, [user(), city(), type]);
  }

  propuse_delaytype({ type }: Item): void {
    Server.instance.send(NetCmd.NET_COMM_PROPUSE_DELAYTYPE, [user(), type]);
  }

  propoverdue({ type }: Item): void {
    Server.instance.send(NetCmd.NET_COMM_PROPOVERDUE, [user(), type]);
  }

  propuse_resspeedup({ type }: Item): void {
    Server.instance.send(NetCmd.NET_COMM_PROPUSE_RESSPEEDUP, [user(), type]);
  }

  propuse_boxtype({ type }: Item): void {
    Server.instance.send(NetCmd.NET_COMM_PROPUSE_BOXTYPE, [user(), type]);
  }

  propuse_refire(): void {
    Server.instance.send(NetCmd.NET_COMM_PROPUSE_REFIRE, [user()]);
  }

  propuse_addnpccampaign({ type }: Item): void {
    Server.instance.send(NetCmd.NET_COMM_PROPUSE_ADDNPCCAMPAIGN, [user(), type]);
  }

  propuse_skin({ type }: Item): void {
    Server.instance.send(NetCmd.NET_COMM_PROPUSE_SKIN, [user(), city(), type]);
  }

  propuse_newer({ type, num = 1 }: Item & Partial<Count>): void {
    Server.instance.send(NetCmd.NET_COMM_PROPUSE_NEWER, [user(), type, num]);
  }

  propuse_key({ type }: Item): void {
    Server.instance.send(NetCmd.NET_COMM_PROPUSE_KEY, [user(), type]);
  }

  treasure_add({ type }: Item): void {
    Server.instance.send(NetCmd.NET_COMM_TREASURE_ADD, [user(), type]);
  }

  treasure_appreciate({ type }: Item): void {
    Server.instance.send(NetCmd.NET_COMM_TREASURE_APPRECIATE, [user(), type]);
  }

  treasure_open({ type }: Item): void {
    Server.instance.send(NetCmd.NET_COMM_TREASURE_OPEN, [user(), type]);
  }

  propuse_delayvip({ type }: Item): void {
    Server.instance.send(NetCmd.NET_COMM_PROPUSE_DELAYVIP, [user(), type]);
  }

  redname_over(): void {
    Server.instance.send(NetCmd.NET_COMM_REDNAME_OVER, [user()]);
  }

  redname_prop(): void {
    Server.instance.send(NetCmd.NET_COMM_REDNAME_PROP, [user()]);
  }

  horseequipprop_key({ type }: Item): void {
    Server.instance.send(NetCmd.NET_COMM_HORSEEQUIPPROP_KEY, [user(), type]);
  }

  tenboxes_use({ type }: Item): void {
    Server.instance.send(NetCmd.NET_COMM_10BOXESUSE, [user(), type]);
  }

  resource_pack({ type, num }: Item & Count): void {
    Server.instance.send(NetCmd.NET_COMM_RESOURCE_PACK, [user(), city(), type, num]);
  }

  stone_appreciate({ type }: Item): void {
    Server.instance.send(NetCmd.NET_COMM_STONE_APPRECIATE, [user(), type]);
  }

  use_goldticket(): void {
    Server.instance.send(NetCmd.NET_COMM_USE_GOLDTICKET, [user()]);
  }

  attr_stone_bag_open({ type }: Item): void {
    Server.instance.send(NetCmd.NET_COMM_ATTR_STONE_BAG_OPEN, [user(), type]);
  }

  use_broadcast({ num }: Count): void {
    Server.instance.send(NetCmd.NET_COMM_USE_BROADCAST, [user(), num]);
  }

  propuse_usernpccampaign({ type }: Item): void {
    Server.instance.send(NetCmd.NET_COMM_PROPUSE_USERNPCCAMPAIGN, [user(), city(), type]);
  }

  propuse_spycities({ spyCity = 0 }: { spyCity?: number }): void {
    Server.instance.send(NetCmd.NET_COMM_PROPUSE_SPYCITIES, [user(), city(), spyCity]);
  }

  buy_gift_bag_prop({ type, num, payType, password }: Item & Count & { payType: number; password: string }): void {
    Server.instance.send(NetCmd.NET_COMM_BUY_GIFT_BAG_PROP, [user(), type, num, payType, password]);
  }

  general_soul_lock_on({ type, locker }: Lock): void {
    Server.instance.send(NetCmd.NET_COMM_GENERAL_SOUL_LOCK_ON, [user(), type, locker]);
  }

  user_prop_lock_on({ type, locker }: Lock): void {
    Server.instance.send(NetCmd.NET_COMM_USER_PROP_LOCK_ON, [user(), type, locker]);
  }
}

const user = (): number => UserInfoModel.nId;
const city = (): number => UserInfoModel.objCity.nId;

function takeItem(type: number): void {
  PropDictModel.propReduce(type);
  refreshPropItem();
}

function useUp(type: number): void {
  takeItem(type);
  tellUsed(type);
}

function lock(locks: Record<number, number>, type: number, locker: number): void {
  locks[type] = locker;
  takeItem(locker);
  hint('quenlor_data_76');
}
