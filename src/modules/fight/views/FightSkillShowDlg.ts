import { Label } from '../../../platform/controls/Label';
import { Picture } from '../../../platform/controls/Picture';
import { DisplayObject } from '../../../platform/display/DisplayObject';
import { passAway } from './passing';

export interface SkillBanner {
  skill: string;
  dir: number;
  /** The picture that bursts in, and whose it is. */
  hero: string;
  /** The character on the standard. */
  sign: string;
  name?: string;
  practice?: string;
}

/** How far a skill's name may hang down. */
const HANGING = 430;

/** A general bursts into the picture before his skill; its name hangs between the armies. Both go after a second. */
export class FightSkillShowDlg extends DisplayObject {
  protected static override readonly css: string = 'd fight-banner';

  constructor({ skill, dir, hero, sign, name = '', practice = '' }: SkillBanner) {
    super();
    this.look = dir === 1 ? 'attacker' : 'defender';
    passAway(this);
    const cut = this.part(new DisplayObject(), 'cut', this);
    const flag = this.part(new DisplayObject(), 'flag', cut);
    this.part(new Picture(), 'cloth', flag).source = dir === 1 ? 'war_standard' : 'war_standard2';
    this.part(new Label(), 'sign', flag).text = sign;
    this.part(new Picture(), 'hero bursting', cut).source = hero;
    const who = this.part(new DisplayObject(), 'who', cut);
    this.part(new Label(), 'name', who).text = name;
    this.part(new Label(), 'practice', who).text = practice;
    const hang = this.part(new DisplayObject(), 'hang', this);
    this.part(new Picture(), 'rod', hang).source = 'ui_rod';
    const pennon = this.part(new Label(), 'pennon', hang);
    pennon.text = skill.replace(' ', '·');
    pennon.size = Math.min(56, Math.floor(HANGING / skill.length));
  }

  private part<T extends DisplayObject>(part: T, look: string, parent: DisplayObject): T {
    part.look = look;
    return parent.addChild(part);
  }
}
