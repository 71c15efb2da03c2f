/*
 * Draws one meridian and keeps a light moving along its lit acupoints. show() sets the place, the
 * holes and the lines, then starts the light unless it is already under way. From there the loop
 * feeds itself: onPlayFlowEffect glides to the next hole, a timer calls arrive, arrive lets the
 * hole sparkle, and the end of the sparkle calls onPlayFlowEffect again. The steps share
 * flowIndex, flowDirection and isFlowing, and rest() breaks the loop when the place changes or the
 * component is removed.
 */
import { TimerManager } from '../../../core/TimerManager';
import { Shape } from '../../../platform/controls/Shape';
import { DisplayObject } from '../../../platform/display/DisplayObject';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { AnchorPointPosType } from '../../../ui/effects/AnchorPointPosType';
import { BitmapMovie } from '../../../ui/effects/BitmapMovie';
import { holeStates, meridians, POINTS, progressOf, within } from '../meridians';
import { VeinHole } from './VeinHole';

/** Units that the light goes in a second. */
const PACE = 50;

/** A meridian with its acupoints. A light wanders along those that are lit, and wakes each as it passes. */
export class VeinComponent extends DisplayObject {
  protected static override readonly css: string = 'd meridian';
  private readonly lines = this.addChild(new Shape());
  private readonly holes = Array.from({ length: POINTS }, () => this.addChild(new VeinHole()));
  private readonly light = this.addChild(new BitmapMovie('vein_flowlight', 10, AnchorPointPosType.CENTER));
  private place = 0;
  /** The last lit acupoint of this meridian, below 0 without one. */
  private veinIndex = -1;
  /**
   * Index of the acupoint that the light is bound for, or has last reached.
   */
  private flowIndex = 0;
  private flowDirection = 1;
  private isFlowing = false;

  constructor() {
    super();
    this.light.visible = false;
    this.on('removed', this.rest, this);
  }

  /** The meridian at a place of the chart, as far as a general has come with it. */
  show(place: number, genId: number): void {
    // Another place starts the light anew from its first acupoint. With the same place a running
    // light goes on, and takes up the new veinIndex at its next step.
    if (place !== this.place) this.rest();
    this.place = place;
    const progress = progressOf(genId);
    const states = holeStates(progress, place);
    this.veinIndex = Math.min(within(progress, place).lit, POINTS) - 1;
    this.holes.forEach((hole, i) => {
      // Numbers run through the whole chart from 1: place 0 holds 1 to POINTS, and place 1 begins
      // at POINTS + 1.
      const seq = POINTS * place + i + 1;
      [hole.x, hole.y] = meridians[place].points[i];
      hole.show(genId, seq, Ini_Rules.ruleVeinDict[seq]?.strName ?? '', states[i]);
    });
    this.drawLines();
    if (!this.isFlowing) this.onPlayFlowEffect();
  }

  private centre(index: number): [x: number, y: number] {
    const [x, y] = meridians[this.place].points[index];
    return [x + VeinHole.WIDTH / 2, y + VeinHole.HEIGHT / 2];
  }

  private drawLines(): void {
    const draw = (from: number, to: number): void => {
      for (let i = from; i <= to; i++) this.lines.moveTo(...this.centre(i - 1)).lineTo(...this.centre(i));
    };
    const lit = Math.max(this.veinIndex, 0);
    this.lines.clear().stroke(5, 0x9fc4cc, 0.5);
    draw(lit + 1, POINTS - 1);
    if (!lit) return;
    // The wide glow is drawn before the narrow bright line, so that the line lies on top of it.
    this.lines.stroke(12, 0xffd67a, 0.35);
    draw(1, lit);
    this.lines.stroke(5, 0xfff0bf);
    draw(1, lit);
  }

  /** One step of the light, to the next acupoint and back at either end. */
  private onPlayFlowEffect(): void {
    // A light needs two lit acupoints to go between, hence above 0, and a stage to be seen on.
    // Otherwise the loop ends here, and a later show() can start it again.
    this.isFlowing = !!this.stage && this.veinIndex > 0;
    this.light.visible = this.isFlowing;
    if (!this.isFlowing) return;
    // veinIndex may have shrunk since the last step, when another general is shown at the same
    // place; the clamp keeps the light on lit points.
    const from = this.centre(Math.min(this.flowIndex, this.veinIndex));
    // With veinIndex 2 the light goes 0, 1, 2, 1, 0, 1: it turns at 2 because the index has
    // reached the end, and at 0 because it cannot go lower.
    if (this.flowIndex >= this.veinIndex) this.flowDirection = -1;
    else if (this.flowIndex <= 0) this.flowDirection = 1;
    this.flowIndex = Math.min(this.flowIndex, this.veinIndex) + this.flowDirection;
    const to = this.centre(this.flowIndex);
    // A stretch of 100 units takes 2 seconds. The glide and the timer below share this span, so
    // arrive runs as the light gets there.
    const seconds = Math.hypot(to[0] - from[0], to[1] - from[1]) / PACE;
    Object.assign(this.light, { moving: true, x: from[0], y: from[1], rotation: (Math.atan2(to[1] - from[1], to[0] - from[0]) * 180) / Math.PI });
    this.light.play();
    this.light.glide({ x: to[0], y: to[1] }, seconds);
    TimerManager.instance.doOnce(seconds * 1000, this.arrive, this);
  }

  private arrive(): void {
    this.light.visible = false;
    this.light.stop();
    this.holes[this.flowIndex].onPlay(() => this.onPlayFlowEffect());
  }

  private rest(): void {
    // The timer is found by the same function and owner that doOnce was given. Left running, it
    // would call arrive and set the loop going again.
    TimerManager.instance.clearTimer(this.arrive, this);
    this.holes[this.flowIndex].onStop();
    this.light.stop();
    this.light.visible = this.isFlowing = false;
    // The direction needs no reset: at index 0 the next step turns it to 1.
    this.flowIndex = 0;
  }
}
