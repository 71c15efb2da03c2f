import { Picture } from '../../../platform/controls/Picture';
import type { DisplayObject, Point } from '../../../platform/display/DisplayObject';
import { PracticeModel } from '../../../models/PracticeModel';
import { PracticeSkillUtils } from '../../../models/PracticeSkillUtils';
import { sentence } from '../../../rules/LangPack2';
import { playOnce } from '../../../ui/sound/playOnce';
import type { EffectEntry } from '../effects';
import { FightConst } from '../FightConst';
import { effectPicture, petPicture } from '../pictures';
import type { Hit } from '../steps';
import { agenda } from './agenda';
import type { FightActor } from './FightActor';
import type { FightMovie } from './FightMovie';
import { FightSkill } from './FightSkill';
import { FightSkillShowDlg, type SkillBanner } from './FightSkillShowDlg';
import { flight } from './flight';
import { FightBloodTxt, FightSkillText, passAway } from './passing';

/** A strike at a distance: the picture that flies, when it leaves, how long it is on its way, and how high. */
const missiles: Record<string, { picture: string; leaves: number; way: number; height: number; sound: readonly string[]; soundAt: number }> = {
  shout: { picture: 'war_gust', leaves: 110, way: 150, height: 0, sound: ['strike01', 'strike02', 'strike03'], soundAt: 100 },
  gongjian: { picture: 'fight_arrows', leaves: 60, way: 200, height: 36, sound: ['gongjian1'], soundAt: 60 },
  trebfire: { picture: 'fight_stones', leaves: 260, way: 520, height: 150, sound: ['trebfire'], soundAt: 0 },
};
/** Those that are drawn looking to the left. */
const REVERSED = [65, 68, 102, 103];
/** What they hit goes on burning. */
const BURNING = [10, 66, 67, 69, 70, 71, 101];
/** How the number of a loss looks that is not from a blow. */
const lossLooks: Partial<Record<Hit['by'], string>> = { skill: 'magic', reply: 'magic', horse: 'magic', beast: 'spirit' };
/** How large a share of an army must fall that the earth trembles. */
const HEAVY = 0.25;

/** Shows what happens in a battle, one thing at a time: a strike, a skill, a beast, a number. What it costs stands in the hits. */
export class FightCommander {
  constructor(private readonly movie: FightMovie) {}

  actor(id: number): FightActor | undefined {
    return this.movie.getArmy(id);
  }

  private show<T extends DisplayObject>(thing: T, group = this.movie._effectGroup): T {
    return group.addChild(thing);
  }

  /** An army strikes another. Gives the milliseconds until the blow lands; it may be asked to land `within` others. A skill may fly in place of the blow. */
  makeAttack(user: number, target: number, { within, flies = false }: { within?: number; flies?: boolean } = {}): number {
    const [from, to] = [this.actor(user), this.actor(target)];
    if (!from || !to) return 0;
    const { armyParam } = FightConst.getInstance();
    const { tId, dir } = from.getData();
    if (within === undefined) from.plate.stepForward();
    if (from.isBoss) {
      from.attack(FightConst.getInstance().motionGap * 2000);
      return this.bossAttack(`m9${tId}`, from, to, dir);
    }
    const own = from.isGen ? undefined : missiles[armyParam[`t${tId}`]!.sound];
    const { picture, leaves, way, height, sound, soundAt } = own ?? missiles.shout;
    const usual = FightConst.getInstance().motionGap * 2000;
    const lands = within ?? Math.max(usual, leaves + way);
    from.attack(Math.min(lands, usual));
    const late = Math.max(0, lands - leaves - way);
    // Generals and beasts strike without a sound.
    if (own) agenda.after(late + soundAt, () => playOnce(sound[Math.floor(Math.random() * sound.length)]));
    if (!flies) agenda.after(Math.max(0, lands - way), () => this.launch(picture, from, to, Math.min(way, lands), height));
    return lands;
  }

  /** Something flies from one army to another, and is gone. */
  private launch(picture: string, from: FightActor, to: FightActor, milliseconds: number, height: number): void {
    const missile = this.show(new Picture());
    missile.source = picture;
    missile.look = 'fight-missile';
    missile.element.animate(flight(from.middle, to.middle, height), milliseconds).onfinish = () => missile.removeFromParent();
  }

  private bossAttack(key: `m9${number}`, from: FightActor, to: FightActor, dir: number): number {
    const entry = FightConst.getInstance().armyParam[key];
    if (!entry) return 0;
    this.show(new FightSkill(effectPicture(key)!, dir)).play(entry, from.middle, to.middle);
    return FightSkill.landing(entry);
  }

