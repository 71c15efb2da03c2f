import { Label } from '../../../platform/controls/Label';
import type { DisplayObject, Point } from '../../../platform/display/DisplayObject';

/** Words and numbers that rise over the field. The theme moves them; at the end they go by themselves. */
abstract class Passing extends Label {
  constructor(text: string, { x, y }: Point) {
    super();
    Object.assign(this, { text, x, y });
    passAway(this);
  }
}

/** Takes an object off when its own movement has ended. */
export function passAway(object: DisplayObject): void {
  object.element.addEventListener('animationend', ({ target }) => target === object.element && object.removeFromParent());
}

/** What an army loses or gains. The heavier the loss, the larger the number. */
export class FightBloodTxt extends Passing {
  protected static override readonly css: string = 'd label fight-number';

  constructor(amount: number, weight: number, look: string, place: Point) {
    super(`${amount > 0 ? '+' : '-'} ${Math.abs(amount)}`, place);
    this.look = look;
    this.size = Math.round(30 + 26 * Math.min(1, weight * 2));
  }
}

/** The name of a skill or beast over the army that uses it. */
export class FightSkillText extends Passing {
  protected static override readonly css: string = 'd label fight-title';

  constructor(readonly army: number, name: string, look: string, place: Point) {
    super(name, place);
    if (look) this.look = look;
  }
}
