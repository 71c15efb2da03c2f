import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import type { Point } from '../../../platform/display/DisplayObject';
import { Tween } from '../../../platform/tween';
import { TweenMove } from '../../../ui/field/TweenMove';
import type { CompeteNode } from '../CompeteNode';
import type { Entrant } from '../ContestDataCache';
import { gapY } from '../knockout';

/** How large an army is seen on its way to the centre, and how large in a fight for each place there. */
const SIZES = [2.6, 1.6, 1.45, 1.25, 1.05, 1];
const FIGHTING = [1.75, 1.15, 1.45, 1.25, 1.05];
/** The places of the last two lie so close that the fights for them are held further out. */
const ASIDE = 34;
/** Two who wrestle stand so far apart, for their size. */
const WIDTH = 110;
/** Feet stand a little above the middle of a place. */
const FOOT = 10;

/** A lord's army in a knockout: it waits, marches from place to place, and wrestles with its neighbour until the field parts them. */
export class SportsArmy extends Component {
  static readonly pushDuration = 0.5;
  static readonly pushPauseDuration = 0.2;

  declare _figure: Picture;
  declare _txName: Label;
  declare _txAddArms: Label;
  /** The dust of a fight, which lies on the field and not on the army. */
  declare fightingMoveClip: Group;
  dataObject: Entrant = { strName: '', nType: 1, nArms: 0 };
  currentNum = 0;
  /** Whom it fights, where it leads the fight. */
  brother?: SportsArmy;
  isMoving = false;
  /** It goes on without an opponent. */
  single = false;
  /** It has left the contest, and stays only until its fight is over. */
  isDied = false;
  /** It looks to the centre. */
  correct = true;
  /** Where it stands before the fight, and where it runs into the other. */
  gapToParent: Point = { x: 0, y: 0 };
  fightPoint: Point = { x: 0, y: 0 };
  private _totalNum = 0;
  private _node?: CompeteNode<SportsArmy>;
  private size = 1;

  protected override childrenCreated(): void {
    this.touchEnabled = false;
    this.fightingMoveClip.removeFromParent();
    this.on('removed', this.halt, this);
  }

  get totalNum(): number {
    return this._totalNum;
  }

  set totalNum(soldiers: number) {
    this._totalNum = this.currentNum = soldiers;
  }

  get strName(): string {
    return this.dataObject.strName;
  }

  /** Shows whose army it is. Names of the contest of all servers begin with a server's. */
  muster(entrant: Entrant, shortName: string, isOwn: boolean): void {
    this.create();
    this.dataObject = entrant;
    this.totalNum = entrant.nArms;
    this._txName.text = shortName;
    this._txName.style = isOwn ? 'defaultsy_41' : 'defaultsy_91';
    this.element.classList.toggle('mine', isOwn);
    this.source = `field_arms${entrant.nType}`;
  }

  set source(picture: string) {
    this._figure.source = picture;
    this.face(true);
  }

  get node(): CompeteNode<SportsArmy> | undefined {
    return this._node;
  }

  /** While it waits or fights beside others, a long name is written a line higher than theirs. */
  set stepped(on: boolean) {
    this.element.classList.toggle('stepped', on && this._txName.text.length > 4);
  }

  /** Takes its place in the tree. */
  set node(node: CompeteNode<SportsArmy> | undefined) {
    if (this._node?.obj === this) this._node.obj = undefined;
    this._node = node;
    if (!node) return;
    node.obj = this;
    this.source = `field_arms${this.dataObject.nType}${node.left > 0 ? '_2' : ''}`;
    this.grow(SIZES[node.lv]);
    const { parent } = node;
    if (!parent) return;
    this.stepped = this.side > 0;
    const reach = this.side * gapY * FIGHTING[parent.lv];
    const { x, y } = this.ground;
    this.gapToParent = { x: x + 2 * reach, y };
    this.fightPoint = { x: x + reach, y };
  }

  /** From which side it comes to a fight. The last two come from left and right; all others from above and below. */
  private get side(): number {
    return this._node!.top || this._node!.left;
  }

