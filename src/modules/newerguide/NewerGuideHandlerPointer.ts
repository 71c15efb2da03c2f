/*
 * Carries out the steps that point at something on the stage. On execute the base class lays a
 * cover over the stage where touches are forced, and sets an arrow at each pointed target. After a
 * short wait, and again after each change of the stage's size, places are measured anew and the
 * cover is redrawn with its holes. The subclasses change what is pointed at, what stays free and
 * what follows the wait. What execute sets up belongs to the handler until dispose takes it back.
 */
import { GEvent } from '../../core/GEvent';
import { GEventDispatcher } from '../../core/GEventDispatcher';
import { LayerManager } from '../../core/LayerManager';
import { LayerType } from '../../core/LayerType';
import { StageManager } from '../../core/StageManager';
import { TimerManager } from '../../core/TimerManager';
import { Shape } from '../../platform/controls/Shape';
import type { DisplayObject, Point } from '../../platform/display/DisplayObject';
import { easing, Tween } from '../../platform/tween';
import { NewerGuideArrow } from './NewerGuideArrow';
import type { PointerOptions } from './NewerGuideEventType';
import { NewerGuideHandlerDefault } from './NewerGuideHandlerDefault';

const START = 300;
const FOLLOWING = 200;
const FRAME = 6;
const FRAME_COLOR = 0xffd67a;
const GLIDE = 2;

/** Points at controls, and darkens the stage but for holes over them. */
abstract class NewerGuideHandlerPointer extends NewerGuideHandlerDefault {
  private arrows: NewerGuideArrow[] = [];
  private cover?: Shape;

  private get options(): PointerOptions {
    return this.step.params ?? {};
  }

  /** What the pointers stand over. */
  protected get pointed(): DisplayObject[] {
    return [this.step.target];
  }

  /** What can be touched through the cover. */
  protected get touchable(): DisplayObject[] {
    const { target, target2 } = this.step;
    return target2 ? [target, target2] : [target];
  }

  protected get bobs(): boolean {
    return true;
  }

  override execute(): void {
    super.execute();
    const { forceGuide = true } = this.options;
    const layer = LayerManager.instance.getLayer(LayerType.GUIDE);
    // Arrows that live beside their targets get no cover, whatever forceGuide says.
    if (!this.inParent && forceGuide) {
      this.cover = layer.addChild(new Shape());
      this.cover.touchEnabled = true;
    }
    // The arrows are added after the cover and so are drawn above it.
    this.arrows = this.pointed.map((target) => (this.inParent ? target.parent! : layer).addChild(new NewerGuideArrow(this.bobs)));
    this.updateArrowPoint();
    GEventDispatcher.instance.addEventListener(GEvent.MSG_STAGE_RESIZE, this.settle, this);
    this.settle();
  }

  override dispose(): void {
    GEventDispatcher.instance.removeEventListener(GEvent.MSG_STAGE_RESIZE, this.settle, this);
    // Ends the wait for the targets and, in arrow steps, the loop that follows them.
    TimerManager.instance.clearAllTimer(this);
    this.cover?.removeFromParent();
    for (const arrow of this.arrows) {
      // An endless glide would otherwise go on moving an arrow that is no longer shown.
      Tween.kill(arrow);
      arrow.removeFromParent();
    }
    this.arrows = [];
    super.dispose();
  }

  /** Views take a moment to find their places, when they open and when the stage changes its size. */
  private settle(): void {
    TimerManager.instance.doOnce(START, this.onTimeOut, this);
  }

  /** The targets stand where they will stay. */
  protected onTimeOut(): void {
    this.updateArrowPoint();
    // Needed even if no arrow has moved: the stage may have grown around a target that stayed in
    // its place.
    this.updateForceLayer();
  }

  protected updateArrowPoint(): void {
    let moved = false;
    this.arrows.forEach((arrow, i) => {
      const { x, y } = this.pointOf(this.pointed[i]);
      // Compared before the arrow is set, so that the repeated calls of arrow steps redraw the
      // cover only after a real move.
      moved ||= x !== arrow.x || y !== arrow.y;
      Object.assign(arrow, { x, y, rotation: this.options.rotation ?? 0 });
    });
    if (moved) this.updateForceLayer();
  }

