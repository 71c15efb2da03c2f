import { StageManager } from '../../core/StageManager';
import { TimerManager } from '../../core/TimerManager';
import { ExMath } from '../../core/utils/ExMath';
import { Picture } from '../../platform/controls/Picture';
import { getTimer } from '../../platform/frames';
import { EffectBase } from './EffectBase';

const SIZE = 37;
const MOST = 5;
/** Units a millisecond. */
const SPEED = 0.05;

/** A bubble on its way up. */
export class BubbleObj2 extends Picture {
  /** How much faster it gets with each frame, once the group is complete. */
  addSpeed = 0;
  add = 0;
  drift = 0;

  constructor(private readonly side: 1 | -1) {
    super();
    this.source = 'fish_bubble';
    this.moving = true;
  }

  /** Puts it below the stage. */
  reset(startX: number): void {
    const { stageWidth, stageHeight, gameViewSize: [width] } = StageManager.instance;
    const last = (stageWidth + width) / 2 - SIZE * 1.5;
    this.x = Math.min(startX + ExMath.random(0, 200), last);
    this.y = stageHeight + Math.random() * 100;
    this.scaleX = this.scaleY = ExMath.random(5, 10) / 10;
    this.addSpeed = ExMath.random(35, 40) / 1000;
    this.drift = (ExMath.random(0, 35) / 100) * this.side;
    this.add = 0;
  }

  movbulb(milliseconds: number, faster: boolean): void {
    if (faster) this.add += this.addSpeed;
    this.x += this.drift;
    this.y -= milliseconds * SPEED + this.add;
  }
}

/** Every now and then a few bubbles rise from below; when all of them are well on their way, they hurry. */
export class BubbleEffect extends EffectBase {
  private readonly list = Array.from({ length: MOST }, (_, i) => new BubbleObj2(i % 2 ? -1 : 1));
  private group: BubbleObj2[] = [];
  private timeOnEnterFrame = 0;
  private hurry = false;

  play(): void {
    TimerManager.instance.doOnce(1000 * ExMath.random(1, 20), this.showBubbleEffect, this);
  }

  override stop(): void {
    TimerManager.instance.clearAllTimer(this);
    for (const bubble of this.group) bubble.removeFromParent();
    this.group = [];
  }

  private showBubbleEffect(): void {
    if (!this.group.length) {
      const { stageWidth, gameViewSize: [width] } = StageManager.instance;
      const startX = (stageWidth - width + SIZE) / 2 + ExMath.random(0, width - 200);
      this.group = this.list.slice(0, ExMath.random(3, MOST));
      for (const bubble of this.group) this.layer.addChild(bubble).reset(startX);
      this.hurry = false;
      this.timeOnEnterFrame = getTimer();
      TimerManager.instance.doFrameLoop(1, this.update, this);
    }
    this.play();
  }

  private update(): void {
    const now = getTimer();
    const line = StageManager.instance.gameViewSize[1] * 0.9;
    this.hurry ||= this.group.every((bubble) => bubble.y <= line);
    for (const bubble of this.group) bubble.movbulb(now - this.timeOnEnterFrame, this.hurry);
    this.timeOnEnterFrame = now;
    if (this.group.some((bubble) => bubble.y > -SIZE)) return;
    for (const bubble of this.group) bubble.removeFromParent();
    this.group = [];
    TimerManager.instance.clearTimer(this.update, this);
  }
}
