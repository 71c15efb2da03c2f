import type { Label } from '../../../platform/controls/Label';
import type { Point } from '../../../platform/display/DisplayObject';
import { Component } from '../../../platform/display/Component';
import { AnchorPointPosType } from '../../../ui/effects/AnchorPointPosType';
import { BitmapMovie } from '../../../ui/effects/BitmapMovie';
import { InsideMap } from '../InsideMap';

/** People are smaller than their pictures, so that houses look like houses. */
const SIZE = 0.75;

/** Someone on the streets of the inner city, with the name of a general. */
export class OrgResident extends Component {
  static readonly DIR_RB = 0;
  static readonly DIR_LT = 1;
  static readonly DIR_LB = 2;
  static readonly DIR_RT = 3;

  declare lblName: Label;

  /** Units a second. */
  MOVESPEED = 30;
  /** 1 for men, 2 for women. */
  SEX = 1;
  /** The frame sheets: walking down the screen, and up. */
  PICFRONT = '';
  PICBACK = '';

  /** The layer of roads on which he walks: 1 the upper one, 2 the lower one. */
  roadId = 0;
  arrRout: Point[] = [];
  routeItor = 0;
  orgDir = -1;
  private front!: BitmapMovie;
  private back!: BitmapMovie;

  protected override childrenCreated(): void {
    [this.front, this.back] = [this.PICFRONT, this.PICBACK].map((sheet) => {
      const movie = this.addChildAt(new BitmapMovie(sheet, 4, AnchorPointPosType.CENTER), 0);
      movie.y = -20 * SIZE;
      movie.scaleY = SIZE;
      movie.visible = false;
      return movie;
    });
  }

  get moveSpeed(): number {
    return this.MOVESPEED;
  }

  get sex(): number {
    return this.SEX;
  }

  setName(name: string): void {
    this.create();
    this.lblName.text = name;
  }

  getRout(from: number, to: number): Point[] {
    return (this.arrRout = InsideMap.route(from, to, Math.floor(Math.random() * 5)));
  }

  /** Turns to the next piece of the way. Answers 2 when it leads down from the crossing, 1 when it leads up from there. */
  changeDirection(): number {
    const [from, to] = this.arrRout.slice(this.routeItor, this.routeItor + 2);
    if (!to) return 0;
    this.routeItor++;
    const down = to.y > from.y;
    const right = to.x > from.x;
    this.orgDir = down ? (right ? OrgResident.DIR_RB : OrgResident.DIR_LB) : right ? OrgResident.DIR_RT : OrgResident.DIR_LT;
    const [seen, other] = down ? [this.front, this.back] : [this.back, this.front];
    other.visible = false;
    other.stop();
    seen.visible = true;
    seen.scaleX = down === right ? SIZE : -SIZE;
    seen.play();
    if (from.y !== InsideMap.ptCross.y) return 0;
    return down ? 2 : 1;
  }

  stop(): void {
    this.front.stop();
    this.back.stop();
  }
}
