import { announce } from '../../core/GEventDispatcher';
import { GlobalMessage } from '../../core/GlobalMessage';
import { AdjutantDictModel } from '../../models/AdjutantDictModel';
import { ask } from '../../models/ask';
import { Data_CommandingRoom } from '../../models/Data_CommandingRoom';
import { Data_HorseRoom } from '../../models/Data_HorseRoom';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import type { GeneralRecord } from '../../models/hall/roster';
import { PropDictModel } from '../../models/PropDictModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import type { Reply } from '../../net/messages';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';
import { generalName } from '../../rules/names';
import { hint } from '../../ui/alerts/hints';
import { NewerDataCache } from '../newer/NewerDataCache';
import { ShopUtils } from '../shop/ShopUtils';
import { GeneralEventType, type WineBarOffer } from './GeneralEventType';
import { positions } from './positions';
import { training } from './training';

/** How long an offer of the wine bar lasts, in seconds: in the wild, brought by an item; any other is a captive. */
const OFFER_TIMES: Readonly<Record<number, number>> = { 0: ConstantGlobal.wine_refresh_time, 1: ConstantGlobal.prop_refresh_time };

/** What the server says of an adjutant's state. */
const SERVING = 3;

/** Takes in the player's generals, recruits new ones, and carries out whatever changes them. */
export class GeneralProxy extends BaseProxy {
  constructor() {
    super();
    this.answer({
      NET_COMM_GENERALINFO: ({ arrayGeneral }) => {
        const generals = withMainGenerals(arrayGeneral);
        Data_CommandingRoom.instance.getAdjutant(generals);
        Data_CommandingRoom.instance.updatePos(generals);
        Data_HorseRoom.instance.updatePos(generals);
        announce(GeneralEventType.REFRESH_GENERAL_VIEW);
      },
      NET_COMM_GENERALDATA: ({ arr }) => {
        for (const general of GeneralArrModel.arrGenerals) {
          const entry = arr.find(({ nGenId }) => nGenId === general.nId);
          if (entry) Object.assign(general, { nRestTime: entry.nDelay, nArmsNum: entry.nArmNum });
        }
      },
      NET_COMM_GENERAL_MAIN_INFO: listMainGenerals,
      NET_COMM_WINEBARREFRESH: ({ arrayGeneral }) =>
        announce(GeneralEventType.NET_COMM_WINEBARREFRESH_REPLAY, { list: arrayGeneral.flatMap(offer) }),
      NET_COMM_WINEBARPROPREFRESH: (reply) => {
        if (reply.nCityId === city()) this.onOffersRefreshed(reply);
      },
      NET_COMM_WINEBAREMPLOY: (reply) => {
        if (reply.nCityId === city()) this.onEmployed(reply);
      },
      NET_COMM_ADD_GENERAL_SOUL_NOTIFY: ({ nGenSoulType, nGenSoulNum, nIsNotify }) => {
        if (nGenSoulNum >= 0) PropDictModel.soulIncrease(nGenSoulType, nGenSoulNum);
        else PropDictModel.soulReduce(nGenSoulType, -nGenSoulNum);
        if (nIsNotify > 0) congratulate(nGenSoulType, `${sentence('CutPage_tip_31')}x${nGenSoulNum}`);
        announce(GeneralEventType.NET_COMM_ADD_GENERAL_SOUL_NOTIFY_REPLAY);
      },
    });
    this.answer(training);
    this.answer(positions);
  }

  private onOffersRefreshed({ nPropId, nResult }: Reply<'NET_COMM_WINEBARPROPREFRESH'>): void {
    const notice = nPropId === ConstantGlobal.PROP_ZHAOXIANBANG;
    if (nResult !== 1) return hint(nResult !== -2 ? 'quenlor_data_40_2' : notice ? 'quenlor_data_40' : 'quenlor_data_40_1');
    ShopUtils.spend(nPropId);
    hint(notice ? 'HeroProp1' : 'HeroProp2');
    announce(GeneralEventType.NET_COMM_WINEBARPROPREFRESH_REPLAY);
    ask('NET_COMM_WINEBARREFRESH');
  }

  /** A general whom the player has already brings a soul instead, and no id. */
  private onEmployed(reply: Reply<'NET_COMM_WINEBAREMPLOY'>): void {
    const { nId, nType, nPos, nResult } = reply;
    if (nResult <= 0) return hint(nResult === -82 ? 'quenlor_data_30_1' : 'quenlor_data_30');
    if (nId > 0) {
      Data_CommandingRoom.instance.newEmployee(nId, nType, nPos);
      Data_CommandingRoom.instance.uniqueGet(reply);
      if (NewerDataCache.instance.isFirstRecruitGen()) NewerDataCache.instance.leadTo(5);
      if (nPos === -1) hint('GeneralRestHouse_String_005', generalName(nType));
      else hint('quenlor_data_buysuccess2');
    }
    announce(GeneralEventType.NET_COMM_WINEBAREMPLOY_REPLAY);
    ask('NET_COMM_WINEBARREFRESH');
    ask('NET_COMM_SOURCEINFO');
    if (nId === 0) {
      PropDictModel.soulIncrease(nType);
      congratulate(nType, sentence('GenStarUpgrade_GetSoulSuc_2'));
    }
  }
}

const city = (): number => UserInfoModel.objCity.nId;

const congratulate = (type: number, gain: string): void =>
  GlobalMessage.getInstance().showText(sentence('GenStarUpgrade_GetSoulSuc_1') + generalName(type) + gain);

/** The server lists with each general who serves him; the models want to know of each whom he serves. */
function withMainGenerals(list: Reply<'NET_COMM_GENERALINFO'>['arrayGeneral']): GeneralRecord[] {
  const records = list.map((record): GeneralRecord => ({
    ...record,
    nAdjutantFlag: Number(record.nState === SERVING),
    nState: record.nState === ConstantGlobal.GEN_STATE_CAMPAIGN ? record.nState : record.nIsUpgrade,
    // A training that ended while the player was away waits to be asked about.
    nDelay: Math.max(record.nDelay, record.nIsUpgrade),
  }));
  for (const main of list) {
    if (main.nHasAdjutant <= 0) continue;
    main.nAdjArr.forEach((id, slot) => {
      if (id === -1) return;
      for (const adjutant of records) if (adjutant.nId === id) Object.assign(adjutant, { nGenId: main.nId, nGenCity: main.nCity, nAddType: 1 << slot });
    });
  }
  return records;
}

function listMainGenerals(): void {
  for (const adjutant of GeneralArrModel.arrGenerals) {
    if (adjutant.nGenId <= 0 || adjutant.nCity !== city()) continue;
    const main = GeneralArrModel.getGeneralById(adjutant.nGenId);
    AdjutantDictModel.dictMain[adjutant.nId] = {
      nGid: adjutant.nId, nAssistType: adjutant.nAddType, nCityId: adjutant.nGenCity, nMainGid: adjutant.nGenId,
      ...(main && { nMainType: main.nType, sMainName: main.strName }),
    };
  }
}

/** An offer of the wine bar with the second in which it ends. */
function offer({ nWineId, nType, nStatus, nTime }: Reply<'NET_COMM_WINEBARREFRESH'>['arrayGeneral'][number]): WineBarOffer[] {
  const rule = Ini_Rules.ruleGeneralDict[nType];
  if (!rule) return [];
  return [{ ...rule, wineId: String(nWineId), nTime: nTime + (OFFER_TIMES[nStatus] ?? ConstantGlobal.captive_refresh_time) }];
}
