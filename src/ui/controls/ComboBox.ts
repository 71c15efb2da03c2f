import { Button } from '../../platform/controls/Button';
import { List, type Collection, type ItemRenderer } from '../../platform/controls/List';
import { Scroller } from '../../platform/controls/Scroller';
import { DisplayObject } from '../../platform/display/DisplayObject';
import type { ItemTap, TouchPoint } from '../../platform/display/events';
import type { DispatchedEvent } from '../../platform/EventDispatcher';
import { TextItemRender, textOf, type TextItem } from './TextItemRender';

const ROWS = 10;
const ROW_HEIGHT = 36;

/** The field shows what is chosen; it looks like the others in which the player enters something. */
class Field extends Button {
  protected static override readonly css: string = 'd t in pick';
}

/** One choice out of several, from a list that opens under the field. Each choice of the player is announced as "change". */
export class ComboBox<T extends TextItem = TextItem> extends DisplayObject {
  protected static override readonly css: string = 'd combo';

  /** Whether the list closes after a choice. */
  autoHideList = true;
  /** Whether the list opens upwards. */
  isRevert = false;
  private readonly field = this.addChild(new Field());
  private readonly list = new List<T>();
  private readonly scroller = new Scroller();
  private entries?: Collection<T>;
  private _prompt = '';

  constructor() {
    super();
    this.list.itemRenderer = TextItemRender as unknown as new () => ItemRenderer<T>;
    this.scroller.viewport = this.list;
    this.scroller.look = 'silk pane drop';
    this.bounces = false;
    this.field.element.ariaHasPopup = 'listbox';
    this.field.element.ariaExpanded = 'false';
    this.field.on('tap', () => this.open(!this.isOpen));
    this.field.element.addEventListener('keydown', (e) => this.onKey(e));
    this.list.on('itemTap', (e: DispatchedEvent<ItemTap<T>>) => this.choose(e.data!.index));
    this.on('removed', () => this.open(false));
  }

  get dataProvider(): Collection<T> | undefined {
    return this.entries;
  }

  set dataProvider(items: Collection<T> | readonly T[] | undefined) {
    this.list.dataProvider = items;
    this.entries = this.list.dataProvider;
    this.draw();
  }

  /** -1 while nothing is chosen. */
  get selectedIndex(): number {
    return this.list.selectedIndex;
  }

  set selectedIndex(index: number) {
    if (!this.entries) return;
    this.list.selectedIndex = index;
    this.draw();
  }

  get selectedItem(): T | undefined {
    return this.list.selectedItem;
  }

  /** Shown at once, and from then on while nothing is chosen. */
  set prompt(text: string) {
    this._prompt = text;
    this.write();
  }

  /** Where the choice stands in the field; the theme's side for the empty text. */
  get textAligin(): string {
    return this.field.element.style.textAlign;
  }

  set textAligin(side: string) {
    this.field.element.style.textAlign = side;
  }

  /** Whether the list gives way when it is drawn beyond its ends. */
  get bounces(): boolean {
    return !this.scroller.element.style.overscrollBehavior;
  }

  set bounces(on: boolean) {
    this.scroller.element.style.overscrollBehavior = on ? '' : 'none';
  }

  get alwaysShowScrollBar(): boolean {
    return !!this.scroller.element.style.overflowY;
  }

  set alwaysShowScrollBar(on: boolean) {
    this.scroller.element.style.overflowY = on ? 'scroll' : '';
  }

  set itemRender(type: (new () => ItemRenderer<T>) | string) {
    this.list.itemRenderer = type;
  }

  get enabled(): boolean {
    return this.field.enabled;
  }

  set enabled(on: boolean) {
    this.field.enabled = on;
  }

  get isOpen(): boolean {
    return !!this.scroller.parent;
  }

  open(on: boolean): void {
    const { stage, entries } = this;
    if (on === this.isOpen || (on && !(stage && entries?.length))) return;
    this.element.classList.toggle('open', on);
    this.field.element.ariaExpanded = String(on);
    if (on) {
      const { top, bottom } = this.getBounds();
      this.element.classList.toggle('up', this.isRevert);
      this.addChild(this.scroller);
      // On a phone they are higher.
      const row = this.scroller.element.querySelector<HTMLElement>('.choice')?.offsetHeight || ROW_HEIGHT;
      const scale = (bottom - top) / this.element.offsetHeight || 1;
      const room = (this.isRevert ? top : stage!.stageHeight - bottom) / (row * scale) - 0.3;
      const rows = Math.min(entries!.length, ROWS);
      // Where it lacks room half a row tells that it goes on.
      this.scroller.height = (rows <= room ? rows : Math.max(1, Math.floor(room - 0.5)) + 0.5) * row + 2;
      this.scroller.scrollV = (this.selectedIndex - 1) * row;
      // Before the window in which it stands, which would close as well.
      stage!.on('begin', this.onTouch, this, 1);
    } else {
      stage?.off('begin', this.onTouch, this);
      if (this.scroller.element.contains(document.activeElement)) this.field.element.focus();
      this.scroller.removeFromParent();
    }
  }

  private onTouch(e: TouchPoint): void {
    if (this.contains(e.target)) return;
    this.open(false);
    e.preventDefault();
  }

  private onKey(e: KeyboardEvent): void {
    const step = { ArrowDown: 1, ArrowUp: -1 }[e.key];
    if (step && this.entries?.getItemAt(this.selectedIndex + step) !== undefined) this.choose(this.selectedIndex + step);
  }

  private choose(index: number): void {
    this.selectedIndex = index;
    if (this.autoHideList) this.open(false);
    this.emit('change');
  }

  private draw(): void {
    this.write(this.selectedItem);
  }

  private write(item?: T): void {
    this.field.label = item === undefined ? this._prompt : textOf(item);
    this.element.classList.toggle('unset', item === undefined);
  }
}
