import { Component } from '../display/Component';
import type { DisplayObject } from '../display/DisplayObject';
import type { TouchPoint } from '../display/events';
import { DispatchedEvent, EventDispatcher } from '../EventDispatcher';
import { reportFailure } from '../failure';
import { hand, meaningOf } from '../hand';
import { getClassByName } from '../registry';
import { Group } from './Group';
import { Label } from './Label';
import { Scroller } from './Scroller';

/** One entry of a list. It fills itself in `dataChanged`, whenever it is given another record. */
export class ItemRenderer<T = any> extends Component {
  protected static override readonly css: string = 'd t c item';
  private _data!: T;
  private _selected = false;
  itemIndex = -1;

  constructor() {
    super();
    this.touchEnabled = true;
  }

  get data(): T {
    return this._data;
  }

  set data(value: T) {
    const before = hand.rests ? this.words : '';
    this._data = value;
    this.create();
    try {
      this.dataChanged();
    } catch (error) {
      reportFailure('dataChanged', this, error);
    }
    // Its buttons are another record's now.
    if (before && before !== this.words) hand.lose(this.element, true);
  }

  private get words(): string {
    return meaningOf(this.element.textContent ?? '');
  }

  get selected(): boolean {
    return this._selected;
  }

  set selected(on: boolean) {
    if (on === this._selected) return;
    this._selected = on;
    this.element.classList.toggle('on', on);
  }

  protected dataChanged(): void {}
}

/** The entry that shows a plain text, or the `label` of a record. */
export class LabelRenderer extends ItemRenderer<string | number | { label: string }> {
  private readonly text = this.addChild(new Label());

  protected override dataChanged(): void {
    this.text.text = typeof this.data === 'object' ? this.data.label : String(this.data);
  }
}

/** Records that tell the lists which show them when they change. */
export class Collection<T> extends EventDispatcher {
  constructor(private items: T[] = []) {
    super();
  }

  get source(): T[] {
    return this.items;
  }

  set source(items: T[]) {
    this.items = items;
    this.emit('change');
  }

  get length(): number {
    return this.items.length;
  }

  getItemAt(index: number): T | undefined {
    return this.items[index];
  }

  getItemIndex(item: T): number {
    return this.items.indexOf(item);
  }

  /** To be called after a record was changed in place. */
  itemUpdated(_item: T): void {
    this.emit('change');
  }

  refresh(): void {
    this.emit('change');
  }
}

type RendererClass<T> = new () => ItemRenderer<T>;

/** So many entries show how high a line is and how many stand in it. */
const SAMPLE = 24;

/**
 * Shows a record in each of its entries, in a column unless its layout says otherwise. Entries are used again. One that
 * is `long` stands in a scroller and has entries only for what is seen there.
 */
export class List<T = any> extends Group {
  protected static override readonly css: string = 'd t g list';
  private _itemRenderer: RendererClass<T> = LabelRenderer as unknown as RendererClass<T>;
  private _dataProvider?: Collection<T>;
  private _selectedIndex = -1;
  private isLong = false;
  /** How many entries stand in a line, and how far the lines are apart. */
  private lines?: { across: number; apart: number };
  /** The record that the first entry shows. */
  private first = 0;
  /** Whether a touch chooses an entry. */
  selectable = true;

  constructor() {
    super();
    this.layout = 'column';
    this.touchEnabled = true;
    this.on('tap', this.onTap, this);
  }

  /** The class that shows a record, or its name. */
  set itemRenderer(type: RendererClass<T> | string) {
    const found = typeof type === 'string' ? getClassByName<ItemRenderer<T>>(type) : type;
    if (!found) throw new Error(`There is no item renderer ${type}`);
    if (found === this._itemRenderer) return;
    this._itemRenderer = found;
    this.removeChildren();
    this.fill();
  }

  /** What it says when there is nothing in it. */
  set none(text: string) {
    this.element.dataset.none = text;
  }

  get dataProvider(): Collection<T> | undefined {
    return this._dataProvider;
  }

  set dataProvider(items: Collection<T> | readonly T[] | undefined) {
    this._dataProvider?.off('change', this.fill, this);
    this._dataProvider = items instanceof Collection || !items ? items : new Collection([...items]);
    this._dataProvider?.on('change', this.fill, this);
    this._selectedIndex = -1;
    this.fill();
  }

  get selectedIndex(): number {
    return this._selectedIndex;
  }

  set selectedIndex(index: number) {
    this.itemAt(this._selectedIndex, false);
    this._selectedIndex = index;
    this.itemAt(index, true);
  }

  get selectedItem(): T | undefined {
    return this._dataProvider?.getItemAt(this._selectedIndex);
  }

