import './sheets.css';
import type { Label } from '../../src/platform/controls/Label';
import { ItemRenderer, type List, type TabBar } from '../../src/platform/controls/List';
import { Component } from '../../src/platform/display/Component';
import type { PictureFrame } from '../../src/ui/controls/PictureFrame';

/** Every piece of furniture with the name of its look, and below them what many windows share. */
export class FurnitureSheet extends Component {
  declare tabs: TabBar;
  declare goods: List<number>;

  protected override childrenCreated(): void {
    this.tabs.selectedIndex = 0;
    this.goods.dataProvider = Array.from({ length: 1000 }, (_, i) => i + 1);
    this.goods.selectedIndex = 4;
  }
}

export class SheetGood extends ItemRenderer<number> {
  declare frame: PictureFrame;
  declare lbl: Label;

  protected override dataChanged(): void {
    Object.assign(this.frame, { source: `horse_${(this.data % 20) + 1}_1`, count: this.data, quality: this.data % 6 });
    this.lbl.text = this.data;
  }
}
