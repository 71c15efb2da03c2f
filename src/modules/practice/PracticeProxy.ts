import { announce } from '../../core/GEventDispatcher';
import { onePerPage } from '../../core/single';
import { ask } from '../../models/ask';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { hasGoldCard } from '../../models/goldCard';
import { PracticeData } from '../../models/PracticeData';
import { PRACTICE_ENDS, PracticeModel } from '../../models/PracticeModel';
import { PracticeUtils, type StepCosts } from '../../models/PracticeUtils';
import { PropDictModel } from '../../models/PropDictModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import type { Reply, Sent } from '../../net/messages';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { hint } from '../../ui/alerts/hints';
import { GeneralEventType } from '../general/GeneralEventType';
import { ShopEventType } from '../shop/ShopEventType';
import { PracticeEventType } from './PracticeEventType';

/** What a reply tells of a general's practice. */
interface Stand {
  nGenId: number;
  nLevel: number;
  nStatus: number;
  nDelay: number;
  nCuitiNum?: number;
}

/** Keeps how far the generals have come in their practice. */
export class PracticeProxy extends BaseProxy {
  static override get instance(): PracticeProxy {
    return onePerPage(this);
  }

  constructor() {
    super();
    const { PRACTICE_STATUS_BREAK_SUCCESS, PRACTICE_STATUS_HEALING } = PracticeModel;
    this.answer({
      NET_COMM_PRACTICE_INFO: ({ nCityId, arr }) => {
        const model = PracticeModel.instance;
        // Other cities are asked about too, for the adjutants' sake: their countdowns go on.
        model.arrTimerPractice = model.arrTimerPractice.filter((record) => record.nCityId !== nCityId);
        for (const entry of arr) {
          const record = (model.practiceInfoDic[entry.nGid] ??= new PracticeData());
          Object.assign(record, entry, { nCityId });
          runOn(record);
          GeneralArrModel.getGeneralById(entry.nGid)?.practiceCuitiChange();
          strengthen(entry.nGid);
        }
      },

      NET_COMM_PRACTICE_UPGRADE_START: (reply) => {
        const model = PracticeModel.instance;
        const { nGenId, nResult, cityId } = reply;
        if (nResult > 0) {
          pay(nGenId, cityId, (level) => Ini_Rules.ruleGeneralPracticeDic[level + 1]);
          take({ ...reply, nDelay: Math.max(reply.nDelay, 1) });
        }
        delete model.practiceBreakSuccessDic[nGenId];
        if (nResult > 0) announce(PracticeEventType.MSG_UPGRADE_START_DISPLAY, { nGenId });
        refresh(reply);
      },
      NET_COMM_RESCUE_UPGRADE_START: (reply) => {
        const model = PracticeModel.instance;
        const { nGenId, nResult, cityId } = reply;
        if (nResult <= 0) return;
        pay(nGenId, cityId, (level) => Ini_Rules.ruleGeneralBreachDic[Math.floor(level / 10)]);
        take({ ...reply, nDelay: Math.max(reply.nDelay, 1) });
        delete model.practiceBreakFailDic[nGenId];
        refresh(reply);
      },

      NET_COMM_PRACTICE_UPGRADE_ACC: hurried,
      NET_COMM_RESCUE_UPGRADE_ACC: hurried,
      NET_COMM_HEALING_UPGRADE_ACC: hurried,

      NET_COMM_PRACTICE_UPGRADE_FINISH: (reply) => {
        finished(reply.nResult > 0 ? reply : { ...reply, nCuitiNum: undefined });
        if (reply.nResult > 0) announce(PracticeEventType.MSG_UPGRADE_SUCCESS_DISPLAY, { nGenId: reply.nGenId });
      },
      NET_COMM_RESCUE_UPGRADE_FINISH: finished,
      NET_COMM_HEALING_UPGRADE_FINISH: finished,

      NET_COMM_PRACTICE_RESCUE_BREACH: (reply) => {
        const { nGenId, nStatus } = reply;
        const { practiceBreakSuccessDic: succeeded, practiceBreakFailDic: failed } = PracticeModel.instance;
        // How an earlier try ended is forgotten.
        succeeded[nGenId] = nStatus === PRACTICE_STATUS_BREAK_SUCCESS;
        failed[nGenId] = nStatus === PRACTICE_STATUS_HEALING;
        take({ ...reply, nDelay: nStatus in PRACTICE_ENDS ? Math.max(reply.nDelay, 1) : 0 });
        refresh(reply);
      },

      NET_COMM_PRACTICE_CUITI: ({ nResult, nCityId, nGenId, nIsAwake, nCuitiNum, nPower, nForce, nWit, nCommand, nSpeed }) => {
        const model = PracticeModel.instance;
        model.cuiti_request_flag = false;
        const general = GeneralArrModel.getGeneralById(nGenId);
        const record = general?.practiceData;
        if (nResult <= 0) return;
        if (!record) return ask('NET_COMM_PROPHOLDING');
        const gold = model.getCuitiGoldNum(general);
        PropDictModel.propReduce(PracticeModel.CUITI_PROP_TYPE, model.getCuitiXiandanNum(general));
        if (nCityId === UserInfoModel.objCity.nId) UserInfoModel.objCity.sourceReduce(0, 0, 0, gold);
        spendAgreed(model.cuitiUseMoneyDic, nGenId);
        Object.assign(record, { nCuitiNum, nPower, nForce, nWit, nCommand, nSpeed });
        general.practiceCuitiChange();
        announce(ShopEventType.REFRESH_MONEY);
        announce(PracticeEventType.MSG_CUITI_SUCCESS_DISPLAY, { nGenId, isAwake: nIsAwake > 0 });
      },
    });
  }
}

