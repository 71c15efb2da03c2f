import { DisplayObject, type Point } from '../../../platform/display/DisplayObject';
import { resources } from '../../../platform/resources';
import { AnchorPointPosType } from '../../../ui/effects/AnchorPointPosType';
import { BitmapMovie } from '../../../ui/effects/BitmapMovie';
import type { EffectEntry } from '../effects';
import { Poses, type Moment } from './Poses';

const FADE = 200;

/** The picture of a skill: it plays on its place or flies to another one, and goes by itself. */
export class FightSkill extends DisplayObject {
  protected static override readonly css: string = 'd fight-skill';
  private readonly movie: BitmapMovie;
  private readonly poses = new Poses((picture) => this.movie.gotoAndStop(picture + 1));

  constructor(private readonly picture: string, direction: number) {
    super();
    this.movie = this.addChild(new BitmapMovie(picture, 0, AnchorPointPosType.CENTER));
    this.movie.scaleX = direction;
    this.on('removed', this.poses.stop, this.poses);
  }

  /** Milliseconds until it strikes: when a flying picture arrives, when any other one is fully there. */
  static landing({ showDelay = 0, leftDelay = 0, toDelay = 0 }: EffectEntry): number {
    return showDelay + leftDelay + toDelay;
  }

  play({ count = 1, showDelay = 0, leftDelay = 0, toDelay = 0, hideDelay = 0 }: EffectEntry, from: Point, to?: Point): void {
    Object.assign(this, from);
    this.turn(count);
    const waits = showDelay + (to ? leftDelay : hideDelay);
    if (to) this.element.animate([{ transform: 'none' }, { transform: `translate(${to.x - from.x}px,${to.y - from.y}px)` }], { delay: waits, duration: toDelay, fill: 'forwards' });
    this.fade(waits + (to ? toDelay : 0));
  }

  /** An arrow that flies at once, strikes, and quivers. */
  shoot(from: Point, to: Point, { showDelay = 0, hideDelay = 0 }: EffectEntry): void {
    this.rotation = (Math.atan2(to.y - from.y, to.x - from.x) * 180) / Math.PI;
    Object.assign(this, to);
    this.element.animate([{ translate: `${from.x - to.x}px ${from.y - to.y}px` }, { translate: '0 0' }], showDelay).onfinish = () => this.turn(1);
    this.fade(showDelay + hideDelay);
  }

  private fade(after: number): void {
    this.element.animate([{ opacity: 1 }, { opacity: 0 }], { delay: after, duration: FADE, fill: 'forwards' }).onfinish = () => this.removeFromParent();
  }

  /** All pictures so many times, 0 for as long as it is seen; at the end the last one stays. */
  private turn(count: number): void {
    const pictures = resources.sizeOf(this.picture)?.frames?.[2] ?? 1;
    // Fire has more pictures than a battle has time.
    const time = pictures > 8 ? 50 : 1000 / 6;
    const once = Array.from({ length: pictures }, (_, i): Moment => [i, time]);
    if (count === 0) return this.poses.play(once, () => this.turn(0));
    this.poses.play([...Array<Moment[]>(count).fill(once).flat(), [pictures - 1, Infinity]]);
  }
}
