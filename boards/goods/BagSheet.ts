import type { Label } from '../../src/platform/controls/Label';
import { ItemRenderer, type List } from '../../src/platform/controls/List';
import type { Picture } from '../../src/platform/controls/Picture';
import type { Group } from '../../src/platform/controls/Group';
import { NormalWnd } from '../../src/core/NormalWnd';
import type { Inlay } from '../../src/ui/controls/Inlay';
import type { PictureFrame } from '../../src/ui/controls/PictureFrame';
import { item, piece, type Good } from './bagData';

const tabs: [number, string][] = [
  [1, '君主宝物'],
  [2, '增产加速'],
  [3, '战争谋略'],
  [4, '合成材料'],
  [10, '城池建设'],
  [5, '武将装备'],
  [9, '坐骑装备'],
  [6, '技能宝物'],
  [7, '稀世珍宝'],
  [11, '宝石镶嵌'],
  [8, '召唤神兽'],
  [14, '属性宝石'],
  [12, '宝马坐骑'],
  [13, '武将将魂'],
];

const gear: Good[] = [
  item(9, 126),
  item(5701, 38),
  item(5704, 7),
  item(243, 12),
  item(1997, 3),
  piece(1118, [1547, 1542, 0]),
  piece(1116, [1530, 0]),
  piece(1114, [1521]),
  piece(1110),
  piece(1108),
  piece(2118, [0, 0]),
  piece(2115, [1525]),
  piece(2108),
  piece(3117, [1544, 1538, 1536]),
  piece(3113),
  piece(4117, [1540, 1531]),
  piece(4112, [0]),
  piece(4109),
  piece(5116, [1533]),
  piece(5111),
  piece(5107),
  piece(5104),
  piece(4104),
  piece(3104),
  piece(2104),
];

const horse = (n: number, name: string): Good => ({ picture: `horse_${n}_1`, name });
const stable = [
  horse(23, '黄金龙'),
  horse(22, '火麒麟'),
  horse(21, '饕餮'),
  horse(20, '赤炎兽'),
  horse(19, '貔貅'),
  horse(18, '匈奴战马'),
  horse(16, '大宛马'),
  horse(16, '大宛马'),
  horse(15, '西凉马'),
  horse(11, '麒麟驹'),
  horse(10, '铁骑'),
  horse(8, '白义'),
  horse(5, '乌骓'),
  horse(4, '爪黄飞电'),
  horse(3, '绝影'),
  horse(2, '的卢'),
  horse(1, '赤兔'),
];
const lords: Good[] = [
  { ...item(361, ''), time: '02:41:07' },
  item(112, 1),
  item(43, 214),
  item(8, 36),
  item(133, 4),
  item(7, 2),
  item(93, 18),
  item(34, 27),
  item(35, 11),
  item(36, 3),
  item(216, 1),
  item(104, 46),
  item(106, 9),
  item(135, 1),
  item(72, 12),
  item(73, 8),
  item(193, 60),
  item(23, 31),
  item(224, 5),
  { ...item(362, ''), lacking: true },
  item(995, 1),
  item(999, 1),
];

export class BagSheet extends NormalWnd {
  declare drawers: List;
  declare goods: List<Good>;
  declare one: Group;
  declare mount: Group;
  declare none: Group;
  declare heading: Label;
  declare pack: Label;
  declare room: Group;

  protected override initView(): void {
    super.initView();
    const tab = location.hash.slice(1) || 'gear';
    this.drawers.dataProvider = tabs;
    this.drawers.selectedIndex = { gear: 5, horses: 12, items: 0 }[tab]!;
    this.heading.text = tabs[this.drawers.selectedIndex][1];
    this.goods.dataProvider = { gear, horses: stable, items: lords }[tab]!;
    this.goods.selectedIndex = { gear: 5, horses: 16, items: -1 }[tab]!;
    if (tab === 'horses') this.pack.text = '38/512';
    this.room.visible = tab !== 'items';
    this.one.visible = tab === 'gear';
    this.mount.visible = tab === 'horses';
    this.none.visible = tab === 'items';
  }
}

export class DrawerItem extends ItemRenderer<[number, string]> {
  declare icon: Picture;
  declare lbl: Label;

  protected override dataChanged(): void {
    this.icon.source = `goods_${this.data[0]}`;
    this.lbl.text = this.data[1];
  }
}

export class ShelfItem extends ItemRenderer<Good> {
  declare frame: PictureFrame;
  declare lbl: Label;
  declare beads: Inlay;
  declare time: Label;

  protected override dataChanged(): void {
    const { picture, name, count = '', quality = 0, holes, lacking, time = '' } = this.data;
    Object.assign(this.frame, { source: picture, count, quality, enabled: !lacking });
    this.lbl.text = name;
    this.time.text = time;
    this.time.visible = !!time;
    this.beads.setHole(holes?.[0], holes?.[1].length ?? 0, holes?.[1] ?? []);
  }
}
