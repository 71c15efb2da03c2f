/*
 * Panels for a general who has to wait: upgrade, rescue and healing share a base that shows the
 * time left and a line scaled by his progress. display takes hold of his practice record and draws
 * once; from then on the record's RESTTIME_CHANGED event redraws, until the panel is hidden or
 * removed. The subclasses name the command that speeds things up, and the upgrade panel adds costs
 * and tempering.
 */
import { WndUtils } from '../../../core/WndUtils';
import type { GeneralData } from '../../../models/GeneralData';
import type { PracticeData } from '../../../models/PracticeData';
import { TimeUtils } from '../../../models/TimeUtils';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import { sentence } from '../../../rules/LangPack2';
import { PropEventType } from '../../prop/PropEventType';
import { PropWinType } from '../../prop/PropWinType';
import { progressOf } from '../standing';
import { levelCosts } from '../steps';
import type { CostLines } from './CostLines';
import type { PracticeCuitiView } from './PracticeCuitiView';
import { PracticePanel } from './PracticePanel';

/** He is busy: the time burns down like a fuse, and pills shorten it. */
abstract class WaitingPanel extends PracticePanel {
  declare txtTime: Label;
  declare line: Group;
  declare btnSpeed: Button;
  protected abstract readonly speedUp: 'NET_COMM_PRACTICE_UPGRADE_ACC' | 'NET_COMM_RESCUE_UPGRADE_ACC' | 'NET_COMM_HEALING_UPGRADE_ACC';
  /**
   * The record listened to at present; undefined while the panel is at rest.
   */
  private record?: PracticeData;

  protected override childrenCreated(): void {
    this.btnSpeed.on('tap', this.onSpeed, this);
    // Otherwise the record would go on calling a panel that is no longer on the screen.
    this.on('removed', () => this.follow(undefined));
  }

  override display(general: GeneralData): void {
    super.display(general);
    this.follow(general.practiceData);
    // Draws at once instead of waiting for the next change. The record must be set by now, or
    // nothing is drawn.
    this.onUpgradeTimeChange();
  }

  override setViewVisible(visible: boolean): void {
    super.setViewVisible(visible);
    // Becoming visible does not subscribe again; that takes a call of display.
    if (!visible) this.follow(undefined);
  }

  private follow(record: PracticeData | undefined): void {
    // The old listener goes first, so one record at most is followed, and displaying the same
    // general twice does not leave two listeners.
    this.record?.off(this.record.RESTTIME_CHANGED, this.onUpgradeTimeChange, this);
    this.record = record;
    record?.on(record.RESTTIME_CHANGED, this.onUpgradeTimeChange, this);
  }

  private onUpgradeTimeChange(): void {
    if (!this.record || !this.general) return;
    this.txtTime.text = this.record.nDelay > 0 ? this.timeText(TimeUtils.getTimeFromInt(this.record.nDelay)) : '';
    // Scales the width alone: a progress of 0.25 gives "0.25 1", a quarter of the width at full
    // height.
    this.line.element.style.scale = `${progressOf(this.general)} 1`;
  }

  protected timeText(time: string): string {
    return time;
  }

  private onSpeed(): void {
    // nDelay is read at the tap, so the window gets the time left at that moment.
    if (this.record) WndUtils.openByEvent(PropEventType.OPEN_PROP, PropWinType.SpeedUp_Wnd, { command: this.speedUp, hostId: this.record.nGid, time: this.record.nDelay });
  }
}

/** He rises a level; his body can be tempered meanwhile. */
export class PracticeUpgradeView extends WaitingPanel {
  declare costs: CostLines;
  declare cuiti: PracticeCuitiView;
  protected readonly speedUp = 'NET_COMM_PRACTICE_UPGRADE_ACC';

  override display(general: GeneralData): void {
    super.display(general);
    this.costs.show(levelCosts(general));
    this.cuiti.display(general);
  }

  protected override timeText(time: string): string {
    return sentence('Dlg_Campaign_lblSource_5') + time;
  }
}

/** Heaven tries him. */
export class PracticeRescueView extends WaitingPanel {
  protected readonly speedUp = 'NET_COMM_RESCUE_UPGRADE_ACC';
}

/** He recovers from a breakthrough that failed. */
export class PracticeHealingView extends WaitingPanel {
  protected readonly speedUp = 'NET_COMM_HEALING_UPGRADE_ACC';
}
