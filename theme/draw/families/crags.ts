import { bank, drift } from '../clouds.ts';
import { picture, type Family } from '../family.ts';
import { greatDragon, greatTiger } from '../greatbeasts.ts';
import { peak, pine, range, washDefs } from '../mountains.ts';
import { clipTo, disc, fill, gradient, inked, placed, rect, type Drawing } from '../paint.ts';
import { malachite } from '../palette.ts';
import { stroke } from '../pen.ts';

const family: Family = {};

/** Rocks that stand out of the clouds, for a beast to stand on. */
const crag = (path: string, folds: string[], light: string): Drawing => {
  const rock = gradient([
    [0, '#3f8a80'],
    [0.35, '#245a66'],
    [1, '#14323f'],
  ]);
  return (
    rock.defs +
    inked(path, rock.colour, 2) +
    clipTo([path], folds.map((line, i) => fill(stroke(line, 3), i % 2 ? light : '#0d2a36', i % 2 ? 0.8 : 0.5)).join(''))
  );
};

family.beast_scape = picture(960, 340, () => {
  const sky = gradient([
    [0, '#6d1c12'],
    [0.3, '#b23c22'],
    [0.62, '#e89a4a'],
    [1, '#f8e2a8'],
  ]);
  const sun = gradient([
    [0, '#fff0bf'],
    [1, '#f7c768'],
  ]);
  const near = '#f9ecca';
  return (
    washDefs('far', 'teal', 'blue', 'dusk') +
    sky.defs +
    sun.defs +
    rect(0, 0, 960, 340, sky.colour) +
    [150, 178, 210]
      .map((r, i) => `<circle cx="330" cy="170" r="${r}" fill="none" stroke="#f8d78c" stroke-width="1.4" opacity="${0.5 - i * 0.13}"/>`)
      .join('') +
    disc(330, 170, 124, sun.colour) +
    drift(668, 58, 0.5, '#f2b36a', '#a5301a') +
    drift(846, 96, 0.62, '#f2b36a', '#a5301a') +
    drift(120, 128, 0.6, '#e8914a', '#8e2a16') +
    range(14, 560, 300, 300, 130, 5, ['far'], true) +
    peak({ x: 60, y: 330, width: 190, height: 190, wash: 'blue', seed: 6 }) +
    peak({ x: 925, y: 320, width: 170, height: 230, wash: 'blue', seed: 14 }) +
    peak({ x: 852, y: 320, width: 130, height: 150, wash: 'teal', seed: 3 }) +
    peak({ x: 520, y: 326, width: 130, height: 120, wash: 'teal', seed: 9 }) +
    [
      [40, 296],
      [250, 300],
      [430, 292],
      [620, 300],
      [800, 290],
      [950, 298],
    ]
      .map(([x, y], i) => bank(x, y, 0.85 + (i % 3) * 0.1, '#f3d49a', '#b9653a'))
      .join('') +
    crag(
      'M150 352L164 300L186 284L214 262Q330 240 452 258L478 276L500 290L520 352Z',
      [
        '214 264 1, 200 296 8, 214 352 3',
        '250 256 1, 262 300 5, 250 352 2',
        '330 252 1, 318 300 9, 336 352 3',
        '392 252 1, 404 296 5, 392 352 2',
        '452 260 1, 446 300 9, 466 352 3',
        '150 330 1, 200 270 3, 330 252 4, 452 262 3, 500 292 1',
      ],
      '#9fd0b4',
    ) +
    crag(
      'M620 352L632 300L650 276Q716 256 786 270L808 292L824 352Z',
      [
        '650 278 1, 644 310 7, 656 352 2',
        '700 264 1, 708 300 5, 698 352 2',
        '756 264 1, 748 300 8, 762 352 2',
        '632 300 1, 660 272 3, 716 262 3.5, 786 273 1',
      ],
      '#9fd0b4',
    ) +
    pine(478, 286, 92, 8, '#1f4a3b') +
    pine(640, 290, 56, 3, '#1f4a3b') +
    [
      [-10, 336],
      [150, 344],
      [320, 352],
      [486, 344],
      [640, 350],
      [800, 344],
      [960, 338],
    ]
      .map(([x, y], i) => bank(x, y, 0.95 + (i % 2) * 0.16, near, '#cf8f55'))
      .join('')
  );
});

const jade = { colour: malachite, belly: '#f0dfae', mane: '#d98a34', horn: '#f0c35e' };
family.great_dragon = picture(380, 330, () => placed('translate(22 12)', greatDragon(jade)));
family.great_tiger = picture(310, 240, () => placed('translate(20 20)', greatTiger('#f6f0e2')));

export default family;
