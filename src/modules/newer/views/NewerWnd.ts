import { GlobalModel } from '../../../core/GlobalModel';
import { Scene } from '../../../core/Scene';
import { TimerManager } from '../../../core/TimerManager';
import { WndUtils } from '../../../core/WndUtils';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { AnchorPointPosType } from '../../../ui/effects/AnchorPointPosType';
import { BitmapMovie } from '../../../ui/effects/BitmapMovie';
import { LoginEventType } from '../../login/LoginEventType';
import { LoginWinType } from '../../login/LoginWinType';

/** The pictures by the pages on which they stand together. The last page leads to the making of the role. */
const PAGES = [[1, 2, 3], [4, 5, 6], [7]];
const LAST = 7;
const PAUSE = 3000;

/** The story before the game, told in pictures. It goes on by itself within a page, or with a tap. */
export class NewerWnd extends Scene {
  declare step1: Picture;
  declare step2: Picture;
  declare step3: Picture;
  declare step4: Picture;
  declare step5: Picture;
  declare step6: Picture;
  declare step7: Picture;
  declare lblNext: Label;
  declare effCon: Group;
  /** The picture that comes next. */
  private next = 1;

  protected override initView(): void {
    if (GlobalModel.instance.spName === 'lumbrix') this.step7.source = 'newer_page301_lx';
    const onward = new BitmapMovie('newer_btn', 10, AnchorPointPosType.CENTER);
    onward.x = this.effCon.width >> 1;
    onward.y = this.effCon.height >> 1;
    this.effCon.addChild(onward).play();
    this.on('tap', this.advance, this);
  }

  protected override updateWindow(): void {
    this.next = 1;
    this.advance();
  }

  protected override removeEvents(): void {
    super.removeEvents();
    TimerManager.instance.clearTimer(this.advance, this);
  }

  private advance(): void {
    const timers = TimerManager.instance;
    timers.clearTimer(this.advance, this);
    const current = this.next++;
    if (current > LAST) return this.toRole();
    const page = PAGES.find((pictures) => pictures.includes(current))!;
    for (let i = 1; i <= LAST; i++) this[`step${i}` as 'step1'].visible = i <= current && page.includes(i);
    this.effCon.visible = current === LAST;
    // A full page waits for the reader.
    this.lblNext.visible = current !== LAST && current === page.at(-1);
    if (!this.lblNext.visible) timers.doOnce(PAUSE, this.advance, this);
  }

  private toRole(): void {
    this.close();
    WndUtils.openByEvent(LoginEventType.MSG_OPEN_LOGIN, LoginWinType.CREATE_ROLE_WIN);
  }
}