/** His new figures stand wherever he is shown. */
function refresh({ nGenId }: { nGenId: number }): void {
  announce(PracticeEventType.MSG_REFRESH_DISPLAY, { nGenId });
  announce(GeneralEventType.REFRESH_GENERAL_VIEW);
}

/** Puts a record into the countdown, once, if its step takes time. */
function runOn(record: PracticeData): void {
  const { arrTimerPractice } = PracticeModel.instance;
  if (record.nStatus in PRACTICE_ENDS && !arrTimerPractice.includes(record)) arrTimerPractice.push(record);
}

function strengthen(id: number): void {
  const general = GeneralArrModel.getGeneralById(id);
  general?.practiceArmMaxChange();
  general?.baqiChange();
}

/** Takes over where a general stands now, and lets him grow by the levels that he has gained. */
function take({ nGenId, nLevel, nStatus, nDelay, nCuitiNum }: Stand): void {
  const record = PracticeModel.instance.practiceInfoDic[nGenId];
  if (!record) return;
  const before = record.nLevel;
  Object.assign(record, { nLevel, nStatus, nDelay, ...(nCuitiNum !== undefined && { nCuitiNum }) });
  runOn(record);
  const general = GeneralArrModel.getGeneralById(nGenId);
  if (general) PracticeModel.instance.practiceUpgradeComplete(general, before);
  strengthen(nGenId);
}

function finished(reply: Stand & { nResult: number; nExp: number }): void {
  take(reply);
  const general = GeneralArrModel.getGeneralById(reply.nGenId);
  if (reply.nResult > 0 && general) general.nExp = general.nServerExp = reply.nExp;
  refresh(reply);
}

function hurried(reply: Reply<'NET_COMM_RESCUE_UPGRADE_ACC'>, { prop }: Sent<'NET_COMM_RESCUE_UPGRADE_ACC'>): void {
  const { nResult, nProp, nNum, nGenId } = reply;
  if (nResult <= 0) {
    // The page does not know when a new day has begun, so only the server refuses.
    if (prop === ConstantGlobal.LIANDAN_XSD && !PracticeModel.instance.isCanUseXSD(nGenId)) hint('practice_rationed');
    return;
  }
  take(reply);
  PropDictModel.propReduce(nProp, nNum);
  const record = PracticeModel.instance.practiceInfoDic[nGenId];
  if (record && nProp === ConstantGlobal.LIANDAN_XSD && !hasGoldCard()) record.nPropNum = Math.max(record.nPropNum - nNum, 0);
  refresh(reply);
}

/** The bag and the city pay for a step; only the gold of the city shown is known, and how far those have come whose city he has seen. */
function pay(id: number, city: number, ruleAt: (level: number) => Parameters<typeof PracticeUtils.costsOf>[1] | undefined): void {
  const general = GeneralArrModel.getGeneralById(id);
  if (!general?.practiceData) return ask('NET_COMM_PROPHOLDING');
  const rule = ruleAt(general.practiceLevel);
  if (!rule) return;
  const { items, gold }: StepCosts = PracticeUtils.costsOf(general.nType, rule);
  for (const { item, needed } of items) PropDictModel.propReduce(item!, needed);
  if (city === UserInfoModel.objCity.nId) UserInfoModel.objCity.sourceReduce(0, 0, 0, gold.needed);
  spendAgreed(PracticeModel.instance.upgradeUseMoneyDic, id);
  announce(ShopEventType.REFRESH_MONEY);
}

function spendAgreed(agreed: Record<number, number>, id: number): void {
  UserInfoModel.nMoney = Math.max(UserInfoModel.nMoney - (agreed[id] ?? 0), 0);
  delete agreed[id];
}
