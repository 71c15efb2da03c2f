import { NormalWnd } from '../../src/core/NormalWnd';
import type { ProgressBar } from '../../src/platform/controls/bars';
import type { Group } from '../../src/platform/controls/Group';
import { Picture } from '../../src/platform/controls/Picture';
import { Shape } from '../../src/platform/controls/Shape';
import { Label } from '../../src/platform/controls/Label';
import type { HeadImage } from '../../src/ui/controls/HeadImage';
import { InlayEffect } from '../../src/ui/controls/Inlay';
import { PictureFrame } from '../../src/ui/controls/PictureFrame';
import type { StarList } from '../../src/ui/controls/stars';

export const gear = [
  ['prop_1118', 5, 1, 3],
  ['prop_2112', 4, 2, 2],
  ['prop_3117', 5, 3, 3],
  ['prop_4115', 4, 4, 2],
  ['prop_5113', 4, 5, 1],
  ['prop_6007', 4, 0, 0],
  ['horse_1_1', 5, 0, 0],
] as const;

/** The strengths of a man as a five-pointed shape in ink. */
export function drawStar(group: Group, values: [string, number][], x: number, y: number, radius: number): void {
  const shape = group.addChild(new Shape());
  const at = (i: number, r: number): [number, number] => [x + r * Math.sin((i * 2 * Math.PI) / 5), y - r * Math.cos((i * 2 * Math.PI) / 5)];
  const ring = (radii: number[]): void => radii.forEach((r, i) => (i ? shape.lineTo(...at(i, r)) : shape.moveTo(...at(0, r))));
  const face = (r: number): void => {
    ring(values.map(() => r));
    shape.close();
  };
  shape.fill(0xd6bf8c).stroke(2.5, 0x7c5c2a);
  face(radius);
  shape.fill(0xe6d6ad).stroke(1, 0xa98a50);
  face(radius * 0.72);
  shape.fill(0xf1e6c9).stroke(1, 0xa98a50);
  face(radius * 0.42);
  shape.stroke(1, 0xa98a50);
  values.forEach((_, i) => shape.moveTo(x, y).lineTo(...at(i, radius)));
  const most = Math.max(...values.map(([, value]) => value)) * 1.04;
  shape.fill(0xc23a22, 0.66).stroke(2.5, 0x84220f);
  ring(values.map(([, value]) => (radius * value) / most));
  shape.close();
  shape.fill(0xfff3d8).stroke(2, 0x84220f);
  values.forEach(([, value], i) => shape.circle(...at(i, (radius * value) / most), 3.6));
  values.forEach(([name, value], i) => {
    const label = group.addChild(new Label());
    label.markup = `${name}<b>${value}</b>`;
    label.size = 16;
    const [px, py] = at(i, radius + 8);
    label.width = 110;
    label.textAlign = ['center', 'left', 'left', 'right', 'right'][i];
    label.x = px - [55, 0, 0, 110, 110][i];
    label.y = py - [22, 12, 6, 6, 12][i];
  });
}

const strengths: [string, number][] = [
  ['武力：', 1286],
  ['智力：', 874],
  ['体力：', 1142],
  ['统御：', 1215],
  ['敏捷：', 1038],
];

export class GeneralsMainSheet extends NormalWnd {
  declare rack: Group;
  declare army: Group;
  declare star: Group;
  declare portrait: Picture;
  declare head: HeadImage;
  declare exp: ProgressBar;
  declare stars: StarList;

  protected override initView(): void {
    super.initView();
    gear.forEach(([source, quality, kind, holes], i) => {
      const slot = this.rack.addChild(new PictureFrame());
      slot.look = 'gear';
      Object.assign(slot, { source, quality, x: 8, y: 9 + i * 73.5 });
      if (holes) slot.addChild(new InlayEffect()).setHole(kind, 3, [1012, holes > 1 ? 1010 : -1, holes > 2 ? 1008 : -1]);
    });
    this.portrait.source = 'general_whole_11';
    this.head.source = 'head_2';
    for (let row = 0; row < 2; row++) {
      for (let i = 0; i < 6; i++) {
        const soldier = this.army.addChild(new Picture());
        soldier.look = 'soldier';
        const size = 0.72 + row * 0.14;
        Object.assign(soldier, { source: 'army_11_1', width: 120 * size, height: 108 * size, x: -46 + i * 62 + row * 30, y: 356 + row * 34 });
      }
    }
    this.exp.value = 72;
    this.stars.updateList(9, 4);
  }

  /** The star is as large as the silk leaves it. */
  override adjustPosition(x?: number, y?: number): void {
    super.adjustPosition(x, y);
    const high = this.star.height;
    this.star.removeChildren();
    drawStar(this.star, strengths, 156, Math.round(high * 0.561), Math.round(Math.min(60, high * 0.306)));
  }
}
