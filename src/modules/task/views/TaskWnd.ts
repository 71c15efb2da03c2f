import { announce } from '../../../core/GEventDispatcher';
import { NormalWnd } from '../../../core/NormalWnd';
import { ask } from '../../../models/ask';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import type { List } from '../../../platform/controls/List';
import type { Scroller } from '../../../platform/controls/Scroller';
import { sentence } from '../../../rules/LangPack2';
import { CongratulationIntroWnd } from '../../../ui/alerts/CongratulationIntroWnd';
import { OperatorEventType } from '../../operator/OperatorEventType';
import { prizesOf } from '../rewards';
import { rulesOf, TaskDataCache, type TaskEntry } from '../TaskDataCache';
import { TaskEventType } from '../TaskEventType';

const ADVISER = 4;
const LATH = 66;

/** The quest book: a drawer for each kind, and its quests on bamboo laths. */
export class TaskWnd extends NormalWnd {
  declare _listTitle: List<{ label: string; type: number }>;
  declare scroller: Scroller;
  declare _listItem: List<TaskEntry>;
  declare _lblTask: Label;
  declare done: Group;
  declare lblSpeech: Label;
  private firstTap = false;

  protected override initView(): void {
    super.initView();
    this._listItem.selectable = false;
    this._listTitle.on('change', this.onUpdateItem, this);
    this.listen(TaskEventType.UPDATE_TASK, this.updateItem);
    this.listen(TaskEventType.MSG_TASK_FLAG, this.initTitle);
  }

  protected override updateWindow(): void {
    this._listTitle.dataProvider = TaskDataCache.instance.taskType;
    this._listTitle.selectedIndex = 0;
    this.onUpdateItem();
    if (UserInfoModel.nLogCount >= 3 || this.firstTap) return;
    CongratulationIntroWnd.show(ADVISER, sentence('Dlg_Task_onTaskDetail_addIntro_1'));
    this.firstTap = true;
  }

  /** The drawers show where a reward waits. */
  private initTitle(): void {
    this._listTitle.dataProvider?.refresh();
  }

  private onUpdateItem(): void {
    const { type, label } = this._listTitle.selectedItem!;
    TaskDataCache.instance.setTaskType(type, label);
    this.scroller.scrollV = 0;
    const kinds = [type, TaskDataCache.SUB_KINDS[type]].filter((kind) => kind !== undefined);
    for (const kind of kinds) ask('NET_COMM_TASKINFO', { type: kind });
  }

  private updateItem({ type }: { type: number }): void {
    const cache = TaskDataCache.instance;
    const gap = this.showGains(type, cache.getTaskList());
    this._listItem.dataProvider = cache.getTaskList();
    if (gap >= 0) for (const { element } of this._listItem.children.slice(gap)) element.animate([{ translate: `0 ${LATH}px` }, {}], 200);
    this.done.visible = !cache.hasTaskList();
    this._lblTask.text = cache.hasTaskList() ? '' : sentence('Dlg_Task_display_4', cache.getTaskName());
    this.lblSpeech.text = cache.getTaskSpeech();
  }

  /** A rewarded quest slides out of the book, and what it brought flies up to the city's stocks. Gives its place, or -1. */
  private showGains(type: number, quests: readonly TaskEntry[]): number {
    const before = this._listItem.dataProvider?.source ?? [];
    const place = before.findIndex((old) => old.type === type && old.finished && !quests.some((quest) => quest.id === old.id && quest.type === type));
    const lath = this._listItem.getElementAt(place);
    if (!lath) return -1;
    const gone = lath.element.cloneNode(true) as HTMLElement;
    // The next touch is meant for the quest that takes its place.
    Object.assign(gone.style, { position: 'absolute', left: 0, top: `${lath.element.offsetTop}px`, pointerEvents: 'none' });
    this._listItem.element.append(gone);
    gone.animate([{}, { translate: '200px 0', opacity: 0 }], 200).onfinish = () => gone.remove();
    const goods = prizesOf(rulesOf(type)[before[place].id]).flatMap(({ good }) => good ?? []);
    announce(OperatorEventType.SHOW_GAINS, { goods, from: lath.localToGlobal(230, 20) });
    return place;
  }
}
