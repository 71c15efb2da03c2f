import { TimerManager } from '../../../core/TimerManager';
import { ExMath } from '../../../core/utils/ExMath';
import { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import { fall } from '../petals';

const PICTURES = 18;
/** Milliseconds from one shower to the next, and the petals of each. */
const PAUSE = 10000 / 60;
const SHOWER = 2;
/** So far below the area a petal is out of sight. */
const BELOW = 100;

/** Petals rain over the one who was chosen. The browser lets each of them fall; the client only sends new ones. */
export class Widget_PrincessRainFlower extends Component {
  maxParticalNum = 150;

  protected override childrenCreated(): void {
    this.on('removed', this.stop, this);
  }

  start(): void {
    TimerManager.instance.doLoop(PAUSE, this.shower, this);
  }

  /** No new petals; those on their way fall to the ground. */
  switchStopState(stopping: boolean): void {
    if (stopping) TimerManager.instance.clearTimer(this.shower, this);
    else this.start();
  }

  stop(): void {
    TimerManager.instance.clearTimer(this.shower, this);
    this.removeChildren();
  }

  private shower(): void {
    for (let i = 0; i < SHOWER && this.numChildren < this.maxParticalNum; i++) {
      const petal = this.addChild(new Picture());
      petal.source = `princess_flower_${ExMath.random(1, PICTURES)}`;
      const size = ExMath.random(16, 34);
      Object.assign(petal, { x: ExMath.random(0, this.width), y: -40, width: size, height: size });
      const { duration, easing } = fall(this.height + BELOW, 0.001 * ExMath.random(30, 45), 0.01, 0.0001 * ExMath.random(1, 18));
      const [drift, turn] = [ExMath.random(-90, 60), ExMath.random(-400, 400)];
      petal.element.animate([{ transform: 'none' }, { transform: `translate(${drift}px, ${this.height + BELOW}px) rotate(${turn}deg)` }], { duration, easing }).onfinish = () => petal.removeFromParent();
    }
  }
}
