import { announce } from '../../core/GEventDispatcher';
import { ask } from '../../models/ask';
import { earnPoints } from '../../models/points';
import { PropDictModel } from '../../models/PropDictModel';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';
import { itemName } from '../../rules/names';
import { CongratulationIntroWnd } from '../../ui/alerts/CongratulationIntroWnd';
import { hint } from '../../ui/alerts/hints';
import { NO_SUCH_ROOM } from '../../ui/room/refusals';
import { RoomProxy } from '../../ui/room/RoomProxy';
import { cityRoom } from './cityRoom';
import { ForceCityVo } from './ForceCityVo';
import { ForceLobbyVo } from './ForceLobbyVo';
import { ZhengbaDataCache } from './ZhengbaDataCache';
import { ZhengbaEventType as E } from './ZhengbaEventType';

/** Why an alliance may not gather for a city. */
const OF_LOBBY: Readonly<Record<number, string>> = {
  [-1]: 'Force_tip_12', [-2]: 'Force_tip_11', [-3]: 'Force_tip_10', [-18]: 'Force_tip_6', [-19]: 'Force_tip', [-22]: 'Force_tip_13',
};
const OF_OPENING = { [-18]: 'Force_tip_6', [-19]: 'Force_tip_14', [-20]: 'Force_tip_4', [-22]: 'Force_tip_13' };
const OF_BEGINNING: Readonly<Record<number, string>> = { [-10]: 'quenlor_data_278', [-19]: 'Force_tip_5', [-20]: 'Force_tip_4' };
const OF_REWARD: Readonly<Record<number, string>> = { [-2]: 'Force_tip_2', [-22]: 'Force_tip_1' };
/** Who tells how the contest for a city has ended. */
const HERALD = 15;

/** The faction contest: alliances fight for the famous cities. */
export class ZhengbaProxy extends RoomProxy {
  protected readonly room = cityRoom;
  protected readonly refusals = { joining: { ...OF_OPENING, ...NO_SUCH_ROOM, [-3]: 'pvp_data', [-4]: 'Force_tip_8', [-21]: 'Force_tip_7' }, opening: OF_OPENING };

  constructor() {
    super();
    const cache = ZhengbaDataCache.instance;
    this.answer({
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
        this.gather(arr);
        announce(E.NET_COMM_FORCEROOMINFO_REPLAY);
      },
      NET_COMM_FORCEROOMJOIN: (reply) => this.join(reply) && announce(E.NET_COMM_FORCEROOMJOIN_REPLAY, reply),
      NET_COMM_FORCEROOMCREAT: (reply) => this.open(reply) && announce(E.NET_COMM_FORCEROOMCREAT_REPLAY, reply),
      NET_COMM_FORCEROOMCREATFAST: (reply) => this.open(reply) && announce(E.NET_COMM_FORCEROOMCREATFAST_REPLAY, reply),
      NET_COMM_FORCEROOMLEAVE: (reply, asked) => this.leave(reply, asked) && announce(E.NET_COMM_FORCEROOMLEAVE_REPLAY, reply),
      NET_COMM_FORCEROOMDESTROY: (reply, asked) => this.close(reply, asked) && announce(E.NET_COMM_FORCEROOMDESTROY_REPLAY, reply),
      NET_COMM_FORCEROOMKICKOFF: (reply) => this.kick(reply.nKickName, reply.nResult) && announce(E.NET_COMM_FORCEROOMKICKOFF_REPLAY, reply),
      NET_COMM_FORCE_OTHER_LEAVE: (reply) => this.seeOff(reply.strName) && announce(E.NET_COMM_FORCE_OTHER_LEAVE_REPLAY, reply),
      NET_COMM_FORCEROOMEND: (reply) => {
        cache.away.tellLosses();
        this.goHome(reply.arr);
        const prize = Ini_Rules.ruleTaskForceDict[reply.level]?.nProp;
        if (reply.result > 0 && prize) PropDictModel.propIncrease(prize._, Number(prize.$.num));
        announce(E.NET_COMM_FORCEROOMEND_REPLAY, reply);
      },
      NET_COMM_FORCEROOMCAPTURED: ({ arrGen }) => {
        hint('Force_tip_5');
        this.goHome(arrGen);
        announce(E.NET_COMM_FORCEROOMCAPTURED_REPLAY);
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
        if (nResult > 0) earnPoints(nScore);
        const told = nResult > 0 ? sentence('quenlor_Included', strName, itemName(nProp?._ ?? 0)) : sentence('quenlor_Included_1', strName);
        CongratulationIntroWnd.show(HERALD, told);
        announce(E.NET_COMM_FORCE_RESULT_REPLAY);
      },
    });
  }
}
