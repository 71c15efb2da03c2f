import { DispatchedEvent } from '../EventDispatcher';
import type { DisplayObject, Point } from './DisplayObject';

/** A finger or the pointer, in units of the stage. It travels from the touched object up to the stage. */
export class TouchPoint extends DispatchedEvent<undefined> {
  declare target: DisplayObject;

  constructor(type: string, readonly stageX: number, readonly stageY: number, readonly touchId: number, bubbles = true) {
    super(type, undefined, bubbles);
  }

  private get local(): Point {
    return this.target.globalToLocal(this.stageX, this.stageY);
  }

  get localX(): number {
    return this.local.x;
  }

  get localY(): number {
    return this.local.y;
  }
}

export interface ItemTap<T = any> {
  item: T;
  index: number;
}

/** What display objects and controls announce, and with what. */
export interface UIEvents {
  added: DispatchedEvent;
  removed: DispatchedEvent;
  /** The stage has another size. */
  resize: DispatchedEvent;

  begin: TouchPoint;
  move: TouchPoint;
  end: TouchPoint;
  cancel: TouchPoint;
  tap: TouchPoint;
  /** The touch that began here ended elsewhere. */
  releaseOutside: TouchPoint;
  /** The pointer came over the object, or left it; a finger never does. */
  over: TouchPoint;
  out: TouchPoint;
  /** The pointer moved with no button held. */
  hover: TouchPoint;

  /** The player changed a value or a choice. */
  change: DispatchedEvent;
  itemTap: DispatchedEvent<ItemTap>;
  focusIn: DispatchedEvent;
  focusOut: DispatchedEvent;
  /** Enter was pressed in a field. */
  enter: DispatchedEvent;
  /** A link inside a text was touched; the data is the name it carries. */
  link: DispatchedEvent<string>;
  scroll: DispatchedEvent;
  /** A picture has arrived, or will not come. */
  loaded: DispatchedEvent<boolean>;
}
