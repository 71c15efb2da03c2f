import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import { ItemRenderer, type List } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import type { PictureFrame } from '../../../ui/controls/PictureFrame';
import { TipsUtils } from '../../../ui/tips/TipsUtils';
import { NumberUtils } from '../../../ui/utils/NumberUtils';
import { claimOf } from '../claims';
import { detailOf } from '../details';
import { prizesOf, type Prize } from '../rewards';
import { rulesOf, TaskDataCache, type TaskEntry } from '../TaskDataCache';
import { TaskEventType } from '../TaskEventType';
import { TaskWinType } from '../TaskWinType';

/** A kind of quests. */
export class TaskListTitle extends ItemRenderer<{ label: string; type: number }> {
  declare pic: Picture;
  declare _btnTitle: Label;
  declare _imgStatus: Group;

  protected override dataChanged(): void {
    this.pic.source = `quest_kind_${this.itemIndex + 1}`;
    this._btnTitle.text = this.data.label;
    this._imgStatus.visible = TaskDataCache.instance.isWaiting(this.data.type);
  }
}

/** Where a quest's goods end, and how wide each is. */
const [GOODS_END, GOOD_WIDTH] = [378, 72];

/** A quest: what to do, what for, and its reward once it is done. */
export class TaskListItem extends ItemRenderer<TaskEntry> {
  declare lineImg: Group;
  declare prize: PictureFrame;
  declare goods: List<Prize>;
  declare _lblName: Label;
  declare lblAim: Label;
  declare _btnEncourage: Button;
  declare _imgView: Button;

  protected override childrenCreated(): void {
    this._btnEncourage.on('tap', this.onEncourage, this);
    this._imgView.on('tap', this.onDetail, this);
  }

  protected override dataChanged(): void {
    const { label, type, id, finished } = this.data;
    const rule = rulesOf(type)[id];
    const prizes = prizesOf(rule);
    const thing = prizes.find(({ good }) => !good);
    this.element.classList.toggle('ready', finished > 0);
    this._btnEncourage.element.classList.toggle('main', this.itemIndex === 0);
    this.lineImg.visible = this.itemIndex > 0;
    this._lblName.text = label;
    this.lblAim.text = rule?.strAim ?? '';
    Object.assign(this.prize, { visible: !!thing, source: thing?.picture ?? '', count: thing?.amount ?? '', quality: 2 });
    TipsUtils.explain(this.prize, thing?.about);
    const goods = prizes.filter((prize) => prize !== thing);
    this.goods.dataProvider = goods;
    // They stand in pairs, one upon the other; the words have what they leave.
    const columns = Math.ceil(goods.length / 2);
    this.goods.columns = Math.max(columns, 1);
    this.goods.x = GOODS_END - columns * GOOD_WIDTH;
    this._lblName.width = this.lblAim.width = this.goods.x - this._lblName.x - 4;
    this._btnEncourage.visible = finished > 0;
    this._imgView.visible = finished <= 0;
  }

  /** The quest names its own kind: another drawer may be open by the time that it is touched. */
  private onEncourage(): void {
    const { type, id, finished } = this.data;
    if (finished > 0) ask(claimOf(type), { type: id });
  }

  private onDetail(): void {
    WndUtils.openByEvent(TaskEventType.OPEN_TASK, TaskWinType.TaskDetail_Wnd, detailOf(this.data));
  }
}

export class TaskGood extends ItemRenderer<Prize> {
  declare pic: Picture;
  declare lbl: Label;

  protected override dataChanged(): void {
    TipsUtils.explain(this, this.data.about);
    this.pic.source = this.data.picture;
    this.lbl.text = NumberUtils.numToDotString(this.data.amount, true);
  }
}
