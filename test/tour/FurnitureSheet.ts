/*
 * Fills a sheet of common controls with fixed samples: tabs, a long list, item slots, a list of
 * costs, a rich text line and two buttons that set off animations. The work is done once in
 * childrenCreated, on parts that the class only declares. The item renderer at the end draws one
 * number of a list as a framed picture with a label.
 */
import './sheets.css';
import type { Label } from '../../src/platform/controls/Label';
import { ItemRenderer, type List, type TabBar } from '../../src/platform/controls/List';
import { Component } from '../../src/platform/display/Component';
import type { Button } from '../../src/platform/controls/Button';
import type { Group } from '../../src/platform/controls/Group';
import { parseMarkup, placePictures } from '../../src/platform/markup';
import type { CostList } from '../../src/ui/controls/CostList';
import type { Good } from '../../src/ui/controls/goods';
import type { MakingBar } from '../../src/ui/controls/MakingBar';
import type { PictureFrame } from '../../src/ui/controls/PictureFrame';
import { FirstChargeCardView } from '../../src/ui/controls/FirstChargeCardView';
import { Slot } from '../../src/ui/controls/Slot';

/**
 * One entry for each state of a slot: undefined leaves it without a good, the others show holes, a
 * lacking item, a plain stack and a broken piece.
 */
const slots: (Good | undefined)[] = [
  undefined,
  { picture: 'prop_1118', name: '青龙偃月刀', quality: 5, holes: [1, 3, [1547, 1542, -1]] },
  { picture: 'prop_5004', name: '百炼钢', quality: 3, count: 2, lacking: true },
  { picture: 'prop_3117', name: '虎符', quality: 4, count: 12 },
  { picture: 'prop_4117', name: '麒麟铠', quality: 5, broken: true },
];

/** Every piece of furniture with the name of its look, and below them what many windows share. */
export class FurnitureSheet extends Component {
  declare tabs: TabBar;
  declare goods: List<number>;
  declare slots: Group;
  declare costs: CostList;
  declare making: MakingBar;
  declare make: Button;
  declare draw: Button;
  declare line: Label;

  protected override childrenCreated(): void {
    this.tabs.selectedIndex = 0;
    // A thousand entries, numbered from 1, so the selected index 4 below is the entry 5.
    this.goods.dataProvider = Array.from({ length: 1000 }, (_, i) => i + 1);
    this.goods.selectedIndex = 4;
    slots.forEach((good, i) => Object.assign(this.slots.addChild(new Slot()), { kind: '武器', good, selected: i === 3 }));
    this.costs.dataProvider = [
      { name: '黄金', needed: 286000, held: 6846000 },
      { name: '升级灵珠', needed: 18, held: 126, item: 9 },
      { name: '打孔锤', needed: 30, held: 12, item: 5701 },
      { name: '元宝', needed: 280, held: 36 },
    ];
    // The pattern takes a backslash, two digits and one space if it follows, so code 10 becomes
    // chat_image_icon_10 and the space after it goes too.
    this.line.textFlow = placePictures(parseMarkup("Label: <a href='event:look'>刘备</a> \\10 says \\53 <a href='https://example.com/'>https://example.com</a>"), /\\(\d\d) ?/, (code) => `chat_image_icon_${code}`, 32);
    this.making.labelFunction = () => '合成中...';
    this.draw.on('tap', () => {
      const cards = this.addChild(new FirstChargeCardView());
      cards.show(5);
      cards.startAnimate(260);
    });
    this.make.on('tap', () => this.making.make(() => {}));
  }
}

export class SheetGood extends ItemRenderer<number> {
  declare frame: PictureFrame;
  declare lbl: Label;

  protected override dataChanged(): void {
    // Pictures repeat after twenty: 19 gives horse_20_1 and 20 gives horse_1_1.
    Object.assign(this.frame, { source: `horse_${(this.data % 20) + 1}_1`, count: this.data, quality: this.data % 6 });
    this.lbl.text = this.data;
  }
}
