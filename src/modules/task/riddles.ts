import { parsePropObj } from '../../models/parsePropObj';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';
import { itemName } from '../../rules/names';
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
  const item = parsePropObj(rule.nProp);
  const general = Ini_Rules.ruleGeneralDict[rule.nGen];
  const prizes = [
    ...prizesOf(rule).flatMap(({ name, amount, good }) => (good ? `${name}：${amount}` : [])),
    ...(item ? [`${sentence('Dlg_Task_onTaskDetail_7')}<font color='#6699ff'>${itemName(item.type)}×${item.num}</font>`] : []),
    ...(general ? [`${sentence('Dlg_Task_onTaskDetail_17')}<font color='#6699ff'>${general.strName}</font>`] : []),
  ];
  return [
    ...part('Dlg_Task_onTaskDetail', unmarked(rule.strDesc)),
    ...part('Dlg_Task_onTaskDetail_1', rule.strAim && `<font color='#6699ff'>${rule.strAim}</font>`),
    ...part('Dlg_Task_onTaskDetail_2', prizes.join('\n')),
  ].join('\n\n');
}
