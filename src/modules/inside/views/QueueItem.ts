import { everySecond } from '../../../core/everySecond';
import { WndUtils } from '../../../core/WndUtils';
import { TimeUtils } from '../../../models/TimeUtils';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { ItemRenderer } from '../../../platform/controls/List';
import { hand } from '../../../platform/hand';
import { sentence } from '../../../rules/LangPack2';
import { PropEventType } from '../../prop/PropEventType';
import { PropWinType } from '../../prop/PropWinType';
import type { SpeedUp } from '../../prop/useItem';

/** What a building does next, one after the other. */
export interface Job {
  nDBId: number;
  nRestTime: number;
  strEndTime: string;
}

/** A place of the queue; a free one has no job. */
export interface Place<J extends Job> {
  job?: J;
}

/** Every queue has three places. */
export const placesOf = <J extends Job>(jobs: readonly J[]): Place<J>[] => Array.from({ length: Math.max(3, jobs.length) }, (_, i) => ({ job: jobs[i] }));

/** How long a job still takes; it can be called off, and hastened. */
export abstract class QueueItem<J extends Job> extends ItemRenderer<Place<J>> {
  declare _txtTime: Label;
  declare _txtEnd: Label;
  declare _btnCancel: Button;
  declare _btnSpeed: Button;
  private shown?: number;

  protected override childrenCreated(): void {
    this._btnCancel.on('tap', () => this.cancel(this.data.job!));
    this._btnSpeed.on('tap', () => {
      const { nDBId: hostId, nRestTime: time } = this.data.job!;
      WndUtils.openByEvent(PropEventType.OPEN_PROP, PropWinType.SpeedUp_Wnd, { hostId, time, ...this.speedUp });
    });
  }

  protected override dataChanged(): void {
    const { job } = this.data;
    // When the first is done the others move up, and may look like it.
    if (this.shown && job?.nDBId !== this.shown) hand.lose(this.element, true);
    this.shown = job?.nDBId;
    this._btnCancel.visible = this._btnSpeed.visible = !!job;
    this._txtTime.text = this._txtEnd.text = '';
    everySecond(this, this.showRest);
  }

  private showRest(): boolean {
    const { job } = this.data;
    if (!job) return false;
    const { nRestTime, strEndTime } = job;
    this._txtTime.text = sentence('Dlg_Campaign_lblSource_5') + TimeUtils.getLen(Math.max(0, nRestTime));
    // Only the first job is under way. It learns its end a moment after the one before it.
    this._txtEnd.text = strEndTime && this.itemIndex === 0 ? sentence('Widget_EnlistStatus_lblEndTime') + strEndTime : '';
    return true;
  }

  protected abstract cancel(job: J): void;
  /** What the speed-up window has to know besides the job. */
  protected abstract readonly speedUp: SpeedUp;
}
