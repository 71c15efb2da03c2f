import { TimerManager } from '../../../core/TimerManager';
import { Component } from '../../../platform/display/Component';
import { getTimer } from '../../../platform/frames';
import { Reel } from '../reel';
import { PetItem } from './PetItem';

const STEP = 1000 / 60;

/** A mirror in which beasts roll by. It emits `rest` when it has come to the one that was won. */
export class PetPotItem extends Component {
  private readonly beasts = Array.from({ length: 4 }, () => new PetItem());
  private reel!: Reel;
  private shownAt = 0;

  protected override childrenCreated(): void {
    for (const beast of this.beasts) this.addChild(beast).moving = true;
    this.on('removed', () => TimerManager.instance.clearTimer(this.move, this));
  }

  setData(types: readonly number[], direction: 1 | -1): void {
    this.reel = new Reel(types, direction);
    this.start();
  }

  startRoll(types: readonly number[], speed: number): void {
    this.reel.roll(types, speed);
    this.start();
  }

  stopRoll(pet: number): void {
    this.reel.stop(pet);
  }

  private start(): void {
    this.shownAt = getTimer();
    this.draw();
    TimerManager.instance.doFrameLoop(1, this.move, this);
  }

  /** The reel goes by the time, however many frames the device shows. */
  private move(): void {
    for (const now = getTimer(); this.shownAt + STEP <= now && !this.reel.resting; this.shownAt += STEP) this.reel.step();
    this.draw();
    if (!this.reel.resting) return;
    TimerManager.instance.clearTimer(this.move, this);
    this.emit('rest');
  }

  private draw(): void {
    this.reel.pictures.forEach(({ type, y }, i) => {
      const beast = this.beasts[i];
      if (beast.petType !== type) beast.update(type);
      beast.y = y;
    });
  }
}
