import { StageManager } from '../../core/StageManager';
import { TimerManager } from '../../core/TimerManager';
import { ExMath } from '../../core/utils/ExMath';
import { Picture } from '../../platform/controls/Picture';
import { getTimer } from '../../platform/frames';
import { EffectBase } from './EffectBase';

const COIN_WIDTH = 50;
/** A coin that has fallen so far below the game view is out of sight. */
const BELOW = 100;

/** Gold coins rain down for some seconds. It ends when the last of them has left the screen. */
export class RainGoldEffect extends EffectBase {
  /** The most coins on their way at once. */
  maxParticalNum = 50;
  /** How likely a coin starts with a frame. */
  drop_chance = 0.25;
  /** Units a millisecond. */
  speed = 0.5;
  private readonly list: Picture[] = [];
  private lastTime = 0;
  private timeOnEnterFrame = 0;

  play(): void {
    this.lastTime = this.timeOnEnterFrame = getTimer();
    TimerManager.instance.doFrameLoop(1, this.update, this);
  }

  override stop(): void {
    TimerManager.instance.clearTimer(this.update, this);
    for (const coin of this.list.splice(0)) coin.removeFromParent();
  }

  private update(): void {
    const now = getTimer();
    const way = (now - this.timeOnEnterFrame) * this.speed;
    this.timeOnEnterFrame = now;
    const bottom = StageManager.instance.gameViewSize[1] + BELOW;
    const raining = now - this.lastTime < this.durTime * 1000;
    // A coin that has fallen waits there until it falls again.
    let idle: Picture | undefined;
    let falling = 0;
    for (const coin of this.list) {
      if (coin.y >= bottom) idle = coin;
      else {
        coin.y += way;
        falling++;
      }
    }
    if (raining && Math.random() <= this.drop_chance) this.startCoin(idle);
    else if (!raining && !falling) this.stop();
  }

  private startCoin(coin = this.makeCoin()): void {
    if (!coin) return;
    const { stageWidth, gameViewSize: [width, height] } = StageManager.instance;
    coin.x = (stageWidth - width) / 2 + ExMath.random(0, width - COIN_WIDTH);
    coin.y = ExMath.random(-height, 0) - COIN_WIDTH / 2;
  }

  private makeCoin(): Picture | undefined {
    if (this.list.length >= this.maxParticalNum) return undefined;
    const coin = this.layer.addChild(new Picture());
    coin.source = 'fish_goldIcon1';
    coin.moving = true;
    this.list.push(coin);
    return coin;
  }
}

/** The same at the end of a journey. */
export class TravelRainGoldEffect extends RainGoldEffect {}
