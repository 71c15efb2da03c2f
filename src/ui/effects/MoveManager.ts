import type { DisplayObject, Point } from '../../platform/display/DisplayObject';
import { EventDispatcher } from '../../platform/EventDispatcher';
import { easing, timeline, type Timeline } from '../../platform/tween';

/** What walks: a frame animation, or anything else that can be shown. */
export type Walker = DisplayObject & { play?(): void; stop?(): void };

/** What "EffectEnd" tells of the path that has ended. */
export interface PathEnd {
  id: number;
  /** The figure in front. */
  eff: Walker;
  isFarest: boolean;
  forWhat?: string;
  paramObj?: any;
}

interface Path extends Omit<PathEnd, 'eff'> {
  eff: readonly Walker[];
  timeline: Timeline;
}

/** How far behind each other the figures of one path walk. */
const DISTANCE = 160;

/** Walks figures along paths at an even pace, and tells of each corner and each end. */
export class MoveManager extends EventDispatcher {
  /** At the end of each straight piece, with the figure in front. */
  static readonly MOVE_END = 'MoveEnd';
  /** At the end of the path, with a `PathEnd`. */
  static readonly EFFECT_END = 'EffectEnd';

  /** Whether nobody asks where a figure is while it walks. */
  protected readonly glides: boolean = false;
  private readonly _sequenceDict = new Map<number, Path>();
  private _id = 0;

  /**
   * Sends figures from where the first of them stands along the points; the others follow it. The speed is in units a
   * second, the delay in seconds. Answers the path's id, or -1 when there is nowhere to go. At the end the figures leave
   * the stage, unless they walk for a "battle".
   */
  newMove(points: readonly Point[], speed: number, figures: readonly Walker[], delay = 0, isFarest = false, forWhat?: string, paramObj?: any): number {
    if (points.length < 2) return -1;
    const [lead] = figures;
    const steps = timeline();
    for (const figure of figures) figure.moving = true;
    this.showEff(lead, delay <= 0);
    if (delay > 0) steps.wait(delay).call(() => this.showEff(lead, true));
    for (let i = 1; i < points.length; i++) {
      const { x, y } = points[i];
      const length = Math.hypot(x - points[i - 1].x, y - points[i - 1].y);
      const seconds = length && length / speed;
      // One alone is moved by the browser, which has no trouble with a whole town of them.
      if (figures.length === 1 && this.glides) steps.call(() => lead.glide({ x, y }, seconds)).wait(seconds);
      else steps.to(lead, seconds, { x, y }, { ease: easing.linear, onUpdate: figures.length > 1 ? () => this.followMove(figures, points[i]) : undefined });
      steps.call(() => this.emit(MoveManager.MOVE_END, lead));
    }
    const id = ++this._id;
    steps.call(() => this.sequenceMoveFinish(id));
    this._sequenceDict.set(id, { id, timeline: steps, eff: figures, isFarest, forWhat, paramObj });
    return id;
  }

  /** Ends a path before its time; nobody is told. */
  removeEffById(id: number): void {
    const path = this._sequenceDict.get(id);
    if (!path) return;
    this._sequenceDict.delete(id);
    path.timeline.kill();
    this.takeAway(path);
  }

  stopAllEff(): void {
    for (const id of [...this._sequenceDict.keys()]) this.removeEffById(id);
  }

  private showEff(figure: Walker, on: boolean): void {
    figure.visible = on;
    if (on) figure.play?.();
    else figure.stop?.();
  }

  private followMove(figures: readonly Walker[], { x, y }: Point): void {
    for (let i = 1; i < figures.length; i++) {
      const before = figures[i - 1];
      const angle = Math.atan2(y - before.y, x - before.x);
      const { rotation, scaleX, scaleY } = before;
      Object.assign(figures[i], { rotation, scaleX, scaleY, x: before.x - Math.cos(angle) * DISTANCE, y: before.y - Math.sin(angle) * DISTANCE });
    }
  }

  private sequenceMoveFinish(id: number): void {
    const path = this._sequenceDict.get(id);
    // A listener at the last corner may have ended it.
    if (!path) return;
    const { eff, isFarest, forWhat, paramObj } = path;
    this._sequenceDict.delete(id);
    this.emit(MoveManager.EFFECT_END, { id, eff: eff[0], isFarest, forWhat, paramObj } satisfies PathEnd);
    if (forWhat !== 'battle') this.takeAway(path);
  }

  private takeAway({ eff }: Path): void {
    for (const figure of eff) {
      if (!figure.parent) continue;
      figure.stop?.();
      figure.removeFromParent();
    }
  }
}
