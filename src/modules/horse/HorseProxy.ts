import { announce } from '../../core/GEventDispatcher';
import { WorldTimer } from '../../core/WorldTimer';
import { ask } from '../../models/ask';
import { finish } from '../../models/countDown';
import { Data_CommandingRoom } from '../../models/Data_CommandingRoom';
import { Data_HorseRoom } from '../../models/Data_HorseRoom';
import { HorseArrModel } from '../../models/HorseArrModel';
import type { HorseData } from '../../models/HorseData';
import { PropDictModel } from '../../models/PropDictModel';
import { nextTraining } from '../../models/stable/training';
import { TimeUtils } from '../../models/TimeUtils';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import type { Reply } from '../../net/messages';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';
import { horseName } from '../../rules/names';
import { hint, tell } from '../../ui/alerts/hints';
import { NpcTalkWnd } from '../../ui/alerts/NpcTalkWnd';
import { GeneralEventType } from '../general/GeneralEventType';
import { setOut } from '../general/match';
import { NoticeManager } from '../operator/NoticeManager';
import { tellUsed } from '../prop/bag';
import { ShopEventType } from '../shop/ShopEventType';
import { HorseEventType, type HorseOffer } from './HorseEventType';

/** Where an offer of the market comes from, and how long it lasts in seconds; any other is a capture. */
const OFFERS: Readonly<Record<number, readonly [text: string, time: number]>> = {
  0: ['Widget_WineBar_setGeneral1', ConstantGlobal.wine_refresh_time],
  1: ['Widget_WineBar_setGeneral2', ConstantGlobal.prop_refresh_time],
};
const CAPTURE = ['Widget_WineBar_setGeneral3', ConstantGlobal.captive_refresh_time] as const;

/** Why somebody does not race, and who tells the player: a box, or the counsellor. */
const RACE: Readonly<Record<number, readonly [text: string, talks?: boolean]>> = {
  [-4]: ['quenlor_data_221_4'], [-8]: ['quenlor_data_96', true], [-9]: ['quenlor_data_221_9', true], [-10]: ['quenlor_data_221_10'],
};
const counsel = (key: string): void => NpcTalkWnd.showMsg(sentence(key));

