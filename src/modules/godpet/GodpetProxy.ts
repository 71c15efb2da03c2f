import { announce } from '../../core/GEventDispatcher';
import { Data_HorseRoom } from '../../models/Data_HorseRoom';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { GodPetModel } from '../../models/GodPetModel';
import { HorseArrModel } from '../../models/HorseArrModel';
import { PropDictModel } from '../../models/PropDictModel';
import { SkillData } from '../../models/SkillData';
import { SkillDictModel } from '../../models/SkillDictModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { horseName } from '../../rules/names';
import { hint } from '../../ui/alerts/hints';
import { GeneralEventType } from '../general/GeneralEventType';
import { ShopEventType } from '../shop/ShopEventType';
import { GodpetEventType } from './GodpetEventType';

/** The stable holds no more. */
const MOST_HORSES = 512;

/** Beasts that fly, beasts that are adopted, and the mounts of the gods. */
export class GodpetProxy extends BaseProxy {
  constructor() {
    super();
    this.answer({
      NET_COMM_PET_ADOPT_INFO: ({ arr }) => {
        GodPetModel.instance.update(arr);
        announce(GodpetEventType.NET_COMM_PET_ADOPT_INFO_REPLAY);
      },
      NET_COMM_GOD_HORSE_BUY: ({ nResult, nType, nHorseId }) => {
        if (nResult > 0) {
          UserInfoModel.nMoney -= Number(Ini_Rules.ruleNpcStoreItemDict[nType]?.nMoney ?? 0);
          Data_HorseRoom.instance.newHorse(nHorseId, nType);
          hint('godhorse_2', horseName(nType));
        } else hint(HorseArrModel.arrHorses.length >= MOST_HORSES ? 'Widget_HorseMarket_5' : 'quenlor_data_210_1');
        announce(GodpetEventType.NET_COMM_GOD_HORSE_BUY_REPLAY);
        announce(ShopEventType.REFRESH_MONEY);
      },
      NET_COMM_PET_FLY: ({ nResult, nGid, nPetid, nPetType, nPetLv }, { petId: oldId }) => {
        const old = oldId && SkillDictModel.dictPet[oldId];
        if (nResult <= 0 || !old) return;
        const cost = GodPetModel.instance.flightOf(old.nType);
        if (cost) PropDictModel.propReduce(cost.type, cost.num);
        SkillDictModel.dictPet[nPetid] = new SkillData(nPetid, nGid, nPetType, nPetLv, 0, 0, old.nPos);
        const general = GeneralArrModel.getGeneralById(nGid);
        if (general) general.arrPet = [...(general.arrPet ?? []).filter((id) => id !== oldId), nPetid];
        hint('godpet_5');
        announce(GodpetEventType.NET_COMM_PET_FLY_REPLAY, { oldId, nId: nPetid, nPetType });
        announce(GeneralEventType.REFRESH_GENERAL_SKILL_VIEW);
      },
      NET_COMM_PET_ADOPT_ADD: ({ nResult, nPetType }, { kind: stage }) => {
        if (nResult <= 0 || !stage) return;
        GodPetModel.instance.adopted(stage);
        PropDictModel.propIncrease(nPetType);
        for (const { type, num } of GodPetModel.instance.costOf(stage)) PropDictModel.propReduce(type, num);
        announce(GodpetEventType.NET_COMM_PET_ADOPT_ADD_REPLAY, { stage, nPetType });
      },
    });
  }
}
