import { DispatchedEvent } from '../platform/EventDispatcher';
import type { DisplayObject } from '../platform/display/DisplayObject';
import type { WindowBase } from './WindowBase';

/** The number of a window in its module's table. Where the window is given something, it comes with the view that it opens. */
export type WinType<V extends WindowBase<any> = any> = number & { readonly opens?: V };
/** What a window is given. */
export type DataOf<W> = W extends { readonly opens?: infer V extends WindowBase<any> } ? V['data'] : undefined;
/** All that goes along when a window is asked for. */
export type Handed<W> = undefined extends DataOf<W> ? [data?: DataOf<W>, options?: Partial<UIParam>] : [data: DataOf<W>, options?: Partial<UIParam>];

/** How a view stands on the screen. */
export interface ViewOptions {
  /** Distances from its usual place. */
  xOffset?: number;
  yOffset?: number;
  /** Whether nothing beneath it can be touched. */
  isModal?: boolean;
  /** Whether a touch outside closes it. */
  touchClose?: boolean;
  dragable?: boolean;
  /** Where it shrinks to when it closes. */
  miniSizeTarget?: DisplayObject;
}

/** A request to open, close or toggle one of a module's views. */
export class UIParam implements ViewOptions {
  static readonly AUTO = 0;
  static readonly SHOW = 1;
  static readonly CLOSE = 2;

  showType = UIParam.SHOW;
  /** Whether the open windows (not the scenes) close first. */
  closeOther = false;
  xOffset = 0;
  yOffset = 0;
  isModal = true;
  touchClose = true;
  dragable = false;
  miniSizeTarget?: DisplayObject;

  constructor(readonly winType = 0, readonly injectData?: any, options: Partial<UIParam> = {}) {
    Object.assign(this, options);
  }
}

/** Carries a `UIParam` on the UI bus, under the name of a module's open event. */
export class UIParamEvent extends DispatchedEvent {
  constructor(type: string, readonly param: UIParam) {
    super(type);
  }
}
