import { listen } from '../../../core/listen';
import { ask } from '../../../models/ask';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import { ItemRenderer, type List } from '../../../platform/controls/List';
import { Component } from '../../../platform/display/Component';
import { parseMarkup } from '../../../platform/markup';
import { sentence } from '../../../rules/LangPack2';
import type { VirtualTextInput } from '../../../ui/controls/VirtualTextInput';
import { claimOf } from '../../task/claims';
import { answerOf, briefingOf } from '../../task/riddles';
import { rulesOf, TaskDataCache, type TaskEntry } from '../../task/TaskDataCache';
import { TaskEventType } from '../../task/TaskEventType';

/** Quests at a table of the wine bar: riddles that want an answer, and deeds whose reward waits. */
export class WineBarCaptiveTask extends Component {
  declare _list: List<TaskEntry>;
  declare lblTitle: Label;
  declare lblDetail: Label;
  declare lblDetail1: Label;
  declare cavAnswer: Group;
  declare txtAnswer: VirtualTextInput;
  declare btnAnswer: Button;
  declare btnEncourage: Button;

  constructor() {
    super();
    listen(this, TaskEventType.UPDATE_TASK, this.refresh);
  }

  protected override childrenCreated(): void {
    this._list.on('change', this.showTask, this);
    this.btnAnswer.on('tap', this.answer, this);
    this.txtAnswer.on('enter', this.answer, this);
    this.btnEncourage.on('tap', () => {
      const { type, id } = this._list.selectedItem!;
      ask(claimOf(type), { type: id });
    });
    this.showTask();
  }

  private refresh(): void {
    const cache = TaskDataCache.instance;
    const current = this._list.selectedItem?.id;
    const quests = cache.getTaskList();
    this._list.dataProvider = quests;
    this._list.selectedIndex = Math.max(quests.findIndex(({ id }) => id === current), quests.length ? 0 : -1);
    const kind = cache.getTaskType() === TaskDataCache.TYPE_RIDDLE ? 'Dlg_Task_type2' : 'Dlg_Task_type18';
    this.lblDetail1.text = quests.length ? '' : sentence('Dlg_Task_display_4', sentence(kind));
    this.showTask();
  }

  private showTask(): void {
    const quest = this._list.selectedItem;
    const isRiddle = quest?.type === TaskDataCache.TYPE_RIDDLE;
    this.cavAnswer.visible = isRiddle;
    this.btnEncourage.visible = !!quest && !isRiddle;
    this.btnEncourage.enabled = !!quest && quest.finished > 0;
    this.lblTitle.text = (quest && rulesOf(quest.type)[quest.id]?.strName) ?? '';
    this.lblDetail.textFlow = parseMarkup(quest ? briefingOf(quest) : '');
    this.txtAnswer.text = '';
  }

  private answer(): void {
    const taskId = this._list.selectedItem?.id;
    if (taskId) ask('NET_COMM_TASKENCOURAGERIDDLE', { taskId, answer: answerOf(this.txtAnswer.text) });
  }
}

export class WineBarCaptiveItem extends ItemRenderer<TaskEntry> {
  declare _lblItem: Label;

  protected override dataChanged(): void {
    this._lblItem.text = this.data.label;
  }
}
