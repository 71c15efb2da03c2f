import { announce } from '../../core/GEventDispatcher';
import { onePerPage } from '../../core/single';
import { ask } from '../../models/ask';
import { askForMap } from '../../models/askForMap';
import { CityArrModel } from '../../models/CityArrModel';
import { Data_HorseRoom } from '../../models/Data_HorseRoom';
import { EquipmentDictModel } from '../../models/EquipmentDictModel';
import { MarvelModel } from '../../models/MarvelModel';
import { PropDictModel } from '../../models/PropDictModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import type { Reply } from '../../net/messages';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { itemName } from '../../rules/names';
import { hint } from '../../ui/alerts/hints';
import { ShopEventType } from '../shop/ShopEventType';
import { KingCityEventType } from './KingCityEventType';
import { AS_SOUL, KingCityModel } from './KingCityModel';
import { landReplies } from './lands';
import { miracleReplies } from './miracleReplies';

const model = KingCityModel.instance;

/** Raises the king city and brings what is drawn there; keeps the lord's lands and miracles. */
export class KingCityProxy extends BaseProxy {
  static override get instance(): KingCityProxy {
    return onePerPage(this);
  }

  constructor() {
    super();
    this.answer(landReplies);
    this.answer(miracleReplies);
    this.answer({
      NET_COMM_KINGCITY_UPGRADE: ({ nResult, nCity, nPtype, nPnum }) => {
        if (nResult <= 0) return hint('kingcity_6');
        const grade = model.getKingCitKind();
        CityArrModel.upgradeKingCity(nCity, grade + 1);
        MarvelModel.instance.setKingCityGenAdd();
        if (nPtype > 0) PropDictModel.propReduce(nPtype, nPnum);
        if (grade < KingCityModel.KINGCITY_KIND_2) hint('kingcity_4', nPnum, itemName(C.PROP_JIANZHUDUI));
        else hint('kingcity_up3');
        announce(KingCityEventType.MSG_SHOW_UPGRADE);
        ask('NET_COMM_SOURCEINFO');
        ask('NET_COMM_MONEYINFO');
        askForMap();
      },
      NET_COMM_KINGCITY_BUILD_INFO: ({ nFreeNum, nVipNum, strRefreshKind, arr }) => {
        Object.assign(model, { nFreeNum, nVipNum, strRefreshKind });
        model.infoArr = [1, 2, 3, 4, 5].map((nKind) => arr.find((info) => info.nKind === nKind) ?? { nKind, nTaskNum: 0 });
        announce(KingCityEventType.NET_COMM_KINGCITY_BUILD_INFO_REPLAY);
      },
      NET_COMM_KINGCITY_BUILD_REFRESH: (reply, { buildKind: kind = 0, refreshKind: type }) => {
        if (reply.nResult <= 0) return hint(model.priceOf(kind, type) > UserInfoModel.nMoney ? 'godhorse_3' : 'quenlor_data_249_3');
        for (const award of reply.arr) book(reply.nKind, award);
        if (type !== undefined) model.drawn(reply.nKind, type);
        announce(ShopEventType.REFRESH_MONEY);
        announce(KingCityEventType.NET_COMM_KINGCITY_BUILD_REFRESH_REPLAY, reply);
      },
    });
  }
}

/** What was drawn comes to where it belongs. Generals who come themselves wait in the tavern. */
function book(kind: number, { nAwardType, nAwardPos, nAwardId }: Reply<'NET_COMM_KINGCITY_BUILD_REFRESH'>['arr'][number]): void {
  switch (kind) {
    case KingCityModel.REFRESH_SKY_KIND:
    case KingCityModel.REFRESH_FLY_KIND:
      if (nAwardPos === AS_SOUL) PropDictModel.soulIncrease(nAwardType);
      break;
    case KingCityModel.REFRESH_EQUIP_KIND:
      if (Ini_Rules.ruleEquipmentDict[nAwardType]) EquipmentDictModel.equipmentIncrease(nAwardId, nAwardType);
      else if (Ini_Rules.ruleHorseEquipDict[nAwardType]) EquipmentDictModel.horseEquipIncrease(nAwardId, nAwardType);
      break;
    case KingCityModel.REFRESH_HORSE_KIND:
      Data_HorseRoom.instance.newHorse(nAwardId, nAwardType);
      break;
    case KingCityModel.REFRESH_PET_KIND:
      PropDictModel.propIncrease(nAwardType);
  }
}
