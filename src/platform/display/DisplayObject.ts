import { EventDispatcher, type DispatchedEvent, type Listener } from '../EventDispatcher';
import { hand } from '../hand';
import type { Stage } from './Stage';
import type { UIEvents } from './events';

export interface Point {
  x: number;
  y: number;
}

interface Glide {
  movement: Animation;
  from: Point;
  /** The moment at which it set out. */
  since: number;
  seconds: number;
}

/** By what a thing may hang in its parent, instead of having a place of its own. */
interface Holds {
  left?: number;
  right?: number;
  top?: number;
  bottom?: number;
  horizontalCenter?: number;
  verticalCenter?: number;
}

const objects = new WeakMap<Element, DisplayObject>();
const NONE: readonly DisplayObject[] = Object.freeze([]);
const px = (value: number): string => `${value}px`;
/** What stands between edges so far outside its parent is in the middle even when it is larger than that. */
const AROUND = 9999;

/**
 * Something on the screen: an element of the page with a place, a size, children and events. It stands by `left` and
 * `top`, or by the edges of its parent; what moves with every frame sets `moving`, which the browser does much faster.
 */
export class DisplayObject extends EventDispatcher {
  /** Classes that every element of this kind carries; the look hangs on them. */
  protected static readonly css: string = 'd';

  readonly element: HTMLElement;
  parent: DisplayObject | null = null;
  private _children = NONE;
  private _stage: Stage | null = null;

  private _x?: number;
  private _y?: number;
  private _holds?: Holds;
  private _width?: number;
  private _height?: number;
  private _visible = true;
  private _alpha = 1;
  private _scaleX = 1;
  private _scaleY = 1;
  private _rotation = 0;
  private _anchorX = 0;
  private _anchorY = 0;
  private _moving = false;
  private gliding?: Glide;
  private _touchEnabled = false;

  /** Whether the children can be touched; without it a touch on them is one on this object. */
  touchChildren = true;

  constructor(tag = 'div') {
    super();
    this.element = document.createElement(tag);
    this.element.className = (this.constructor as typeof DisplayObject).css;
    objects.set(this.element, this);
  }

  /** The display object whose element holds the given one. */
  static of(element: Element | null): DisplayObject | undefined {
    for (let e = element; e; e = e.parentElement) {
      const object = objects.get(e);
      if (object) return object;
    }
    return undefined;
  }

  override on<K extends keyof UIEvents>(type: K, listener: Listener<UIEvents[K]>, owner?: unknown, priority?: number): this;
  override on(type: string, listener: Listener<any>, owner?: unknown, priority?: number): this;
  override on(type: string, listener: Listener<any>, owner?: unknown, priority?: number): this {
    // The pointer shows what can be touched.
    if (type === 'tap') this.element.classList.add('taps');
    return super.on(type, listener, owner, priority);
  }

  override dispatch(event: DispatchedEvent): boolean {
    event.target ??= this;
    for (let o: DisplayObject | null = this; o && !event.propagationStopped; o = event.bubbles ? o.parent : null) o.deliver(event);
    return !event.defaultPrevented;
  }

  // --- the tree

  get children(): readonly DisplayObject[] {
    return this._children;
  }

  get numChildren(): number {
    return this._children.length;
  }

  /** The stage, while the object stands on it. */
  get stage(): Stage | null {
    return this._stage;
  }

  addChild<T extends DisplayObject>(child: T): T {
    return this.addChildAt(child, child.parent === this ? this._children.length - 1 : this._children.length);
  }

  addChildAt<T extends DisplayObject>(child: T, index: number): T {
    if (child.parent === this) {
      this.setChildIndex(child, index);
      return child;
    }
    child.parent?.removeChild(child);
    if (this._children === NONE) this._children = [];
    const list = this._children as DisplayObject[];
    this.content.insertBefore(child.element, list[index]?.element ?? null);
    list.splice(index, 0, child);
    child.parent = this;
    if (this._stage) child.enter(this._stage);
    return child;
  }

  removeChild<T extends DisplayObject>(child: T): T {
    const index = this._children.indexOf(child);
    if (index < 0) return child;
    if (this._stage) child.leave();
    // A listener may have moved the child on already.
    if (child.parent === this) {
      (this._children as DisplayObject[]).splice(this._children.indexOf(child), 1);
      child.parent = null;
      child.element.remove();
    }
    return child;
  }

  removeChildAt(index: number): DisplayObject {
    return this.removeChild(this._children[index]);
  }

  removeChildren(): void {
    for (let i = this._children.length; i--; ) this.removeChild(this._children[i]);
  }

  getChildAt(index: number): DisplayObject | undefined {
    return this._children[index];
  }

  getChildIndex(child: DisplayObject): number {
    return this._children.indexOf(child);
  }

  setChildIndex(child: DisplayObject, index: number): void {
    const list = this._children as DisplayObject[];
    const from = list.indexOf(child);
    if (from < 0 || from === index) return;
    list.splice(from, 1);
    this.content.insertBefore(child.element, list[index]?.element ?? null);
    list.splice(index, 0, child);
  }

