import { AnimateManager } from '../../../models/AnimateManager';
import { Picture } from '../../../platform/controls/Picture';
import { DisplayObject } from '../../../platform/display/DisplayObject';
import { Smoke } from '../../../ui/effects/Smoke';

/** From where to where somebody goes all day, how large he is, and the seconds of both ways. */
type Way = readonly [x: number, y: number, toX: number, toY: number, size: number, seconds: number];

const BOATS: readonly Way[] = [
  [975, 852, 1180, 870, 0.74, 60], [1400, 880, 1530, 866, 0.85, 44], [960, 416, 1180, 412, 0.66, 66], [540, 838, 650, 858, 0.62, 40], [1260, 418, 1345, 418, 0.66, 34],
  [1850, 320, 1905, 520, 1.1, 70], [1840, 860, 1690, 1060, 1.15, 80], [1880, 640, 1850, 800, 0.95, 58], [1680, 120, 1850, 180, 0.95, 64], [1460, 1140, 1250, 1172, 1, 76],
];
const CARAVANS: readonly Way[] = [
  [790, 490, 910, 482, 0.24, 50], [1136, 360, 1114, 455, 0.24, 42], [880, 620, 1090, 500, 0.24, 88], [1290, 482, 1400, 484, 0.24, 46], [1256, 800, 1410, 816, 0.24, 62],
  [566, 612, 542, 690, 0.24, 36], [590, 946, 780, 880, 0.24, 80], [1456, 618, 1620, 546, 0.24, 74], [996, 335, 1110, 332, 0.24, 48], [640, 440, 740, 480, 0.24, 44],
];
const HEARTHS: readonly (readonly [x: number, y: number])[] = [
  [1136, 290], [764, 450], [540, 676], [1640, 500], [1226, 760], [1218, 190], [682, 750], [1096, 896], [1430, 582], [933, 902], [1264, 446], [566, 412], [1656, 856], [533, 908],
];

/** Boats on the rivers and the sea, caravans on the roads, smoke over the cities. The style sheet moves them, and the client sleeps. */
export class RealmLife extends DisplayObject {
  constructor() {
    super();
    if (!AnimateManager._canAnimate) return;
    BOATS.forEach((way, i) => this.send('life_boat', way, i));
    CARAVANS.forEach((way, i) => this.send(`realm_caravan${i % 5}`, way, i));
    HEARTHS.forEach(([x, y], i) => {
      const smoke = Object.assign(this.addChild(new Smoke()), { x, y });
      smoke.element.style.setProperty('--since', `${-((i * 1.7) % 6)}s`);
    });
  }

  private send(picture: string, [x, y, toX, toY, size, seconds]: Way, i: number): void {
    const traveller = Object.assign(this.addChild(new DisplayObject()), { x, y, look: 'map-boat traveller' });
    const { style } = traveller.element;
    style.setProperty('--dx', `${toX - x}px`);
    style.setProperty('--dy', `${toY - y}px`);
    style.setProperty('--to', toX < x ? '-1' : '1');
    style.setProperty('--time', `${seconds}s`);
    style.setProperty('--since', `${-((i * 17) % seconds)}s`);
    style.scale = String(size);
    traveller.addChild(new Picture()).source = picture;
  }
}
