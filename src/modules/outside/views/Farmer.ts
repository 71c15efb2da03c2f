import { DisplayObject } from '../../../platform/display/DisplayObject';
import { Tween } from '../../../platform/tween';
import { AnchorPointPosType } from '../../../ui/effects/AnchorPointPosType';
import { BitmapMovie } from '../../../ui/effects/BitmapMovie';
import { OutsideDataCache } from '../OutsideDataCache';
import { ResourceType } from '../ResourceType';
import type { FarmCorner } from './OutsideUtils';

const FRAMES_PER_SECOND = 60;
/** In frames and mirror images: heading up or down, to the right or to the left. */
const EMPTY_HANDED = 3;
const AT_WORK = 4;
const rest = (): number => 25 + 10 * Math.random();

/** Walks from the city gate to his field, works there, and carries home what he has, over and over. */
export class Farmer extends DisplayObject {
  private readonly body = this.addChild(new BitmapMovie(null, 4, AnchorPointPosType.CENTER));
  private target!: FarmCorner;
  /** From where he last set out to where he goes. */
  private walkLine: FarmCorner[] = [];
  private walkIndex = 0;
  private isGoWork = true;
  private speed = 0;
  /** He counts as one of those on the roads. */
  private isOut = false;

  constructor() {
    super();
    this.moving = true;
  }

  set targetCorner(target: FarmCorner) {
    this.target = target;
    this.reset();
  }

  private reset(): void {
    this.walkLine = [];
    for (let corner: FarmCorner | undefined = this.target; corner; corner = corner.parent) this.walkLine.unshift(corner);
    this.walkIndex = 0;
    this.speed = 0;
    this.isGoWork = true;
    this.stand(this.walkLine[0]);
    this.dress(EMPTY_HANDED, 2, -1);
    this.alpha = 0;
    this.visible = false;
  }

  /** His farm has work for him, or has none any more. */
  changePlay(): void {
    const works = this.target.resourceType >= 0;
    if (works) {
      if (!this.visible) this.onPlay();
      return;
    }
    this.onStop();
    if (this.isOut) OutsideDataCache.instance.animateFarmerNum--;
    this.isOut = false;
    this.reset();
  }

  private onPlay(): void {
    this.visible = true;
    this.body.play();
    if (!this.isOut) Tween.to(this as Farmer, 1, { alpha: 1 }, { delay: this.target.delayTime, onComplete: () => this.setOut() });
    else if (!this.isGoWork && !this.walkIndex && !this.speed) Tween.call(rest(), () => this.walk(), this);
    else this.walk();
  }

  private setOut(): void {
    this.isOut = true;
    OutsideDataCache.instance.animateFarmerNum++;
    if (OutsideDataCache.instance.isFarmerPlaying) this.walk();
  }

  /** He vanishes, and will go on from where he is. */
  onStop(): void {
    Tween.kill(this);
    this.endGlide();
    this.body.stop();
    this.visible = false;
    if (!this.isOut) this.alpha = 0;
  }

  private walk(): void {
    this.speed = (ResourceType.dict[this.target.resourceType]?.speed ?? 0) + 0.1 * Math.random();
    this.nextSegment();
  }

  private nextSegment(): void {
    const from = this.walkLine[this.walkIndex];
    const next = this.walkLine[this.walkIndex + 1];
    const [x, y] = [next.x - from.x, next.y - from.y];
    this.dress(this.isGoWork ? EMPTY_HANDED : this.target.resourceType, y < 0 ? 1 : 2, (x < 0) === (y < 0) ? 1 : -1);
    // A piece of the way has its depth from its end at the fields, whichever way he goes.
    this.layer(this.isGoWork ? next : from);
    const [restX, restY] = [next.x - this.x, next.y - this.y];
    // Level and upright pieces are no way to walk: he is over them at once.
    const seconds = x && y ? Math.hypot(restX, restY) / this.speed / FRAMES_PER_SECOND : 0;
    if (seconds) this.glide(next, seconds);
    else this.stand(next);
    Tween.call(seconds, () => this.arrive(), this);
  }

  private arrive(): void {
    if (++this.walkIndex < this.walkLine.length - 1) return this.nextSegment();
    const atFarm = this.isGoWork;
    this.isGoWork = !this.isGoWork;
    this.walkIndex = 0;
    this.walkLine.reverse();
    if (!atFarm) return this.nextSegment();
    this.speed = 0;
    this.dress(AT_WORK, this.target.resourceType === ResourceType.IRON ? 1 : 2, this.body.scaleX);
    Tween.call(rest(), () => this.walk(), this);
  }

  private stand({ x, y }: FarmCorner): void {
    this.x = x;
    this.y = y;
  }

  private dress(kind: number, direction: number, mirror: number): void {
    this.body.frames = `farmer_${kind}_${direction}`;
    this.body.scaleX = mirror;
  }

  /** He stands among the lands: over those behind him, under those before him. */
  private layer({ aboveLeaf, underLeaf }: FarmCorner): void {
    const land = aboveLeaf ?? underLeaf;
    const lands = this.parent;
    if (!land || !lands) return;
    const [own, other] = [lands.getChildIndex(this), lands.getChildIndex(land)];
    const behind = own < other ? other - 1 : other;
    lands.setChildIndex(this, aboveLeaf ? behind : behind + 1);
  }
}
