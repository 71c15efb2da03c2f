import { Component } from '../../../platform/display/Component';
import { DisplayObject } from '../../../platform/display/DisplayObject';
import { FightConst } from '../FightConst';
import { FightDataCache } from '../FightDataCache';
import type { FightGeneralVo } from '../FightGeneralVo';
import type { FightVo } from '../FightVo';
import { stepsOf, type FightStep } from '../steps';
import { agenda } from './agenda';
import type { FightActor } from './FightActor';
import { FightArmy } from './FightArmy';
import { FightCommander } from './FightCommander';
import { FightGeneral } from './FightGeneral';
import { playStep } from './playStep';

/** How far the slots of each side are moved, so that the two face each other. */
const SIDES = { 1: -50, [-1]: 460 };

/** How long armies take to stand in their places. */
const FORMING = 900;

/** The field: the armies of one battle, and what happens between them, step by step. Reports "round" and, after the last step, "ended". */
export class FightMovie extends Component {
  private readonly ground = this.addChild(new DisplayObject());
  private readonly _armyGroup = this.ground.addChild(new DisplayObject());
  private readonly _nameGroup = this.ground.addChild(new DisplayObject());
  /** What flies and rises over the armies. */
  readonly _effectGroup = this.ground.addChild(new DisplayObject());
  /** Who bursts into the picture stands before everything. */
  readonly skillDlgs = this.addChild(new DisplayObject());
  private readonly commander = new FightCommander(this);
  private armies: readonly FightGeneralVo[] = [];
  private actors = new Map<number, FightActor>();
  private fight?: FightVo;
  private steps: readonly FightStep[] = [];

  constructor() {
    super();
    this.ground.look = 'fight-ground';
    this._nameGroup.look = 'fight-names';
    this.on('removed', this.clear, this);
  }

  /** The armies of a battle form up; then it begins. */
  showArms(fight: FightVo): void {
    this.clear();
    this.fight = fight;
    this.steps = stepsOf(fight);
    // From the farthest line to the nearest; within a line the front stands behind those who follow it.
    this.armies = [...fight.attacker, ...fight.defender].sort((a, b) => (a.pos % 4) - (b.pos % 4) || a.pos - b.pos);
    for (const army of this.armies) {
      army.iceTimes = 0;
      FightDataCache.instance.armyCurNumMap[army.id] = army.total;
    }
    this.changeRoleScene();
    for (const actor of this.actors.values()) actor.form();
    this._nameGroup.element.animate([{ opacity: 0 }, { opacity: 0, offset: 0.6 }, { opacity: 1 }], FORMING);
    agenda.after(FORMING, () => this.onFightTimer());
  }

  /** Shows the armies or their generals, as the player has it. Those of the other view are not there at all. */
  changeRoleScene(): void {
    for (const group of [this._armyGroup, this._nameGroup]) group.removeChildren();
    this.actors.clear();
    for (const army of this.armies) {
      const slot = FightConst.getInstance().getPosParam(army.dir as 1 | -1, army.pos);
      const general = !FightDataCache.instance.isHideGeneral;
      const actor = general ? new FightGeneral(army) : new FightArmy(army, slot.scale);
      actor.place(general ? this.placeOf(army) : slot.x + SIDES[army.dir as 1 | -1], slot.y);
      this.actors.set(army.id, this._armyGroup.addChild(actor));
      this._nameGroup.addChild(actor.plate);
    }
  }

  /** Generals stand as far ahead as those before them in their line have fallen. */
  private placeOf({ dir, pos }: FightGeneralVo): number {
    const { armyCurNumMap } = FightDataCache.instance;
    const ahead = this.armies.filter((other) => other.dir === dir && other.pos % 4 === pos % 4 && other.pos < pos && !armyCurNumMap[other.id]);
    const { W, getPosParam } = FightConst.getInstance();
    return getPosParam.call(FightConst.getInstance(), dir as 1 | -1, pos).x + SIDES[dir as 1 | -1] + dir * W * ahead.length;
  }

  /** Those behind a fallen general move up. */
  resovelDieMove(): void {
    for (const actor of this.actors.values()) if (actor instanceof FightGeneral) actor.run(this.placeOf(actor.getData()));
  }

  getArmy(id: number): FightActor | undefined {
    return this.actors.get(id);
  }

  /** Takes one step, which sets the moment of the next. */
  onFightTimer(): void {
    const step = this.steps[this.fight!.currentReportIndex];
    if (!step) {
      this.emit('ended');
      return;
    }
    this.fight!.currentReportIndex++;
    this.emit('round', step.record.round);
    if (step.thaws) for (const actor of this.actors.values()) actor.removeIce();
    const pause = playStep(step, this.commander);
    if (this.fight!.currentReportIndex === this.steps.length) agenda.after(pause - 700, () => this.cheer());
    agenda.after(pause, () => this.onFightTimer());
  }

  /** The side that still stands alone rejoices. */
  private cheer(): void {
    const standing = [...this.actors.values()].filter((actor) => actor.currentNum > 0);
    if (new Set(standing.map((actor) => actor.getData().dir)).size === 1) for (const actor of standing) actor.cheer();
  }

  /** The earth trembles under a heavy blow. */
  shake(units: number): void {
    const at = (x: number, y: number): Keyframe => ({ transform: `translate(${x * units}px,${y * units}px)` });
    this.ground.element.animate([at(0, 0), at(1, -0.7), at(-0.9, 0.6), at(0.6, 0.5), at(-0.4, -0.3), at(0, 0)], 260);
  }

  setGenNameVisible(shown: boolean): void {
    this._nameGroup.element.classList.toggle('nameless', !shown);
  }

  setGenBloodVisible(shown: boolean): void {
    this._nameGroup.element.classList.toggle('bloodless', !shown);
  }

  /** The armies stay as they stand. */
  stop(): void {
    agenda.clear();
    for (const group of [this._effectGroup, this.skillDlgs]) group.removeChildren();
    for (const actor of this.actors.values()) actor.halt();
    for (const movement of this.element.getAnimations({ subtree: true })) movement.pause();
  }

  private clear(): void {
    agenda.clear();
    for (const group of [this._armyGroup, this._nameGroup, this._effectGroup, this.skillDlgs]) group.removeChildren();
    for (const movement of this.element.getAnimations({ subtree: true })) movement.cancel();
    this.actors.clear();
  }
}
