import { sentence } from '../../rules/LangPack2';
import { unmarked } from './details';
import { prizesOf } from './rewards';
import { rulesOf, type TaskEntry } from './TaskDataCache';

const INT_MAX = 2 ** 31 - 1;

/** What was typed as a whole number; 0 for what is none. */
export function answerOf(text: string): number {
  const answer = Math.trunc(Number(text));
  return Math.abs(answer) <= INT_MAX ? answer : 0;
}

/** What a quest of the wine bar is about, what to do, and what it brings. */
export function briefingOf({ type, id }: Pick<TaskEntry, 'type' | 'id'>): string {
  const rule = rulesOf(type)[id];
  if (!rule) return '';
  const part = (heading: string, text: string): string[] => (text ? [`<b>${sentence(heading)}</b>\n${text}`] : []);
  const prizes = prizesOf(rule).map(({ name, amount, good }) => (good ? `${name}：${amount}` : `<font color='#6699ff'>${name}×${amount}</font>`));
  return [
    ...part('Dlg_Task_onTaskDetail', unmarked(rule.strDesc)),
    ...part('Dlg_Task_onTaskDetail_1', rule.strAim && `<font color='#6699ff'>${rule.strAim}</font>`),
    ...part('Dlg_Task_onTaskDetail_2', prizes.join('\n')),
  ].join('\n\n');
}
