import { announce } from '../../core/GEventDispatcher';
import { ask } from '../../models/ask';
import { PropDictModel } from '../../models/PropDictModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';
import { itemName } from '../../rules/names';
import { CongratulationIntroWnd } from '../../ui/alerts/CongratulationIntroWnd';
import { hint } from '../../ui/alerts/hints';
import { CLOSED, CLOSING_FAILED, isOut, JOINING_FAILED, NO_SUCH_ROOM, OPENING_FAILED, PUT_OUT, refuseKick, refuseRoom } from '../../ui/room/refusals';
import { ForceCityVo } from './ForceCityVo';
import { ForceLobbyVo } from './ForceLobbyVo';
import { ForceRoomVo } from './ForceRoomVo';
import { ZhengbaDataCache } from './ZhengbaDataCache';
import { ZhengbaEventType as E } from './ZhengbaEventType';

/** Why an alliance may not gather for a city. */
const OF_LOBBY: Readonly<Record<number, string>> = {
  [-1]: 'Force_tip_12', [-2]: 'Force_tip_11', [-3]: 'Force_tip_10', [-4]: 'Force_tip_8', [-18]: 'Force_tip_6', [-19]: 'Force_tip', [-22]: 'Force_tip_13',
};
const OF_OPENING = { [-18]: 'Force_tip_6', [-19]: 'Force_tip_14', [-20]: 'Force_tip_4', [-22]: 'Force_tip_13' };
const OF_JOINING = { ...OF_OPENING, ...NO_SUCH_ROOM, [-3]: 'pvp_data', [-21]: 'Force_tip_7' };
const OF_BEGINNING: Readonly<Record<number, string>> = { [-10]: 'quenlor_data_278', [-19]: 'Force_tip_5', [-20]: 'Force_tip_4' };
const OF_REWARD: Readonly<Record<number, string>> = { [-2]: 'Force_tip_2', [-22]: 'Force_tip_1' };
/** Who tells how the contest for a city has ended. */
const HERALD = 15;

/** The faction contest: alliances fight for the famous cities. */
export class ZhengbaProxy extends BaseProxy {
  private readonly cache = ZhengbaDataCache.instance;