  contains(other: DisplayObject | null): boolean {
    for (let o = other; o; o = o.parent) if (o === this) return true;
    return false;
  }

  removeFromParent(): void {
    this.parent?.removeChild(this);
  }

  /** The element into which the children go. */
  protected get content(): HTMLElement {
    return this.element;
  }

  /** The object and all it holds now stand on the stage. */
  protected enter(stage: Stage): void {
    this._stage = stage;
    for (const child of [...this._children]) child.enter(stage);
    if (this.gliding) this.gliding.movement.startTime = this.gliding.since;
    this.emit('added');
  }

  protected leave(): void {
    for (const child of [...this._children]) child.leave();
    this.gliding?.movement.cancel();
    this.emit('removed');
    this._stage = null;
  }

  // --- place and size

  get x(): number {
    return this._x ?? this.element.offsetLeft + this._anchorX;
  }

  set x(value: number) {
    if (value === this._x) return;
    this._x = value;
    if (this._holds) this._holds.left = this._holds.horizontalCenter = undefined;
    if (this._moving) this.transform();
    else this.element.style.left = px(value - this._anchorX);
    if (this.parent) this.leaveFlow();
  }

  get y(): number {
    return this._y ?? this.element.offsetTop + this._anchorY;
  }

  set y(value: number) {
    if (value === this._y) return;
    this._y = value;
    if (this._holds) this._holds.top = this._holds.verticalCenter = undefined;
    if (this._moving) this.transform();
    else this.element.style.top = px(value - this._anchorY);
    if (this.parent) this.leaveFlow();
  }

  /** The width in units of the stage: as set, else as it stands on the screen. NaN gives it back to its content. */
  get width(): number {
    return this._width ?? this.element.offsetWidth;
  }

  set width(value: number) {
    this._width = Number.isNaN(value) ? undefined : value;
    this.element.style.width = this._width === undefined ? '' : px(value);
  }

  get height(): number {
    return this._height ?? this.element.offsetHeight;
  }

  set height(value: number) {
    this._height = Number.isNaN(value) ? undefined : value;
    this.element.style.height = this._height === undefined ? '' : px(value);
  }

  /** Distances from the parent's edges; undefined where an edge does not matter. */
  get left(): number | undefined {
    return this._holds?.left;
  }

  set left(value: number | undefined) {
    this.edge('left', value);
    this._x = undefined;
  }

  get right(): number | undefined {
    return this._holds?.right;
  }

  set right(value: number | undefined) {
    this.edge('right', value);
  }

  get top(): number | undefined {
    return this._holds?.top;
  }

  set top(value: number | undefined) {
    this.edge('top', value);
    this._y = undefined;
  }

  get bottom(): number | undefined {
    return this._holds?.bottom;
  }

  set bottom(value: number | undefined) {
    this.edge('bottom', value);
  }

  private edge(side: 'left' | 'right' | 'top' | 'bottom', value: number | undefined): void {
    this.element.style[side] = value === undefined ? '' : px(value);
    (this._holds ??= {})[side] = value;
    if (value !== undefined) this.element.classList.add('free');
  }

  /** The distance of the middle from the parent's middle. */
  get horizontalCenter(): number | undefined {
    return this._holds?.horizontalCenter;
  }

  set horizontalCenter(value: number) {
    (this._holds ??= {}).horizontalCenter = value;
    const style = this.element.style;
    style.left = px(value * 2 - AROUND);
    style.right = px(-AROUND);
    style.marginInline = 'auto';
    if (this._width === undefined) style.width = 'fit-content';
    this.element.classList.add('free');
    this._x = undefined;
  }

  get verticalCenter(): number | undefined {
    return this._holds?.verticalCenter;
  }

  set verticalCenter(value: number) {
    (this._holds ??= {}).verticalCenter = value;
    const style = this.element.style;
    style.top = px(value * 2 - AROUND);
    style.bottom = px(-AROUND);
    style.marginBlock = 'auto';
    if (this._height === undefined) style.height = 'fit-content';
    this.element.classList.add('free');
    this._y = undefined;
  }

  /** In a group that sets its children side by side, one with a place of its own leaves the row. */
  private leaveFlow(): void {
    if (this.parent!.flows) this.element.classList.add('free');
  }

  /** Whether this object places its children itself. */
  get flows(): boolean {
    return false;
  }

  get anchorOffsetX(): number {
    return this._anchorX;
  }

  set anchorOffsetX(value: number) {
    this._anchorX = value;
    if (!this._moving && this._x !== undefined) this.element.style.left = px(this._x - value);
    this.transform();
  }

  get anchorOffsetY(): number {
    return this._anchorY;
  }

  set anchorOffsetY(value: number) {
    this._anchorY = value;
    if (!this._moving && this._y !== undefined) this.element.style.top = px(this._y - value);
    this.transform();
  }

  get scaleX(): number {
    return this._scaleX;
  }

  set scaleX(value: number) {
    if (value === this._scaleX) return;
    this._scaleX = value;
    this.transform();
  }

  get scaleY(): number {
    return this._scaleY;
  }

  set scaleY(value: number) {
    if (value === this._scaleY) return;
    this._scaleY = value;
    this.transform();
  }

