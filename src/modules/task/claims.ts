import type { RequestWith } from '../../net/messages';
import { TaskDataCache } from './TaskDataCache';

/** How the reward of each kind of quest is asked for. */
const CLAIMS: Readonly<Record<number, RequestWith<{ type: number }>>> = {
  [TaskDataCache.TYPE_NEWER]: 'NET_COMM_TASKENCOURAGENEWER',
  [TaskDataCache.TYPE_NPC]: 'NET_COMM_TASKENCOURAGENPC',
  [TaskDataCache.TYPE_LEVEL]: 'NET_COMM_TASKENCOURAGELEVEL',
  [TaskDataCache.TYPE_HORSE]: 'NET_COMM_TASKENCOURAGEHORSE',
  [TaskDataCache.TYPE_PLAYER]: 'NET_COMM_TASKENCOURAGEPLAYER',
  [TaskDataCache.TYPE_BECOMMEND]: 'NET_COMM_TASKENCOURAGEBECOMMEND',
  [TaskDataCache.TYPE_COMMEND]: 'NET_COMM_TASKENCOURAGECOMMEND',
  [TaskDataCache.TYPE_BATTLE]: 'NET_COMM_TASKENCOURAGEBATTLE',
  [TaskDataCache.TYPE_MARK]: 'NET_COMM_TASKENCOURAGEMARK',
  [TaskDataCache.TYPE_CHARGE]: 'NET_COMM_TASKENCOURAGECHARGE',
  [TaskDataCache.TYPE_TREASURE]: 'NET_COMM_TASKENCOURAGETREASURE',
  [TaskDataCache.TYPE_UNIONWAR]: 'NET_COMM_TASKENCOURAGEUNIONWAR',
  [TaskDataCache.TYPE_PUSHMAP]: 'NET_COMM_TASKENCOURAGEPUSHMAP',
  [TaskDataCache.TYPE_GEN]: 'NET_COMM_GENERALTASK_ENCOURAGE',
  [TaskDataCache.TYPE_MONTHCHARGE]: 'NET_COMM_TASKENCOURAGEMONTHCHARGE',
  [TaskDataCache.TYPE_DAYMARK]: 'NET_COMM_TASKENCOURAGEDAYMARK',
  [TaskDataCache.TYPE_CAPTIVE]: 'NET_COMM_TASKENCOURAGECAPTIVE',
  [TaskDataCache.TYPE_PET]: 'NET_COMM_TASKENCOURAGEPET',
};

/** The request for the reward of a quest, by the quest's own kind. */
export const claimOf = (type: number): RequestWith<{ type: number }> => CLAIMS[type] ?? 'NET_COMM_TASKENCOURAGENEWER';
