import { city, int, list, messages, short, user } from '../../net/messages';

/** A quest's reward is asked for: `type` is the quest. */
const reward = { request: [user, city, short('type')], reply: { nCityId: int, nId: short, nResult: short } } as const;

const task = messages({
  NET_COMM_TASKINFO: { asks: true, request: [user, short('type')], reply: { nType: short, arrTask: list({ id: short, finished: short }, 'number') } },
  NET_COMM_NOTIFY_TASK: { request: [user], reply: { nId: short } },
  NET_COMM_TASK_HASCOMPLETE: { asks: true, request: [user], reply: { arr: list(short, 'num') } },
  NET_COMM_TASKCOMPLETENOTICE: { reply: { nTaskType: short, nId: short, nNextId: short } },

  NET_COMM_TASKENCOURAGENEWER: { ...reward, reply: { ...reward.reply, arrEquip: list({ id: int, type: short }, 'len') } },
  NET_COMM_TASKENCOURAGERIDDLE: {
    request: [user, city, short('taskId'), int('answer')],
    reply: { nCityId: int, nId: short, nErrCount: short, nResult: short },
  },
  NET_COMM_TASKENCOURAGENPC: { ...reward, reply: { ...reward.reply, nGenSoulType: short } },
  NET_COMM_TASKENCOURAGELEVEL: reward,
  NET_COMM_TASKENCOURAGEHOLIDAY: reward,
  NET_COMM_TASKENCOURAGEHORSE: reward,
  NET_COMM_TASKENCOURAGEPLAYER: reward,
  NET_COMM_TASKENCOURAGECOMMEND: reward,
  NET_COMM_TASKENCOURAGEBECOMMEND: reward,
  NET_COMM_TASKENCOURAGEBATTLE: reward,
  NET_COMM_TASKENCOURAGECHARGE: reward,
  NET_COMM_TASKENCOURAGETREASURE: reward,
  NET_COMM_TASKENCOURAGEUNIONWAR: reward,
  NET_COMM_TASKENCOURAGEPUSHMAP: reward,
  NET_COMM_TASKENCOURAGEMONTHCHARGE: reward,
  NET_COMM_TASKENCOURAGEMARK: reward,
  NET_COMM_GENERALTASK_ENCOURAGE: reward,
  NET_COMM_TASKENCOURAGEDAYMARK: reward,
  NET_COMM_TASKENCOURAGECAPTIVE: reward,
  NET_COMM_TASKENCOURAGEPET: reward,
});

export default task;
declare module '../../net/messages' { interface Messages { task: typeof task } }
