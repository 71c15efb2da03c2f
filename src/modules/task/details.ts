import { sentence } from '../../rules/LangPack2';
import { rulesOf, TaskDataCache, type TaskEntry } from './TaskDataCache';

/** What a quest's scroll shows. */
export interface TaskDetail {
  taskTitle: string;
  /** Markup: what it is about, and what to do. */
  detail: string;
  type: number;
  id: number;
}

/** Some names in the descriptions stand in double brackets. */
export const unmarked = (text: string): string => text.replace(/\(\((.*?)\)\)/gs, '$1');

export function detailOf({ type, id }: Pick<TaskEntry, 'type' | 'id'>): TaskDetail {
  const rule = rulesOf(type)[id];
  let about = rule?.strDesc ?? '';
  let aim = rule?.strAim ?? '';
  if (type === TaskDataCache.TYPE_NEWER) about = unmarked(about);
  if (type === TaskDataCache.TYPE_BATTLE && rule?.strDesc_2) about += `\n\n${rule.strDesc_2}`;
  if (type === TaskDataCache.TYPE_LEVEL && rule) {
    about = sentence('Dlg_Task_onTaskDetail_9');
    aim = sentence('Dlg_Task_onTaskDetail_10') + rule.strName + sentence('Dlg_Task_onTaskDetail_11') + rule.strAim + sentence('Dlg_Task_onTaskDetail_12') + Math.trunc(rule.nRepute);
  }
  const part = (heading: string, content: string): string => `<font color='#fff0c0'>${sentence(heading)}</font>\n${content}`;
  const detail = [part('Dlg_Task_onTaskDetail', about), part('Dlg_Task_onTaskDetail_1', `<b><font color='#5bd4ff'>${aim}</font></b>`)].join('\n\n');
  return { taskTitle: rule?.strName ?? '', detail, type, id };
}
