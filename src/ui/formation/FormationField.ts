import { Formation } from '../../models/Formation';
import { Group } from '../../platform/controls/Group';
import { Label } from '../../platform/controls/Label';
import type { Point } from '../../platform/display/DisplayObject';
import type { TouchPoint } from '../../platform/display/events';
import { sentence } from '../../rules/LangPack2';
import { hint } from '../alerts/hints';
import type { PostedGeneral } from './PostedGeneral';

type Area = readonly [left: number, right: number, top: number, bottom: number];

/** How the twelve positions lie in a scene, front army first, four to each rank. */
export interface Ground {
  areas: readonly Area[];
  /** Where the general of a position has his feet, from the middle of its area. */
  feet: Point;
  /** Where a general who is carried has his feet, from the pointer. This place decides where he is set down. */
  grip: Point;
  /** Who stands there. */
  Item: new () => PostedGeneral;
  /** Told of the editor and of a general in the air, for the other views. */
  state: () => { isEmbattle: boolean; isMove: boolean };
}

const RANKS = ['front', 'centre', 'rear'];
const RANK_NAMES = ['Dlg_Campaign_Embattle2', 'Dlg_Campaign_Embattle3', 'Dlg_Campaign_Embattle4'];
/** A finger that moves less far has only touched. */
const STILL = 8;

/** The position whose area holds a point, not counting its edges; -1 for none. */
const areaAt = (areas: readonly Area[], { x, y }: Point): number => areas.findIndex(([left, right, top, bottom]) => x > left && x < right && y > top && y < bottom);

/**
 * Twelve positions with their generals. While it is being edited, a touch picks a general up and the next one sets him
 * down, or he is dragged in one go.
 */
export class FormationField extends Group {
  protected static override readonly css: string = 'd g field';
  private ground!: Ground;
  private readonly formation = new Formation();
  private readonly items: PostedGeneral[] = [];
  private readonly bays: Label[] = [];
  /** Who is in the air, at which position he was, and where the finger took him. */
  private carried!: PostedGeneral;
  private from?: PostedGeneral;
  private grasp?: Point;
  private _editing = false;

  lay(ground: Ground): void {
    this.ground = ground;
    ground.areas.forEach(([left, right, top], pos) => {
      const bay = this.addChild(new Label());
      bay.look = `bay ${RANKS[pos >> 2]}`;
      bay.markup = `${sentence(RANK_NAMES[pos >> 2])}<br>${pos + 1}`;
      Object.assign(bay, { x: left, y: top, width: right - left, visible: false });
      this.bays.push(bay);
    });
    // Who stands further down hides what is behind him.
    for (const pos of [0, 4, 8, 1, 5, 9, 2, 6, 10, 3, 7, 11]) {
      this.items[pos] = this.addChild(new ground.Item());
      Object.assign(this.items[pos], this.feetAt(pos), { rank: RANKS[pos >> 2] });
    }
    this.carried = this.addChild(new ground.Item());
    this.carried.look = 'aloft';
    this.carried.moving = true;
    this.carried.touchEnabled = false;
    this.on('removed', () => (this.editing = false));
  }

  get editing(): boolean {
    return this._editing;
  }

  set editing(on: boolean) {
    if (on === this._editing) return;
    this._editing = this.ground.state().isEmbattle = on;
    this.touchEnabled = on;
    for (const bay of this.bays) bay.visible = on;
    this.putBack();
    if (on) this.on('begin', this.onBegin, this);
    else this.off('begin', this.onBegin, this);
  }

  /** Shows what has become of everybody. What the player is arranging stays, unless somebody has come or gone. */
  refresh(): void {
    if (!this.editing || !this.formation.isComplete) {
      this.putBack();
      this.formation.read();
    }
    this.items.forEach((_, pos) => this.draw(pos));
  }

  /** Who has to move to what the player has arranged. */
  save(): { genId: number; pos: number }[] {
    this.editing = false;
    return this.formation.changes();
  }

  private feetAt(pos: number): Point {
    const [left, right, top, bottom] = this.ground.areas[pos];
    return { x: (left + right) / 2 + this.ground.feet.x, y: (top + bottom) / 2 + this.ground.feet.y };
  }

  private draw(pos: number): void {
    const genId = this.formation.at(pos);
    this.bays[pos].element.classList.toggle('taken', !!genId);
    if (genId) this.items[pos].updateItem(genId, pos);
    else this.items[pos].clearItem();
  }

  private onBegin(e: TouchPoint): void {
    const stage = this.stage!;
    if (this.from) return this.carry(e);
    const item = this.items.find((candidate) => candidate === e.target);
    if (!item?.genId) return;
    if (!item.checkMoveState()) return hint('embattle_5');
    this.from = item;
    this.grasp = { x: e.stageX, y: e.stageY };
    this.ground.state().isMove = item.lifted = true;
    this.carried.updateItem(item.genId, item.genPos);
    stage.on('move', this.carry, this).on('hover', this.carry, this).on('end', this.onEnd, this);
    this.carry(e);
  }

  private carry({ stageX, stageY }: TouchPoint): void {
    const { x, y } = this.globalToLocal(stageX, stageY);
    this.carried.x = x + this.ground.grip.x;
    this.carried.y = y + this.ground.grip.y;
  }

  /** The touch that picked him up lets go of him only after it has carried him somewhere. */
  private onEnd(e: TouchPoint): void {
    const { grasp } = this;
    this.grasp = undefined;
    if (grasp && Math.hypot(e.stageX - grasp.x, e.stageY - grasp.y) < STILL) return;
    this.carry(e);
    this.drop();
  }

  private drop(): void {
    const target = areaAt(this.ground.areas, this.carried);
    const from = this.from!;
    if (target < 0) return;
    if (this.items[target].genId && !this.items[target].checkMoveState()) return hint('embattle_5');
    this.formation.move(from.genId, target);
    const left = from.genPos;
    this.putBack();
    this.draw(left);
    this.draw(target);
  }

  /** Nobody is in the air any more. */
  private putBack(): void {
    if (!this.from) return;
    this.ground.state().isMove = this.from.lifted = false;
    this.from = undefined;
    this.carried.clearItem();
    this.stage?.off('move', this.carry, this).off('hover', this.carry, this).off('end', this.onEnd, this);
  }
}
