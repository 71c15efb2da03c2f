import type { Button } from '../platform/controls/Button';
import type { Label } from '../platform/controls/Label';
import type { DisplayObject } from '../platform/display/DisplayObject';
import { callAfter } from '../platform/display/keys';
import { onPhone } from '../platform/host';
import { easing, Tween } from '../platform/tween';
import { followKeyboard } from './keyboard';
import { StageManager } from './StageManager';
import { WindowBase } from './WindowBase';

/** The frame that windows share: a part `_basePart` of every window's skin. */
export interface WindowFrame extends DisplayObject {
  wndBg?: DisplayObject;
  btnClose?: Button;
  _title?: Label;
}

/** A window over the scene, in the shared frame. */
export class NormalWnd<D = undefined> extends WindowBase<D> {
  protected static override readonly css: string = 'd t c window corners';
  declare protected _basePart: WindowFrame;
  protected _wndBg?: DisplayObject;
  declare protected _title?: Label;
  declare protected _btnClose?: Button;
  protected _needCloseBtn = true;
  protected _isFullScreen = false;
  private _hasShowCloseEff = false;
  private smallest?: number[];
  private own: [number, number] = [0, 0];
  private given: [number, number] = [0, 0];

  constructor() {
    super();
    followKeyboard(this, () => this.$onResize());
  }

  /** The smallest size, "width height", at which all still has its place: lists scroll, paintings give way. */
  set least(size: string) {
    this.smallest = size.split(' ').map(Number);
  }

  protected override initView(): void {
    if (!this._basePart) throw new Error('请检查是否有设置id=_basePart的窗口公共部分皮肤！');
    this._wndBg = this._basePart.wndBg;
    this._title ??= this._basePart._title;
    this._btnClose ??= this._basePart.btnClose;
    this.element.role = 'dialog';
    if (this._needCloseBtn) this._btnClose?.on('tap', this.onCloseBtnClickHandle, this);
  }

  protected onCloseBtnClickHandle(): void {
    this.close();
  }

  /** Also closes what stays open when the player touches beside it. */
  override stepBack(): boolean {
    if (this._touchClose || !this._needCloseBtn || !this._btnClose?.visible) return super.stepBack();
    this.onCloseBtnClickHandle();
    return true;
  }

  protected override onAddToStage(): void {
    super.onAddToStage();
    const name = this._title?.text ? this._title.element : this.element.querySelector('.label:not(:empty)');
    if (name) callAfter(this.element, name);
    if (this._needShowOpenEff) this.showOpenEffect();
  }

  protected override $onResize(): void {
    if (this._isFullScreen) {
      this.width = StageManager.instance.stageWidth;
      this.height = StageManager.instance.stageHeight;
      this.clipped = true;
    }
    super.$onResize();
  }

  /**
   * A phone shows a window as large as the screen holds it. Where its texts would still be small it comes nearer, and
   * has less room for it: never less than its skin says with `least`.
   */
  private approach(near: readonly [number, number], wide: number): void {
    // The view may have given itself another size since.
    if (this.width !== this.given[0]) this.own[0] = this.width;
    if (this.height !== this.given[1]) this.own[1] = this.height;
    const high = StageManager.instance.stageHeight;
    const fitting = ([width, height]: number[]): number => Math.min(wide / width, high / height);
    const scale = Math.min(near[1], Math.max(fitting(this.own), Math.min(near[0], fitting(this.smallest ?? this.own))));
    this.scaleX = this.scaleY = scale;
    this.element.style.setProperty('--unit', String(scale / near[1]));
    this.given = [Math.min(this.own[0], Math.floor(wide / scale)), Math.min(this.own[1], Math.floor(high / scale))];
    [this.width, this.height] = this.given;
  }

  override adjustPosition(xOffset = 0, yOffset = 0): void {
    const { stage, stageHeight } = StageManager.instance;
    if (stage.near && !this._isFullScreen) {
      const [left, wide] = stage.clearWidth;
      this.approach(stage.near, wide);
      this.x = Math.round(left + (wide - this.width * this.scaleX) / 2);
      this.y = Math.round((stageHeight - this.height * this.scaleY) / 2);
      return;
    }
    this.x = Math.round((StageManager.instance.stageWidth - this.width) / 2) + xOffset;
    this.y = Math.round((StageManager.instance.gameViewSize[1] - this.height) / 2) + yOffset;
  }

  // --- opening and closing with a movement, for the windows that ask for it

  protected showOpenEffect(): void {
    const { x, y, scaleX, scaleY } = this;
    this.play({ x: StageManager.instance.stageWidth / 2, y: StageManager.instance.stageHeight / 2, scaleX: 0.01, scaleY: 0.01 }, { x, y, scaleX, scaleY });
  }

  protected openEffectMove(): void {
    this.play({ x: -this.width }, { x: (StageManager.instance.stageWidth - this.width) / 2 });
  }

  override close(...args: unknown[]): void {
    if (this._needShowCloseEff && !this._hasShowCloseEff) {
      this.showCloseEffect();
      return;
    }
    super.close(...args);
    this.closeComplete();
  }

  protected closeComplete(): void {}

  protected showCloseEffect(): void {
    const { stageWidth, stageHeight } = StageManager.instance;
    const box = this._miniSizeTarget?.getBounds();
    const to = onPhone()
      ? { x: stageWidth }
      : { x: box ? box.x + box.width / 2 : stageWidth / 2, y: box ? box.y + box.height / 2 : stageHeight / 2, scaleX: 0.01, scaleY: 0.01 };
    this.play({}, to, () => {
      this._hasShowCloseEff = true;
      this.close();
      this._hasShowCloseEff = false;
      this.visible = false;
      this.scaleX = this.scaleY = 1;
    });
  }

  private play(from: Partial<Record<'x' | 'y' | 'scaleX' | 'scaleY', number>>, to: typeof from, onComplete?: () => void): void {
    this.moving = true;
    Tween.kill(this);
    Tween.fromTo<NormalWnd<D>>(this, 0.3, from, to, {
      ease: easing.quad.inOut,
      onComplete: () => {
        this.moving = false;
        onComplete?.();
      },
    });
  }
}