  /** A skill with its title, sound and picture on everybody whom it meets. Gives the milliseconds until it works. */
  useSkill(skill: number, user: number, targets: readonly number[], { title = true, awakeLevel = 0 } = {}): number {
    const entry = FightConst.getInstance().armyParam[`s_${skill}`];
    const from = this.actor(user);
    if (!entry || !from) return 0;
    if (title) this.showSkillTitle(user, `${entry.name}${awakeLevel || ''}`);
    playOnce(entry.sound);
    const others = targets.map((id) => this.actor(id)).filter((actor) => !!actor);
    const places = entry.on === 0 ? [from] : others;
    if (entry.Func) this.mark(entry, entry.on === 1 ? others : [from]);
    if (!entry.source || from.isBoss) return 0;
    const dir = from.getData().dir * (REVERSED.includes(skill) ? -1 : 1);
    for (const place of places) {
      const picture = new FightSkill(effectPicture(`s_${skill}`)!, dir);
      const lower = ({ x, y }: Point): Point => ({ x, y: y + (entry.offsetY ?? 0) });
      if (entry.on === 3) this.show(picture).play(entry, lower(from.middle), lower(place.middle));
      else this.show(picture).play(entry, lower(place.middle));
    }
    const landing = FightSkill.landing(entry);
    if (BURNING.includes(skill)) agenda.after(landing, () => others.forEach(({ middle: { x, y } }) => this.passing('war_blaze', x, y, 'fight-blaze')));
    return landing;
  }

  /** Sure to dodge, sure to hit, struck by surprise: the army itself shows it. */
  private mark({ Func }: EffectEntry, actors: readonly FightActor[]): void {
    const looks: Partial<Record<string, string>> = { jinkHandle: 'jink', hitHandle: 'sure', surpriseHandle: 'surprise' };
    const look = looks[Func!];
    if (look) for (const actor of actors) actor.mark(look);
  }

  /** What an army does is named over it. A beast of the wild has no name for it. */
  private showSkillTitle(army: number, text: string, look?: string): void {
    if (!this.actor(army)?.isBoss) this.title(army, text, look);
  }

  private title(army: number, text: string, look = ''): void {
    const actor = this.actor(army);
    if (!actor) return;
    // One who shows several skills shows them one above the other.
    const others = this.movie._effectGroup.children.filter((thing) => thing instanceof FightSkillText && thing.army === army).length;
    this.show(new FightSkillText(army, text, look, { x: actor.x, y: actor.middle.y + 30 - others * 28 }));
  }

  /** Whoever has learned it shows how he withstands. */
  showPracticeSkillTitle(army: number, level: number): void {
    if (this.has(army, level)) this.title(army, PracticeSkillUtils.getSkillNameByLv(level));
  }

  /** Whoever has learned it strikes in anger. */
  showBaqiTitle(army: number): void {
    if (this.has(army, PracticeModel.SKILL_BAQI_LEVEL)) this.title(army, sentence('practiceSkill_baqi'), 'baqi');
  }

  private has(army: number, level: number): boolean {
    const vo = this.actor(army)?.getData();
    return !!vo && PracticeSkillUtils.isEquipSkill(level, vo.practiceLevel, vo.practiceStatus);
  }

  awakeLevel(army: number): number {
    return Number(this.actor(army)?.getData().awakeLevel) || 0;
  }

  /** What was done to an army takes its effect: its number rises, and its men fall, dodge or recover. Where many are hit, the numbers leave each other room. */
  playInjued({ army, by, amount, change }: Hit, many = false): void {
    const actor = this.actor(army);
    if (!actor) return;
    const place = { x: actor.x, y: actor.middle.y - 26 };
    if (!amount) {
      actor.dodge();
      const dodge = this.show(new Picture());
      dodge.look = 'fight-dodge';
      Object.assign(dodge, { source: 'fight_shanbi' }, place);
      return passAway(dodge);
    }
    const weight = Math.abs(change) / actor.getData().total;
    const look = amount > 0 ? 'heal' : (lossLooks[by] ?? 'loss');
    this.show(new FightBloodTxt(amount, many ? 0 : weight, look, place));
    if (amount < 0) {
      this.spark(actor);
      actor.hurt(0.6 + Math.min(1, weight * 2));
      if (weight >= HEAVY) this.movie.shake(3);
    }
    actor.change(change);
    this.movie.emit('forces');
    if (actor.currentNum || !change) return;
    agenda.after(500, () => actor.currentNum || this.movie.triumph(actor.getData()));
    if (actor.isGen) agenda.after(1000 * FightConst.getInstance().resposeGap + 600, () => this.movie.resovelDieMove());
  }

