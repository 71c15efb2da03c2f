import type { Label } from '../../../platform/controls/Label';
import { Tween } from '../../../platform/tween';
import { ArmyField, type Fighter } from '../../../ui/field/ArmyField';
import { FieldArms } from '../../../ui/field/FieldArms';
import { callToAttack, type FieldGates } from '../../../ui/field/FieldGates';
import type { Lines } from '../../../ui/field/lines';
import type { LegionFighter } from '../score';

/** Where those wait who have come. */
const GRID = { cols: 10, places: 50, toLeft: 100, toTop: 110, gap: 80 };
const ROWS = 5;
/** Within so many seconds whoever comes late has heard of all fights. */
const CATCH_UP = 1;

/** The field of the legions: at first everybody stands where he came in, then two lines face each other. */
export class FieldFightView extends ArmyField {
  declare gates: FieldGates;
  declare ql: Label;
  declare bh: Label;
  override isStart = false;
  protected readonly lines: Lines = { leftBase: 360, rightBase: 550, toTop: 120, colGap: 135, rowGap: 85, slant: 5, approach: 70, clash: [79, 8] };
  protected readonly CDTime = 60;
  protected readonly attackRequest = 'NET_COMM_FIELD_ATTACK';
  /** Who waits at which place. */
  private waiting: (string | undefined)[] = [];
  /** Who has come when all places were taken: nobody sees them until they are drawn. */
  private readonly unseen = new Map<string, Fighter>();

  setFieldData(fighters: readonly Fighter[]): void {
    this.clear();
    for (const fighter of fighters) this.joinField(fighter);
  }

  /** Takes the first free place, if there is one. */
  joinField(fighter: Fighter): void {
    this.leaveField(fighter.strName);
    const free = this.waiting.indexOf(undefined);
    const place = free < 0 ? this.waiting.length : free;
    if (place >= GRID.places) return void this.unseen.set(fighter.strName, fighter);
    this.waiting[place] = fighter.strName;
    const { cols, toLeft, toTop, gap } = GRID;
    const army = this.addArmy(fighter);
    army.stepped = place % 2 === 1;
    army.moveTo({ x: toLeft + gap * (place % cols), y: toTop + gap * Math.floor(place / cols) });
  }

  leaveField(name: string): void {
    const place = this.waiting.indexOf(name);
    if (place >= 0) this.waiting[place] = undefined;
    this.unseen.delete(name);
    this.removeArmy(name);
  }

  /** The legions are drawn: they march to their places, or have long been there, and whoever is in neither leaves. Gives those who will fight. */
  playAnimation(drawn: readonly { strName: string; nSide: number }[], isLate = false): LegionFighter[] {
    for (const name of [...this.teamDic.keys()]) if (!drawn.some(({ strName }) => strName === name)) this.leaveField(name);
    const placed = [0, 0, 0];
    let longest = 0;
    const fighters = drawn.flatMap(({ strName, nSide }): LegionFighter[] => {
      const late = this.unseen.get(strName);
      const army = this.teamDic.get(strName) ?? (late && this.addArmy(late));
      if (!army) return [];
      const place = placed[nSide]++;
      const seconds = isLate ? 0 : 1 + Math.random();
      longest = Math.max(longest, seconds);
      this.post(army, nSide, { col: Math.floor(place / ROWS), row: place % ROWS }, seconds);
      return [{ strName, nSide, nArms: army.currentNum, kills: 0, straight: 0 }];
    });
    if (isLate) Tween.call(CATCH_UP, () => this.begin(), this);
    else Tween.call(longest, () => this.gates.countDown(2, () => this.begin()), this);
    return fighters;
  }

  /** What was fought before the player came is over. */
  override fieldBattle(...[name1, arms1, name2, arms2]: Parameters<ArmyField['fieldBattle']>): void {
    if (this.isStart) return super.fieldBattle(name1, arms1, name2, arms2);
    this.teamDic.get(name1)?.muster({ nArms: arms1 });
    this.teamDic.get(name2)?.muster({ nArms: arms2 });
  }

  private begin(): void {
    this.isStart = true;
    if (this.ownArmy?.isDead) this.onArmsDie(this.ownArmy);
    else if (this.ownArmy?.nSide) callToAttack();
    for (const { element } of [this.ql, this.bh]) element.animate([{ opacity: 0 }, { opacity: 1, offset: 0.17 }, { opacity: 1, offset: 0.83 }, { opacity: 0 }], 3000);
  }

  protected override onArmsDie(army: FieldArms): void {
    if (army === this.ownArmy) this.emit(FieldArms.ARMS_DIE);
  }

  override clear(): void {
    super.clear();
    Tween.kill(this);
    this.gates.reset();
    this.waiting = [];
    this.unseen.clear();
    this.isStart = false;
  }
}
