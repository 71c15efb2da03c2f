import type { Label } from '../../../platform/controls/Label';
import { ItemRenderer } from '../../../platform/controls/List';
import { itemGood } from '../../../ui/controls/goods';
import type { PictureFrame } from '../../../ui/controls/PictureFrame';

/** So many lords of one place are named, two on a line. */
const NAMED = 8;

export interface Placing {
  place: number;
  /** The item that it wins, and its name. */
  prize: number;
  prizeName: string;
  /** The lords with their points. */
  lords: readonly string[];
}

/** A place, its prize, and who won it. */
export class CompeteRecordItem extends ItemRenderer<Placing> {
  declare tileNams: Label;
  declare lblprop: Label;
  declare recordName: Label;
  declare prize: PictureFrame;

  protected override dataChanged(): void {
    const { place, prize, prizeName, lords } = this.data;
    this.tileNams.text = place;
    this.lblprop.text = prizeName;
    this.prize.good = itemGood(prize, '');
    // No line ends between the server and the name.
    this.recordName.text = lords.slice(0, NAMED).map((name, i) => (i ? (i % 2 ? '   ' : '\n') : '') + name.replace('_', '\u2060_\u2060')).join('');
  }
}
