import { ProgressBar } from '../../platform/controls/bars';
import { easing, Tween } from '../../platform/tween';
import type { Workshop } from '../effects/Workshop';

const SECONDS = 1.9;

/** Fills while something is made, then its outcome shows. Outcomes that come meanwhile wait their turn. */
export class MakingBar extends ProgressBar {
  /** Where it is made. */
  workshop?: Workshop;
  private readonly outcomes: (() => void)[] = [];

  constructor() {
    super();
    this.visible = false;
  }

  make(show: () => void): void {
    if (this.outcomes.push(show) === 1) this.fill();
  }

  /** Forgets what was being made. */
  clear(): void {
    Tween.kill(this);
    this.outcomes.length = 0;
    this.visible = false;
  }

  private fill(): void {
    this.visible = true;
    this.workshop?.strike(3);
    Tween.fromTo(this as MakingBar, SECONDS, { value: 0 }, { value: 100 }, {
      ease: easing.linear,
      onComplete: () => {
        this.outcomes.shift()?.();
        if (this.outcomes.length) this.fill();
        else this.visible = false;
      },
    });
  }
}
