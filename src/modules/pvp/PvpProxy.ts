import { announce } from '../../core/GEventDispatcher';
import { ask } from '../../models/ask';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import type { Reply } from '../../net/messages';
import { hint } from '../../ui/alerts/hints';
import { CLOSED, CLOSING_FAILED, isOut, JOINING_FAILED, NO_SUCH_ROOM, OPENING_FAILED, PUT_OUT, refuseKick, refuseRoom } from '../../ui/room/refusals';
import { PvpDataCache } from './PvpDataCache';
import { PvpEventType as E } from './PvpEventType';
import { PvpLobbyVo } from './PvpLobbyVo';
import { PvpRoomVo } from './PvpRoomVo';

/** The number of a room that no lobby has listed yet. */
const OWN_ROOM = 10001;

/** The arena of two teams. A room lasts until its battle begins. */
export class PvpProxy extends BaseProxy {
  private readonly cache = PvpDataCache.instance;

  constructor() {
    super();
    const { cache } = this;
    this.answer({
      NET_COMM_PVPROOMLEAVE: (reply, { user }) => {
        if (!isOut(reply.nResult)) return;
        this.leave(reply.arrGen);
        if (!user) hint(PUT_OUT);
        announce(E.NET_COMM_PVPROOMLEAVE_REPLAY, reply);
      },
      NET_COMM_PVPROOMDESTROY: (reply, { user }) => {
        if (!isOut(reply.nResult, CLOSING_FAILED)) return;
        this.leave(reply.arrGen);
        if (!user) hint(CLOSED);
        announce(E.NET_COMM_PVPROOMDESTROY_REPLAY, reply);
      },
      NET_COMM_PVPLOBBYINFO: (reply) => {
        cache.PvpLobbyArr = reply.arr.map((room) => Object.assign(new PvpLobbyVo(), room));
        cache.PvpLobbyDic = new Map(cache.PvpLobbyArr.map((room) => [room.nId, room]));
        announce(E.NET_COMM_PVPLOBBYINFO_REPLAY, reply);
      },
      NET_COMM_PVPROOMINFO: (reply) => {
        Object.assign(cache, { strCaptain: reply.str, isOwner: reply.str === UserInfoModel.strNickName });
        cache.showRoom(reply.arr.map((member) => Object.assign(new PvpRoomVo(), member)));
        announce(E.NET_COMM_PVPROOMINFO_REPLAY, reply);
      },
      NET_COMM_PVPROOMJOIN: ({ nRoom, arrGen, nResult }) => {
        if (nResult <= 0) return refuseRoom(nResult, JOINING_FAILED, { ...NO_SUCH_ROOM, [-3]: 'pvp_data' });
        // The room may have left this page of the lobby meanwhile: the next push names its captain.
        const room = cache.PvpLobbyDic.get(nRoom) ?? Object.assign(new PvpLobbyVo(), { nId: nRoom });
        this.enter(room, arrGen, false);
        announce(E.NET_COMM_PVPROOMJOIN_REPLAY, room);
        ask('NET_COMM_SOURCEINFO');
      },
      NET_COMM_PVPROOMCREAT: (reply) => this.open(reply, E.NET_COMM_PVPROOMCREAT_REPLAY),
      NET_COMM_PVPROOMCREATFAST: (reply) => this.open(reply, E.NET_COMM_PVPROOMCREATFAST_REPLAY),
      NET_COMM_PVPROOMKICKOFF: (reply) => {
        if (reply.nResult > 0) announce(E.NET_COMM_PVPROOMKICKOFF_REPLAY, reply);
        else refuseKick(reply.nResult);
      },
      NET_COMM_PVPROOMBEGIN: (reply) => {
        if (reply.nResult < 0) return hint(reply.nResult === -10 ? 'quenlor_data_278' : 'quenlor_data_249_3');
        if (!reply.nResult) return;
        cache.away.tellLosses();
        this.leave();
        announce(E.NET_COMM_PVPROOMBEGIN_REPLAY, reply);
      },
    });
  }

  private open({ nNum: nLimit, arrGen, nResult }: Reply<'NET_COMM_PVPROOMCREATFAST'>, event: typeof E.NET_COMM_PVPROOMCREATFAST_REPLAY): void {
    if (nResult <= 0) return refuseRoom(nResult, OPENING_FAILED);
    const room = Object.assign(new PvpLobbyVo(), { nId: OWN_ROOM, nLimit, nTeam1: 1, strName: UserInfoModel.strNickName });
    this.enter(room, arrGen, true);
    announce(event, room);
    ask('NET_COMM_SOURCEINFO');
  }

  private enter({ strName }: PvpLobbyVo, generals: readonly number[], isOwner: boolean): void {
    Object.assign(this.cache, { strCaptain: strName, isOwner });
    this.cache.away.go(generals);
  }

  private leave(generals?: readonly number[]): void {
    this.cache.away.comeHome(generals);
    this.cache.showRoom([]);
  }
}
