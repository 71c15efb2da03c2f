import { Global } from '../../core/Global';
import { announce } from '../../core/GEventDispatcher';
import { GlobalMessage } from '../../core/GlobalMessage';
import { ask, askOnce } from '../../models/ask';
import { askForMap } from '../../models/askForMap';
import { Logger } from '../../platform/Logger';
import { WorldTimer } from '../../core/WorldTimer';
import { AnimateManager } from '../../models/AnimateManager';
import { CityArrModel } from '../../models/CityArrModel';
import { CollectionArrModel } from '../../models/CollectionArrModel';
import { PropDictModel } from '../../models/PropDictModel';
import { TimeUtils } from '../../models/TimeUtils';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';
import { hint, tell } from '../../ui/alerts/hints';
import { NOT_INSPIRED } from '../../ui/room/refusals';
import { MusicPlayer } from '../../ui/sound/MusicPlayer';
import { CityEventType } from '../city/CityEventType';
import { ShopEventType } from '../shop/ShopEventType';
import { abandonCity, enterCities, moveCity } from './cities';
import { UserInfoEventType } from './UserInfoEventType';

/** What the player is told by the results of a command. */
type Texts = Readonly<Record<number, string>>;

const ABANDON: Texts = {
  [-3]: 'quenlor_data_68_2', [-4]: 'quenlor_data_68_3', [-17]: 'quenlor_data_68_4', [-27]: 'quenlor_data_68_5', [-5]: 'quenlor_data_68_7',
  [-6]: 'quenlor_data_68_8', [-7]: 'quenlor_data_68', [-8]: 'quenlor_data_68_1', [-71]: 'quenlor_data_68_9', [-72]: 'quenlor_data_68_10',
};
const MOVE: Texts = {
  [-2]: 'quenlor_data_75', [-3]: 'quenlor_data_75_2', [-4]: 'quenlor_data_75_3', [-17]: 'quenlor_data_75_4', [-27]: 'quenlor_data_75_5',
  [-73]: 'QuenlorIncluded_adjutant_changeCity',
};
const NEWCOMER_CARD: Texts = { [-3]: 'quenlor_data_238_1', [-4]: 'quenlor_data_238_2', [-5]: 'quenlor_data_238_3' };
const CLAIM_CODE: Texts = { [-2]: 'quenlor_data_252_1', [-3]: 'quenlor_data_252_3', [-81]: 'Quenlor_Included_RecommdedMax' };
const BIND_CODE: Texts = { [-2]: 'quenlor_data_253_2', [-3]: 'quenlor_data_253_3', [-4]: 'quenlor_data_253_4' };

/** The balance that counts in the builds for the stores. */
const STORE_BALANCE: Readonly<Record<string, 'nAndroidMoney' | 'nIosMoney' | undefined>> = {
  vadavavira: 'nAndroidMoney', dirididovoda: 'nAndroidMoney', dovAreveda: 'nIosMoney', vuzUdovizadi: 'nIosMoney',
};

const DAY = 86400 * 1000;