  protected glide(to: DisplayObject): void {
    const [arrow] = this.arrows;
    // A change of the stage's size leads here again, and the old glide still runs between the old
    // places.
    Tween.kill(arrow);
    arrow.moving = true;
    Tween.fromTo(arrow, GLIDE, this.pointOf(this.step.target), this.pointOf(to), { ease: easing.linear, repeat: -1 });
  }

  private get inParent(): boolean {
    // An arrow needs a parent to live in; if one target has none, all arrows go to the guide
    // layer.
    return !!this.options.addToParent && this.pointed.every((target) => target.parent);
  }

  /** The middle of a target's upper edge. */
  private pointOf(target: DisplayObject): Point {
    const { offsetX = 0, offsetY = 0 } = this.options;
    // Beside the target its own x and y count; in the guide layer they have to be those on the
    // stage.
    const { x, y } = this.inParent ? target : target.localToGlobal();
    // A target at x 100, 80 wide and scaled by 0.5, has its middle at 100 + 40 / 2 = 120, before
    // the offset.
    return { x: x + (target.width * target.scaleX) / 2 + offsetX, y: y + offsetY };
  }

  private updateForceLayer(): void {
    if (!this.cover) return;
    const { stageWidth, stageHeight } = StageManager.instance;
    // A target that has left its parent gets no hole.
    const holes = this.touchable.filter((target) => target.parent).map((target) => this.holeOver(target));
    this.cover.clear().fill(0, 0.5).rect(0, 0, stageWidth, stageHeight);
    for (const hole of holes) cut(this.cover, hole);
    for (const hole of holes) {
      const [x, y, width, height] = hole;
      // The frame is a larger rectangle with the same hole cut out, which leaves a band of 6 on
      // each side: a hole of 50 by 20 lies in a rectangle of 62 by 32.
      cut(this.cover.fill(FRAME_COLOR).rect(x - FRAME, y - FRAME, width + 2 * FRAME, height + 2 * FRAME), hole);
    }
  }

  private holeOver(target: DisplayObject): Hole {
    const { holeX = 0, holeY = 0, holeWidth = -1, holeHeight = -1 } = this.options;
    const { x, y } = target.localToGlobal();
    // Only -1 takes the scaled size of the target; any other value is used as it stands, without
    // scaling.
    const size = [holeWidth === -1 ? target.width * target.scaleX : holeWidth, holeHeight === -1 ? target.height * target.scaleY : holeHeight];
    return [x + holeX, y + holeY, ...size].map(Math.floor) as Hole;
  }
}

type Hole = [x: number, y: number, width: number, height: number];

/** Drawn the other way round than what lies about it, a rectangle stays free. */
const cut = (cover: Shape, [x, y, width, height]: Hole): Shape =>
  cover.moveTo(x, y).lineTo(x, y + height).lineTo(x + width, y + height).lineTo(x + width, y).close();

/** The player has to tap the target. */
export class NewerGuideHandlerArrow extends NewerGuideHandlerPointer {
  /**
   * A second target gets no hole here, as only the one to be tapped may stay free.
   */
  protected override get touchable(): DisplayObject[] {
    return this.pointed;
  }

  override execute(): void {
    super.execute();
    this.step.target.on('tap', this.onGuideFinish, this);
  }

  override dispose(): void {
    this.step.target.off('tap', this.onGuideFinish, this);
    super.dispose();
  }

  protected override onTimeOut(): void {
    super.onTimeOut();
    // From now on arrow and hole go along with a target that moves, until dispose clears the
    // timers.
    TimerManager.instance.doLoop(FOLLOWING, this.updateArrowPoint, this);
  }
}

/** The player has to drag the first target to the second. */
export class NewerGuideHandlerDrag extends NewerGuideHandlerPointer {
  protected override get bobs(): boolean {
    return false;
  }

  /**
   * The arrow only shows the way. Nothing here listens for the drag, so the step stays until
   * finishGuideStep is called for it.
   */
  protected override onTimeOut(): void {
    super.onTimeOut();
    if (this.step.target2) this.glide(this.step.target2);
  }
}

/** Shows two things at once. */
export class NewerGuideHandlerTwoArrow extends NewerGuideHandlerPointer {
  /**
   * The base class builds touchable from the step itself. If it were built from pointed, the two
   * getters would call each other without end.
   */
  protected override get pointed(): DisplayObject[] {
    return this.touchable;
  }
}
