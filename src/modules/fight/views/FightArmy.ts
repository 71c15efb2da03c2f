/*
 * Draws an army either as a block of soldiers cut from one sheet or, when its troop has a `pType`,
 * as a single large picture. The soldiers share the CSS variable `--at` on the body, so one
 * sequence of pictures moves the whole block, and marching, striking, reeling and cheering hand
 * back to breathing when they end. `stand()` compares who should be down with who already is, and
 * lets only the difference fall or rise. Falls are delayed through `agenda`, so they look at
 * `down` again before they touch a soldier.
 */
import { Picture } from '../../../platform/controls/Picture';
import { DisplayObject } from '../../../platform/display/DisplayObject';
import { resources } from '../../../platform/resources';
import { FightConst } from '../FightConst';
import type { FightGeneralVo } from '../FightGeneralVo';
import { blockOf, fallen, strikeOf } from '../formation';
import { troopPicture } from '../pictures';
import type { TroopEntry } from '../troops';
import { agenda } from './agenda';
import { FightActor } from './FightActor';
import { breathGroup, Poses, untilBreath, type Moment } from './Poses';

/**
 * Pairs of picture number and milliseconds. One cheer takes 520, so the usual three take 1560.
 */
const CHEER: readonly Moment[] = [[12, 260], [13, 260]];
const HIT: readonly Moment[] = [[6, 160], [7, 120]];
/** Hit, thrown, and down. */
const FALL: readonly Moment[] = [[6, 80], [7, 80], [8, 100], [9, 100], [10, 140], [11, Infinity]];
/** A step of men on their way to their place. */
const STEP = 110;
/** How far a beast leaps towards its enemy. */
const LEAP = 34;
/** Not all fall at the same moment. */
const WAVES = 3;
/** How long the fallen lie among the others. */
const LYING = 1600;

/** An army as a block of soldiers. All show the same moment of their sheet, which is set on the block once for all. */
export class FightArmy extends FightActor {
  readonly isGen = false;
  override readonly isBoss: boolean;
  protected readonly heart: number;
  private readonly troop: TroopEntry;
  private readonly soldiers: DisplayObject[] = [];
  /**
   * Indexes into `soldiers`, as of the last `stand()`. The fallen keep their place in that array
   * and only turn invisible.
   */
  private down: readonly number[] = [];
  private readonly group = breathGroup();
  /**
   * Set by `attack()` and cleared by `breathe()`, so that `hurt()` and `cheer()` do not break into
   * a soldiers' blow.
   */
  private strikes = false;
  private readonly poses = new Poses((picture) => this.body.element.style.setProperty('--at', this.boxOf(picture)));
  private boxOf: (picture: number) => string = () => '0 0';

  constructor(vo: FightGeneralVo, private readonly depth: number) {
    super(vo);
    const { armyParam, NPC_PETTYPE } = FightConst.getInstance();
    this.troop = armyParam[`t${vo.tId}`]!;
    this.isBoss = NPC_PETTYPE.includes(vo.tId);
    this.heart = this.troop.pType ? 10 : 62 * depth;
    this.plate.txfName.visible = !this.troop.pType;
    if (this.troop.pType) this.lead(troopPicture(vo)!);
    else this.drawUp(troopPicture(vo)!);
    this.stand();
  }

  /** One beast is the whole army. */
  private lead(source: string): void {
    const beast = this.body.addChild(new Picture());
    beast.look = 'fight-beast';
    beast.source = source;
    this.soldiers.push(beast);
  }

  private drawUp(source: string): void {
    const { width = 0, frames = [0, 0, 1] as const } = resources.sizeOf(source) ?? {};
    const [w, h] = frames;
    const row = Math.round(width / w);
    // Gives the offset of a picture in a sheet read row by row. With frames of 100 by 80 and 8 in
    // a row, picture 10 lies at -200px -80px.
    this.boxOf = (picture) => `${-(picture % row) * w}px ${-Math.floor(picture / row) * h}px`;
    const style = this.body.element.style;
    for (const [name, value] of Object.entries({ '--w': `${w}px`, '--h': `${h}px`, '--sheet-w': `${width}px`, '--depth': this.depth })) style.setProperty(name, String(value));
    void resources.load(source).then(() => style.setProperty('--sheet', `url("${resources.urlOf(source)}")`));
    for (const place of blockOf(this.troop, this.depth, w)) {
      const soldier = this.body.addChild(new DisplayObject());
      soldier.look = 'fight-soldier';
      this.soldiers.push(Object.assign(soldier, place));
    }
    this.breathe();
  }

  protected march(milliseconds: number): void {
    const steps = Math.round(milliseconds / STEP);
    // An 880 ms march makes 8 steps, showing pictures 5, 1, 5, 1 and so on.
    if (!this.troop.pType && this.troop.sound !== 'trebfire') this.poses.play(Array.from({ length: steps }, (_, i) => [i % 2 ? 1 : 5, STEP] as const), () => this.breathe());
  }

  private breathe(picture = 0): void {
    this.strikes = false;
    this.poses.play([[picture, untilBreath(this.group)]], () => this.breathe(1 - picture));
  }

