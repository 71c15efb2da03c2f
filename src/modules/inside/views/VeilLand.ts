import { TimerManager } from '../../../core/TimerManager';
import { TimeUtils } from '../../../models/TimeUtils';
import { ProgressBar } from '../../../platform/controls/bars';
import { Label } from '../../../platform/controls/Label';
import { Picture } from '../../../platform/controls/Picture';
import { Shape } from '../../../platform/controls/Shape';
import { Component } from '../../../platform/display/Component';
import { getTimer } from '../../../platform/frames';
import { sentence } from '../../../rules/LangPack2';
import { OperatorDataCache } from '../../operator/OperatorDataCache';

/** Above this a level has the higher badge. */
const LOW = 10;

/** What lies over a land: the place where it is touched, its building's name and level, and how long the work still takes. */
export class VeilLand extends Component {
  static readonly W = 200;
  static readonly H = 100;

  declare _txtName: Label;
  /** Is touched exactly where the land lies. */
  readonly diamond = new Shape();
  private _imgLv?: Picture;
  private endTime = 0;
  /** How far the work is, under the time that it still takes. */
  private bar?: ProgressBar;
  private _txtTime?: Label;

  protected override childrenCreated(): void {
    const { W, H } = VeilLand;
    this.diamond.fill(0, 0).moveTo(0, H / 2).lineTo(W / 2, 0).lineTo(W, H / 2).lineTo(W / 2, H).close();
    this.diamond.touchEnabled = true;
    this.addChildAt(this.diamond, 0);
  }

  /** Without a level the land is free; while its first construction runs a building has the level 0. */
  setLv(level = -1, name = '', isTop = false): void {
    const badge = level >= 0 && OperatorDataCache.instance.checkTipSelected;
    if (this._imgLv) this._imgLv.visible = badge;
    if (badge) (this._imgLv ??= this.addChildAt(new Picture(), 1)).source = isTop ? 'icon_lv_top' : level > LOW ? 'icon_lv_high' : 'icon_lv_low';
    this.mark('badge', badge);
    this.mark('free', level < 0);
    if (level < 0) this._txtName.text = sentence('Veil_tip');
    else if (badge) this._txtName.text = level;
    else this._txtName.textFlow = level ? [{ text: name }, { text: String(level), bold: true }] : [{ text: name }];
  }

  /** When the work on the building ends, on the clock of `getTimer`, and how many seconds it takes; 0 when nobody works on it. */
  setTime(endTime: number, seconds = 0): void {
    this.endTime = endTime;
    if (endTime && !this.bar) {
      this.bar = this.addChild(new ProgressBar());
      this.bar.look = 'attacker';
      this._txtTime = this.addChild(new Label());
      this._txtTime.look = 'time';
    }
    if (!this.bar) return;
    this.bar.maximum = seconds;
    const works = this.countDown();
    if (works) TimerManager.instance.doLoop(1000, this.countDown, this);
  }

  clear(): void {
    this.setLv();
    this.setTime(0);
  }

  private countDown(): boolean {
    const seconds = Math.floor((this.endTime - getTimer()) / 1000);
    const works = seconds > 0;
    this._txtTime!.text = works ? TimeUtils.getTimeFromInt(seconds, false) : '';
    this.bar!.value = this.bar!.maximum - seconds;
    this.mark('busy', works);
    if (!works) TimerManager.instance.clearTimer(this.countDown, this);
    return works;
  }

  private mark(look: string, on: boolean): void {
    this.element.classList.toggle(look, on);
  }
}
