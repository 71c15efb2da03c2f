import { announce } from '../../core/GEventDispatcher';
import { ask } from '../../models/ask';
import { returnFrom, sendOut } from '../../models/duty';
import { earnPoints } from '../../models/points';
import { PropDictModel } from '../../models/PropDictModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import { NetCmd } from '../../net/NetCmd';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { hint } from '../../ui/alerts/hints';
import { OrderDataCache } from '../order/OrderDataCache';
import { OrderDefine } from '../order/OrderDefine';
import { FieldCosnt } from './FieldCosnt';
import { FieldDataCache } from './FieldDataCache';
import { FieldEventType as E } from './FieldEventType';
import { prizeOf } from './score';

/** The legion battlefield: generals go there and come home, and the fights are told to the scene. */
export class FieldProxy extends BaseProxy {
  constructor() {
    super();
    const cache = FieldDataCache.instance;
    /** Those whom the player sent, and those who had waited for the contest. */
    const goHome = (): void => {
      returnFrom([...cache.gens, ...OrderDataCache.instance.release(OrderDefine.orderkind.JUNTUAN_KIND)]);
      cache.gens = [];
    };
    this.answer({
      NET_COMM_FIELD_JOIN: (reply) => {
        if (reply.nResult > 0) {
          cache.gens = reply.arrGen;
          sendOut(reply.arrGen);
          ask('NET_COMM_SOURCEINFO');
        }
        announce(E.NET_COMM_FIELD_JOIN_REPLAY, reply);
      },
      NET_COMM_FIELD_SEE: (reply) => {
        // Whether his own army costs him anything to see, his bag knows.
        if (reply.nResult > 0 && reply.arrField.some(({ strName }) => strName === UserInfoModel.strNickName)) ask('NET_COMM_PROPHOLDING');
        else if (reply.nResult > 0) {
          PropDictModel.propReduce(ConstantGlobal.PROP_CHUANYINFU, FieldCosnt.acousticNum);
          hint('FieldModule36', FieldCosnt.acousticNum);
        }
        announce(E.NET_COMM_FIELD_SEE_REPLAY, reply);
      },
      NET_COMM_FIELD_RANKING: (reply) => {
        const own = reply.arr.find(({ strName, nMark }) => strName === UserInfoModel.strNickName && nMark >= 0);
        if (own) earnPoints(own.nMark);
        const prize = own && cache.fieldDicData && prizeOf(cache.fieldDicData, own);
        if (prize) PropDictModel.propIncrease(prize);
        // He has not seen the battle, and cannot tell what it brought him.
        if (own && !cache.fieldDicData) ask('NET_COMM_PROPHOLDING');
        goHome();
        announce(E.NET_COMM_FIELD_RANKING_REPLAY, reply);
      },
      NET_COMM_FIELD_NOTOPEN: () => {
        goHome();
        hint('FieldModule34');
        announce(E.NET_COMM_FIELD_NOTOPEN_REPLAY);
      },
      NET_COMM_FIELD_LEAVE: ({ result, reason }) => {
        if (result <= 0) return hint('quenlor_data_249_3');
        goHome();
        announce(E.NET_COMM_FIELD_LEAVE_REPLAY);
        if (reason > 0) hint('VIP_TRen');
      },
    });
    this.hand(E.NET_COMM_FIELD_OTHERNEW_REPLAY, NetCmd.NET_COMM_FIELD_OTHERNEW);
    this.hand(E.NET_COMM_FIELD_OTHERLEAVE_REPLAY, NetCmd.NET_COMM_FIELD_OTHERLEAVE);
    this.hand(E.NET_COMM_FIELD_TEAM_REPLAY, NetCmd.NET_COMM_FIELD_TEAM);
    this.hand(E.NET_COMM_FIELD_ATTACK_REPLAY, NetCmd.NET_COMM_FIELD_ATTACK);
    this.hand(E.NET_COMM_FIELD_SOLDIERCHANGE_REPLAY, NetCmd.NET_COMM_FIELD_SOLDIERCHANGE);
  }
}
