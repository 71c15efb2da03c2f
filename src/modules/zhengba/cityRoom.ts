import { WndUtils } from '../../core/WndUtils';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import type { RoomKind } from '../../ui/room/RoomKind';
import { ForceRoomVo } from './ForceRoomVo';
import { ZhengbaDataCache } from './ZhengbaDataCache';
import { ZhengbaEventType as E } from './ZhengbaEventType';
import { ZhengbaWinType } from './ZhengbaWinType';

/** The room of allies who want to take a city. */
export const cityRoom: RoomKind<ForceRoomVo> = {
  cache: ZhengbaDataCache.instance,
  member: ForceRoomVo,
  begin: 'NET_COMM_FORCER_NPC', invite: 'NET_COMM_ALLIANCE_WAR_INVITE', disband: 'NET_COMM_FORCEROOMDESTROY',
  kick: 'NET_COMM_FORCEROOMKICKOFF', leave: 'NET_COMM_FORCEROOMLEAVE',
  news: [E.NET_COMM_FORCEROOMINFO_REPLAY, E.NET_COMM_FORCEROOMKICKOFF_REPLAY, E.NET_COMM_FORCE_OTHER_LEAVE_REPLAY],
  war: ConstantGlobal.INSPIRE_PVP,
  showMember: (member) => WndUtils.openByEvent(E.OPEN_ZHENGBA, ZhengbaWinType.Zhengba_EntrancerInfoWnd, member),
  showMap: () => WndUtils.openByEvent(E.OPEN_ZHENGBA, ZhengbaWinType.Zhengba_Scene),
};
