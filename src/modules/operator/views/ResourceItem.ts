import { TimerManager } from '../../../core/TimerManager';
import { TimeUtils } from '../../../models/TimeUtils';
import type { Label } from '../../../platform/controls/Label';
import { ItemRenderer } from '../../../platform/controls/List';

/** A row of the lord's panel: its cells from left to right, the last of which may count down. */
export interface ResourceRow {
  cells: readonly (string | number)[];
  /** Seconds left. */
  time?: number;
}

export class ResourceItem extends ItemRenderer<ResourceRow> {
  declare cell0: Label;
  declare cell1: Label;
  declare cell2: Label;
  declare cell3: Label;
  private resTime = 0;

  constructor() {
    super();
    this.on('removed', () => TimerManager.instance.clearAllTimer(this));
  }

  private get labels(): Label[] {
    return [this.cell0, this.cell1, this.cell2, this.cell3];
  }

  protected override dataChanged(): void {
    const { cells, time = 0 } = this.data;
    this.labels.forEach((label, i) => {
      label.included = i < cells.length;
      label.text = cells[i] ?? '';
    });
    TimerManager.instance.clearAllTimer(this);
    this.resTime = time;
    if (time <= 0) return;
    this.cell1.text = TimeUtils.getLen(time);
    TimerManager.instance.doLoop(1000, this.count, this);
  }

  /** What has run out leaves an empty row. */
  private count(): void {
    this.resTime--;
    this.cell1.text = this.resTime > 0 ? TimeUtils.getLen(this.resTime) : '';
    if (this.resTime > 0) return;
    this.cell0.text = '';
    TimerManager.instance.clearAllTimer(this);
  }
}
