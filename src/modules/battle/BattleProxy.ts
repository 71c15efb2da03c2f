import { announce } from '../../core/GEventDispatcher';
import { WndUtils } from '../../core/WndUtils';
import { ask } from '../../models/ask';
import { supply } from '../../models/supply';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import type { Reply } from '../../net/messages';
import { hint } from '../../ui/alerts/hints';
import { CLOSED, CLOSING_FAILED, isOut, JOINING_FAILED, NO_SUCH_ROOM, OPENING_FAILED, PUT_OUT, refuseKick, refuseRoom } from '../../ui/room/refusals';
import { BattleDataCache } from './BattleDataCache';
import { BattleEventType as E } from './BattleEventType';
import { BattleLobbyVo } from './BattleLobbyVo';
import { BattleMapCityVo } from './BattleMapCityVo';
import { BattleRoomVo } from './BattleRoomVo';
import { BattleWinType } from './BattleWinType';

const NO_ORDERS = { [-15]: 'quenlor_data_60_8' };
const OF_JOINING = { ...NO_SUCH_ROOM, ...NO_ORDERS, [-3]: 'quenlor_data_269', [-4]: 'quenlor_data_269_1' };
const OF_OPENING = { ...NO_ORDERS, [-3]: 'quenlor_data_274_1' };
const OF_SORTING: Readonly<Record<number, string>> = { [-2]: 'quenlor_data_272', [-3]: 'quenlor_data_272_1' };

/** Battle instances. The server fights; a room lasts until its captain closes it, and goes from level to level. */
export class BattleProxy extends BaseProxy {
  private readonly cache = BattleDataCache.instance;

  constructor() {
    super();
    const { cache } = this;
    this.listenToLeaving();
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
        cache.showRoom(arr.map((member) => Object.assign(new BattleRoomVo(), member, { nMark: Math.trunc(member.nMark) })));
        Object.assign(cache, { strCaptain: str, isOwner: str === UserInfoModel.strNickName });
        announce(E.NET_COMM_BATTLEROOMINFO_REPLAY);
      },
      NET_COMM_BATTLEROOMJOIN: (reply) => {
        if (!this.join(reply)) return;
        ask('NET_COMM_SOURCEINFO');
        announce(E.NET_COMM_BATTLEROOMJOIN_REPLAY, reply);
      },
      NET_COMM_BATTLEROOMJOINFAST: (reply) => {
        if (this.join(reply)) announce(E.NET_COMM_BATTLEROOMJOINFAST_REPLAY, reply);
      },
      NET_COMM_BATTLEROOMCREAT: (reply) => {
        if (this.open(reply)) announce(E.NET_COMM_BATTLEROOMCREAT_REPLAY, reply);
      },
      NET_COMM_BATTLEROOMCREATFAST: (reply) => {
        if (this.open(reply)) announce(E.NET_COMM_BATTLEROOMCREATFAST_REPLAY, reply);
      },
      NET_COMM_BATTLEROOMKICKOFF: (reply) => {
        if (reply.nResult <= 0) return refuseKick(reply.nResult);
        cache.dropMembers(({ strName }) => strName === reply.strName);
        announce(E.NET_COMM_BATTLEROOMKICKOFF_REPLAY, reply);
      },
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
        this.cache.away.tellLosses();
        announce(E.NET_COMM_BATTLEROOMEND_REPLAY, result);
      },
      NET_COMM_BATTLE_OTHER_LEAVE: (reply) => {
        if (reply.strName === UserInfoModel.strNickName) return this.goHome();
        cache.dropMembers(({ strName }) => strName === reply.strName);
        announce(E.NET_COMM_BATTLE_OTHER_LEAVE_REPLAY, reply);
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

  /** Whoever did not ask to go learns why he has to. */
  private listenToLeaving(): void {
    this.answer({
      NET_COMM_BATTLEROOMLEAVE: ({ nResult, arrGen }, { user }) => {
        if (!isOut(nResult)) return;
        this.goHome(arrGen);
        if (!user) hint(PUT_OUT);
      },
      NET_COMM_BATTLEROOMDESTROY: ({ nResult, arrGen }, { user }) => {
        if (!isOut(nResult, CLOSING_FAILED)) return;
        this.goHome(arrGen);
        if (!user) hint(CLOSED);
      },
    });
  }

  private join({ nResult, arrGen }: Pick<Reply<'NET_COMM_BATTLEROOMJOINFAST'>, 'nResult' | 'arrGen'>): boolean {
    if (nResult <= 0) refuseRoom(nResult, JOINING_FAILED, OF_JOINING, [-7, -15]);
    else {
      this.cache.away.go(arrGen);
      this.cache.isOwner = false;
    }
    return nResult > 0;
  }

  private open({ nResult, arrGen }: Pick<Reply<'NET_COMM_BATTLEROOMCREATFAST'>, 'nResult' | 'arrGen'>): boolean {
    if (nResult <= 0) refuseRoom(nResult, OPENING_FAILED, OF_OPENING, [-7, -15, -16]);
    else {
      this.cache.away.go(arrGen);
      Object.assign(this.cache, { strCaptain: UserInfoModel.strNickName, isOwner: true });
    }
    return nResult > 0;
  }

  /** The stay in the room is over, whoever has ended it. */
  private goHome(generals?: readonly number[]): void {
    this.cache.away.comeHome(generals);
    this.cache.showRoom([]);
    WndUtils.openByEvent(E.OPEN_BATTLE, BattleWinType.Battle_Scene);
  }

  /** The room goes on to a level; whoever may not enter it drops out. */
  private follow(level: number): void {
    const { cache } = this;
    const own = cache.battleRoomDic.get(UserInfoModel.strNickName);
    cache.dropMembers(({ nLevel }) => nLevel < level);
    cache.battleRoomLevel = level;
    if (own && own.nLevel < level) return this.goHome();
    announce(E.NET_COMM_BATTLE_JUMP_REPLAY, { level, id: cache.getBattleTaskIdByLevel(level) });
  }
}
