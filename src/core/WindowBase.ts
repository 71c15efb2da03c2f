import { Component } from '../platform/display/Component';
import type { DisplayObject } from '../platform/display/DisplayObject';
import type { TouchPoint } from '../platform/display/events';
import type { Stage } from '../platform/display/Stage';
import { reportFailure } from '../platform/failure';
import { hand } from '../platform/hand';
import { GEvent } from './GEvent';
import { announce, type EventName, type Given } from './GEventDispatcher';
import { GlobalMessage } from './GlobalMessage';
import { LayerType } from './LayerType';
import { listen } from './listen';
import { StageManager } from './StageManager';
import type { ViewOptions } from './UIParam';
import { WindowManager } from './WindowManager';

/**
 * What windows and scenes have in common. `initView` runs once, when the parts of the skin are there. Each time the view
 * comes on the stage follow `addEvents`, `updateWindow` with its data, and `appear`; when it leaves, `removeEvents`.
 */
export class WindowBase<D = any> extends Component {
  protected _data!: D;
  protected _modal = false;
  protected _dragable = false;
  protected _touchClose = true;
  protected _xOffset = 0;
  protected _yOffset = 0;
  protected _miniSizeTarget?: DisplayObject;
  /** Closing only hides the view. */
  protected _needCache = false;
  protected _needShowOpenEff = false;
  protected _needShowCloseEff = false;

  constructor() {
    super();
    this.touchEnabled = true;
    this.on('added', this.onAddToStage, this).on('removed', this.onRemoveFromStage, this);
  }

  get data(): D {
    return this._data;
  }

  get modal(): boolean {
    return this._modal;
  }

  get isScene(): boolean {
    return false;
  }

  /** Where the view stands. */
  get layer(): string {
    return this.isScene ? LayerType.SCENE : LayerType.WINDOW;
  }

  /** One that is open already, or only hidden, takes the new data. */
  show(data: D, options: ViewOptions = {}): void {
    const open = !!this.stage;
    const isHidden = open && !this.visible;
    this._data = data;
    this._modal = options.isModal ?? true;
    this._xOffset = options.xOffset ?? 0;
    this._yOffset = options.yOffset ?? 0;
    this._touchClose = options.touchClose ?? false;
    this._dragable = options.dragable ?? false;
    this._miniSizeTarget = options.miniSizeTarget;
    this.visible = true;
    WindowManager.instance.showWindow(this);
    if (isHidden) hand.present(() => this.refresh());
    else if (open) this.refresh();
    if (isHidden || !open) this.startle();
    GlobalMessage.getInstance().told++;
    announce(GEvent.MSG_WINDOWS_SHOW_OR_CLOSE, true);
  }

  close(..._args: unknown[]): void {
    if (this.stage && this.visible) {
      hand.lose(this.element);
      this.startle();
    }
    this.destroy();
    if (this._needCache) {
      this.visible = false;
      WindowManager.instance.updateOverlayer();
    } else WindowManager.instance.forget(this);
    announce(GEvent.MSG_WINDOWS_SHOW_OR_CLOSE, false);
  }

  private startle(): void {
    hand.startle(this._modal ? undefined : this.element);
  }

  adjustPosition(xOffset = 0, yOffset = 0): void {
    this.x = Math.round((StageManager.instance.stageWidth - this.width) / 2) + xOffset;
    this.y = Math.round((StageManager.instance.stageHeight - this.height) / 2) + yOffset;
  }

  /** The parts of the skin are there. Here a view attaches itself to them, and says with `listen` what it hears. */
  protected initView(): void {}
  protected updateWindow(_data: D): void {}
  protected destroy(): void {}

  /** Hears an event of the global bus whenever the view is on the stage. */
  protected listen<E extends EventName>(type: E, handler: (...args: Given<E>) => void): void {
    listen(this, type, handler);
  }

  protected addEvents(): void {
    StageManager.instance.stage.on('begin', this.onStageFinger, this).on('resize', this.$onResize, this);
    this.$onResize();
  }

  protected removeEvents(): void {
    StageManager.instance.stage.off('begin', this.onStageFinger, this).off('resize', this.$onResize, this);
  }

  protected appear(): void {
    this.adjustPosition(this._xOffset, this._yOffset);
  }

  protected $onResize(): void {
    this.adjustPosition(this._xOffset, this._yOffset);
  }

  protected override childrenCreated(): void {
    this.initView();
  }

  protected override enter(stage: Stage): void {
    hand.present(() => super.enter(stage));
  }

  protected onAddToStage(): void {
    this.addEvents();
    this.refresh();
  }

  /** Fills and places the view. A view that cannot be filled still stands there and can be closed. */
  protected refresh(): void {
    try {
      this.updateWindow(this._data);
    } catch (error) {
      reportFailure('updateWindow', this, error);
    }
    this.appear();
  }

  protected onRemoveFromStage(): void {
    this.removeEvents();
  }

  /** An open list may hang over the window's edge. */
  protected onStageFinger(e: TouchPoint): void {
    const isBeside = e.stageX >= 0 && !this.hitTestPoint(e.stageX, e.stageY) && !this.contains(e.target);
    if (this._touchClose && isBeside && !e.defaultPrevented && WindowManager.instance.isTopWindow(this)) this.close();
  }

  /** Escape and a phone's Back. Answers whether they led anywhere. */
  stepBack(): boolean {
    if (this._touchClose) this.close();
    return this._touchClose;
  }
}