  set selectedItem(item: T | undefined) {
    this.selectedIndex = item === undefined ? -1 : (this._dataProvider?.getItemIndex(item) ?? -1);
  }

  /** All entries must be equally high, and nothing else may stand in the scroller. */
  set long(_: true) {
    this.look = 'long';
    const resized = new ResizeObserver(() => {
      this.lines = undefined;
      this.draw();
    });
    this.on('added', () => {
      this.scroller?.on('scroll', this.draw, this);
      if (this.scroller) resized.observe(this.scroller.element);
    });
    this.on('removed', () => {
      this.scroller?.off('scroll', this.draw, this);
      resized.disconnect();
    });
    this.isLong = true;
  }

  private get scroller(): Scroller | undefined {
    return this.parent instanceof Scroller ? this.parent : undefined;
  }

  /** The entry that shows a record; a long list has one only while it is seen. */
  getElementAt(index: number): ItemRenderer<T> | undefined {
    return this.getChildAt(index - this.first) as ItemRenderer<T> | undefined;
  }

  private itemAt(index: number, selected: boolean): void {
    const entry = this.getElementAt(index);
    if (entry) entry.selected = selected;
  }

  private fill(): void {
    for (const entry of this.children) (entry as ItemRenderer<T>).itemIndex = -1;
    this.draw();
  }

  /** Gives every record that is to be seen an entry. Those that show theirs already are left alone. */
  private draw(): void {
    const items = this._dataProvider?.source ?? [];
    const [from, to] = this.isLong ? this.inSight(items.length) : [0, items.length];
    const entries = this.children as readonly ItemRenderer<T>[];
    const shown = new Map(entries.map((entry) => [entry.itemIndex, entry]));
    const free = entries.filter(({ itemIndex: i }) => i < from || i >= to);
    // Those that left at one end come in again at the other, so that no others have to move.
    if (free.length < entries.length) {
      if (from > this.first) for (const entry of free) this.setChildIndex(entry, entries.length - 1);
      else for (const entry of free.toReversed()) this.setChildIndex(entry, 0);
    }
    this.first = from;
    for (let i = from; i < to; i++) {
      let entry = shown.get(i);
      if (!entry) {
        entry = free.shift() ?? new this._itemRenderer();
        entry.itemIndex = i;
        entry.selected = i === this._selectedIndex;
        entry.data = items[i];
      }
      this.addChildAt(entry, i - from);
    }
    for (const entry of free) this.removeChild(entry);
    if (this.isLong && !this.lines && (this.lines = this.measureLines())) this.draw();
  }

  /** The records that are seen, and a line more at each end. The list keeps the place of all the others. */
  private inSight(count: number): [from: number, to: number] {
    const { lines, scroller } = this;
    if (!lines || !scroller) return [0, Math.min(count, SAMPLE)];
    const { across, apart } = lines;
    const all = Math.ceil(count / across);
    const seen = Math.ceil(scroller.element.clientHeight / apart) + 1;
    const above = Math.max(0, Math.min(Math.floor(scroller.scrollV / apart), all - seen) - 1);
    this.element.style.minHeight = `${all * apart}px`;
    this.element.style.paddingTop = `${above * apart}px`;
    return [above * across, Math.min(count, (above + seen + 2) * across)];
  }

  /** Nothing while all entries stand in one line, or none can be seen. */
  private measureLines(): typeof this.lines {
    const tops = this.children.map(({ element }) => element.offsetTop);
    const across = tops.findIndex((top) => top > tops[0]);
    return across > 0 ? { across, apart: tops[across] - tops[0] } : undefined;
  }

  private onTap(e: TouchPoint): void {
    let entry: DisplayObject | null = e.target;
    while (entry && entry.parent !== this) entry = entry.parent;
    if (!(entry instanceof ItemRenderer)) return;
    const { itemIndex: index, data: item } = entry;
    const changes = this.selectable && index !== this._selectedIndex;
    if (changes) this.selectedIndex = index;
    this.dispatch(new DispatchedEvent('itemTap', { item, index }));
    if (changes) this.emit('change');
  }
}

class TabButton extends LabelRenderer {
  protected static override readonly css: string = 'd t c tab';
}

/** Chooses a page by its name. */
export class TabBar extends List<string | { label: string }> {
  protected static override readonly css: string = 'd t g tabs';

  constructor() {
    super();
    this.layout = 'row';
    this.itemRenderer = TabButton as unknown as RendererClass<string | { label: string }>;
  }

  /** The names, with a stroke between them. */
  set labels(names: string) {
    this.dataProvider = names.split('|');
    this.selectedIndex = 0;
  }
}
