import { NormalWnd } from '../../../core/NormalWnd';
import type { Label } from '../../../platform/controls/Label';
import { ItemRenderer, type List } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import type { Scroller } from '../../../platform/controls/Scroller';
import { parseMarkup } from '../../../platform/markup';
import { TipsUtils } from '../../../ui/tips/TipsUtils';
import type { TaskDetail } from '../details';
import { prizesOf, type Prize } from '../rewards';
import { rulesOf, TaskDataCache } from '../TaskDataCache';

/** What a quest is about, on a scroll before the book. */
export class TaskDetailWnd extends NormalWnd<TaskDetail> {
  declare banner: Picture;
  declare lblTitle: Label;
  declare _scroller: Scroller;
  declare _lblDetail: Label;
  declare prizes: List<Prize>;

  protected override updateWindow({ taskTitle, detail, type, id }: TaskDetail): void {
    const drawer = TaskDataCache.instance.taskType.findIndex((tab) => tab.type === type || TaskDataCache.SUB_KINDS[tab.type] === type);
    this.banner.source = `quest_banner_${drawer + 1}`;
    this.lblTitle.text = taskTitle;
    this._lblDetail.textFlow = parseMarkup(detail);
    this._scroller.scrollV = 0;
    this.prizes.dataProvider = prizesOf(rulesOf(type)[id]);
  }
}

export class TaskPrize extends ItemRenderer<Prize> {
  declare pic: Picture;
  declare lblName: Label;
  declare lblAmount: Label;

  protected override dataChanged(): void {
    TipsUtils.explain(this, this.data.about);
    this.pic.source = this.data.picture;
    this.lblName.text = this.data.name;
    this.lblAmount.text = this.data.amount;
  }
}
