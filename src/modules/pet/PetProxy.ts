import { announce } from '../../core/GEventDispatcher';
import { WorldTimer } from '../../core/WorldTimer';
import { ask } from '../../models/ask';
import { Data_CommandingRoom } from '../../models/Data_CommandingRoom';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { PropDictModel } from '../../models/PropDictModel';
import { SkillData } from '../../models/SkillData';
import { SkillDictModel } from '../../models/SkillDictModel';
import { nextLevelOf } from '../../models/skillRules';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import type { Reply } from '../../net/messages';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { hint, tell } from '../../ui/alerts/hints';
import { GeneralEventType } from '../general/GeneralEventType';
import { PetEventType } from './PetEventType';

const FAILED = 'quenlor_data_249_3';
const NOT_SUMMONED: Readonly<Record<number, string>> = { [-2]: 'couldNotStudySamePet', [-61]: 'couldNotStudySecondPet' };
const STILL_COLD: Readonly<Record<number, string>> = { [-2]: 'quenlor_data_342_1', [-3]: 'quenlor_data_342_2' };

/** Keeps the pets of the generals. */
export class PetProxy extends BaseProxy {
  constructor() {
    super();
    this.answer({
      NET_COMM_PET_INFO: ({ arr }) => {
        for (const { nPetId, nGenId, nPetType, nLevel, nDelay, nPos } of arr) {
          SkillDictModel.dictPet[nPetId] = new SkillData(nPetId, nGenId, nPetType, nLevel, nDelay, WorldTimer.getTime(), nPos);
          const general = GeneralArrModel.getGeneralById(nGenId);
          if (general) general.arrPet = [...new Set(general.arrPet).add(nPetId)];
        }
      },
      NET_COMM_PET_UPGRADE: (reply) => {
        if (reply.nResult > 0) rise(reply);
        else hint(FAILED);
      },
      NET_COMM_PET_TIEUP: (reply) => {
        const { nCity, nGid, nPetid, nType, nResult, nPos } = reply;
        if (nResult <= 0) hint(NOT_SUMMONED[nResult] ?? FAILED);
        else {
          PropDictModel.propReduce(nType);
          if (nCity === UserInfoModel.objCity.nId) {
            Data_CommandingRoom.instance.petTieUpResult(nGid, nPetid, nType, nPos);
            refresh();
          }
          hint('quenlor_data_341');
        }
        announce(PetEventType.NET_COMM_PET_TIEUP_REPLAY, reply);
      },
      /** It has no result of its own; without an item nothing came off. */
      NET_COMM_PET_TAKEOFF: (reply) => {
        if (reply.nPetPropType <= 0) hint(FAILED);
        else {
          PropDictModel.propIncrease(reply.nPetPropType);
          lose(reply, ConstantGlobal.PROP_SHIGUANGSHANDIAN);
        }
        announce(PetEventType.NET_COMM_PET_TAKEOFF_REPLAY, reply);
      },
      NET_COMM_PET_TIEOFF: (reply) => {
        if (reply.nResult === -100) tell('quenlor_data_LockerPw');
        else if (reply.nResult <= 0) hint(FAILED);
        else lose(reply, ConstantGlobal.PROP_WANGQINGSHUI);
        announce(PetEventType.NET_COMM_PET_TIEOFF_REPLAY, reply);
      },
      NET_COMM_PET_UNCOLD: ({ nCityId, nResult }) => {
        if (nResult <= 0) return hint(STILL_COLD[nResult] ?? 'quenlor_data_72');
        PropDictModel.propReduce(ConstantGlobal.PROP_JISIDADIAN);
        if (nCityId === UserInfoModel.objCity.nId) {
          hint('quenlor_data_342');
          Data_CommandingRoom.instance.petUncold();
        }
        refresh();
      },
    });
  }
}

function refresh(): void {
  announce(GeneralEventType.REFRESH_GENERAL_VIEW);
  announce(GeneralEventType.REFRESH_GENERAL_SKILL_VIEW);
}

function rise({ nGid, nPetid, nExperience, nDelay }: Reply<'NET_COMM_PET_UPGRADE'>): void {
  const pet = SkillDictModel.dictPet[nPetid];
  for (const { type, num } of (pet && nextLevelOf('pet', pet)?.items) ?? []) PropDictModel.propReduce(type, num);
  if (pet) pet.nLv++;
  Data_CommandingRoom.instance.skillUpgradeResult(nGid, nExperience, nDelay);
  ask('NET_COMM_SOURCEINFO');
  announce(PetEventType.NET_COMM_PET_UPGRADE_REPLAY);
  announce(GeneralEventType.REFRESH_GENERAL_SKILL_VIEW);
}

function lose({ nGid, nPetid }: { nGid: number; nPetid: number }, item: number): void {
  PropDictModel.propReduce(item);
  Data_CommandingRoom.instance.petTieOffResult(nPetid);
  Data_CommandingRoom.instance.petTieOffRefresh(nGid, nPetid);
  refresh();
}