  /** In degrees, clockwise. */
  get rotation(): number {
    return this._rotation;
  }

  set rotation(value: number) {
    if (value === this._rotation) return;
    this._rotation = value;
    this.transform();
  }

  /** Set on what changes its place with every frame. */
  get moving(): boolean {
    return this._moving;
  }

  set moving(on: boolean) {
    if (on === this._moving) return;
    const { x, y } = this;
    this._moving = on;
    this._x = x;
    this._y = y;
    const style = this.element.style;
    style.left = on ? '0' : px(x - this._anchorX);
    style.top = on ? '0' : px(y - this._anchorY);
    style.willChange = on ? 'transform' : '';
    this.transform();
  }

  /**
   * Moves at an even pace to another place, where it counts as being from the start. The browser does this by itself:
   * any number of objects can glide at once. Off the stage it rests, and is where it would be when it comes back.
   */
  glide({ x, y }: Point, seconds: number): void {
    this.moving = true;
    const from = { x: this.x, y: this.y };
    const { style } = this.element;
    const start = style.transform;
    this.x = x;
    this.y = y;
    // Of two at once the browser would compute both anew with every frame.
    this.gliding?.movement.cancel();
    const movement = this.element.animate([{ transform: start }, { transform: style.transform }], seconds * 1000);
    if (!this._stage) movement.cancel();
    this.gliding = { movement, from, since: performance.now(), seconds };
  }

  /** Ends a glide where it has come to. */
  endGlide(): void {
    if (!this.gliding) return;
    const { movement, from, since, seconds } = this.gliding;
    const left = Math.max(0, 1 - (performance.now() - since) / 1000 / seconds);
    movement.cancel();
    this.gliding = undefined;
    this.x += (from.x - this.x) * left;
    this.y += (from.y - this.y) * left;
  }

  private transform(): void {
    const style = this.element.style;
    let t = this._moving ? `translate(${(this._x ?? 0) - this._anchorX}px,${(this._y ?? 0) - this._anchorY}px)` : '';
    if (this._rotation) t += `rotate(${this._rotation}deg)`;
    if (this._scaleX !== 1 || this._scaleY !== 1) t += `scale(${this._scaleX},${this._scaleY})`;
    style.transform = t;
    style.transformOrigin = `${this._anchorX}px ${this._anchorY}px`;
  }

  // --- how it shows

  /** A hidden object keeps its size and its listeners, and gets no touches. */
  get visible(): boolean {
    return this._visible;
  }

  set visible(value: boolean) {
    if (value === this._visible) return;
    if (!value) hand.lose(this.element);
    this._visible = value;
    this.element.classList.toggle('hidden', !value);
  }

  /** Whether a row or column keeps a place for it. */
  set included(value: boolean) {
    if (!value) hand.lose(this.element);
    this.element.classList.toggle('gone', !value);
  }

  get alpha(): number {
    return this._alpha;
  }

  set alpha(value: number) {
    if (value === this._alpha) return;
    this._alpha = value;
    this.element.style.opacity = String(value);
  }

  /** Filters in the browser's own words, such as "grayscale(1)"; none for the empty text. */
  set filter(value: string) {
    this.element.style.filter = value;
  }

  /** Cuts off what lies outside the object's own bounds. */
  set clipped(on: boolean) {
    this.element.classList.toggle('clipped', on);
  }

  /** Further classes of the look, such as "silk". */
  set look(names: string) {
    this.element.classList.add(...names.split(' '));
  }

  /** Says what it is for to those who cannot see it, where no text of its own does. */
  set hint(text: string) {
    this.element.ariaLabel = text;
  }

  // --- touch and places on the stage

  get touchEnabled(): boolean {
    return this._touchEnabled;
  }

  set touchEnabled(value: boolean) {
    if (value === this._touchEnabled) return;
    this._touchEnabled = value;
    this.element.classList.toggle('t', value);
  }

  /** How large one unit of this object is on the stage. */
  private stageScale(): Point {
    let x = 1;
    let y = 1;
    for (let o: DisplayObject | null = this; o && o !== this._stage; o = o.parent) {
      x *= o._scaleX;
      y *= o._scaleY;
    }
    return { x, y };
  }

  localToGlobal(x = 0, y = 0): Point {
    const box = this.getBounds();
    const scale = this.stageScale();
    return { x: (scale.x < 0 ? box.x + box.width : box.x) + x * scale.x, y: (scale.y < 0 ? box.y + box.height : box.y) + y * scale.y };
  }

  globalToLocal(x = 0, y = 0): Point {
    const origin = this.localToGlobal();
    const scale = this.stageScale();
    return { x: (x - origin.x) / scale.x, y: (y - origin.y) / scale.y };
  }

  /** The object's box on the stage. */
  getBounds(): DOMRect {
    return this._stage ? this._stage.toStage(this.element.getBoundingClientRect()) : new DOMRect(this.x, this.y, this.width, this.height);
  }

  /** Whether a point of the stage lies within the object's box. */
  hitTestPoint(x: number, y: number): boolean {
    const box = this.getBounds();
    return x >= box.left && x < box.right && y >= box.top && y < box.bottom;
  }
}
