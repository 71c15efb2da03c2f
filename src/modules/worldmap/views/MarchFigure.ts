import type { CollectEventData } from '../../../models/CollectEventData';
import type { EventData } from '../../../models/EventData';
import { TimeUtils } from '../../../models/TimeUtils';
import { Label } from '../../../platform/controls/Label';
import { DisplayObject } from '../../../platform/display/DisplayObject';
import { AnchorPointPosType } from '../../../ui/effects/AnchorPointPosType';
import { BitmapMovie } from '../../../ui/effects/BitmapMovie';

/** An army on its way, and how long it has still to go. */
export class MarchFigure extends DisplayObject {
  protected static override readonly css: string = 'd march';
  private readonly movie = this.addChild(new BitmapMovie());
  private readonly rest = this.addChild(new Label());

  constructor(march: EventData | CollectEventData, frames: string | string[], mirrored: boolean) {
    super();
    this.movie.fps = 4;
    this.movie.anchorPointType = AnchorPointPosType.CENTER;
    this.movie.frames = frames;
    this.movie.scaleX = mirrored ? -1 : 1;
    const count = (): void => void (this.rest.text = TimeUtils.getTimeFromInt(march.nRestTime, march.nRestTime >= 3600));
    this.on('added', () => march.on(march.RESTTIME_CHANGED, count)).on('removed', () => march.off(march.RESTTIME_CHANGED, count));
    count();
  }

  play(): void {
    this.movie.play();
  }

  stop(): void {
    this.movie.stop();
  }
}