  constructor() {
    super();
    const { cache } = this;
    this.answer({
      NET_COMM_FORCEROOMLEAVE: (reply, { user }) => {
        if (!isOut(reply.nResult)) return;
        this.leave(reply.arrGen);
        if (!user) hint(PUT_OUT);
        announce(E.NET_COMM_FORCEROOMLEAVE_REPLAY, reply);
      },
      NET_COMM_FORCEROOMDESTROY: (reply, { user }) => {
        if (!isOut(reply.nResult, CLOSING_FAILED)) return;
        this.leave(reply.arrGen);
        if (!user) hint(CLOSED);
        announce(E.NET_COMM_FORCEROOMDESTROY_REPLAY, reply);
      },
      NET_COMM_FORCEMAPINFO: (reply) => {
        cache.forceCitys = Object.fromEntries(reply.arr.map((city) => [city.nLv, Object.assign(new ForceCityVo(), city)]));
        announce(E.NET_COMM_FORCEMAPINFO_REPLAY, reply);
      },
      NET_COMM_FORCELOBBYINFO: (reply) => {
        cache.forceLobbys = Object.fromEntries((reply.result ? [] : reply.arr).map((room) => [room.nId, Object.assign(new ForceLobbyVo(), room)]));
        if (OF_LOBBY[reply.result]) hint(OF_LOBBY[reply.result]);
        announce(E.NET_COMM_FORCELOBBYINFO_REPLAY, reply);
      },
      NET_COMM_FORCEROOMINFO: ({ arr }) => {
        cache.forceRoom = new Map(arr.map((member) => [member.strName, Object.assign(new ForceRoomVo(), member, { nMark: Math.floor(member.nMark) })]));
        announce(E.NET_COMM_FORCEROOMINFO_REPLAY);
      },
      NET_COMM_FORCEROOMJOIN: (reply) => {
        if (reply.nResult <= 0) return refuseRoom(reply.nResult, JOINING_FAILED, OF_JOINING);
        this.enter(reply.arrGen, false);
        announce(E.NET_COMM_FORCEROOMJOIN_REPLAY, reply);
        ask('NET_COMM_SOURCEINFO');
      },
      NET_COMM_FORCEROOMCREAT: (reply) => {
        if (reply.nResult <= 0) return refuseRoom(reply.nResult, OPENING_FAILED, OF_OPENING);
        this.enter(reply.arrGen, true);
        announce(E.NET_COMM_FORCEROOMCREAT_REPLAY, reply);
        ask('NET_COMM_SOURCEINFO');
      },
      NET_COMM_FORCEROOMCREATFAST: (reply) => {
        if (reply.nResult <= 0) return refuseRoom(reply.nResult, OPENING_FAILED, OF_OPENING);
        this.enter(reply.arrGen, true);
        announce(E.NET_COMM_FORCEROOMCREATFAST_REPLAY, reply);
        ask('NET_COMM_SOURCEINFO');
      },
      NET_COMM_FORCEROOMKICKOFF: (reply) => {
        if (reply.nResult <= 0) return refuseKick(reply.nResult);
        cache.forceRoom.delete(reply.nKickName);
        announce(E.NET_COMM_FORCEROOMKICKOFF_REPLAY, reply);
      },
      NET_COMM_FORCEROOMEND: (reply) => {
        cache.away.tellLosses();
        this.leave(reply.arr);
        const prize = Ini_Rules.ruleTaskForceDict[reply.level]?.nProp;
        if (reply.result > 0 && prize) PropDictModel.propIncrease(prize._, Number(prize.$.num));
        announce(E.NET_COMM_FORCEROOMEND_REPLAY, reply);
      },
      NET_COMM_FORCEROOMCAPTURED: ({ arrGen }) => {
        hint('Force_tip_5');
        this.leave(arrGen);
        announce(E.NET_COMM_FORCEROOMCAPTURED_REPLAY);
      },
      NET_COMM_FORCE_OTHER_LEAVE: (reply) => {
        if (reply.strName === UserInfoModel.strNickName) {
          this.leave();
          return announce(E.NET_COMM_FORCEROOMLEAVE_REPLAY);
        }
        cache.forceRoom.delete(reply.strName);
        announce(E.NET_COMM_FORCE_OTHER_LEAVE_REPLAY, reply);
      },
      NET_COMM_FORCEENCOURAGE: ({ nArg1: result }) => {
        if (result > 0) ask('NET_COMM_SOURCEINFO');
        hint(result > 0 ? 'Force_tip_3' : (OF_REWARD[result] ?? 'awardFaild'));
      },
      NET_COMM_FORCER_NPC: ({ nResult }) => {
        if (nResult <= 0) hint(OF_BEGINNING[nResult] ?? 'quenlor_data_249_3');
      },
      NET_COMM_FORCE_RESULT: ({ nResult, nLevel }) => {
        const { strName = '', nScore = 0, nProp } = Ini_Rules.ruleTaskForceDict[nLevel] ?? {};
        if (nResult > 0) UserInfoModel.nFieldMark += nScore;
        const told = nResult > 0 ? sentence('quenlor_Included', strName, itemName(nProp?._ ?? 0)) : sentence('quenlor_Included_1', strName);
        CongratulationIntroWnd.show(HERALD, told);
        announce(E.NET_COMM_FORCE_RESULT_REPLAY);
      },
    });
  }

  private enter(generals: readonly number[], isOwner: boolean): void {
    Object.assign(this.cache, { isOwner, strCaptain: isOwner ? UserInfoModel.strNickName : '' });
    this.cache.away.go(generals);
  }

  private leave(generals?: readonly number[]): void {
    this.cache.away.comeHome(generals);
    this.cache.forceRoom = new Map();
  }
}
