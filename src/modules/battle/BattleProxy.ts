import { announce } from '../../core/GEventDispatcher';
import { supply } from '../../models/supply';
import { UserInfoModel } from '../../models/UserInfoModel';
import { sentence } from '../../rules/LangPack2';
import { hint } from '../../ui/alerts/hints';
import { NO_SUCH_ROOM } from '../../ui/room/refusals';
import { RoomProxy } from '../../ui/room/RoomProxy';
import { BattleDataCache } from './BattleDataCache';
import { BattleEventType as E } from './BattleEventType';
import { BattleLobbyVo } from './BattleLobbyVo';
import { BattleMapCityVo } from './BattleMapCityVo';
import type { BattleRoomVo } from './BattleRoomVo';
import { levelRoom } from './levelRoom';

/** He can do something about the boxed ones, so he should read them. */
const CANNOT_MARCH = { [-7]: { boxed: 'Dlg_Campaign_onCampaign_1' }, [-15]: { boxed: 'quenlor_data_60_8' }, [-21]: 'FieldModule9' };
const OF_SORTING: Readonly<Record<number, string>> = { [-2]: 'quenlor_data_272', [-3]: 'quenlor_data_272_1' };

/** Battle instances. The server fights; a room lasts until its captain closes it, and goes from level to level. */
export class BattleProxy extends RoomProxy {
  protected readonly room = levelRoom;
  protected readonly refusals = {
    joining: { ...CANNOT_MARCH, ...NO_SUCH_ROOM, [-3]: 'quenlor_data_269', [-4]: 'quenlor_data_269_1' },
    opening: { ...CANNOT_MARCH, [-3]: 'quenlor_data_274_1', [-16]: { boxed: 'quenlor_data_60_9' } },
  };

  constructor() {
    super();
    const cache = BattleDataCache.instance;
    this.answer({
      NET_COMM_BATTLEMAPINFO: (reply) => {
        cache.showMap(reply.arr.map(({ num1: nLevel, num2: nCount, num3: nStatus, num4: nOrder }) => Object.assign(new BattleMapCityVo(), { nLevel, nCount, nStatus, nOrder })));
        announce(E.NET_COMM_BATTLEMAPINFO_REPLAY, reply);
      },
      NET_COMM_BATTLELOBBYINFO: ({ lv, pageNum, pageTotal, arr }) => {
        const battleLobbyArr = arr.map((room) => Object.assign(new BattleLobbyVo(), room));
        const battleLobbyDic = Object.fromEntries(battleLobbyArr.map((room) => [room.nId, room]));
        Object.assign(cache, { batteLobbyLevel: lv, battleRoomLevel: lv, lobbyCurPage: pageNum, lobbyTotalPage: Math.max(pageTotal, 1), battleLobbyArr, battleLobbyDic });
        announce(E.NET_COMM_BATTLELOBBYINFO_REPLAY);
      },
      NET_COMM_BATTLEROOMINFO: ({ str, arr }) => {
        this.gather(arr);
        cache.lead(str);
        announce(E.NET_COMM_BATTLEROOMINFO_REPLAY);
      },
      NET_COMM_BATTLEROOMJOIN: (reply) => this.join(reply) && announce(E.NET_COMM_BATTLEROOMJOIN_REPLAY, reply),
      NET_COMM_BATTLEROOMJOINFAST: (reply) => this.join(reply) && announce(E.NET_COMM_BATTLEROOMJOINFAST_REPLAY, reply),
      NET_COMM_BATTLEROOMCREAT: (reply) => this.open(reply) && announce(E.NET_COMM_BATTLEROOMCREAT_REPLAY, reply),
      NET_COMM_BATTLEROOMCREATFAST: (reply) => this.open(reply) && announce(E.NET_COMM_BATTLEROOMCREATFAST_REPLAY, reply),
      NET_COMM_BATTLEROOMLEAVE: (reply, asked) => this.leave(reply, asked),
      NET_COMM_BATTLEROOMDESTROY: (reply, asked) => this.close(reply, asked),
      NET_COMM_BATTLEROOMKICKOFF: (reply) => this.kick(reply.strName, reply.nResult) && announce(E.NET_COMM_BATTLEROOMKICKOFF_REPLAY, reply),
      NET_COMM_BATTLE_OTHER_LEAVE: (reply) => this.seeOff(reply.strName) && announce(E.NET_COMM_BATTLE_OTHER_LEAVE_REPLAY, reply),
      NET_COMM_BATTLEROOMSORT: (reply) => {
        if (reply.nResult <= 0) return hint(OF_SORTING[reply.nResult] ?? 'quenlor_data_272_2');
        cache.moveMember(reply.strName, reply.nDire);
        announce(E.NET_COMM_BATTLEROOMSORT_REPLAY, reply);
      },
      NET_COMM_BATTLEROOMBEGIN: ({ nResult }) => {
        if (nResult < 0) hint(nResult === -10 ? 'quenlor_data_278' : 'quenlor_data_249_3');
      },
      NET_COMM_BATTLEROOMEND: (result) => {
        if (result > 0) cache.winLevel();
        cache.away.tellLosses();
        announce(E.NET_COMM_BATTLEROOMEND_REPLAY, result);
      },
      NET_COMM_BATTLE_OTHER_JUMP: ({ nLevel }) => this.follow(nLevel),
      NET_COMM_BATTLE_OWNERSUPPLY: (reply) => {
        if (!reply.arr.length) return hint('unionWarRoom_23');
        for (const { nGenID, nArmNum } of reply.arr) supply(nGenID, nArmNum);
        const own = cache.battleRoomDic.get(UserInfoModel.strNickName);
        if (own) own.nArmNum += reply.arr.reduce((sum, { nArmNum }) => sum + nArmNum, 0);
        announce(E.NET_COMM_BATTLE_OWNERSUPPLY_REPLAY, reply);
      },
      NET_COMM_BATTLE_OTHERSUPPLY: (reply) => {
        const member = cache.battleRoomDic.get(reply.strName);
        if (member) member.nArmNum += reply.nArms;
        announce(E.NET_COMM_BATTLE_OTHERSUPPLY_REPLAY, reply);
      },
    });
  }

  protected override get own(): Partial<BattleRoomVo> {
    return { ...super.own, nLevel: BattleDataCache.instance.getMyMaxBattleLevel() };
  }

  /** The room goes on to a level; whoever may not enter it drops out. */
  private follow(level: number): void {
    const cache = BattleDataCache.instance;
    const own = cache.battleRoomDic.get(UserInfoModel.strNickName);
    cache.dropMembers(({ nLevel }) => nLevel < level);
    cache.battleRoomLevel = level;
    if (own && own.nLevel < level) {
      hint('unionWarRoom_9', sentence('unionWarRoom_8'));
      return this.goHome();
    }
    announce(E.NET_COMM_BATTLE_JUMP_REPLAY, { level, id: cache.getBattleTaskIdByLevel(level) });
  }
}
