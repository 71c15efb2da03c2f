import { WndUtils } from '../../core/WndUtils';
import type { RoomKind } from '../../ui/room/RoomKind';
import { BattleEventType } from '../battle/BattleEventType';
import { BattleWinType } from '../battle/BattleWinType';
import { PvpDataCache } from './PvpDataCache';
import { PvpEventType as E } from './PvpEventType';
import { PvpRoomVo } from './PvpRoomVo';
import { PvpWinType } from './PvpWinType';

/** A room of the arena, which lies on the map of battles. */
export const arenaRoom: RoomKind<PvpRoomVo> = {
  cache: PvpDataCache.instance,
  member: PvpRoomVo,
  begin: 'NET_COMM_PVPROOMBEGIN', invite: 'NET_COMM_BATTLEROOMINVITE', disband: 'NET_COMM_PVPROOMDESTROY',
  kick: 'NET_COMM_PVPROOMKICKOFF', leave: 'NET_COMM_PVPROOMLEAVE',
  news: [E.NET_COMM_PVPROOMINFO_REPLAY, E.NET_COMM_PVPROOMKICKOFF_REPLAY],
  war: 0,
  showMember: (member) => WndUtils.openByEvent(E.OPEN_PVP, PvpWinType.Pvp_EntrancerInfoWnd, member),
  showMap: () => WndUtils.openByEvent(BattleEventType.OPEN_BATTLE, BattleWinType.Battle_Scene),
};
