import { TimerManager } from '../../../core/TimerManager';
import { Picture } from '../../../platform/controls/Picture';
import { DisplayObject } from '../../../platform/display/DisplayObject';

/** Shows the pictures of a group in turn. */
export class BattleLink extends DisplayObject {
  readonly blinkImg = this.addChild(new Picture());
  private delay = 0;
  private repeat = 0;
  private groups: readonly (readonly string[])[] = [];
  private group: readonly string[] = [];
  private shown = -1;

  private get isBlinking(): boolean {
    return TimerManager.instance.hasTimer(this, this.next);
  }

  /** Changes so many times, each after so many milliseconds; 0 for ever. The first group is shown until another is chosen. */
  setImg(delay = 1000, repeat = 0, groups: readonly (readonly string[])[] = []): void {
    if (this.isBlinking) return;
    Object.assign(this, { delay, repeat, groups });
    this.setUsing(0);
  }

  setUsing(group: number): void {
    this.group = this.groups[group] ?? [];
    this.shown = -1;
  }

  blinkStart(): void {
    if (this.isBlinking || !this.group.length) return;
    this.next();
    TimerManager.instance.doLoop(this.delay, this.next, this, [], this.repeat);
  }

  blinkReset(): void {
    this.blinkStop();
    this.show(0);
  }

  blinkStop(): void {
    TimerManager.instance.clearTimer(this.next, this);
  }

  clear(): void {
    this.blinkStop();
    this.groups = this.group = [];
    this.blinkImg.source = '';
  }

  private next(): void {
    this.show((this.shown + 1) % this.group.length);
  }

  private show(index: number): void {
    this.shown = index;
    this.blinkImg.source = this.group[index] ?? '';
  }
}
