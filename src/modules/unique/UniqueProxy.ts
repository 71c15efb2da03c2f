import { announce } from '../../core/GEventDispatcher';
import { onePerPage } from '../../core/single';
import { ask } from '../../models/ask';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import type { GeneralData } from '../../models/GeneralData';
import { PropDictModel } from '../../models/PropDictModel';
import { SkillDictModel } from '../../models/SkillDictModel';
import { nextUniqueLevelOf } from '../../models/skillRules';
import { UniqueData } from '../../models/UniqueData';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { hint, tell } from '../../ui/alerts/hints';
import { UniqueDataCache } from './UniqueDataCache';
import { UniqueEventType } from './UniqueEventType';

/** The kind of unique skills that a general keeps in his second place. */
const KILL_SKILL = 3;

/** Keeps the unique skills, those of the generals and those in the bag. */
export class UniqueProxy extends BaseProxy {
  static override get instance(): UniqueProxy {
    return onePerPage(this);
  }

  constructor() {
    super();
    this.answer({
      NET_COMM_UNIQUE_INFO: ({ arr }) => {
        for (const { nSkillId, nGenId, nSkillType, nLevel } of arr) {
          const skill = (SkillDictModel.dictUnique[nSkillId] = new UniqueData(nSkillId, nGenId, nSkillType, nLevel));
          const general = GeneralArrModel.getGeneralById(nGenId);
          if (general) carry(general, skill);
        }
      },
      /** The bag counts them too, by the item that each can be had from. The list comes again with every change of cities. */
      NET_COMM_UNIQUE: ({ arr }) => {
        const counts: Record<number, number> = {};
        for (const { nId, nSkillType, nLv } of arr) {
          const item = itemOf(nSkillType);
          if (item > 0) counts[item] = (counts[item] ?? 0) + 1;
          SkillDictModel.dictUnique[nId] = new UniqueData(nId, 0, nSkillType, nLv);
        }
        Object.assign(PropDictModel.dictProp, counts);
      },
      NET_COMM_UNIQUE_UPGRADE: ({ nSkillId, nResult }) => {
        if (nResult <= 0) return hint('Quenlor_Include_Unique_3');
        const skill = SkillDictModel.dictUnique[nSkillId];
        if (!skill) return;
        for (const { type, num } of nextUniqueLevelOf(skill)?.items ?? []) PropDictModel.propReduce(type, num);
        hint('Widget_Unique_12', ++skill.nLv);
        ask('NET_COMM_SOURCEINFO');
        announce(UniqueEventType.UNIQUE_REFRESH_VIEW);
      },
      /** An old skill comes off to make room for another, which follows at once. */
      NET_COMM_UNIQUE_TIEOFF: ({ nGenId, nSkillId, nNewSkillid, nResult }) => {
        const { successors } = UniqueDataCache.instance;
        const skillId = successors.get(nSkillId);
        successors.delete(nSkillId);
        if (nResult < 0) return nResult === -100 ? tell('quenlor_data_LockerPw') : hint('Quenlor_Include_Unique_1');
        const skill = handOver(nSkillId, nNewSkillid, 0);
        if (!skill) return;
        PropDictModel.propIncrease(itemOf(skill.nType));
        if (skillId) ask('NET_COMM_UNIQUE_TIEUP', { genId: nGenId, skillId });
      },
      NET_COMM_UNIQUE_TIEUP: ({ nCityId, nGenId, nSkillId, nNewSkillId, nResult }) => {
        if (nResult < 0) hint('Quenlor_Include_Unique_1');
        else if (nCityId === UserInfoModel.objCity.nId) {
          const general = GeneralArrModel.getGeneralById(nGenId);
          const skill = general && handOver(nSkillId, nNewSkillId, nGenId);
          if (!skill) return;
          PropDictModel.propReduce(itemOf(skill.nType));
          carry(general, skill);
        }
        announce(UniqueEventType.UNIQUE_REFRESH_VIEW);
      },
    });
  }
}

const itemOf = (type: number): number => Math.trunc(Ini_Rules.ruleSkillUniqueDict[type]?.nPtype ?? 0);

function carry(general: GeneralData, { nId, nType }: UniqueData): void {
  general.arrUnique[Number(Ini_Rules.ruleSkillUniqueDict[nType]?.nKind) === KILL_SKILL ? 1 : 0] = nId;
}

/** A skill gets a new id with each new bearer; 0 is the bag. */
function handOver(id: number, newId: number, bearer: number): UniqueData | undefined {
  const old = SkillDictModel.dictUnique[id];
  if (!old) return undefined;
  SkillDictModel.delUnique(id);
  return (SkillDictModel.dictUnique[newId] = new UniqueData(newId, bearer, old.nType, old.nLv));
}
