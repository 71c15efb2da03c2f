import type { Label } from '../../platform/controls/Label';
import { ItemRenderer } from '../../platform/controls/List';

/** The texts of a row: for each label of its skin a field of the record, or what is made of the record. */
export type Texts<T> = Readonly<Record<string, keyof T | ((record: T) => string | number)>>;

/** A row of a list whose labels each show something of its record. */
export abstract class TextRow<T> extends ItemRenderer<T> {
  protected abstract readonly texts: Texts<T>;

  protected override dataChanged(): void {
    for (const [part, text] of Object.entries(this.texts)) {
      this.partNamed<Label>(part).text = typeof text === 'function' ? text(this.data) : (this.data[text] as string | number);
    }
  }
}