/** Keeps the stable: buys, trains and saddles horses, and sends them to the races. */
export class HorseProxy extends BaseProxy {
  constructor() {
    super();
    const stable = Data_HorseRoom.instance;
    const hall = Data_CommandingRoom.instance;
    this.answer({
      NET_COMM_HORSEINFO: ({ arr }) => {
        stable.updateHorse(arr);
        hall.updateHorses();
      },

      NET_COMM_HORSEMARKET_LIST: ({ arr }) => announce(HorseEventType.NET_COMM_HORSEMARKET_LIST_REPLAY, arr.flatMap(offer)),
      NET_COMM_HORSEMARKET_EMPLOY: ({ nCity, nId, nType, nWater, nResult }) => {
        if (nCity !== city()) return;
        if (nResult <= 0) return hint(nResult === -3 ? 'quenlor_data_210_3' : 'quenlor_data_210_1');
        stable.newHorse(nId, nType, nWater);
        hint('quenlor_data_buysuccess');
        hint('quenlor_data_buysuccess1', horseName(nType));
        announce(HorseEventType.NET_COMM_HORSEMARKET_EMPLOY_REPLAY);
        ask('NET_COMM_HORSEMARKET_LIST');
        ask('NET_COMM_SOURCEINFO');
      },
      NET_COMM_HORSEMARKET_PROPREFRESH: ({ nCityId, nPropId, nResult }) => {
        if (nCityId !== city()) return;
        if (nResult <= 0) return hint(nResult === -2 ? 'quenlor_data_217_2' : 'quenlor_data_217_1');
        if (PropDictModel.bHavePorpByType(nPropId)) PropDictModel.propReduce(nPropId);
        else {
          UserInfoModel.nMoney -= Number(Ini_Rules.rulePropDict[nPropId]?.nPrice ?? 0);
          announce(ShopEventType.REFRESH_MONEY);
        }
        hint('horse_prop');
        announce(HorseEventType.NET_COMM_HORSEMARKET_PROPREFRESH_REPLAY);
        ask('NET_COMM_HORSEMARKET_LIST');
      },

      NET_COMM_HORSE_UPGRADE: ({ nCityId, nId, nResult, nDelay }) => {
        if (nResult !== 1) return hint('quenlor_data_212');
        pay(HorseArrModel.getHorseById(nId), nCityId);
        stable.horseTrain(nId, nDelay);
        refresh();
      },
      NET_COMM_HORSE_UPCOMPLETE: ({ nId, nResult, nDelay }) => {
        if (nResult < 0) stable.horseTrainFail(nId, nDelay);
        else {
          stable.horseTrainComplete(nId);
          hall.horseTrainComplete(nId);
          NoticeManager.instance.checkRollHorseLvUp(nId);
        }
        refresh();
      },
      NET_COMM_HORSE_SPEEDUP: ({ nId, nProp, nNum, nResult, nDelay }, { prop }) => {
        if (nResult < 0) return hint('quenlor_data_16');
        PropDictModel.propReduce(nProp, nNum);
        tellUsed(prop, nNum);
        stable.horseTrain(nId, nDelay);
        announce(HorseEventType.REFRESH_HORSE_VIEW);
        const horse = HorseArrModel.getHorseById(nId);
        if (horse && nDelay <= 0) finish.horse(horse);
      },

      NET_COMM_HORSE_RENAME: ({ nId, strName, nProp, nResult }) => {
        if (nResult < 0) return hint('quenlor_data_215');
        PropDictModel.propReduce(nProp);
        stable.horseRename(nId, strName);
        refresh();
      },
      NET_COMM_HORSE_DROP: ({ nId, nResult }) => {
        if (nResult === -100) return tell('quenlor_data_LockerPw');
        if (nResult <= 0) return hint(nResult === -2 ? 'quenlor_data_216_2' : nResult === -3 ? 'quenlor_data_216_3' : 'quenlor_data_216_1');
        stable.horseDismantle(nId);
      },

      NET_COMM_HORSE_TIEUP: ({ nCityId, nHorseId, nGeneralId, nResult, nPos }) => {
        if (nResult <= 0) return hint(nResult === -2 ? 'quenlor_data_216_2' : nResult === -3 ? 'quenlor_data_218_3' : 'quenlor_data_189_1');
        const horse = HorseArrModel.getHorseById(nHorseId);
        if (!horse) return;
        if (isBinding(horse)) hint('quenlor_data_218');
        horse.nGenId = nGeneralId;
        horse.nPos = nPos;
        if (nCityId !== city()) return;
        stable.rideHorse(horse);
        hall.genTieUpHorse(nGeneralId, nHorseId, nPos);
        announce(GeneralEventType.REFRESH_GENERAL_VIEW);
      },
      NET_COMM_HORSE_TIEOFF: ({ nHorseId, nResult }) => {
        if (nResult === -3) return tell('quenlor_data_219_3');
        if (nResult <= 0) return hint(nResult === -2 ? 'quenlor_data_216_2' : 'quenlor_data_219_1');
        const horse = HorseArrModel.getHorseById(nHorseId);
        if (!horse) return;
        if (isBinding(horse)) PropDictModel.propReduce(ConstantGlobal.PROP_XIEJIALING);
        hall.horseTieOffResult(horse.nGenId, nHorseId);
        announce(GeneralEventType.REFRESH_GENERAL_VIEW);
      },
      NET_COMM_HORSE_DRINKWATER: ({ nId, nProp, nWater, nResult }) => {
        if (nResult === -3) return tell('quenlor_data_220_3');
        if (nResult <= 0) return hint(nResult === -2 ? 'quenlor_data_216_2' : 'quenlor_data_220_1');
        PropDictModel.propReduce(nProp);
        const horse = HorseArrModel.getHorseById(nId);
        if (horse && horse.nGenId > 0) hall.horseWaterDrinkResult(horse.nGenId, nId);
        stable.horseDrink(nId, nWater);
        announce(HorseEventType.REFRESH_HORSE_VIEW);
      },

      NET_COMM_HORSE_MATCH: (reply) => {
        if (reply.nResult > 0) {
          setOut(ConstantGlobal.CAMPAIGN_TYPE_HORSEFINAL, reply);
          counsel('quenlor_data_51_4');
          announce(HorseEventType.REFRESH_HORSE_SCENE);
        } else if (reply.nResult === -2) hint('quenlor_data_216_2');
        else {
          const [text, talks] = RACE[reply.nResult] ?? ['quenlor_data_51_3'];
          (talks ? counsel : tell)(text);
        }
      },
    });
  }
}

const city = (): number => UserInfoModel.objCity.nId;

const isBinding = ({ nType }: HorseData): boolean => Number(Ini_Rules.ruleHorseDict[nType]?.nBind) > 0;

function refresh(): void {
  announce(HorseEventType.REFRESH_HORSE_SCENE);
  announce(HorseEventType.REFRESH_HORSE_VIEW);
}

function offer({ nWineId, nType, nStatus, time }: Reply<'NET_COMM_HORSEMARKET_LIST'>['arr'][number]): HorseOffer[] {
  const rule = Ini_Rules.ruleHorseDict[nType];
  if (!rule) return [];
  const [text, lasts] = OFFERS[nStatus] ?? CAPTURE;
  return [{ ...rule, wineId: nWineId, level: '1', nStatus: sentence(text), nTime: TimeUtils.getLen(Math.ceil(WorldTimer.secondsUntil(time + lasts)), false) }];
}

/** Only the rice of the city shown is known. */
function pay(horse: HorseData | null, from: number): void {
  const next = horse && nextTraining(horse);
  if (!next) return;
  if (from === city()) UserInfoModel.objCity.sourceReduce(next.rice, 0, 0, 0);
  if (next.item) PropDictModel.propReduce(next.item.type, next.item.num);
}
