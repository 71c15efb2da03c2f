import { Picture } from '../../../platform/controls/Picture';
import { DisplayObject } from '../../../platform/display/DisplayObject';
import { resources } from '../../../platform/resources';
import { AnchorPointPosType } from '../../../ui/effects/AnchorPointPosType';
import { BitmapMovie } from '../../../ui/effects/BitmapMovie';
import { FightConst } from '../FightConst';
import type { FightGeneralVo } from '../FightGeneralVo';
import { figurePlaces } from '../figurePlaces';
import { strikeOf } from '../formation';
import { troopPicture, warPictures } from '../pictures';
import { breathGroup, Poses, untilBreath, type Moment } from './Poses';

const HIT: readonly Moment[] = [[0, 160], [1, 80]];
const FALL: readonly Moment[] = [[0, 160], [1, 80], [2, 100], [3, 100], [4, 140], [5, Infinity]];
const CHEER: readonly Moment[] = [[6, 260], [7, 260]];
/** Where the sheet of what befalls him lies. */
const FATE = [-150, -80];
/** What he does, with the number of its sheet on foot and in the saddle, and its place in `figurePlaces`. */
const sheets = { rest: ['01', '03', 4, 0], strike: ['02', '04', 6, 2], run: ['05', '03', 8, 0], fate: ['06', '07', -1, -1] } as const;
type Deed = keyof typeof sheets;

/** A general as he stands in battle and rides over land: on foot, on his horse, or the beast that he leads. He looks to the right. */
export class Role extends DisplayObject {
  private readonly _shadow = this.addChild(new Picture());
  private readonly _horse = this.addChild(new BitmapMovie(null, 0, AnchorPointPosType.CENTER));
  private readonly _body = this.addChild(new BitmapMovie(null, 0));
  private readonly _imgPet = this.addChild(new Picture());
  private warPic = 0;
  private horPic = 0;
  private readonly group = breathGroup();
  /** He strikes or runs, and does nothing else meanwhile. */
  private busy = false;
  lies = false;
  /** Ends when he can be seen. */
  arrival = Promise.resolve();
  private flight?: Animation;
  private readonly poses = new Poses((picture) => this._body.gotoAndStop(picture + 1));
  private readonly gait = new Poses((picture) => this._horse.gotoAndStop(picture + 1));

  constructor() {
    super();
    this._shadow.y = 118;
    this._horse.y = 80;
    this._imgPet.look = 'fight-beast';
    this.on('removed', this.halt, this);
  }

  setData(record: Pick<FightGeneralVo, 'nPic' | 'genId' | 'horseId' | 'dir'> & { tId?: number }): void {
    const { tId = 0 } = record;
    const beast = FightConst.getInstance().armyParam[`t${tId}`]?.pType;
    [this.warPic, this.horPic] = beast ? [0, 0] : warPictures(record);
    this._imgPet.source = beast ? troopPicture({ ...record, tId })! : '';
    this._shadow.source = beast ? '' : this.horPic ? 'scenRole_horseShadow' : 'scenRole_manShadow';
    this._shadow.x = this.horPic ? -75 : -60;
    this._horse.visible = !!this.horPic;
    this._body.visible = !beast;
    this.stay();
    // He may be sent off at once, and needs other pictures then.
    this.arrival = Promise.resolve().then(() => this.appear());
  }

  /** Man, horse and shadow come together. What doesn't come at all hides nobody. */
  private async appear(): Promise<void> {
    const pictures = [this._shadow.source, this._body.frames, this._horse.frames, ...this.sheetsOf('rest')].filter((name) => typeof name === 'string' && !!name) as string[];
    this.visible = pictures.every((name) => resources.get(name));
    await Promise.all(pictures.map((name) => resources.load(name)));
    this.visible = true;
  }

  /** What he will do is there before he does it. */
  prepare(): void {
    for (const deed of ['strike', 'run', 'fate'] as const) for (const sheet of this.sheetsOf(deed)) void resources.load(sheet);
  }

  /** The man, and his horse. */
  private sheetsOf(deed: Deed): string[] {
    const [foot, saddle] = sheets[deed];
    if (!this.horPic) return this.warPic ? [`scenRole_m${this.warPic}${foot}`] : [];
    return [`scenRole_m${this.warPic}${saddle}`, `scenRole_h${this.horPic}${deed === 'rest' ? '01' : '03'}`];
  }

  /** Until its pictures have come he just stands. */
  private can(deed: Deed): boolean {
    return !!this.warPic && this.sheetsOf(deed).every((sheet) => resources.get(sheet));
  }

  private wear(deed: Deed): void {
    const [, , onFoot, mounted] = sheets[deed];
    const at = this.horPic ? mounted : onFoot;
    const places = figurePlaces[this.warPic - 1];
    [this._body.frames] = this.sheetsOf(deed);
    [this._body.x, this._body.y] = at < 0 || !places ? FATE : places.slice(at);
  }

  /** At ease, breathing. */
  stay(): void {
    this.busy = false;
    if (!this.warPic) return;
    this.wear('rest');
    this.gait.stop();
    if (this.horPic) this._horse.frames = `scenRole_h${this.horPic}01`;
    this.breathe();
  }

  private breathe(picture = 0): void {
    this._horse.gotoAndStop(picture + 1);
    this.poses.play([[picture, untilBreath(this.group)]], () => this.breathe(1 - picture));
  }

  run(): void {
    if (!this.warPic) return;
    this.busy = true;
    this.wear('run');
    const step = (): void => this.poses.play(this.horPic ? [[0, 170], [1, 170]] : [[0, 125], [1, 125], [2, 125], [3, 125]], step);
    step();
    this.gallop();
  }

  private gallop(): void {
    if (!this.horPic) return;
    this._horse.frames = `scenRole_h${this.horPic}03`;
    this.gait.play([[0, 110], [1, 110], [2, 110], [3, 110]], () => this.gallop());
  }

  /** The sheet of a strike begins with the breath. */
  attack(landing: number): void {
    if (!this.can('strike')) return;
    this.busy = true;
    this.wear('strike');
    this.poses.play(strikeOf(landing).map(([picture, milliseconds]) => [(picture + 5) % 6, milliseconds] as const), () => this.stay());
    this.gallop();
  }

  hit(): void {
    if (!this.busy) this.befall(HIT, () => this.stay());
  }

  /** His horse runs away without him, as does a beast that nobody rides. */
  fall(): void {
    this.lies = true;
    this.befall(FALL);
    this.gallop();
    const runaway = this.horPic ? this._horse : this._imgPet;
    this.flight = runaway.element.animate([{ transform: 'none', opacity: 1 }, { transform: 'translateX(-260px)', opacity: 0 }], { duration: 900, delay: 240, easing: 'ease-in', fill: 'forwards' });
  }

  /** One who recovers is on his feet again, and has his horse back. */
  rise(): void {
    if (!this.lies) return;
    this.lies = false;
    this.flight?.cancel();
    this.stay();
  }

  cheer(times: number): void {
    if (!this.busy) this.befall(Array<typeof CHEER>(times).fill(CHEER).flat(), () => this.stay());
  }

  private befall(moments: readonly Moment[], then?: () => void): void {
    if (!this.can('fate')) return;
    this.wear('fate');
    this.poses.play(moments, then);
  }

  halt(): void {
    this.poses.stop();
    this.gait.stop();
  }
}
