import { announce } from '../../core/GEventDispatcher';
import { UserInfoModel } from '../../models/UserInfoModel';
import { hint } from '../../ui/alerts/hints';
import { NO_SUCH_ROOM } from '../../ui/room/refusals';
import { RoomProxy } from '../../ui/room/RoomProxy';
import { arenaRoom } from './arenaRoom';
import { PvpDataCache } from './PvpDataCache';
import { PvpEventType as E } from './PvpEventType';
import { PvpLobbyVo } from './PvpLobbyVo';

/** The number of a room that no lobby has listed yet. */
const OWN_ROOM = 10001;

/** The arena of two teams. A room lasts until its battle begins. */
export class PvpProxy extends RoomProxy {
  protected readonly room = arenaRoom;
  protected readonly refusals = { joining: { ...NO_SUCH_ROOM, [-3]: 'pvp_data' } };

  constructor() {
    super();
    const cache = PvpDataCache.instance;
    // The room may have left this page of the lobby meanwhile.
    const listed = (nId: number): PvpLobbyVo => cache.PvpLobbyDic.get(nId) ?? Object.assign(new PvpLobbyVo(), { nId });
    const ownRoom = (nLimit: number): PvpLobbyVo => Object.assign(new PvpLobbyVo(), { nId: OWN_ROOM, nLimit, nTeam1: 1, strName: UserInfoModel.strNickName });
    this.answer({
      NET_COMM_PVPLOBBYINFO: (reply) => {
        cache.PvpLobbyArr = reply.arr.map((room) => Object.assign(new PvpLobbyVo(), room));
        cache.PvpLobbyDic = new Map(cache.PvpLobbyArr.map((room) => [room.nId, room]));
        announce(E.NET_COMM_PVPLOBBYINFO_REPLAY, reply);
      },
      NET_COMM_PVPROOMINFO: (reply) => {
        this.gather(reply.arr);
        cache.lead(reply.str);
        announce(E.NET_COMM_PVPROOMINFO_REPLAY, reply);
      },
      NET_COMM_PVPROOMJOIN: (reply) => this.join(reply) && announce(E.NET_COMM_PVPROOMJOIN_REPLAY, listed(reply.nRoom)),
      NET_COMM_PVPROOMCREAT: (reply) => this.open(reply) && announce(E.NET_COMM_PVPROOMCREAT_REPLAY, ownRoom(reply.nNum)),
      NET_COMM_PVPROOMCREATFAST: (reply) => this.open(reply) && announce(E.NET_COMM_PVPROOMCREATFAST_REPLAY, ownRoom(reply.nNum)),
      NET_COMM_PVPROOMLEAVE: (reply, asked) => this.leave(reply, asked) && announce(E.NET_COMM_PVPROOMLEAVE_REPLAY, reply),
      NET_COMM_PVPROOMDESTROY: (reply, asked) => this.close(reply, asked) && announce(E.NET_COMM_PVPROOMDESTROY_REPLAY, reply),
      NET_COMM_PVPROOMKICKOFF: (reply) => this.kick(reply.strName, reply.nResult) && announce(E.NET_COMM_PVPROOMKICKOFF_REPLAY, reply),
      NET_COMM_PVPROOMBEGIN: (reply) => {
        if (reply.nResult < 0) return hint(reply.nResult === -10 ? 'quenlor_data_278' : 'quenlor_data_249_3');
        if (!reply.nResult) return;
        cache.away.tellLosses();
        this.goHome();
        announce(E.NET_COMM_PVPROOMBEGIN_REPLAY, reply);
      },
    });
  }
}