/** Takes in who the player is and which cities he has, and carries out what he changes about himself and them. */
export class UserInfoProxy extends BaseProxy {
  constructor() {
    super();
    this.answer({
      NET_COMM_BASEINFO: ({ nMark, nRanking }) => {
        Object.assign(UserInfoModel, { nMark: Math.trunc(nMark), nRanking });
        announce(UserInfoEventType.NET_COMM_BASEINFO_REPLAY);
      },
      NET_COMM_CITYINFO: ({ arrayCity }) => enterCities(arrayCity),
      NET_COMM_MONEYINFO: (reply, { user }) => {
        UserInfoModel.nMoney = reply[STORE_BALANCE[Global.SERVICE_DIR] ?? 'nMoney'];
        UserInfoModel.nPresent = reply.nPresent;
        // Unasked: he has used, bought or won something on another device.
        if (user === undefined) askOnce('NET_COMM_PROPHOLDING');
        announce(ShopEventType.REFRESH_MONEY);
        announce(UserInfoEventType.NET_COMM_CITYINFO_REPLAY);
      },
      NET_COMM_NPCFLAG: ({ nRest, nAmount }) => {
        Object.assign(UserInfoModel.objCity, { nNpcCampaignTeam: nRest, nNpcCampaignAll: nAmount });
        announce(UserInfoEventType.NET_COMM_NPCFLAG_REPLAY);
      },
      NET_COMM_COLLECTIONINFO: ({ arr }) => CollectionArrModel.updateCollection(arr),
      NET_COMM_LASTMARK: ({ nReputeMonth, nReputeDay, nScore }) =>
        announce(UserInfoEventType.UPDATE_LAST_MARK, { monthRepute: nReputeMonth, dayRepute: nReputeDay, score: nScore }),
      NET_COMM_TOTALINFO: ({ nPopTotal, nGenTotal }) => announce(UserInfoEventType.UPDATE_TOTAL_DATA, { pop: nPopTotal, gen: nGenTotal }),
      NET_COMM_RESADDINFO: (reply) => announce(UserInfoEventType.NET_COMM_RESADDINFO_REPLAY, reply),

      NET_COMM_CITYRENAME: ({ nCityId, strName, nResult }) => {
        if (nResult < 0) return hint('quenlor_data_67_2');
        const city = CityArrModel.getCityById(nCityId);
        if (!city) return;
        PropDictModel.propReduce(ConstantGlobal.PROP_CHENGCHIMINGPIAN);
        city.strName = strName;
        hint('quenlor_data_67');
        askForMap();
        announce(UserInfoEventType.NET_COMM_CITYRENAME_REPLAY);
      },
      NET_COMM_CITYDESTROY: ({ nDestroyId, nResult }) => {
        if (nResult === 1) {
          abandonCity(nDestroyId);
          // On another device, while he is there on this one.
          if (nDestroyId === UserInfoModel.objCity.nId) announce(CityEventType.MSG_SWITCH_CITY, { id: CityArrModel.arrCitys[0].id });
          askForMap();
          announce(UserInfoEventType.NET_COMM_CITYINFO_REPLAY);
        } else if (nResult === -100) tell('quenlor_data_LockerPw');
        else hint(ABANDON[nResult] ?? 'quenlor_data_68_6');
      },
      NET_COMM_CITYMOVE: ({ nCityId, nTarX, nTarY, nTerra, nPropType, nResult }) => {
        if (nResult !== 1) return hint(MOVE[nResult] ?? 'quenlor_data_75_6');
        if (!CityArrModel.getCityById(nCityId)) return;
        PropDictModel.propReduce(nPropType);
        moveCity(nCityId, nTarX, nTarY, nTerra);
        askForMap();
        announce(UserInfoEventType.NET_COMM_CITYINFO_REPLAY);
      },
      NET_COMM_PROPUSE_SETMAINCITY: ({ nCityId, nResult }) => {
        if (nResult <= 0) return hint(nResult === -2 ? 'Dlg_PropConsume_onPropClick_2' : 'quenlor_data_72');
        PropDictModel.propReduce(ConstantGlobal.PROP_ZHUCHENGLING);
        hint('quenlor_data_240');
        CityArrModel.setMainCity(nCityId);
        announce(UserInfoEventType.NET_COMM_CITYINFO_REPLAY);
      },
      NET_COMM_CONTRIBUTE: ({ nResult }) => {
        if (nResult < 0) return hint('quenlor_data_93_2');
        hint('quenlor_data_93');
        ask('NET_COMM_SOURCEINFO');
      },

      NET_COMM_CHANGEUSERHEAD: ({ nResult, nPic, nSex }) => {
        if (nResult < 0) return hint('QuenlorInclude_changeHead_1');
        PropDictModel.propReduce(ConstantGlobal.PROP_YGBH);
        Object.assign(UserInfoModel, { nPic, nSex });
        hint('QuenlorInclude_changeHead');
        announce(UserInfoEventType.NET_COMM_CHANGEUSERHEAD_REPLAY);
      },
      NET_COMM_PLAYERRENAME: ({ strName, nResult }) => {
        if (nResult !== 1) return hint(nResult === -2 ? 'Quenlor_dataHandler_2' : 'quenlor_data_168');
        UserInfoModel.strNickName = strName;
        // The device knows his settings by his name.
        AnimateManager.saveSetting();
        MusicPlayer.saveSetting();
        PropDictModel.propReduce(ConstantGlobal.PROP_JUNZHUMINGPIAN);
        hint('quenlor_data_168_2');
        // The map knows what is his by his name.
        askForMap();
        announce(UserInfoEventType.UPDATE_NICKNAME);
      },
      NET_COMM_USER_CONFIG: ({ nResult }) => {
        if (nResult >= 0) {
          UserInfoModel.nAdjutant = Number(AnimateManager._bAdjutant);
          return;
        }
        hint('quenlor_data_249_3');
        AnimateManager.bAdjutant(UserInfoModel.nAdjutant === 1);
        announce(UserInfoEventType.NET_COMM_USER_CONFIG_REPLAY);
      },
      NET_COMM_USERINSPIRE: ({ nResult }) => {
        if (nResult > 0) {
          hint('quenlor_data_513');
          ask('NET_COMM_SOURCEINFO');
        } else if (NOT_INSPIRED[nResult]) hint(NOT_INSPIRED[nResult]);
      },

      NET_COMM_WELFARE_NEWERCARD: (result) => {
        if (result <= 0) return hint(NEWCOMER_CARD[result] ?? 'quenlor_data_238_4');
        hint('quenlor_data_238');
        takeGifts('newer');
      },
      NET_COMM_WELFARE_COMMEND: (result) => {
        if (result <= 0) return hint(CLAIM_CODE[result] ?? 'quenlor_data_252_2');
        hint('quenlor_data_252');
        ask('NET_COMM_LEFTCOMMENDCODE');
      },
      NET_COMM_WELFARE_TIECOMMEND: (result) => {
        if (result <= 0) return hint(BIND_CODE[result] ?? 'quenlor_data_253_6');
        GlobalMessage.getInstance().showText(sentence('quenlor_data_253_1') + sentence('quenlor_data_253'));
        takeGifts('commend');
      },
      NET_COMM_LEFTCOMMENDCODE: ({ nArg0 }) => announce(UserInfoEventType.UPDATE_COMMEND_NUM, { num: nArg0 }),

      NET_COMM_REDNAME_NOTICE: ({ nEnd }) => UserInfoModel.infoRedName.startRenName(Math.trunc(WorldTimer.secondsUntil(nEnd))),
      NET_COMM_REDNAME_STATUS: ({ nTimes, tmpTime }) => Logger.debug(nTimes, tmpTime, TimeUtils.getTimeFormat(tmpTime * 1000 + DAY)),
    });
  }
}

function takeGifts(kind: 'newer' | 'commend'): void {
  for (const { $ } of Ini_Rules.ruleGlobalXml[kind].prop) PropDictModel.propIncrease($.id, $.num);
}
