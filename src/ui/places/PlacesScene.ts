import { Scene } from '../../core/Scene';
import { TimerManager } from '../../core/TimerManager';
import { WndUtils } from '../../core/WndUtils';
import { OperatorEventType } from '../../modules/operator/OperatorEventType';
import { OperatorWinType } from '../../modules/operator/OperatorWinType';
import type { Button } from '../../platform/controls/Button';
import type { Group } from '../../platform/controls/Group';
import type { TouchPoint } from '../../platform/display/events';
import { Tween } from '../../platform/tween';
import { offerTurns } from '../utils/Pages';
import type { Place } from './Place';
import { PlacesPage } from './PlacesPage';
import { spots } from './spots';

const SECONDS = 0.3;
/** So long after a swipe a touch still belongs to it. */
const CALM = 300;
/** A finger that moved less than this did not swipe. */
const STEADY = 6;

/** A scroll with many places, drawn along by a finger page by page. Any swipe turns the page. */
export abstract class PlacesScene extends Scene {
  /** A page is being drawn along: places do not hear touches. */
  static isInScroll = false;
  declare _list: Group;
  declare btnClose: Button;
  declare btnBack: Button;
  declare btnOnward: Button;
  protected pages: PlacesPage[] = [];
  curPage = 1;
  private posBeginX?: number;
  private beginScrollX = 0;

  /** Asks how the places are. */
  protected abstract askMap(): void;
  /** What lies on the scroll, in its order. */
  protected abstract get entries(): readonly { nID: number; nLevel: number }[];
  protected abstract makePlace(): Place;
  /** The painting of a page, from 0. */
  protected abstract paintingOf(page: number): string;

  protected override initView(): void {
    this._list.moving = true;
    this._list.touchEnabled = true;
    this._list.on('begin', this.onBegin, this).on('move', this.onMove, this).on('end', this.onEnd, this).on('cancel', this.onEnd, this).on('releaseOutside', this.onEnd, this);
    this.btnBack.on('tap', () => this.turnTo(this.curPage - 1));
    this.btnOnward.on('tap', () => this.turnTo(this.curPage + 1));
    this.btnClose.on('tap', () => WndUtils.openByEvent(OperatorEventType.OPEN_OPERATOR, OperatorWinType.ZhengTing_WNd));
  }

  protected override comeBack(): void {
    this.askMap();
  }

  protected buildPages(): void {
    const { entries } = this;
    this._list.removeChildren();
    this.pages = Array.from({ length: Math.ceil(entries.length / spots.length) }, (_, page) =>
      this._list.addChild(new PlacesPage(entries.slice(page * spots.length, (page + 1) * spots.length), () => this.makePlace(), this.paintingOf(page))));
    this.curPage = 1;
    this.layPages();
  }

  protected refreshObj(): void {
    for (const { places } of this.pages) for (const place of places) place.refresh();
  }

  protected override $onResize(): void {
    super.$onResize();
    if (this.created) this.layPages();
  }

  private layPages(): void {
    this.pages.forEach((page, i) => Object.assign(page, { x: i * this.width, width: this.width }));
    Tween.kill(this._list);
    this._list.x = -(this.curPage - 1) * this.width;
    this.showWays();
  }

  private showWays(): void {
    offerTurns(this.btnBack, this.btnOnward, this.curPage, this.pages.length);
    // The keyboard would draw another page into view.
    this.pages.forEach(({ element }, i) => (element.inert = i !== this.curPage - 1));
  }

  private onBegin({ stageX }: TouchPoint): void {
    Tween.kill(this._list);
    this.posBeginX = stageX;
    this.beginScrollX = this._list.x;
  }

  private onMove({ stageX }: TouchPoint): void {
    if (this.posBeginX === undefined) return;
    const moved = stageX - this.posBeginX;
    if (Math.abs(moved) > STEADY) PlacesScene.isInScroll = true;
    if (PlacesScene.isInScroll) this._list.x = this.beginScrollX + moved;
  }

  private onEnd({ stageX }: TouchPoint): void {
    if (this.posBeginX === undefined) return;
    const step = PlacesScene.isInScroll ? Math.sign(this.posBeginX - stageX) : 0;
    this.posBeginX = undefined;
    TimerManager.instance.doOnce(CALM, () => (PlacesScene.isInScroll = false), this);
    this.turnTo(this.curPage + step);
  }

  /** Beyond the first and the last page it springs back. */
  protected turnTo(page: number): void {
    this.curPage = Math.min(Math.max(page, 1), this.pages.length);
    this.showWays();
    Tween.to(this._list, SECONDS, { x: -(this.curPage - 1) * this.width });
  }
}