  /** Where it stands when it has been beaten. */
  get home(): Point {
    const { x, y, lv, left } = this._node!;
    return { x: lv === 1 ? x + left * ASIDE : x, y };
  }

  /** Where it fights for its next place. */
  private get ground(): Point {
    const { x, y, lv, left } = this._node!.parent!;
    return { x: lv === 1 ? x + left * ASIDE : x, y };
  }

  private face(correct: boolean): void {
    this.correct = correct;
    const left = this._node?.left || -1;
    this._figure.scaleX = (correct ? -left : left) * this.size;
    this._figure.scaleY = this.size;
  }

  onReverse(): void {
    this.face(false);
  }

  private grow(size: number): void {
    this.size = size;
    this.face(this.correct);
  }

  /** Takes a place at once. */
  stand({ x, y }: Point): void {
    Object.assign(this, { x, y: y - FOOT });
    // Who stands nearer covers those behind him.
    this.element.style.zIndex = String(Math.round(y));
  }

  /** Marches to places one after the other, so many seconds to each. */
  march(way: readonly (readonly [to: Point, seconds: number])[], arrived?: () => void): void {
    const [next, ...rest] = way;
    if (!next) {
      this.element.classList.remove('running');
      return arrived?.();
    }
    const [{ x, y }, seconds] = next;
    this.element.classList.add('running');
    this.element.style.zIndex = String(Math.round(y));
    this.glide({ x, y: y - FOOT }, seconds);
    Tween.call(seconds, () => this.march(rest, arrived), this);
  }

  /** Stops where it is, its fight with it. */
  halt(): void {
    Tween.kill(this);
    TweenMove.killTweensOf(this, true);
    this.element.classList.remove('running', 'clashing');
    this.fightingMoveClip.removeFromParent();
    this.brother = undefined;
    this.isMoving = false;
  }

  /** The approach to the place that it fights for. Who leads runs into the other, and they wrestle until somebody parts them. */
  zhe(met: () => void): void {
    const { node } = this;
    if (node && node.top * node.left < 0) this.onReverse();
    this.march([[this.gapToParent, 0.5]]);
    Tween.call(1, met, this);
  }

  /** Runs into its opponent. */
  charge(): void {
    this.grow(FIGHTING[this._node!.parent!.lv]);
    this.march([[this.fightPoint, 0.3]], () => this.element.classList.add('clashing'));
  }

  /** Both are pushed back and forth, this one with its brother. */
  push(): void {
    const { brother, side } = this;
    if (!brother) return;
    const { x, y } = this.ground;
    const dust = this.fightingMoveClip;
    if (!dust.parent) {
      this.parent!.addChild(dust);
      Object.assign(dust, { x, y, scaleX: this.size, scaleY: this.size });
    }
    const middle = x + 5 * this.size * (Math.random() - Math.random());
    const half = 0.4 * WIDTH * this.size;
    const glide = (who: SportsArmy | Group, to: number, height: number): void => who.glide({ x: to, y: height }, SportsArmy.pushDuration);
    glide(this, middle + side * half, y - FOOT);
    glide(brother, middle - side * half, y - FOOT);
    glide(dust, middle, y);
    dust.element.style.zIndex = String(Math.round(y) + 1);
    Tween.call(SportsArmy.pushDuration + SportsArmy.pushPauseDuration, () => this.push(), this);
  }

  isWinner(won: boolean): void {
    this.element.classList.toggle('beaten', !won);
    if (!won) this.currentNum = 0;
  }

  /** Blinks: somebody has come. */
  shine(): void {
    this.element.animate([{ opacity: 1 }, { opacity: 0, offset: 3 / 7 }, { opacity: 1 }], { duration: 700, iterations: 4 });
  }

  /** Fresh men have come. */
  showSupplyEff(soldiers: number): void {
    this._txAddArms.text = `+ ${soldiers}`;
    this._txAddArms.element.animate([{ opacity: 1, transform: 'translateY(50px)' }, { opacity: 1, transform: 'none', offset: 0.66 }, { opacity: 0 }], 3000);
    this.element.classList.remove('supplied');
    void this.element.offsetWidth;
    this.element.classList.add('supplied');
  }
}
