import type { EventName } from '../../core/GEventDispatcher';
import { TaskDataCache } from './TaskDataCache';
import { TaskEventType } from './TaskEventType';

/** How the reward of each kind of quest is asked for. */
const CLAIMS: Readonly<Record<number, EventName<[param: { type: number }]>>> = {
  [TaskDataCache.TYPE_NEWER]: TaskEventType.NET_COMM_TASKENCOURAGENEWER_REQUEST,
  [TaskDataCache.TYPE_NPC]: TaskEventType.NET_COMM_TASKENCOURAGENPC_REQUEST,
  [TaskDataCache.TYPE_LEVEL]: TaskEventType.NET_COMM_TASKENCOURAGELEVEL_REQUEST,
  [TaskDataCache.TYPE_HORSE]: TaskEventType.NET_COMM_TASKENCOURAGEHORSE_REQUEST,
  [TaskDataCache.TYPE_PLAYER]: TaskEventType.NET_COMM_TASKENCOURAGEPLAYER_REQUEST,
  [TaskDataCache.TYPE_BECOMMEND]: TaskEventType.NET_COMM_TASKENCOURAGEBECOMMEND_REQUEST,
  [TaskDataCache.TYPE_COMMEND]: TaskEventType.NET_COMM_TASKENCOURAGECOMMEND_REQUEST,
  [TaskDataCache.TYPE_BATTLE]: TaskEventType.NET_COMM_TASKENCOURAGEBATTLE_REQUEST,
  [TaskDataCache.TYPE_MARK]: TaskEventType.NET_COMM_TASKENCOURAGEMARK_REQUEST,
  [TaskDataCache.TYPE_CHARGE]: TaskEventType.NET_COMM_TASKENCOURAGECHARGE_REQUEST,
  [TaskDataCache.TYPE_TREASURE]: TaskEventType.NET_COMM_TASKENCOURAGETREASURE_REQUEST,
  [TaskDataCache.TYPE_UNIONWAR]: TaskEventType.NET_COMM_TASKENCOURAGEUNIONWAR_REQUEST,
  [TaskDataCache.TYPE_PUSHMAP]: TaskEventType.NET_COMM_TASKENCOURAGEPUSHMAP_REQUEST,
  [TaskDataCache.TYPE_GEN]: TaskEventType.NET_COMM_GENERALTASK_ENCOURAGE_REQUEST,
  [TaskDataCache.TYPE_MONTHCHARGE]: TaskEventType.NET_COMM_TASKENCOURAGEMONTHCHARGE_REQUEST,
  [TaskDataCache.TYPE_DAYMARK]: TaskEventType.NET_COMM_TASKENCOURAGEDAYMARK_REQUEST,
  [TaskDataCache.TYPE_CAPTIVE]: TaskEventType.NET_COMM_TASKENCOURAGECAPTIVE_REQUEST,
  [TaskDataCache.TYPE_PET]: TaskEventType.NET_COMM_TASKENCOURAGEPET_REQUEST,
};

/** The request for the reward of a quest, by the quest's own kind. */
export const claimOf = (type: number): EventName<[param: { type: number }]> => CLAIMS[type] ?? TaskEventType.NET_COMM_TASKENCOURAGENEWER_REQUEST;
