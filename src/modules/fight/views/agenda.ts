import { TimerManager } from '../../../core/TimerManager';

/** All that a battle has yet to do. It dies with the battle, so that nobody acts in the next one for the last. */
export const agenda = {
  after(milliseconds: number, act: () => void): void {
    if (milliseconds < 1) act();
    else TimerManager.instance.doOnce(milliseconds, () => act(), agenda);
  },

  clear(): void {
    TimerManager.instance.clearAllTimer(agenda);
  },
};
