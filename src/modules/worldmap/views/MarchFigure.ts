import { TimerManager } from '../../../core/TimerManager';
import type { CollectEventData } from '../../../models/CollectEventData';
import type { EventData } from '../../../models/EventData';
import { TimeUtils } from '../../../models/TimeUtils';
import { Label } from '../../../platform/controls/Label';
import { DisplayObject, type Point } from '../../../platform/display/DisplayObject';
import { getTimer } from '../../../platform/frames';
import { AnchorPointPosType } from '../../../ui/effects/AnchorPointPosType';
import { BitmapMovie } from '../../../ui/effects/BitmapMovie';

/** Armies are slow: ten steps a second are enough, and many of them do not hold up a map that is dragged. */
const STEP = 100;

/** An army on its way, and how long it has still to go. */
export class MarchFigure extends DisplayObject {
  protected static override readonly css: string = 'd map-army';
  private readonly movie = this.addChild(new BitmapMovie());
  private readonly rest = this.addChild(new Label());
  private readonly begin: number;

  /** It walks from one place to the other in so many seconds, after a delay, and is gone. */
  constructor(
    private readonly march: EventData | CollectEventData,
    frames: string | string[],
    mirrored: boolean,
    private readonly from: Point,
    private readonly to: Point,
    private readonly seconds: number,
    delay: number,
  ) {
    super();
    this.begin = getTimer() + delay * 1000;
    this.movie.fps = 4;
    this.movie.anchorPointType = AnchorPointPosType.CENTER;
    this.movie.frames = frames;
    this.movie.scaleX = mirrored ? -1 : 1;
    this.movie.play();
    this.on('added', this.start, this).on('removed', this.stop, this);
    this.step();
    this.count();
  }

  private start(): void {
    TimerManager.instance.doLoop(STEP, this.step, this);
    this.march.on(this.march.RESTTIME_CHANGED, this.count, this);
  }

  private stop(): void {
    TimerManager.instance.clearTimer(this.step, this);
    this.march.off(this.march.RESTTIME_CHANGED, this.count, this);
  }

  private step(): void {
    const share = Math.max(0, (getTimer() - this.begin) / 1000 / this.seconds);
    if (share >= 1) return this.removeFromParent();
    this.x = Math.round(this.from.x + (this.to.x - this.from.x) * share);
    this.y = Math.round(this.from.y + (this.to.y - this.from.y) * share);
  }

  private count(): void {
    const nRestTime = Math.ceil(this.march.nRestTime);
    this.rest.text = TimeUtils.getTimeFromInt(nRestTime, nRestTime >= 3600);
  }
}
