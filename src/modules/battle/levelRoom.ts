import { WndUtils } from '../../core/WndUtils';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import type { RoomKind } from '../../ui/room/RoomKind';
import { BattleDataCache } from './BattleDataCache';
import { BattleEventType as E } from './BattleEventType';
import { BattleRoomVo } from './BattleRoomVo';
import { BattleWinType } from './BattleWinType';

/** The room of a level. */
export const levelRoom: RoomKind<BattleRoomVo> = {
  cache: BattleDataCache.instance,
  member: BattleRoomVo,
  begin: 'NET_COMM_BATTLEROOMBEGIN', invite: 'NET_COMM_BATTLEROOMINVITE', disband: 'NET_COMM_BATTLEROOMDESTROY',
  kick: 'NET_COMM_BATTLEROOMKICKOFF', leave: 'NET_COMM_BATTLEROOMLEAVE',
  news: [E.NET_COMM_BATTLEROOMINFO_REPLAY, E.NET_COMM_BATTLEROOMKICKOFF_REPLAY, E.NET_COMM_BATTLE_OTHER_LEAVE_REPLAY, E.NET_COMM_BATTLEROOMSORT_REPLAY],
  war: ConstantGlobal.INSPIRE_WARROOM,
  showMember: (member) => WndUtils.openByEvent(E.OPEN_BATTLE, BattleWinType.Battle_EntranceInfoWnd, member),
  showMap: () => WndUtils.openByEvent(E.OPEN_BATTLE, BattleWinType.Battle_Scene),
};
