import { Component } from '../display/Component';
import type { DisplayObject } from '../display/DisplayObject';
import type { TouchPoint } from '../display/events';
import { DispatchedEvent, EventDispatcher } from '../EventDispatcher';
import { reportFailure } from '../failure';
import { getClassByName } from '../registry';
import { Group } from './Group';
import { Label } from './Label';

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
    this._data = value;
    this.create();
    try {
      this.dataChanged();
    } catch (error) {
      reportFailure('dataChanged', this, error);
    }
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

  addItem(item: T): void {
    this.items.push(item);
    this.emit('change');
  }

  addItemAt(item: T, index: number): void {
    this.items.splice(index, 0, item);
    this.emit('change');
  }

  removeItemAt(index: number): T | undefined {
    const [item] = this.items.splice(index, 1);
    this.emit('change');
    return item;
  }

  removeAll(): void {
    this.source = [];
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

/** Shows a record in each of its entries, in a column unless its layout says otherwise. Entries are used again. */
export class List<T = any> extends Group {
  protected static override readonly css: string = 'd t g list';
  private _itemRenderer: RendererClass<T> = LabelRenderer as unknown as RendererClass<T>;
  private _dataProvider?: Collection<T>;
  private _selectedIndex = -1;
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

  get numElements(): number {
    return this.numChildren;
  }

  getElementAt(index: number): ItemRenderer<T> | undefined {
    return this.getChildAt(index) as ItemRenderer<T> | undefined;
  }

  private itemAt(index: number, selected: boolean): void {
    const entry = this.getElementAt(index);
    if (entry) entry.selected = selected;
  }

  private fill(): void {
    const items = this._dataProvider?.source ?? [];
    while (this.numChildren > items.length) this.removeChildAt(this.numChildren - 1);
    items.forEach((item, i) => {
      const entry = this.getElementAt(i) ?? new this._itemRenderer();
      entry.itemIndex = i;
      entry.selected = i === this._selectedIndex;
      entry.data = item;
      if (!entry.parent) this.addChild(entry);
    });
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
