import { drift } from '../clouds.ts';
import { fir, pine, range, washDefs } from '../mountains.ts';
import { disc, drawn, fill, gradient, inked, placed, rect, type Drawing } from '../paint.ts';
import { gold } from '../palette.ts';
import { blossom, willow } from '../props.ts';
import { dice, short, stroke } from '../pen.ts';
import { tuft } from '../scenery.ts';

const stone = (x: number, y: number, size: number): Drawing =>
  placed(
    `translate(${x} ${y}) scale(${size})`,
    inked('M-34 8Q-40 -14 -20 -20Q-4 -34 14 -22Q36 -18 34 8Q0 16 -34 8Z', '#a9a38c', 1.8) + fill('M14 -22Q36 -18 34 8Q20 12 6 12Q22 -2 14 -22Z', '#3a3a30', 0.25) + drawn('M-20 -4Q-8 -12 4 -8', '#f0ead0', 2),
  );

/** A brook from the lake, between the places of the beasts. */
const brook = (): Drawing => {
  const course = '652 236 9, 646 256 12, 664 292 16, 652 340 22, 674 392 28, 656 446 36, 684 512 46, 664 620 60';
  return (
    fill(stroke(course.replace(/ (\d+)(,|$)/g, (_, width, end) => ` ${Number(width) + 8}${end}`), 6), '#5f7f44') +
    fill(stroke(course, 6), '#8cc0c2') +
    fill(stroke('650 262 .4, 660 290 2, 656 318 .4', 4) + stroke('660 366 .4, 668 392 2.4, 662 420 .4', 4) + stroke('668 470 .4, 680 508 3, 676 548 .4', 4), '#f3f8f0') +
    stone(626, 424, 0.36) + stone(714, 486, 0.5) + stone(632, 560, 0.56) + stone(672, 330, 0.26)
  );
};

/** Trees on a crest: their foot, how large, and whether they blossom. */
const grove = (trees: readonly (readonly [x: number, y: number, size: number, blossoms?: boolean])[]): Drawing =>
  trees.map(([x, y, size, blossoms]) => placed(`translate(${x} ${y}) scale(${size})`, (blossoms ? blossom : willow)([0, 0]))).join('');

/** Where the beasts of the generals graze at sunrise, 1300 x 600: three meadows, one before the other, for four beasts each. */
export function meadow(): Drawing {
  const air = gradient([
    [0, '#5f9aa5'],
    [0.45, '#c9dcc0'],
    [1, '#fbe8b8'],
  ]);
  const chance = dice(18);
  const rise = (y: number, colour: string, light: string, blades: number, size: number): Drawing => {
    const grass = gradient([
      [0, light],
      [1, colour],
    ]);
    const crest = `M-160 ${y + 24}Q120 ${y - 16} 420 ${y + 8}T900 ${y}T1460 ${y + 16}`;
    return (
      grass.defs +
      fill(`${crest}V620H-160Z`, grass.colour) +
      drawn(crest, '#4a6a34', 1.8) +
      Array.from({ length: blades }, () => tuft(chance() * 1300, y + 26 + chance() * 70, size * (0.7 + chance() * 0.6), '#4f7a3c')).join('') +
      Array.from({ length: blades * 2 }, () => {
        const [x, at] = [chance() * 1300, y + 30 + chance() * 74];
        return disc(x, at, (1.6 + chance() * 2) * size, ['#f6ead0', '#f0b45c', '#e58a8f'][Math.floor(chance() * 3)]);
      }).join('')
    );
  };
  return (
    washDefs('far', 'green', 'teal', 'blue') +
    air.defs +
    rect(0, 0, 1300, 600, air.colour) +
    disc(890, 128, 78, '#fff3cf', 0) +
    `<circle cx="890" cy="128" r="92" fill="none" stroke="${gold}" stroke-width="2" opacity=".6"/>` +
    drift(300, 74, 0.7, '#fff6e2', '#cfae74') +
    drift(1080, 60, 0.55, '#fff6e2', '#cfae74') +
    range(4, 200, 224, 620, 170, 7, ['teal', 'blue']) +
    range(9, 1120, 224, 560, 180, 7, ['blue', 'teal']) +
    range(15, 690, 224, 420, 84, 6, ['far', 'green'], true) +
    fill('M330 204Q650 186 980 208L1010 240H300Z', '#9fcbc4') +
    drawn(Array.from({ length: 20 }, () => `M${short(330 + chance() * 620)} ${short(206 + chance() * 22)}h${short(14 + chance() * 30)}`).join(''), '#fff', 1.6, { opacity: 0.7 }) +
    [40, 78, 118, 1190, 1232, 1270].map((x, i) => fir(x, 232 + (i % 3) * 5, 46, '#3f7a5a')).join('') +
    rise(216, '#a9bd74', '#d3d390', 24, 0.6) +
    grove([[226, 238, 1.2, true], [250, 242, 1, true], [272, 240, 1.2, true], [300, 244, 0.9], [560, 236, 1.1], [584, 238, 0.9], [606, 236, 1.1, true], [880, 230, 1, true], [902, 232, 1.2, true], [926, 230, 1], [1010, 232, 1.2, true], [1036, 234, 1, true]]) +
    rise(336, '#8aa85c', '#bfc97c', 26, 0.9) +
    pine(232, 366, 96, 8) +
    pine(772, 362, 104, 2) +
    pine(802, 366, 74, 11) +
    stone(744, 364, 0.6) +
    pine(1112, 362, 92, 6) +
    rise(478, '#6f9148', '#a5b764', 30, 1.3) +
    brook() +
    stone(96, 354, 0.8) +
    stone(1222, 372, 0.7) +
    stone(56, 520, 1.2) +
    stone(1262, 540, 1.1) +
    pine(58, 346, 150, 3) +
    pine(1252, 356, 140, 5)
  );
}
