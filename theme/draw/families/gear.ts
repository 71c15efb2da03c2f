import { bank } from '../clouds.ts';
import { picture, type Family } from '../family.ts';
import { peak, range, washDefs } from '../mountains.ts';
import { fill, gradient, placed, rect } from '../paint.ts';
import { short } from '../pen.ts';

/** What stands behind gear, skills and meridians. */
const family: Family = {
  /** Five armies strike at one point: the air itself is drawn to it. */
  heji_bg: picture(960, 540, () => {
    const sky = gradient([[0, '#173f58'], [0.45, '#4f8f92'], [0.72, '#e9b566'], [1, '#f3d79a']]);
    const plain = gradient([[0, '#c79a55'], [1, '#7d5a30']]);
    const rush = Array.from({ length: 22 }, (_, i) => {
      const angle = -0.62 + (i / 21) * 1.16;
      const [dx, dy] = [Math.cos(angle) * 900, Math.sin(angle) * 900];
      return fill(`M760 250L${short(760 - dx)} ${short(250 - dy - 10)}L${short(760 - dx)} ${short(250 - dy + 12)}Z`, i % 3 ? '#fff0bf' : '#f7c768', 0.2);
    }).join('');
    return (
      washDefs('far', 'teal', 'blue') + sky.defs + plain.defs + rect(0, 0, 960, 540, sky.colour) +
      range(21, 480, 380, 520, 170, 7, ['far'], true) +
      peak({ x: 70, y: 390, width: 220, height: 250, wash: 'blue', seed: 5 }) +
      peak({ x: 880, y: 390, width: 240, height: 280, wash: 'teal', seed: 12 }) +
      [[40, 384], [230, 392], [430, 386], [640, 392], [850, 384]].map(([x, y], i) => bank(x, y, 0.9 + (i % 2) * 0.2, '#f6e4b8', '#c99a5a')).join('') +
      rect(0, 402, 960, 138, plain.colour) + placed('', rush)
    );
  }),
};

export default family;
