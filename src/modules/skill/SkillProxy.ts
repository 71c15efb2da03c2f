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
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';
import { itemName } from '../../rules/names';
import { hint, tell } from '../../ui/alerts/hints';
import { GeneralEventType } from '../general/GeneralEventType';
import { ShopUtils } from '../shop/ShopUtils';
import { SkillEventType, type SkillOffer } from './SkillEventType';

const NOT_LEARNT: Readonly<Record<number, string>> = { [-2]: 'couldNotStudySameSkill', [-61]: 'couldNotStudySecondSkill' };
const STILL_COLD: Readonly<Record<number, string>> = { [-2]: 'quenlor_data_260_1', [-3]: 'quenlor_data_260_2' };

/** Keeps the skills of the generals, and buys books in the skill house. */
export class SkillProxy extends BaseProxy {
  constructor() {
    super();
    this.answer({
      NET_COMM_SKILL_INFO: ({ arr }) => {
        for (const { nSkillId, nGenId, nSkillType, nLevel, nDelay, nPos } of arr) {
          SkillDictModel.dictSkill[nSkillId] = new SkillData(nSkillId, nGenId, nSkillType, nLevel, nDelay, WorldTimer.getTime(), nPos);
          const general = GeneralArrModel.getGeneralById(nGenId);
          if (general) general.arrSkill = [...new Set(general.arrSkill).add(nSkillId)];
        }
      },
      NET_COMM_SKILL_TIEUP: ({ nCityId, nGenId, nSkillId, nPorpType, nResult, nPos }) => {
        if (nResult <= 0) hint(NOT_LEARNT[nResult] ?? 'quenlor_data_237_1');
        else {
          PropDictModel.propReduce(nPorpType);
          if (nCityId === city()) {
            Data_CommandingRoom.instance.skillTieUpResult(nGenId, nSkillId, nPorpType, nPos);
            refresh();
          }
          hint('quenlor_data_237');
        }
        announce(SkillEventType.NET_COMM_SKILL_TIEUP_REPLAY);
      },
      NET_COMM_SKILL_UPGRADE: (reply) => {
        if (reply.nResult > 0) rise(reply);
        else hint('quenlor_data_235');
        announce(SkillEventType.NET_COMM_SKILL_UPGRADE_REPLAY);
      },
      NET_COMM_SKILL_TIEOFF: ({ nGenId, nSkillId, nResult }) => {
        if (nResult === -100) tell('quenlor_data_LockerPw');
        else if (nResult <= 0) hint('quenlor_data_236_1');
        else lose(nGenId, nSkillId, ConstantGlobal.PROP_MENGPOTANG);
        announce(SkillEventType.NET_COMM_SKILL_TIEOFF_REPLAY);
      },
      /** It has no result of its own; without a book nothing came off. */
      NET_COMM_SKILL_TAKEOFF: ({ nGenId, nSkillId, nSkillType }) => {
        if (nSkillType <= 0) hint('quenlor_data_249_3');
        else {
          PropDictModel.propIncrease(nSkillType);
          lose(nGenId, nSkillId, ConstantGlobal.PROP_SHIGUANGDAOLIU);
        }
        announce(SkillEventType.NET_COMM_SKILL_TAKEOFF_REPLAY);
      },
      NET_COMM_SKILL_UNCOLD: ({ nCity, nResult }) => {
        if (nResult <= 0) return hint(STILL_COLD[nResult] ?? 'quenlor_data_72');
        PropDictModel.propReduce(ConstantGlobal.PROP_DUKANGJIU);
        if (nCity === city()) {
          hint('quenlor_data_260');
          Data_CommandingRoom.instance.skillUncold();
        }
        refresh();
      },

      NET_COMM_SKILLHOUSE_REFRESH: ({ arr }) => announce(SkillEventType.NET_COMM_SKILLHOUSE_REFRESH_REPLAY, { list: arr.flatMap(offer) }),
      NET_COMM_SKILLHOUSE_PROPREFRESH: ({ nCityId, nResult }) => {
        if (nCityId !== city()) return;
        if (nResult <= 0) return hint(nResult === -2 ? 'quenlor_data_261' : 'quenlor_data_217_1');
        ShopUtils.spend(ConstantGlobal.PROP_TIANJI);
        hint('Prop_use_message', 1, itemName(ConstantGlobal.PROP_TIANJI));
        announce(SkillEventType.NET_COMM_SKILLHOUSE_PROPREFRESH_REPLAY);
        ask('NET_COMM_SKILLHOUSE_REFRESH');
      },
      NET_COMM_SKILLHOUSE_BUY: ({ nCityId, nType, nResult }) => {
        if (nCityId !== city()) return;
        if (nResult <= 0) return hint(nResult === -2 ? 'quenlor_data_263' : 'quenlor_data_263_1');
        PropDictModel.propIncrease(nType);
        announce(SkillEventType.NET_COMM_SKILLHOUSE_BUY_REPLAY);
        ask('NET_COMM_SKILLHOUSE_REFRESH');
        hint('buy_success');
        ask('NET_COMM_SOURCEINFO');
      },
    });
  }
}

const city = (): number => UserInfoModel.objCity.nId;
const refresh = (): void => announce(GeneralEventType.REFRESH_GENERAL_SKILL_VIEW);

function rise({ nGenId, nSkillId, nExp, nDelay }: Reply<'NET_COMM_SKILL_UPGRADE'>): void {
  ask('NET_COMM_SOURCEINFO');
  const skill = SkillDictModel.dictSkill[nSkillId];
  for (const { type, num } of (skill && nextLevelOf('skill', skill)?.items) ?? []) PropDictModel.propReduce(type, num);
  if (skill) skill.nLv++;
  Data_CommandingRoom.instance.skillUpgradeResult(nGenId, nExp, nDelay);
  refresh();
}

function lose(generalId: number, skillId: number, item: number): void {
  PropDictModel.propReduce(item);
  Data_CommandingRoom.instance.skillTieOffResult(skillId);
  Data_CommandingRoom.instance.skillTieOffRefresh(generalId, skillId);
  refresh();
}

function offer({ nId, nType, nKind }: Reply<'NET_COMM_SKILLHOUSE_REFRESH'>['arr'][number]): SkillOffer[] {
  const rule = Ini_Rules.ruleSkillDict[nType];
  if (!rule) return [];
  return [{ ...rule, id: String(nId), status: sentence(nKind === 1 ? 'Widget_SkillHouse_2' : 'Widget_SkillHouse_11'), strDesc: shorten(rule.strDesc) }];
}

/** The first clause of a description, where it has clauses and ends with a full stop. */
const shorten = (text: string): string => (text.includes('。') && text.includes('，') ? text.slice(0, text.search(/[。，]/)) : text);
