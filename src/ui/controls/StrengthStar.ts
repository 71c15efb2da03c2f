import type { FiveStats } from '../../models/FiveStats';
import { Label } from '../../platform/controls/Label';
import { Shape } from '../../platform/controls/Shape';
import { DisplayObject } from '../../platform/display/DisplayObject';
import { sentence } from '../../rules/LangPack2';

const CAPTIONS = ['TrainingSquareUI_lblTip2', 'TrainingSquareUI_lblTip3', 'TrainingSquareUI_lblTip4', 'TrainingSquareUI_lblTip5', 'TrainingSquareUI_lblTip6'];
/** Round the star from the top: force, wit, power, command, quickness. */
const ALIGN = ['center', 'left', 'left', 'right', 'right'];
const LABEL = 110;

/** Force, wit, power, command and quickness as a five-pointed shape, each with its number at its point. */
export class StrengthStar extends DisplayObject {
  protected static override readonly css: string = 'd strengths';
  private readonly shape = this.addChild(new Shape());
  private readonly labels = CAPTIONS.map(() => this.addChild(new Label()));
  private stats: Readonly<FiveStats> = [0, 0, 0, 0, 0];

  show(stats: Readonly<FiveStats>): void {
    this.stats = stats.map(Math.floor) as FiveStats;
    this.labels.forEach((label, i) => (label.textFlow = [{ text: sentence(CAPTIONS[i]) }, { text: String(this.stats[i]), bold: true }]));
    this.fit();
  }

  /** As large as its place allows. */
  fit(): void {
    const high = this.height;
    const radius = Math.round(Math.min(60, high * 0.306));
    const [x, y] = [this.width / 2 + 4, Math.round(high * 0.561)];
    const point = (i: number, r: number): [number, number] => [x + r * Math.sin((i * 2 * Math.PI) / 5), y - r * Math.cos((i * 2 * Math.PI) / 5)];
    const { shape } = this;
    const ring = (radii: readonly number[]): void => {
      radii.forEach((r, i) => (i ? shape.lineTo(...point(i, r)) : shape.moveTo(...point(i, r))));
      shape.close();
    };
    shape.clear();
    for (const [size, fill, line, width] of [[1, 0xd6bf8c, 0x7c5c2a, 2.5], [0.72, 0xe6d6ad, 0xa98a50, 1], [0.42, 0xf1e6c9, 0xa98a50, 1]]) {
      shape.fill(fill).stroke(width, line);
      ring(this.stats.map(() => radius * size));
    }
    shape.stroke(1, 0xa98a50);
    this.stats.forEach((_, i) => shape.moveTo(x, y).lineTo(...point(i, radius)));
    const reach = this.stats.map((value) => (radius * value) / (Math.max(...this.stats, 1) * 1.04));
    shape.fill(0xc23a22, 0.66).stroke(2.5, 0x84220f);
    ring(reach);
    shape.fill(0xfff3d8).stroke(2, 0x84220f);
    reach.forEach((r, i) => shape.circle(...point(i, r), 3.6));
    this.labels.forEach((label, i) => {
      const [px, py] = point(i, radius + 8);
      Object.assign(label, { width: LABEL, textAlign: ALIGN[i], x: px - [LABEL / 2, 0, 0, LABEL, LABEL][i], y: py - [22, 12, 6, 6, 12][i] });
    });
  }
}