  /** Who is just striking himself does not reel. */
  override hurt(weight?: number): void {
    super.hurt(weight);
    if (!this.strikes && !this.troop.pType) this.poses.play(HIT, () => this.breathe());
  }

  attack(landing: number): void {
    this.strikes = true;
    const beast = !!this.troop.pType;
    if (!beast) this.poses.play(strikeOf(landing), () => this.breathe());
    const leap = `translateX(${beast ? LEAP : FightConst.getInstance().attForward}px)`;
    // The foremost point at 0.4 of 2.5 landings falls on the landing itself: a blow that lands
    // after 400 ms moves for 1000 and is furthest at 400.
    this.move([{ transform: 'none' }, { transform: leap, offset: 0.4 }, { transform: 'none' }], landing * 2.5);
  }

  cheer(times = 3): void {
    // `flat()` opens one level only, so the pairs of picture and time stay whole.
    if (!this.troop.pType && this.currentNum && !this.strikes) this.poses.play(Array<typeof CHEER>(times).fill(CHEER).flat(), () => this.breathe());
  }

  halt(): void {
    this.poses.stop();
  }

  protected stand(): void {
    this.plate.explain();
    // If 3 and 5 were down and now 5 and 7 are, 7 is `gone` and 3 is `back`, while 5 is left as it
    // lies.
    const now = fallen(this.troop.num, this.currentNum, this.vo.total);
    const gone = now.filter((i) => !this.down.includes(i));
    const back = this.down.filter((i) => !now.includes(i));
    // The constructor calls this before the army is on a stage. Losses from earlier are then
    // hidden at once instead of being played as falls.
    const first = !this.stage;
    this.down = now;
    // Later losses are dealt out in turn: seven men fall as 3, 2 and 2, at 0, 120 and 240 ms.
    if (first) for (const i of gone) this.soldiers[i].alpha = 0;
    else for (let wave = 0; wave < WAVES; wave++) this.fall(gone.filter((_, i) => i % WAVES === wave), wave * 120);
    for (const i of back) this.rise(this.soldiers[i]);
    this.loosen();
    if (this.currentNum) return;
    if (first) this.vanish();
    else this.leaveField(1000 * FightConst.getInstance().resposeGap + 600);
  }

  /** The fewer they are, the wider they stand. */
  private loosen(): void {
    // With 4 of 8 down the factor is 0.15, so a man 40px from the middle moves 6px outwards. The
    // middle lies halfway between the first and last soldier. `translate` adds to the `transform`
    // of a fall and does not replace it.
    const wider = (0.3 * this.down.length) / this.soldiers.length;
    const [first, last] = [this.soldiers[0], this.soldiers[this.soldiers.length - 1]];
    for (const { x, y, element } of this.soldiers) element.style.translate = `${(x - (first.x + last.x) / 2) * wider}px ${(y - (first.y + last.y) / 2) * wider}px`;
  }

  private fall(who: readonly number[], after: number): void {
    if (who.length) agenda.after(after, () => this.throwDown(who));
  }

  private throwDown(who: readonly number[]): void {
    /** Meanwhile some may have recovered. */
    const lying = (): DisplayObject[] => who.filter((i) => this.down.includes(i)).map((i) => this.soldiers[i]);
    if (this.troop.pType) return void lying()[0]?.element.animate([{ opacity: 1 }, { transform: 'translateY(30px) scale(1,.8)', opacity: 0 }], { duration: 700, fill: 'forwards' });
    for (const { element } of lying()) {
      element.classList.add('fallen');
      const [far, aside, turn] = [10 + Math.random() * 30, Math.random() * 16 - 8, Math.random() * 24 - 12];
      // `forwards` keeps the man where he landed until `rise()` cancels it. He leaves the ground
      // after 80 + 0.3 * 560 = 248 ms, just as picture 8 comes up at 240.
      element.animate(
        [
          { transform: 'none' },
          { transform: 'none', offset: 0.3 },
          { transform: `translate(${-far * 0.6}px,${aside - 8 - Math.random() * 14}px)`, offset: 0.62 },
          { transform: `translate(${-far}px,${aside}px) rotate(${turn}deg)` },
        ],
        { duration: 560, delay: 80, fill: 'forwards' },
      );
    }
    // An `--at` on the man himself overrides the one inherited from the body, so the others can
    // breathe while he falls.
    new Poses((picture) => lying().forEach(({ element }) => element.style.setProperty('--at', this.boxOf(picture)))).play([[6, 80], ...FALL]);
    for (const i of who) agenda.after(LYING + Math.random() * 500, () => this.down.includes(i) && (this.soldiers[i].alpha = 0));
  }

  private rise(man: DisplayObject): void {
    man.element.classList.remove('fallen');
    // Must come before the fade below, or that would be cancelled too. Without it the filled fall
    // would keep him on the ground.
    for (const movement of man.element.getAnimations()) movement.cancel();
    man.element.style.removeProperty('--at');
    man.alpha = 1;
    man.element.animate([{ opacity: 0 }, { opacity: 1 }], 500);
  }
}
