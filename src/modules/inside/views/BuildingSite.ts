import { Picture } from '../../../platform/controls/Picture';
import { DisplayObject } from '../../../platform/display/DisplayObject';
import { AnimateManager } from '../../../models/AnimateManager';
import { TimerManager } from '../../../core/TimerManager';
import { BitmapMovie } from '../../../ui/effects/BitmapMovie';

/** How long the end of a construction is celebrated. */
const FEAST = 3000;

/** Bamboo, cloth and two men with mallets round a building; when they are done the cloth falls and a seal says so. */
export class BuildingSite extends DisplayObject {
  protected static override readonly css: string = 'd site';
  private works = false;

  constructor() {
    super();
    this.on('removed', () => TimerManager.instance.clearAllTimer(this));
  }

  /** A site that closes with the building finished ends with a feast, one that is given up just goes. */
  show(works: boolean, finished: boolean): void {
    if (works === this.works) return;
    this.works = works;
    TimerManager.instance.clearAllTimer(this);
    this.removeChildren();
    this.element.classList.toggle('done', !works && finished);
    if (works) this.open();
    else if (finished) this.celebrate();
  }

  private open(): void {
    this.picture('works_bamboo');
    // The men stand on the upper plank, behind the cloth.
    [[18, 44, 1], [180, 46, -1]].forEach(([x, y, way], i) => {
      const builder = this.addChild(new BitmapMovie(`builder_${i + 1}`, 5));
      Object.assign(builder, { x, y, scaleX: way });
      if (AnimateManager._canAnimate) builder.play();
    });
    this.picture('works_cloth');
  }

  private celebrate(): void {
    for (const source of ['works_cloth', 'works_dust', 'works_seal']) this.picture(source);
    TimerManager.instance.doOnce(FEAST, () => this.removeChildren(), this);
  }

  private picture(source: string): void {
    const picture = this.addChild(new Picture());
    picture.look = source.replace('works_', 'site-');
    picture.source = source;
  }
}
