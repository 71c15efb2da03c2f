import { StageManager } from '../../core/StageManager';
import { TimerManager } from '../../core/TimerManager';
import { ExMath } from '../../core/utils/ExMath';
import { DisplayObject, type Point } from '../../platform/display/DisplayObject';
import { getTimer } from '../../platform/frames';
import { resources } from '../../platform/resources';
import { EffectBase } from './EffectBase';

const WIDTH = 50;
const HEIGHT = 47;
/** A coin that has fallen so far below the game view is out of sight. */
const BELOW = 100;

/**
 * Gold coins rain down for some seconds. It ends when the last of them has left the screen. They are drawn on one canvas:
 * hundreds of elements that all move would be too much for a slow device.
 */
export class RainGoldEffect extends EffectBase {
  /** The most coins on their way at once. */
  maxParticalNum = 50;
  /** How likely a coin starts with a frame. */
  drop_chance = 0.25;
  /** Units a millisecond. */
  speed = 0.5;
  private list: Point[] = [];
  private lastTime = 0;
  private timeOnEnterFrame = 0;
  private sheet?: DisplayObject;
  private coin?: OffscreenCanvas;

  play(): void {
    this.lastTime = this.timeOnEnterFrame = getTimer();
    if (!this.sheet) void this.unroll();
    TimerManager.instance.doFrameLoop(1, this.update, this);
  }

  override stop(): void {
    TimerManager.instance.clearTimer(this.update, this);
    this.sheet?.removeFromParent();
    this.sheet = undefined;
    this.list = [];
  }

  /** Lays the canvas over the stage, as fine as the screen shows it, and paints the coin that is then stamped on it. */
  private async unroll(): Promise<void> {
    const { stage, stageWidth, stageHeight } = StageManager.instance;
    const sheet = (this.sheet = this.layer.addChild(new DisplayObject('canvas')));
    const canvas = sheet.element as HTMLCanvasElement;
    const box = stage.element.getBoundingClientRect();
    const scale = Math.max(box.width, box.height) / stageWidth;
    sheet.width = stageWidth;
    sheet.height = stageHeight;
    canvas.width = stageWidth * scale;
    canvas.height = stageHeight * scale;
    const picture = await resources.load<HTMLImageElement>('fish_goldIcon1');
    if (!picture) return;
    this.coin = new OffscreenCanvas(WIDTH * scale, HEIGHT * scale);
    this.coin.getContext('2d')!.drawImage(picture, 0, 0, this.coin.width, this.coin.height);
  }

  private update(): void {
    const now = getTimer();
    const way = (now - this.timeOnEnterFrame) * this.speed;
    this.timeOnEnterFrame = now;
    const { stageWidth, gameViewSize: [width, height] } = StageManager.instance;
    for (const coin of this.list) coin.y += way;
    this.list = this.list.filter((coin) => coin.y < height + BELOW);
    if (now - this.lastTime >= this.durTime * 1000) {
      if (!this.list.length) return this.stop();
    } else if (this.list.length < this.maxParticalNum && Math.random() <= this.drop_chance) {
      this.list.push({ x: (stageWidth - width) / 2 + ExMath.random(0, width - WIDTH), y: ExMath.random(-height, 0) - HEIGHT / 2 });
    }
    this.draw();
  }

  private draw(): void {
    const { coin, sheet } = this;
    if (!coin || !sheet) return;
    const canvas = sheet.element as HTMLCanvasElement;
    const scale = coin.width / WIDTH;
    const brush = canvas.getContext('2d')!;
    brush.clearRect(0, 0, canvas.width, canvas.height);
    for (const { x, y } of this.list) if (y > -HEIGHT) brush.drawImage(coin, Math.round(x * scale), Math.round(y * scale));
  }
}

/** The same at the end of a journey. */
export class TravelRainGoldEffect extends RainGoldEffect {}