  /** Where blade meets blade, at the army's front. */
  private spark(actor: FightActor): void {
    const { x, y } = actor.middle;
    const spark = this.show(new FightSkill('fight_beida', actor.getData().dir));
    spark.scaleX = spark.scaleY = 0.7;
    spark.play({ showDelay: 60, hideDelay: 100 }, { x: x + actor.getData().dir * 40, y });
  }

  /** Crystals grow round armies, and hold those who do not slip away. */
  showIce(caster: number, armies: readonly number[], touched = armies): void {
    this.useSkill(104, caster, touched, { title: false });
    agenda.after(330, () => armies.forEach((army) => this.actor(army)?.addIce()));
  }

  /** A legion shoots from far behind its own lines, one arrow after the other. */
  useJuntuan(user: number, target: number): void {
    const [from, to] = [this.actor(user), this.actor(target)];
    const { armyParam, attNum } = FightConst.getInstance();
    const entry = armyParam.s_106!;
    if (!from || !to) return;
    const { dir } = from.getData();
    this.showSkillTitle(user, entry.name!);
    playOnce(entry.sound);
    const arrows = 1 + (attNum || 4 + Math.floor(Math.random() * 4));
    for (let i = 0; i < arrows; i++) {
      const start = { x: dir === 1 ? -142 - Math.random() * 300 : 1000 + Math.random() * 300, y: -200 + Math.random() * 400 };
      const end = { x: to.middle.x + (Math.random() - 0.5) * 90, y: to.middle.y + (Math.random() - 0.5) * 60 };
      agenda.after(560 + i * 50, () => this.show(new FightSkill('fight_secondarrow', 1)).shoot(start, end, entry));
    }
  }

  /** The word for a joint attack stands between the armies, nearer to the side that strikes. */
  showHejiTitile(army: number, title: string): void {
    this.stand(title, this.actor(army)?.getData().dir === 1 ? 370 : 480, 60, 'fight-call');
  }

  /** The pets of armies show themselves over them. */
  showPet(armies: readonly number[]): void {
    for (const army of armies) {
      const actor = this.actor(army);
      const pet = actor && petPicture(actor.getData());
      if (pet) this.passing(pet, actor.x, actor.middle.y, 'fight-pet').element.classList.toggle('mirrored', actor.getData().dir < 0);
    }
  }

  /** The tiger steps between the armies. */
  showTiger(army: number): void {
    const attacks = this.actor(army)?.getData().dir === 1;
    this.stand('fight_tiger', attacks ? 350 : 525, 175, 'fight-tiger').element.classList.toggle('mirrored', attacks);
  }

  addSkillDlg(banner: SkillBanner): void {
    this.movie.skillDlgs.addChild(new FightSkillShowDlg(banner));
  }

  /** Beasts leap over the ranks of who called them; two stand above each other. */
  useGodSkill(caller: number, numbers: readonly number[]): void {
    const actor = this.actor(caller);
    const { armyParam } = FightConst.getInstance();
    this.showSkillTitle(caller, numbers.map((beast) => armyParam[`g_${beast}`]?.name).join(' '));
    playOnce(armyParam[`g_${numbers[0]}`]?.sound);
    if (!actor || actor.isBoss) return;
    numbers.forEach((beast, i) => {
      const picture = effectPicture(`g_${beast}`);
      if (!picture) return;
      const great = this.stand(picture, actor.getData().dir === 1 ? 10 : 410, numbers.length > 1 ? [-75, 100][i] : 0, 'fight-summon');
      great.element.classList.toggle('mirrored', actor.getData().dir < 0);
    });
    this.movie.shake(4);
  }

  /** A picture that the theme moves, until it is gone: among the armies, or before them all. */
  private passing(source: string, x: number, y: number, look: string, group = this.movie._effectGroup): Picture {
    const picture = this.show(new Picture(), group);
    picture.look = look;
    Object.assign(picture, { source, x, y });
    passAway(picture);
    return picture;
  }
  private stand(source: string, x: number, y: number, look: string): Picture {
    return this.passing(source, x, y, look, this.movie._foreGroup);
  }
}
