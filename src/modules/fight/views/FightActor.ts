import { DisplayObject, type Point } from '../../../platform/display/DisplayObject';
import { Picture } from '../../../platform/controls/Picture';
import { FightDataCache } from '../FightDataCache';
import type { FightGeneralVo } from '../FightGeneralVo';
import { agenda } from './agenda';
import { FightPlate } from './FightPlate';

/** An army on the field: its soldiers, or its general alone. Where they stand, they look towards the enemy on the right. */
export abstract class FightActor extends DisplayObject {
  protected static override readonly css: string = 'd fight-actor';
  abstract readonly isGen: boolean;
  /** A beast of the wild: it strikes with fire, and shows no skill of its own. */
  readonly isBoss: boolean = false;
  /** The middle of all that is seen of it, from its place. */
  protected abstract readonly heart: number;
  /** What moves, as the two sides mirror each other. */
  protected readonly body: DisplayObject;
  readonly plate: FightPlate;
  private readonly side = this.addChild(new DisplayObject());
  private readonly _ice = new Picture();

  constructor(protected readonly vo: FightGeneralVo) {
    super();
    this.side.scaleX = vo.dir;
    this.body = this.side.addChild(new DisplayObject());
    this.body.look = 'fight-body';
    this.plate = new FightPlate(vo);
    this._ice.look = 'fight-ice';
    this._ice.source = 'fight_ice_2';
    this._ice.visible = vo.iceTimes > 0;
    this.addChild(this._ice);
    this.on('removed', this.halt, this);
  }

  getData(): FightGeneralVo {
    return this.vo;
  }

  get currentNum(): number {
    return FightDataCache.instance.armyCurNumMap[this.vo.id];
  }

  get middle(): Point {
    return { x: this.x, y: this.y + this.heart };
  }

  /** Stands at a place of the field, with its name in the layer of names. */
  place(x: number, y: number): void {
    Object.assign(this, { x, y });
    Object.assign(this.plate, { x, y });
  }

  /** Loses soldiers, or gains them. */
  change(soldiers: number): void {
    if (!soldiers) return;
    const { armyCurNumMap } = FightDataCache.instance;
    armyCurNumMap[this.vo.id] = Math.max(0, this.currentNum + soldiers);
    this.plate.refresh();
    this.stand();
  }

  /** As many stand as the army has. */
  protected abstract stand(): void;

  /** A strike that lands after so many milliseconds. */
  abstract attack(landing: number): void;
  /** Raises its weapons, so many times. */
  abstract cheer(times?: number): void;
  /** Nobody moves any more. */
  abstract halt(): void;

  /** Comes up from behind to its place, the rear after the front. */
  form(): void {
    const column = Math.floor(this.vo.pos / 4);
    this.move([{ transform: 'translateX(-150px)', opacity: 0 }, { opacity: 1, offset: 0.4 }, { transform: 'none' }], 480, 60 + column * 110);
    this.march(540 + column * 110);
  }

  /** Its men take steps on the spot for so long. */
  protected abstract march(milliseconds: number): void;

  /** The blow lands: for a moment all stand still in its light, then it throws them back. */
  hurt(weight = 1): void {
    this.push([{ filter: 'brightness(1.5)' }, { filter: 'brightness(1.5)', offset: 0.95 }, { filter: 'none' }], 84);
    this.push([{ transform: 'none' }, { transform: this.back(6 * weight), offset: 0.35 }, { transform: 'none' }], 340, 80);
  }

  dodge(): void {
    const aside = this.back(16);
    this.push([{ transform: 'none' }, { transform: `${aside} skewX(6deg)`, offset: 0.3 }, { transform: aside, offset: 0.6 }, { transform: 'none' }], 420);
  }

  private back(units: number): string {
    return `translateX(${-units * this.vo.dir}px)`;
  }

  /** What others do to it moves the whole army, so that it may meet its own movement. */
  private push(frames: Keyframe[], duration: number, delay = 0): void {
    this.element.animate(frames, { duration, delay, easing: 'ease-out' });
  }

  /** Its own movement, towards the enemy on the right. */
  protected move(frames: Keyframe[], duration: number, delay = 0): void {
    this.body.element.animate(frames, { duration, delay, easing: 'ease-out', fill: 'backwards' });
  }

  /** Shows for a moment that it is sure to dodge, sure to hit, or strikes by surprise. */
  mark(look: string): void {
    const { classList } = this.body.element;
    classList.add(look);
    agenda.after(1000, () => classList.remove(look));
  }

  /** A freeze holds until as many rounds have passed as there were freezes. */
  addIce(): void {
    this.vo.iceTimes++;
    this._ice.visible = true;
    this._ice.element.animate([{ transform: 'scale(.6)', opacity: 0 }, { transform: 'scale(1.06)', opacity: 1, offset: 0.6 }, { transform: 'none' }], { duration: 260 });
  }

  removeIce(): void {
    if (this.vo.iceTimes) this.vo.iceTimes--;
    this._ice.visible = this.vo.iceTimes > 0;
  }

  /** The last one has fallen. */
  protected leaveField(after: number): void {
    agenda.after(after, () => this.currentNum > 0 || this.vanish());
  }

  /** Of an army that is no more, only the standard lies where it stood. */
  protected vanish(): void {
    this.side.alpha = 0;
    this.plate.visible = false;
    this._ice.removeFromParent();
    const standard = this.addChild(new Picture());
    standard.look = 'fight-relic';
    standard.source = this.vo.dir === 1 ? 'war_standard' : 'war_standard2';
    standard.rotation = Math.random() * 140 - 70;
  }
}
