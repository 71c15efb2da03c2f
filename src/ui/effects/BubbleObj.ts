import { StageManager } from '../../core/StageManager';
import { ExMath } from '../../core/utils/ExMath';
import { Picture } from '../../platform/controls/Picture';

const REACH = 100;
const PULLS = 20;

/** A bubble that rises by itself, the faster the higher its number, and begins again below when it has left the stage. */
export class BubbleObj extends Picture {
  /** A point that draws bubbles to itself when they pass near it. */
  static xm = 0;
  static ym = 9999;

  /** How large it is to be shown. */
  readonly nScale = ExMath.random(4, 10) / 10;
  /** Where its middle is. */
  private x0 = 0;
  private y0 = 0;
  /** How the point has moved it. */
  private xx = 0;
  private yy = 0;
  private pulls = 0;
  private drift = 0;
  private ny = 0;

  constructor(private readonly N: number, private readonly w: number, private readonly h: number) {
    super();
    this.moving = true;
  }

  /** Takes it off the stage; with the next step it begins below. */
  reset(): void {
    Object.assign(this, { y: -100, alpha: 1, x0: 0, y0: -1000, xx: 0, yy: 0, pulls: 0 });
    this.drift = (ExMath.random(0, 5) / 10) * (this.N % 2 ? -1 : 1);
    this.ny = StageManager.instance.stageHeight + 100 * Math.random();
  }

  movbulb(): void {
    const { N, w, h } = this;
    const { stageWidth, gameViewSize: [width] } = StageManager.instance;
    const [dx, dy] = [BubbleObj.xm - this.x0, BubbleObj.ym - this.y0];
    if (this.pulls < PULLS && Math.abs(dx) < REACH && Math.abs(dy) < REACH) {
      [this.xx, this.yy] = [dx / 8, dy / 8];
      this.pulls++;
    }
    this.xx *= 0.99;
    this.yy *= 0.99;
    this.x0 += this.drift + this.xx;
    this.y0 += this.yy - 4 * N;
    if (this.y0 < -2 * h || this.x0 < -2 * w || this.x0 > stageWidth + 2 * w) {
      this.x0 = stageWidth / 2 + (width - 50) * (Math.random() - 0.5);
      this.y0 = this.ny + N + 2 * h;
      this.pulls = 0;
    }
    this.x = this.x0 - w;
    this.y = this.y0 - h;
  }
}
