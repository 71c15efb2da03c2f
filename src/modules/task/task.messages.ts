import { list, messages, short, user } from '../../net/messages';

const task = messages({
  NET_COMM_TASKINFO: { request: [user, short('type')], reply: { nType: short, arrTask: list({ id: short, finished: short }, 'number') } },
  NET_COMM_NOTIFY_TASK: { request: [user], reply: { nId: short } },
  NET_COMM_TASK_HASCOMPLETE: { request: [user], reply: { arr: list(short, 'num') } },
  NET_COMM_TASKCOMPLETENOTICE: { reply: { nTaskType: short, nId: short, nNextId: short } },
});

export default task;
declare module '../../net/messages' { interface Messages { task: typeof task } }
