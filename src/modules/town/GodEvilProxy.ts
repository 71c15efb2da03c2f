import { announce } from '../../core/GEventDispatcher';
import { GlobalMessage } from '../../core/GlobalMessage';
import { WorldTimer } from '../../core/WorldTimer';
import { ask } from '../../models/ask';
import { Data_CommandingRoom } from '../../models/Data_CommandingRoom';
import { GodEvilVo } from '../../models/GodEvilVo';
import { spendOrders } from '../../models/orders';
import { PropDictModel } from '../../models/PropDictModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { WingEquipData } from '../../models/WingEquipData';
import { WingEquipDictModel } from '../../models/WingEquipDictModel';
import { BaseProxy } from '../../net/BaseProxy';
import { sentence } from '../../rules/LangPack2';
import { FIRST_GOD } from '../../rules/limits';
import { generalName } from '../../rules/names';
import { hint } from '../../ui/alerts/hints';
import { GeneralEventType } from '../general/GeneralEventType';
import { ShopEventType } from '../shop/ShopEventType';
import { GodEvilArrModel } from './GodEvilArrModel';
import { GodEvilManager } from './GodEvilManager';
import { TownEventType } from './TownEventType';

const NOT_BEATEN_AGAIN = -96;

/** Keeps how far the player has come in the temple of gods and demons, and what he won there. */
export class GodEvilProxy extends BaseProxy {
  constructor() {
    super();
    this.answer({
      NET_COMM_GOD_EVIL_NPC_INFO: ({ nPassLevel, npcArr }) => {
        GodEvilArrModel.instance.nPassLevel = nPassLevel && nPassLevel - FIRST_GOD + 1;
        GodEvilArrModel.instance.npcArr = npcArr.sort((a, b) => a.nLevel - b.nLevel).map((npc) => Object.assign(new GodEvilVo(), npc));
        announce(TownEventType.NET_COMM_GOD_EVIL_NPC_INFO_REPLAY);
      },
      NET_COMM_GOD_EVIL_NPC_WAR: ({ nResult, nCity, genArr, nLevel }) => {
        if (nResult > 0) {
          ask('NET_COMM_WARROBRESULT', { city: nCity, arr: genArr });
          ask('NET_COMM_SOURCEINFO');
          if (nResult === 1) won(nLevel);
          spendOrders();
        } else hint('quenlor_data_249_3');
        announce(TownEventType.NET_COMM_GOD_EVIL_NPC_WAR_REPLAY);
      },
      /** A general whom the player has already leaves his soul, and has no id. */
      NET_COMM_GOD_EVIL_BUY_GENERAL: ({ nResult, nLevel, nMoney, nCity, nGenId, nTypeID, nPos, nSkillID, nKillSkillID }) => {
        if (nResult <= 0) return hint('quenlor_data_30_1');
        const name = generalName(nTypeID);
        hint('Widget_EquipInterfaceItem_wing_11', name);
        pay(nMoney);
        const npc = GodEvilManager.instance.getNpcVoByLevel(nLevel);
        if (npc) npc.nBuyGenTime = WorldTimer.seconds;
        if (nGenId > 0) {
          Data_CommandingRoom.instance.newEmployee(nGenId, nTypeID, nPos, nCity);
          Data_CommandingRoom.instance.uniqueGet({ nId: nGenId, nType: nTypeID, nSkillID, nKillSkillID });
        } else {
          PropDictModel.soulIncrease(nTypeID);
          GlobalMessage.getInstance().showText(sentence('GenStarUpgrade_GetSoulSuc_1') + name + sentence('GenStarUpgrade_GetSoulSuc_2'));
        }
        ask('NET_COMM_SOURCEINFO');
        announce(TownEventType.NET_COMM_GOD_EVIL_BUY_GENERAL_REPLAY);
        announce(GeneralEventType.REFRESH_GENERAL_VIEW);
        announce(GeneralEventType.REFRESH_GENERAL_SCENE);
      },
      NET_COMM_GOD_EVIL_BUY_EQUIP: ({ nResult, nLevel, nMoney, nEquipID, nEquipType }) => {
        if (nResult <= 0) return hint(nResult === NOT_BEATEN_AGAIN ? 'Widget_EquipInterfaceItem_wing_6' : 'quenlor_data_249_3');
        pay(nMoney);
        const npc = GodEvilManager.instance.getNpcVoByLevel(nLevel);
        if (npc) npc.nBuyGenEquipTime = WorldTimer.seconds;
        const piece = new WingEquipData(nEquipID, nEquipType, 1, -1, -1, 0, 0);
        const isSword = piece.checkPropWingEquipKind(WingEquipData.PROP_KIND_GOD_EQUIP);
        WingEquipDictModel[isSword ? 'dictHorseWing' : 'dictWing'][nEquipID] = piece;
        hint('Widget_EquipInterfaceItem_wing_10');
        announce(TownEventType.NET_COMM_GOD_EVIL_BUY_EQUIP_REPLAY);
      },
    });
  }
}

function pay(money: number): void {
  UserInfoModel.nMoney -= money;
  announce(ShopEventType.REFRESH_MONEY);
}

/** A victory opens the next level, and lets the player recruit and buy once more. */
function won(nLevel: number): void {
  const model = GodEvilArrModel.instance;
  model.nPassLevel = Math.max(model.nPassLevel, nLevel - FIRST_GOD + 1);
  const npc = GodEvilManager.instance.getNpcVoByLevel(nLevel);
  if (npc) npc.nAttackTime = WorldTimer.seconds;
  else model.npcArr = [...model.npcArr, Object.assign(new GodEvilVo(), { nLevel, nAttackTime: WorldTimer.seconds })].sort((a, b) => a.nLevel - b.nLevel);
}
