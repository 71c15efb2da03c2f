import { Label } from '../../platform/controls/Label';
import { ItemRenderer } from '../../platform/controls/List';

export type TextItem = string | number | { label: string };

/** What an entry is called in a list. */
export function textOf(item: TextItem): string {
  if (typeof item !== 'object') return String(item);
  if (item.label === undefined) throw new Error('数据项中必须包含label属性');
  return item.label;
}

/** An entry that is only a text. */
export class TextItemRender extends ItemRenderer<TextItem> {
  protected static override readonly css: string = 'd t c item choice';
  readonly labelDisplay = this.addChild(new Label());

  protected override dataChanged(): void {
    this.labelDisplay.text = this.data ? textOf(this.data) : '';
  }
}
