import { Component } from '../../../platform/display/Component';
import { DisplayObject } from '../../../platform/display/DisplayObject';
import { playOnce } from '../../../ui/sound/playOnce';
import { FightConst } from '../FightConst';
import { FightDataCache } from '../FightDataCache';
import type { FightGeneralVo } from '../FightGeneralVo';
import type { FightVo } from '../FightVo';
import { slotOf, viewOf } from '../formation';
import { stepsOf, type FightStep } from '../steps';
import { agenda } from './agenda';
import type { FightActor } from './FightActor';
import { FightArmy } from './FightArmy';
import { FightCommander } from './FightCommander';
import { FightGeneral } from './FightGeneral';
import { playStep } from './playStep';

/** How long armies take to stand in their places, and how long the victors rejoice. */
const FORMING = 900;
const REJOICING = 1500;
/** The edges of the stage that armies leave free. */
const MARGIN = 40;

/** The field: the armies of one battle, and what happens between them, step by step. Reports "round" and, after the last step, "ended". */
export class FightMovie extends Component {
  /** Trembles with the earth. */
  private readonly earth = this.addChild(new DisplayObject());
  private readonly ground = this.earth.addChild(new DisplayObject());
  private readonly _armyGroup = this.ground.addChild(new DisplayObject());
  private readonly _nameGroup = this.ground.addChild(new DisplayObject());
  /** Beasts and words that stand before the armies, in the same place however near these are. */
  readonly _foreGroup = this.earth.addChild(new DisplayObject());
  /** What flies and rises over the armies. */
  readonly _effectGroup = this.earth.addChild(new DisplayObject());
  /** Who bursts into the picture stands before everything. */
  readonly skillDlgs = this.addChild(new DisplayObject());
  private readonly commander = new FightCommander(this);
  private armies: readonly FightGeneralVo[] = [];
  private actors = new Map<number, FightActor>();
  private fight?: FightVo;
  private steps: readonly FightStep[] = [];

  constructor() {
    super();
    this.earth.look = 'fight-earth';
    for (const group of [this.ground, this._foreGroup, this._effectGroup]) group.look = 'fight-ground';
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
    this.comeNear();
    this.changeRoleScene();
    for (const actor of this.actors.values()) actor.form();
    playOnce('sk11');
    this._nameGroup.element.animate([{ opacity: 0 }, { opacity: 0, offset: 0.6 }, { opacity: 1 }], FORMING);
    agenda.after(FORMING, () => {
      this.stir();
      this.onFightTimer();
    });
  }

  /** While others fight, now this army shakes its weapons and now that. */
  private stir(): void {
    agenda.after(600 + Math.random() * 600, () => {
      const free = [...this.actors.values()].filter((actor) => actor.currentNum > 0 && !actor.getData().iceTimes);
      free[Math.floor(Math.random() * free.length)]?.cheer(1);
      if (this.fight!.currentReportIndex < this.steps.length) this.stir();
    });
  }

  /** An army has been wiped out: the enemies in its line rejoice. */
  triumph({ dir, pos }: FightGeneralVo): void {
    for (const actor of this.actors.values()) {
      const enemy = actor.getData();
      if (enemy.dir !== dir && enemy.pos % 4 === pos % 4) actor.cheer(2);
    }
  }

  private comeNear(): void {
    const { scale, x, y } = viewOf(this.armies, this.stage!.stageWidth - MARGIN);
    for (const { element } of [this.ground, this._effectGroup]) {
      Object.assign(element.style, { scale: String(scale), translate: `${x}px ${y}px` });
      element.style.setProperty('--near', String(scale));
    }
  }

  /** Shows the armies or their generals, as the player has it. Those of the other view are not there at all. */
  changeRoleScene(): void {
    for (const group of [this._armyGroup, this._nameGroup]) group.removeChildren();
    this.actors.clear();
    for (const army of this.armies) {
      const { x, y, scale } = slotOf(army);
      const general = !FightDataCache.instance.isHideGeneral;
      const actor = general ? new FightGeneral(army) : new FightArmy(army, scale);
      actor.place(general ? this.placeOf(army) : x, y);
      this.actors.set(army.id, this._armyGroup.addChild(actor));
      this._nameGroup.addChild(actor.plate);
    }
    void this.prepareGenerals();
  }

  /** First all of them come onto the field, then what they will need. */
  private async prepareGenerals(): Promise<void> {
    const roles = [...this.actors.values()].flatMap((actor) => (actor instanceof FightGeneral ? [actor.role] : []));
    await Promise.all(roles.map(({ arrival }) => arrival));
    for (const role of roles) role.prepare();
  }

  /** Generals stand as far ahead as those before them in their line have fallen. */
  private placeOf({ dir, pos }: FightGeneralVo): number {
    const { armyCurNumMap } = FightDataCache.instance;
    const ahead = this.armies.filter((other) => other.dir === dir && other.pos % 4 === pos % 4 && other.pos < pos && !armyCurNumMap[other.id]);
    return slotOf({ dir, pos }).x + dir * FightConst.getInstance().W * ahead.length;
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
    if (!step) return this.finish();
    this.fight!.currentReportIndex++;
    this.emit('round', step.record.round);
    if (step.thaws) for (const actor of this.actors.values()) actor.removeIce();
    agenda.after(playStep(step, this.commander), () => this.onFightTimer());
  }

  /** The side that stands alone at the end rejoices before one sees the result. */
  private finish(): void {
    const standing = [...this.actors.values()].filter((actor) => actor.currentNum > 0);
    const won = this.steps.length > 0 && new Set(standing.map((actor) => actor.getData().dir)).size === 1;
    if (!won) return void this.emit('ended');
    playOnce('shout1');
    for (const actor of standing) actor.cheer();
    agenda.after(REJOICING, () => this.emit('ended'));
  }

  /** The earth trembles under a heavy blow. */
  shake(units: number): void {
    const at = (x: number, y: number): Keyframe => ({ transform: `translate(${x * units}px,${y * units}px)` });
    this.earth.element.animate([at(0, 0), at(1, -0.7), at(-0.9, 0.6), at(0.6, 0.5), at(-0.4, -0.3), at(0, 0)], 260);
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
    for (const group of [this._foreGroup, this._effectGroup, this.skillDlgs]) group.removeChildren();
    for (const actor of this.actors.values()) actor.halt();
    for (const movement of this.element.getAnimations({ subtree: true })) movement.pause();
  }

  private clear(): void {
    agenda.clear();
    for (const group of [this._armyGroup, this._nameGroup, this._foreGroup, this._effectGroup, this.skillDlgs]) group.removeChildren();
    for (const movement of this.element.getAnimations({ subtree: true })) movement.cancel();
    this.actors.clear();
  }
}
