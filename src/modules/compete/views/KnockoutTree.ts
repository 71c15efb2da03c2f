import type { Group } from '../../../platform/controls/Group';
import type { Shape } from '../../../platform/controls/Shape';
import { Component } from '../../../platform/display/Component';
import { DisplayObject } from '../../../platform/display/DisplayObject';
import { Tween } from '../../../platform/tween';
import type { CompeteNode } from '../CompeteNode';
import { nodesOf } from '../knockout';

/** Half the width of a carpet. */
const HALF = 4;

/** The ways of a knockout, drawn on the ground. A carpet unrolls before whoever goes on. */
export class KnockoutTree extends Component {
  declare cv: Shape;
  declare lightLayer: Shape;
  /** The same carpets below it, broader: their golden hem and their shadow. */
  declare hem: Shape;
  declare shade: Shape;
  declare rolls: Group;

  draw(centre: CompeteNode): void {
    this.clear();
    this.cv.stroke(3, 0x94692f);
    for (const { x, y, parent } of nodesOf(centre)) this.cv.moveTo(x, y).lineTo(parent!.x, y).lineTo(parent!.x, parent!.y);
    for (const [layer, width, colour] of [[this.shade, 9, 0x1a100c], [this.hem, 7.5, 0xf0c35e], [this.lightLayer, 5, 0xc23a22]] as const) layer.stroke(width, colour);
  }

  /** Lays a carpet from a node to the next, unrolled in so many seconds. */
  lay({ x, y, parent }: CompeteNode, seconds: number): void {
    if (!parent) return;
    const rolls = seconds ? [this.unroll(x, y, parent.x - x, 0, seconds / 2, 0), this.unroll(parent.x, y, 0, parent.y - y, seconds / 2, seconds / 2)] : [];
    Tween.call(seconds, () => {
      for (const layer of [this.shade, this.hem, this.lightLayer]) layer.moveTo(parent.x, parent.y).lineTo(parent.x, y).lineTo(x, y);
      for (const roll of rolls) roll.removeFromParent();
    }, this);
  }

  private unroll(x: number, y: number, dx: number, dy: number, seconds: number, delay: number): DisplayObject {
    const roll = this.rolls.addChild(new DisplayObject());
    roll.look = 'carpet-roll';
    Object.assign(roll, { x: Math.min(x, x + dx) - HALF, y: Math.min(y, y + dy) - HALF, width: Math.abs(dx) + 2 * HALF, height: Math.abs(dy) + 2 * HALF });
    roll.element.style.transformOrigin = `${dx < 0 ? '100%' : '0'} ${dy < 0 ? '100%' : '0'}`;
    const closed = dx ? 'scaleX(0)' : 'scaleY(0)';
    roll.element.animate([{ transform: closed }, { transform: 'none' }], { duration: 1000 * seconds, delay: 1000 * delay, fill: 'backwards' });
    return roll;
  }

  clear(): void {
    Tween.kill(this);
    this.rolls.removeChildren();
    for (const layer of [this.cv, this.shade, this.hem, this.lightLayer]) layer.clear();
  }
}
