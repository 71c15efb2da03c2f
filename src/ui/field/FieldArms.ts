import { TimerManager } from '../../core/TimerManager';
import { UserInfoModel } from '../../models/UserInfoModel';
import type { Group } from '../../platform/controls/Group';
import type { Label } from '../../platform/controls/Label';
import type { Picture } from '../../platform/controls/Picture';
import { Component } from '../../platform/display/Component';
import type { DisplayObject, Point } from '../../platform/display/DisplayObject';
import { NumberUtils } from '../utils/NumberUtils';
import type { Post } from './lines';

/** Seconds of a march to an enemy, or back. */
const MARCH = 1;

/**
 * An army on the field of a contest. It runs to whom it attacks, fights there, falls back, and rests; whoever has no men
 * left falls then. Its name and the clash of blades lie on layers of their own, over the men of all armies.
 */
export class FieldArms extends Component implements Post {
  static readonly ARMS_DIE = 'arms_die';
  static readonly USER_UNFIGHTING = 'user_unfighting';

  declare army: Picture;
  declare fray: Group;
  declare plate: Group;
  declare lblName: Label;
  declare lblLoss: Label;
  declare coolingTime: Label;
  /** Seconds from an attack until the next. */
  CDTime = 60;
  /** So long it rests at home before that. */
  rest = 10;
  strName = '';
  /** The kind of its men. */
  nType = 0;
  /** 1 looks to the right, 2 to the left; 0 belongs to no side yet. */
  nSide = 0;
  currentNum = 0;
  /** Its place in the line. */
  col = 0;
  row = 0;
  posX = 0;
  posY = 0;
  isFighting = false;
  isDead = false;
  private effects?: DisplayObject;
  private seconds = 0;
  private loss = 0;
  private clash?: Point;

  constructor() {
    super();
    this.touchEnabled = true;
    this.touchChildren = false;
    this.create();
    this.fray.removeFromParent();
    this.on('removed', () => {
      TimerManager.instance.clearAllTimer(this);
      this.fray.removeFromParent();
      this.plate.removeFromParent();
    });
  }

  /** Enters a field: the men below, above them the dust of the fights, and all names on top. */
  enterField(men: DisplayObject, effects: DisplayObject, names: DisplayObject): void {
    this.effects = effects;
    men.addChild(this);
    names.addChild(this.plate);
  }

  /** Shows who it is and how it stands; what is not named stays as it was. */
  muster({ nArms, ...record }: { strName?: string; nType?: number; nSide?: number; nArms?: number }): void {
    Object.assign(this, record);
    if (nArms !== undefined) this.currentNum = nArms;
    this.isDead = this.currentNum <= 0;
    this.dress();
  }

  private dress(): void {
    const { nSide, isDead } = this;
    const isMine = this.strName === UserInfoModel.strNickName;
    this.army.source = isDead ? 'field_fail' : `field_arms${this.nType}${nSide === 2 ? '_2' : ''}`;
    this.army.scaleX = nSide === 2 ? -1 : 1;
    this.lblName.text = this.strName;
    this.lblName.style = isMine ? 'defaulth5_93' : ['defaulth5_20', 'defaulth5_91', 'defaulth5_92'][nSide];
    for (const { classList } of [this.element, this.plate.element]) {
      classList.toggle('mine', isMine);
      classList.toggle('dead', isDead);
    }
  }

  /** Where its neighbours stand close, a long name is written a line higher than theirs. */
  set stepped(on: boolean) {
    this.plate.element.classList.toggle('stepped', on && this.strName.length > 4);
  }

  /** Takes a place, at once or in so many seconds. */
  moveTo({ x, y }: Point, seconds = 0): void {
    this.part();
    Object.assign(this, { posX: x, posY: y });
    this.march({ x, y }, seconds);
  }

  private march(to: Point, seconds: number): void {
    const [{ classList }, leftwards] = [this.element, to.x < this.x];
    classList.toggle('running', seconds > 0);
    classList.toggle('leftwards', leftwards);
    classList.toggle('turned', seconds > 0 && leftwards !== (this.nSide === 2));
    // Who stands nearer covers those behind him.
    this.element.style.zIndex = String(Math.round(to.y));
    for (const part of [this, this.plate]) {
      if (seconds) part.glide(to, seconds);
      else Object.assign(part, to);
    }
    if (seconds) TimerManager.instance.doOnce(seconds * 1000, this.halt, this);
  }

  private halt(): void {
    this.element.classList.remove('running', 'turned');
  }

  /** A fight that leaves it so many soldiers. Who attacks runs to where he meets the other. */
  startFight(left: number, meeting?: { army: Point; clash: Point }): void {
    this.loss = this.currentNum - left;
    this.currentNum = left;
    this.part();
    this.march({ x: this.posX, y: this.posY }, 0);
    this.isFighting = true;
    this.seconds = 0;
    this.clash = meeting?.clash;
    this.coolingTime.text = this.CDTime;
    if (meeting) this.march(meeting.army, MARCH);
    TimerManager.instance.doLoop(1000, this.passSecond, this);
  }

  private passSecond(): void {
    this.seconds++;
    const left = this.CDTime - this.seconds;
    this.coolingTime.text = left || '';
    if (this.seconds === MARCH) this.meet();
    if (left === this.rest) {
      this.part();
      if (this.clash) this.march({ x: this.posX, y: this.posY }, MARCH);
    }
    if (left === this.rest - MARCH && this.currentNum <= 0) this.fall();
    if (!left) {
      TimerManager.instance.clearTimer(this.passSecond, this);
      this.isFighting = false;
      this.emit(FieldArms.USER_UNFIGHTING);
    }
  }

  private meet(): void {
    this.element.classList.add('clashing');
    if (this.clash) {
      Object.assign(this.effects!.addChild(this.fray), this.clash);
      this.plate.element.classList.add('attacking');
    }
    if (this.loss <= 0) return;
    this.lblLoss.text = `-${NumberUtils.numToDotString(this.loss, true)}`;
    this.lblLoss.element.animate([{ opacity: 1, scale: 1.5 }, { scale: 1, offset: 0.1 }, { opacity: 1, offset: 0.7 }, { opacity: 0, transform: 'translateY(-34px)' }], 2200);
  }

  private part(): void {
    this.element.classList.remove('clashing');
    this.plate.element.classList.remove('attacking');
    this.fray.removeFromParent();
  }

  /** Only its flag is left. */
  fall(): void {
    TimerManager.instance.clearAllTimer(this);
    this.part();
    this.halt();
    this.isDead = true;
    this.isFighting = false;
    this.coolingTime.text = '';
    this.dress();
    this.emit(FieldArms.ARMS_DIE);
  }
}
